import { callout, heading, list, sortZones, table, topic } from '#book/write.ts';

export default topic({
  id: 'c05',
  title: 'Variação linguística',
  skills: ['EM13LP09'],

  reading: [
    'Uma acreana entra numa feira do Rio de Janeiro e pede macaxeira. O vendedor oferece aipim. Um paulista, na fila, jura que aquilo é mandioca. Os três têm razão, e a raiz cozinha no mesmo tempo.',
    'Nenhuma língua é falada de um jeito só. Esse fato se chama **variação linguística**, e cada jeito é uma **variedade**. Ela aparece nos sons (o *s* chiado), no vocabulário (*macaxeira*), na forma das palavras (*cantando* e *cantano*), na ordem da frase (*não sei* e *sei não*) e no significado de uma mesma palavra.',

    heading('Quatro motivos para variar'),
    table(
      ['Variação', 'Depende de'],
      ['**Regional** (diatópica)', 'Lugar. Exemplo: carapanã, muriçoca, pernilongo.'],
      ['**Histórica** (diacrônica)', 'Época. Exemplo: botica, farmácia.'],
      [
        '**Social** (diastrática)',
        'Grupo: idade, profissão, escolaridade. Exemplo: cefaleia, dor de cabeça.',
      ],
      ['**Situacional** (diafásica)', 'Ocasião. Exemplo: “Bom dia, senhora”, “E aí?”.'],
    ),
    'Para separar as duas últimas, olhe para o falante. Se são grupos diferentes falando cada um a seu modo, a variação é social. Se é a mesma pessoa trocando de **registro** conforme a ocasião, é situacional. Há quem acrescente uma quinta, a variação **de meio** (diamésica), entre a fala e a escrita.',

    heading('Palavras que chegam, palavras que partem'),
    list(
      '**Jargão** é o vocabulário técnico de uma profissão.',
      '**Gíria** é a palavra informal e passageira de um grupo. Como o jargão, serve de crachá: mostra quem é de dentro.',
      '**Regionalismo** é o termo próprio de um lugar.',
      '**Arcaísmo** é a palavra que saiu de uso, como *vosmecê*.',
      '**Neologismo** é a palavra recém-criada, como foi *sextar*.',
      '**Empréstimo** é a que veio de outra língua.',
    ),
    'O português do Brasil está cheio de empréstimos. Do tupi vieram *igarapé*, *capim*, *tatu* e *pipoca*. Do quimbundo, falado em Angola, *caçula*, *moleque* e *cafuné*. Do árabe, *açude* e *alface*. Do francês, *abajur*. Do inglês, *futebol*.',
    callout(
      'No Acre',
      'Muitas famílias acreanas descendem de nordestinos que vieram cortar seringa, e a fala guarda essa viagem em palavras como *aperreado* e *arengar*. Ela convive com o espanhol da fronteira e com línguas indígenas, como a dos Huni Kuin e a dos Ashaninka. Essas não são variedades do português: são outras línguas.',
    ),
    'Quem muda de região ou de ambiente não precisa jogar fora o que trouxe. Aprende as formas novas, guarda as antigas e escolhe entre elas. O conjunto de jeitos de falar que uma pessoa domina é o seu **repertório linguístico**, e ele pode crescer a vida inteira.',
  ],

  activities: [
    sortZones('c05', {
      title: 'Por que variou?',
      zones: [
        {
          emoji: '🗺️',
          label: 'Lugar',
          items: ['dindim, sacolé, geladinho', 'sinal, farol, sinaleira'],
        },
        { emoji: '⏳', label: 'Época', items: ['vossa mercê, você', 'reclame, comercial'] },
        {
          emoji: '👥',
          label: 'Grupo',
          items: ['o médico: “edema”; nós: “inchaço”', 'a gíria de quem joga videogame'],
        },
        {
          emoji: '🎩',
          label: 'Ocasião',
          items: ['“Com licença” e “Chega pra lá”', '“Atenciosamente” e “Beijo”'],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Converse com alguém bem mais velho e recolha cinco palavras que você não usa. O que se diz hoje no lugar delas?',
      hint: 'Puxe assunto por temas concretos: namoro, roupa, brincadeira, doença, dinheiro. Anote a frase inteira em que a palavra apareceu e pergunte se todos falavam assim ou só o pessoal de certo lugar.',
    },
    {
      ask: 'Monte um pequeno dicionário, com quatro verbetes, para um estudante que acabou de chegar ao Acre.',
      hint: 'Lembre-se de palavras que você nunca ouve na televisão. Em cada verbete, dê o sentido, uma frase de exemplo e um aviso sobre a ocasião: dá para dizer isso à diretora ou só aos amigos?',
    },
  ],

  quiz: {
    id: 'q05',
    key: 'CEADBEACD',
    questions: [
      {
        q: 'Qual destas situações mostra variação regional, ou diatópica?',
        right: [
          'Ivo diz “guri”, e o primo de Belém, “curumim”.',
          'O que separa os dois falantes é o lugar.',
        ],
        wrong: [
          [
            'Eva diz “tá bom” em casa e “de acordo” na reunião.',
            'A mesma pessoa troca de registro: a variação é situacional.',
          ],
          [
            'Uma carta de 1850 traz “cousa”, e a de hoje, “coisa”.',
            'Entre as duas formas passou o tempo: é histórica.',
          ],
          [
            'A dentista diz “molar”, e o pedreiro, “dente de trás”.',
            'São grupos profissionais distintos: variação social.',
          ],
          [
            'Rui fala “tô indo” e escreve “estou indo”.',
            'Da fala para a escrita, a variação é de meio.',
          ],
        ],
      },
      {
        q: '“O tatu sumiu no capim, perto do igarapé.” De que língua o português recebeu os três substantivos dessa frase?',
        right: ['Do tupi', 'Essa língua indígena deu nome a muitos bichos, plantas e águas.'],
        wrong: [
          ['Do quimbundo', 'Dessa língua de Angola vieram “caçula” e “cafuné”.'],
          ['Do francês', '“Abajur” é um exemplo dessa origem.'],
          ['Do espanhol', 'É a língua vizinha na fronteira, mas não a fonte desses termos.'],
          ['Do árabe', 'A herança árabe está em “açude” e “alface”.'],
        ],
      },
      {
        q: 'Um cronista inventa o verbo “desinvernar” para dizer que as chuvas estão acabando. Ninguém à sua volta usa a palavra. Que tipo de vocábulo é esse?',
        right: ['Neologismo', 'A palavra acaba de ser criada, com peças que a língua já tinha.'],
        wrong: [
          ['Jargão', 'Ela não pertence ao vocabulário técnico de um ofício.'],
          ['Gíria', 'Para ser gíria, teria de circular num grupo.'],
          ['Regionalismo', 'Regionalismo é termo corrente num lugar, e esse só o cronista usa.'],
          ['Arcaísmo', 'Arcaísmo é palavra que já foi usada e saiu de cena.'],
        ],
      },
      {
        q: 'Um falante diz “Não quero”; outro, “Quero não”. Em que parte da língua está a diferença entre os dois?',
        right: [
          'Na ordem das palavras',
          'A negação vem antes do verbo num caso e depois no outro.',
        ],
        wrong: [
          ['Na pronúncia dos sons', 'As palavras podem soar iguais nas duas frases.'],
          ['No significado da frase', 'Ambos estão recusando.'],
          ['Na escolha do vocabulário', 'Os dois usam exatamente os mesmos termos.'],
          ['Na terminação do verbo', '“Quero” não muda de forma.'],
        ],
      },
      {
        q: 'Num ônibus em São Paulo, Lia solta um “tô aperreada com tanto carapanã”. Uma desconhecida sorri: “Você também é lá do Norte!” O que o vocabulário de Lia revelou?',
        right: ['A terra natal', 'Os regionalismos funcionaram como um endereço.'],
        wrong: [
          ['A turma de amigos', 'Esse é o crachá da gíria, e as duas nem se conheciam.'],
          ['O ofício', 'A profissão apareceria num jargão.'],
          ['A geração', 'Gente de todas as idades usa essas palavras.'],
          ['A escolaridade', 'Doutores e crianças da região dizem “carapanã”.'],
        ],
      },
      {
        q: 'Nina entrou num curso de enfermagem. Com os colegas de plantão, passou a dizer “êmese” em vez de “vômito”. O que aconteceu com a fala dela?',
        right: ['Adotou um jargão', 'O termo técnico é do grupo profissional em que ela entrou.'],
        wrong: [
          ['Criou um neologismo', 'A palavra já estava nos livros de saúde.'],
          ['Pegou um regionalismo', 'Enfermeiros do país inteiro a empregam.'],
          ['Reviveu um arcaísmo', 'O termo nunca saiu de uso nos hospitais.'],
          [
            'Aderiu a uma gíria',
            'Gíria é informal e passageira, e essa palavra vai para o prontuário.',
          ],
        ],
      },
      {
        q: 'Um anúncio de jornal de 1900 oferece “xaropes na botica”. O mesmo jornal, na mesma cidade, hoje anuncia “xaropes na farmácia”. Que variação a comparação revela?',
        right: ['Diacrônica', 'Só a época mudou, e com ela o nome da loja.'],
        wrong: [
          ['Diafásica', 'A ocasião, um anúncio, continua igual.'],
          ['Diastrática', 'Não se comparam grupos sociais.'],
          ['Diamésica', 'Os dois textos são escritos; não há fala em jogo.'],
          ['Diatópica', 'O lugar é o mesmo nos dois anúncios.'],
        ],
      },
      {
        q: 'Um romancista quer que o leitor perceba, por uma só palavra, que a cena se passa há duzentos anos. Qual delas ele põe na boca da personagem?',
        right: ['Vosmecê', 'O arcaísmo, parente antigo de “você”, marca outra época.'],
        wrong: [
          ['Sextou', 'É um neologismo e traria a cena para hoje.'],
          ['Aperreado', 'O regionalismo sugere o lugar, sem datar a cena.'],
          ['Cefaleia', 'O jargão médico indicaria a profissão.'],
          ['Igarapé', 'Veio do tupi há séculos, mas continua em pleno uso.'],
        ],
      },
      {
        q: 'Dois feirantes da mesma idade se conhecem numa viagem e conversam à vontade. Um diz “jerimum”; o outro, “abóbora”. Que fator explica a diferença?',
        right: ['O lugar', 'Idade, ofício e ocasião são iguais; sobra a região de cada um.'],
        wrong: [
          ['A profissão', 'Eles têm o mesmo ofício.'],
          ['A época', 'Os dois vivem no mesmo tempo.'],
          ['A geração', 'O enunciado diz que a idade é a mesma.'],
          ['A ocasião', 'Ambos participam da mesma conversa informal.'],
        ],
      },
    ],
  },
});
