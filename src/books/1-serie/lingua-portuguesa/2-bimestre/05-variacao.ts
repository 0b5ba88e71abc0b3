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
        { emoji: '⏳', label: 'Época', items: ['vossa mercê, você', 'ceroula, cueca'] },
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
        q: 'Qual destas situações mostra variação situacional, ou diafásica?',
        right: [
          'Eva diz “tá bom” em casa e “de acordo” na reunião.',
          'A mesma pessoa troca de registro conforme a ocasião.',
        ],
        wrong: [
          [
            'Ivo, gaúcho, diz “guri”; o primo de Belém diz “curumim”.',
            'A diferença vem do lugar: é regional.',
          ],
          [
            'Uma carta de 1850 traz “cousa”, e a de hoje, “coisa”.',
            'O que separa as formas é o tempo.',
          ],
          [
            'A dentista diz “molar”, e o pedreiro, “dente de trás”.',
            'São grupos profissionais distintos: variação social.',
          ],
          [
            'O ator é “um pão” para a avó e “um gato” para a neta.',
            'Cada faixa de idade tem sua gíria, e isso é variação social.',
          ],
        ],
      },
      {
        q: '“O caçula pediu um cafuné.” De que língua o português recebeu os dois substantivos dessa frase?',
        right: [
          'Do quimbundo',
          'As duas palavras chegaram com africanos escravizados trazidos de Angola.',
        ],
        wrong: [
          ['Do tupi', 'Dele vieram muitos nomes da natureza, como “capim” e “tatu”.'],
          ['Do francês', '“Abajur” é um exemplo dessa origem.'],
          ['Do espanhol', 'É a língua vizinha na fronteira, mas não a fonte desses termos.'],
          ['Do árabe', 'A herança árabe está em “açude” e “alface”.'],
        ],
      },
      {
        q: 'Na oficina, um mecânico diz ao outro: “Tem que retificar o cabeçote e trocar a junta.” O cliente não entende. Que tipo de vocabulário ele ouviu?',
        right: ['Jargão', 'São termos técnicos de uma profissão.'],
        wrong: [
          ['Gíria', 'Gíria é informal e passageira; esses termos estão nos manuais de motor.'],
          ['Neologismo', 'Nenhuma delas acabou de ser criada.'],
          ['Regionalismo', 'Mecânicos do país todo falam assim.'],
          ['Arcaísmo', 'As palavras seguem em pleno uso.'],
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
        q: 'Os skatistas de uma praça usam entre si palavras que os outros não conhecem. Quando um novato passa a usá-las, ouve: “Agora você é dos nossos.” Para que serviu esse vocabulário?',
        right: [
          'Para marcar quem é da turma',
          'A variedade do grupo funciona como sinal de identidade.',
        ],
        wrong: [
          [
            'Para dar exatidão a um laudo',
            'Precisão em documentos é tarefa do jargão profissional.',
          ],
          ['Para mostrar respeito ao cargo', 'Não há hierarquia formal na cena.'],
          ['Para indicar a terra natal', 'O novato não mudou de origem ao aprender as palavras.'],
          ['Para lembrar uma época antiga', 'Esse efeito viria dos arcaísmos.'],
        ],
      },
      {
        q: 'Nina saiu de Sena Madureira para estudar em Porto Alegre. Hoje pede “bergamota” na feira de lá e “tangerina” quando volta de férias. O que aconteceu com a fala dela?',
        right: ['Somou repertório', 'Ela domina as duas formas e escolhe conforme o lugar.'],
        wrong: [
          [
            'Trocou de variedade',
            'Trocar seria abandonar a forma antiga, que ela continua usando.',
          ],
          ['Adotou um jargão', 'O termo é de uma região, e não de uma profissão.'],
          ['Criou um neologismo', '“Bergamota” já existia no Sul.'],
          ['Subiu de registro', 'Nenhuma das duas palavras é mais formal que a outra.'],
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
