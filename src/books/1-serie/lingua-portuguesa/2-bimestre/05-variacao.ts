/*
 * Assembles a lesson on linguistic variation, from a market scene through four causes of variation
 * to word types and personal repertoire, and exports the result of topic. Helper calls are
 * evaluated at module load and become entries among plain strings, so array order is reading
 * order. The four causes in the table return as the four sorting zones, Lugar, Época, Grupo and
 * Ocasião, and again as quiz options, while the vocabulary list supplies the terms for the
 * questions on single words. A change to one of these categories therefore has to be carried
 * through the reading, the activity and the quiz.
 */
import { callout, figure, heading, list, sortZones, source, table, topic } from '#book/write.ts';

/**
 * Social and situacional must stay the last two table rows, since the following paragraph
 * separates "as duas últimas" and then calls diamésica a fifth. Age counts as social here, not
 * historical, which is why the grandfather's "baile" against "rolê" is answered by generation. The
 * key has nine letters for nine questions, each from A to E for one right and four wrong options;
 * inserting a question needs a letter at the same place, or later letters shift onto the wrong
 * questions. Where a question has a text array, source closes it; questions that stand alone omit
 * text. The figure's alt and caption echo the opening scene's three names.
 */
export default topic({
  id: 'c05',
  title: 'Variação linguística',
  skills: ['EM13LP09'],

  reading: [
    'Uma acreana entra numa feira do Rio de Janeiro e pede macaxeira. O vendedor oferece aipim. Um paulista, na fila, jura que aquilo é mandioca. Os três têm razão, e a raiz cozinha no mesmo tempo.',
    figure('05-raiz.svg', {
      alt: 'Uma só raiz com três etiquetas: macaxeira, no Acre; aipim, no Rio; mandioca, em São Paulo.',
      caption: 'Mudou o lugar, mudou o nome. A raiz é a mesma.',
    }),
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
        text: [
          'Meu padrinho dirigia caminhão e colecionava nomes vindos do tupi. Iguaçu, “água grande”. Itaúna, “pedra preta”. Igarapé, “caminho de canoa”. “Quem batizou isso avisava o viajante”, dizia, freando antes da curva. Eu, que falava “tatu” e “capim” sem saber de onde vinham, passei a ler as placas com outros olhos.',
          source('Memória escrita para este livro.'),
        ],
        q: 'O que o padrinho admirava nesses empréstimos de uma língua indígena é que eles',
        right: [
          'descrevem aquilo a que dão nome',
          'Água grande, pedra preta: o nome já avisa o que se vai encontrar.',
        ],
        wrong: [
          [
            'aparecem na fala sem que se note',
            'Essa é a descoberta de quem conta, ao pensar em “tatu” e “capim”.',
          ],
          [
            'dão nome a muitos bichos e plantas',
            'A coleção dele era de águas, pedras e caminhos, sem nenhum bicho e nenhuma planta.',
          ],
          [
            'soam bem quando ditos em voz alta',
            'Ele os dizia na estrada, e o que comentava era o sentido.',
          ],
          [
            'continuam iguais depois de séculos',
            'A idade dos nomes pode impressionar, só que ele não fala dela.',
          ],
        ],
      },
      {
        q: 'Um cronista inventa o verbo “deschuvar” para dizer que as chuvas estão acabando. Ninguém à sua volta usa a palavra. Que tipo de vocábulo é esse?',
        right: ['Neologismo', 'A palavra acaba de ser criada, com peças que a língua já tinha.'],
        wrong: [
          ['Jargão', 'Ela não pertence ao vocabulário técnico de um ofício.'],
          ['Gíria', 'Para ser gíria, teria de circular num grupo.'],
          ['Regionalismo', 'Regionalismo é termo corrente num lugar, e esse só o cronista usa.'],
          ['Arcaísmo', 'Arcaísmo é palavra que já foi usada e saiu de cena.'],
        ],
      },
      {
        text: [
          '— Vô, o Caíque vai me dar um toque quando o rolê começar.',
          '— Toque? Ele vai bater na porta? No meu tempo, o baile se combinava por recado.',
          '— Ninguém mais fala “baile”, vô!',
          '— Pois no Juruá inteiro se falava. E no quartel, de farda e tudo.',
          source('Diálogo escrito para este livro.'),
        ],
        q: 'Nenhuma língua é falada de um jeito só. Nesse diálogo, o que explica a diferença entre as duas falas é',
        right: [
          'a geração de cada falante',
          '“Rolê” e “baile” são a mesma festa, dita por um neto e por um avô: variação social, pela idade.',
        ],
        wrong: [
          [
            'a região de cada falante',
            'O Juruá entra na conversa, mas o avô não diz que o neto seja de outro lugar.',
          ],
          [
            'a profissão de cada falante',
            'O quartel é uma lembrança; “baile” não é palavra de soldado.',
          ],
          ['a ocasião em que se fala', 'Os dois estão na mesma conversa, à vontade.'],
          ['a passagem da fala à escrita', 'Tudo ali é fala, mesmo o que se conta de antigamente.'],
        ],
      },
      {
        text: [
          'Na colocação do meu avô, dizia-se “arengar”, “aperreado” e “oxente”. Minha avó, que era daqui, pegou dele as três. Os companheiros de seringa achavam graça, e nós, os netos, apostávamos quem falava mais depressa. Se alguém trocava “arengar” por “brigar”, o velho ralhava. No fim da vida, contou que saiu do sertão aos doze anos, sem um retrato, sem um punhado daquele chão. “O que eu trouxe foi isto”, disse, e apontou para a boca.',
          source('Memória escrita para este livro.'),
        ],
        q: 'O modo de falar faz parte da identidade. Para o avô, aquelas palavras eram, sobretudo, um laço com',
        right: [
          'a terra em que nasceu',
          'Do sertão ele não trouxe retrato nem punhado de chão: a fala foi a lembrança que pôde carregar.',
        ],
        wrong: [
          [
            'o ofício que exerceu',
            'Ele cortava seringa, mas essas palavras servem para qualquer conversa.',
          ],
          ['a mulher com quem casou', 'Foi ela que aprendeu as palavras com ele.'],
          ['os amigos que fez na mata', 'Eles achavam graça, sinal de que falavam de outro jeito.'],
          [
            'os netos que viu crescer',
            'Os netos brincavam com as palavras, que ele já dizia muito antes de tê-los.',
          ],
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
        text: [
          '**7h00.** Senhores passageiros, bom dia. A embarcação partirá em dez minutos. Solicito que vistam os coletes.',
          '**7h04, o microfone ainda ligado.** Ô Tonho, cadê o colete do menino? Avia, homem, que o povo tá esperando!',
          source('Falas de um comandante, escritas para este livro.'),
        ],
        q: 'Entre a primeira e a segunda fala do comandante, observa-se uma variação',
        right: [
          'situacional, ligada à ocasião',
          'O homem é o mesmo. Mudou com quem ele fala, e o registro acompanhou.',
        ],
        wrong: [
          [
            'regional, ligada ao lugar',
            '“Avia” até sugere de onde ele é, mas ele não saiu de lá em quatro minutos.',
          ],
          [
            'social, ligada à profissão',
            '“Embarcação” é palavra do ofício; o ofício, porém, é igual nas duas falas.',
          ],
          [
            'histórica, ligada à época',
            'Os horários marcam minutos, e uma mudança dessas leva gerações.',
          ],
          [
            'de meio, ligada à escrita',
            'A primeira parece um texto lido, mas as duas são faladas ao microfone.',
          ],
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
        text: [
          'Mãe, cheguei da escola agora. Lá eu digo “estojo”, porque ninguém entendia “penal”, e guardo o “piá” para falar com o mano. Na feira, a moça oferece macaxeira, eu peço um quilo de aipim, e ela ri. Que saudade de pão com vina! Ontem fechei a janela correndo e gritei que a sala estava cheia de carapanã. Só me dei conta quando todo mundo parou para olhar.',
          source('Mensagem de uma curitibana que se mudou para o Acre, escrita para este livro.'),
        ],
        q: 'O repertório linguístico pode crescer quando alguém muda de região. Pela mensagem, a palavra nova que a moça já usa é',
        right: [
          '“carapanã”',
          'O nome nortista do mosquito saiu sem que ela pensasse. Entrou na fala dela, e as palavras de casa continuam lá.',
        ],
        wrong: [
          ['“macaxeira”', 'Também é nova para ela, que a entende, mas ainda responde “aipim”.'],
          ['“penal”', 'É o estojo dos curitibanos: veio com ela, e na escola ela a evita.'],
          ['“piá”', 'Quer dizer “menino” em Curitiba e continua viva na conversa com o irmão.'],
          ['“vina”', 'É a salsicha de lá, palavra que ela trouxe e de que sente falta.'],
        ],
      },
    ],
  },
});
