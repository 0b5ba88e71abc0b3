/*
 * Teaches the pupil to write a short analysis of how one text answers another, then has them
 * practise and write one. The reading builds a single worked example, a property advertisement and
 * the poem that twists it, and names the steps, positions and faults of an analysis. The activity
 * has the pupil sort the sentences of another small analysis by their role, and the open question
 * asks for a full one. The quiz then tests the reading's own lists on new texts. Its wording leans
 * on those lists, so reading and quiz have to change together, and the next chapter takes up the
 * analysis written here.
 */
import { callout, heading, list, source, steps, table, topic, verse } from '#book/write.ts';
import { ask } from './games.ts';

/**
 * The paragraph after the model describes it by position, so the model must keep four sentences in
 * this order: thesis, quoted proof, effect, conclusion. The closing remark about two letters is
 * literal: “mora” becomes “morava” by adding “va”. In the activity, `answer` is a zero-based index
 * into `options`: the items carry 1, 2 and 0, which is Prova, Explicação, Tese, so reordering
 * `options` means renumbering them. In the quiz, `right` and each entry of `wrong` pair an answer
 * with its reason, and the first question's four answers restate the four steps, with Compare as
 * the right one.
 */
export default topic({
  id: 't18',
  title: 'Oficina: textos em diálogo',
  skills: ['EM13LP03', 'EM13LP04'],

  reading: [
    'Chegou a sua vez de escrever. A prática do bimestre é uma **análise de relações dialógicas**: um texto curto que mostra como uma obra conversa com outra e o que resulta da conversa. Vamos fazer uma juntos, com dois textos criados para esta oficina.',
    table(
      ['Texto 1: anúncio', 'Texto 2: poema'],
      [
        'Venha para o Recanto Verde! Aqui a natureza mora ao seu lado.',
        'Venha para o Recanto Verde. Aqui a natureza morava. Deixou o nome na placa e não disse para onde ia.',
      ],
    ),
    heading('Antes de escrever'),
    steps(
      '**Situe os textos**: diga de que gênero é cada um, quem fala e para quem.',
      '**Compare**: marque o que se repete e o que muda.',
      '**Classifique**: dê nome à relação. É citação, paráfrase, paródia?',
      '**Interprete**: explique o efeito da mudança e a posição que ela revela.',
    ),
    'Um texto pode **aderir** ao outro, concordando com ele; **opor-se** a ele; **ampliá-lo**, levando a ideia a novos casos; ou **relativizá-lo**, aceitando só uma parte.',
    heading('Uma análise pronta'),
    callout(
      'Modelo',
      'O poema parodia o anúncio de um loteamento para criticar o desmatamento. Ele repete o convite inicial, mas troca “mora” por “morava”. Com o verbo no passado, a natureza deixa de ser vizinha e passa a ser alguém que foi expulso. Assim, ao discurso publicitário, que vende o verde, o poema opõe um contradiscurso: do verde, restou o nome.',
    ),
    'Repare no esqueleto, que é o do parágrafo PEEL. A primeira frase traz a tese. A segunda dá a prova, entre aspas. A terceira explica o efeito. A última conclui. Uma análise falha quando **só resume** os textos, quando **só opina** (“achei lindo”), quando **só rotula** (“é paródia”, e ponto) ou quando **extrapola**, afirmando o que nenhum trecho sustenta.',
    heading('Como trazer a voz do outro'),
    list(
      '**Citação direta**: as palavras exatas, entre aspas, com a fonte.',
      '**Citação indireta**: a ideia com as suas palavras, também com a fonte. *O anúncio afirma que o morador viverá perto da natureza.*',
      '**Supressão**: o sinal […] avisa que você pulou um pedaço da citação.',
      '**Referência**: no fim do trabalho, autor, título e data de cada obra usada.',
    ),
    'Os conectivos mostram ao leitor o seu raciocínio. *Assim como* marca semelhança; *ao passo que*, contraste; *já que*, causa; *portanto*, conclusão. Escolha pelo sentido, e não pela elegância.',
    'A melhor pista costuma ser pequena. No nosso exemplo, a crítica inteira cabia em duas letras no fim de um verbo.',
  ],

  activities: [
    ask('esqueleto', {
      title: 'Monte a análise',
      instruction:
        'Uma pichação inventada diz: “Quem cala consente? Quem cala tem medo”. Que papel cada frase teria numa análise dela?',
      options: ['Tese', 'Prova', 'Explicação'],
      items: [
        {
          text: 'O autor põe uma interrogação no ditado e troca “consente” por “tem medo”.',
          answer: 1,
          why: 'A frase aponta o que está no texto, com aspas.',
        },
        {
          text: 'Com essa troca, o silêncio deixa de ser acordo e passa a ser sinal de ameaça.',
          answer: 2,
          why: 'Aqui se mostra o efeito da mudança.',
        },
        {
          text: 'A pichação retoma um provérbio para contestá-lo.',
          answer: 0,
          why: 'É a afirmação geral, que as outras duas sustentam.',
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escolha dois textos que conversam (um provérbio e um meme, uma canção e sua paródia) e escreva uma análise de dez a quinze linhas. Guarde-a para o próximo capítulo.',
      hint: 'Copie os dois lado a lado e circule as diferenças. Escolha a mais reveladora e complete, no rascunho: “O segundo texto retoma o primeiro para…”. Essa frase é a sua tese; o resto serve para prová-la.',
    },
  ],

  curiosities: [
    '“Análise” vem de uma palavra grega para desatar. Analisar é desfazer o nó com paciência, para ver por onde o fio passava.',
    'Deixe o título por último. É bem mais fácil dar nome a um texto depois de descobrir o que ele acabou dizendo.',
    'Citação é como pimenta: escolha um pedaço pequeno e forte, e nunca sirva sem o acompanhamento do seu comentário.',
  ],

  quiz: {
    id: 'quiz18',
    key: 'CDABD',
    questions: [
      {
        text: [
          'Anúncio: *Leve três, pague duas.*',
          'Poema: *Leve três saudades, pague duas vezes.*',
          '“Leve três” ficou igual. “Pague duas” também. Entrou “saudades”, onde antes não havia nome de coisa nenhuma. Depois de “duas” apareceu “vezes”. Paródia? Ver amanhã. Perguntar à Salomé quem fez o poema e para quem.',
          source('Anotações de uma aluna, escritas para este livro.'),
        ],
        q: 'No caminho da análise, a aluna já cumpriu o passo em que se deve',
        right: [
          'marcar o que se manteve e o que mudou',
          'Ela comparou os textos, palavra por palavra.',
        ],
        wrong: [
          [
            'apresentar quem fala e a quem se dirige',
            'Situar os textos depende da conversa com Salomé, que ainda não houve.',
          ],
          [
            'dar um nome à relação entre os textos',
            'A palavra “paródia” aparece com interrogação: classificar ficou para amanhã.',
          ],
          [
            'explicar o efeito de cada modificação',
            'Ela viu “saudades” entrar, mas não disse que sentido isso cria.',
          ],
        ],
      },
      {
        text: [
          '**Texto 1:** Deus ajuda quem cedo madruga.',
          '**Texto 2:**',
          verse(
            'Ajuda, sim, que eu bem vi:',
            'peguei o barco e o peixe,',
            'peguei o sol ainda morno.',
            'Não garanto que ajude',
            'quem madruga numa fila.',
          ),
          source('O texto 1 é um provérbio; o 2 foi escrito para este livro.'),
        ],
        q: 'Os textos conversam, e cada resposta toma uma posição. Diante do provérbio, o poema',
        right: [
          'aceita a ideia com uma reserva',
          'Ele relativiza o provérbio: vale para o pescador, talvez não para quem espera na fila.',
        ],
        wrong: [
          [
            'leva a ideia a novos casos',
            'A fila é um caso novo, mas é justamente nela que a ideia pode falhar.',
          ],
          ['rejeita a ideia por inteiro', 'O poema abre com “Ajuda, sim” e dá três provas.'],
          [
            'repete a ideia em outro tom',
            'Seria uma paráfrase, se o poema parasse no terceiro verso.',
          ],
        ],
      },
      {
        text: [
          'O segundo texto é uma paródia do primeiro, com intertextualidade explícita. Nota-se também a presença de ironia e de metáfora. O primeiro pertence ao gênero provérbio, e o segundo, ao gênero meme. Gostei de trabalhar com os dois. Conclui-se que existe entre eles uma relação dialógica.',
          source('Trabalho escolar escrito para este livro.'),
        ],
        q: 'Uma análise mostra como um texto responde a outro e o que resulta disso. A que você leu falha sobretudo porque',
        right: [
          'nomeia os recursos sem mostrar o efeito',
          'Ela só rotula. Qual é a ironia? Em que trecho está, e o que faz com o provérbio?',
        ],
        wrong: [
          [
            'conta os textos sem interpretar nenhum',
            'Se ela resumisse os dois, ao menos saberíamos o que dizem.',
          ],
          [
            'dá uma opinião sem apresentar motivos',
            'Há um “gostei”, numa frase solta. Sem ela, o problema continuaria.',
          ],
          ['transcreve os trechos sem comentá-los', 'Não há uma única palavra entre aspas.'],
        ],
      },
      {
        q: 'Uma aluna quer mostrar que duas obras se parecem: “A cantiga trata a amada como rainha, _____ a canção de hoje a põe num trono”. Que conectivo preenche a lacuna?',
        right: ['assim como', 'Ele aproxima as obras pelo que têm em comum.'],
        wrong: [
          ['ao passo que', 'Marcaria um contraste, se elas tratassem a amada de modos opostos.'],
          ['já que', 'Faria da canção de hoje a causa da cantiga medieval.'],
          ['portanto', 'Anunciaria uma conclusão, e a aluna faz uma comparação.'],
        ],
      },
      {
        q: 'Num trabalho, lê-se: Para a cronista, “a cidade […] esqueceu o rio”. O que o sinal entre colchetes informa?',
        right: ['Um trecho foi pulado.', 'É a marca de supressão dentro de uma citação direta.'],
        wrong: [
          ['A autora fez uma pausa.', 'Uma pausa dela viria em reticências sem colchetes.'],
          ['A frase foi traduzida.', 'Tradução se avisa por escrito, em nota.'],
          ['Um termo foi destacado.', 'Para destacar, usa-se itálico ou negrito.'],
        ],
      },
    ],
  },
});
