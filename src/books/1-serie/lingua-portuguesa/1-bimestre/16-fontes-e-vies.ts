/*
 * Puts together a chapter on judging information and exports what topic returns. It starts from an
 * invented chain message, uses that message to show why a claim must be checkable, and then gives
 * the tools: four checks in a table, kinds of source, kinds of sentence, bias and four disguises
 * of false content. The fact-or-opinion activity and the quiz apply those tools to short invented
 * texts. The parts are tied by wording rather than by references in code, so an edit to a list or
 * table in the reading has to be carried by hand into the questions that use its categories.
 */
import { callout, heading, list, source, table, topic } from '#book/write.ts';
import { ask } from './games.ts';

/**
 * The paragraph after the opening callout questions its exact words (experts, road, tomorrow), so
 * both change together. In ask, 0 means 'Fato' and 1 'Opinião'; the mayor item is 0 although it
 * contains praise, because what can be checked is that he said it. The quiz passages are built by
 * elimination: the well notice states its date, signatory and interest so that evidence is the one
 * check left, and deleting any of those would create a second right answer. In the audio question,
 * the cut falls right after “adianta”, and the full sentence must stay quoted for the alteration
 * to be visible.
 */
export default topic({
  id: 't16',
  title: 'Fontes, viés e verificação',
  skills: ['EM13LP28', 'REC8EF1'],

  reading: [
    'Chega uma mensagem no grupo da família. Nós a inventamos, mas ela tem muitas irmãs:',
    callout(
      'Encaminhada com frequência',
      'URGENTE!!! Especialistas confirmam que a estrada vai ser fechada amanhã. A imprensa está escondendo. Repasse antes que apaguem!',
    ),
    'Que especialistas? Qual estrada? Amanhã de que dia? A mensagem dá muito susto e nenhum meio de conferir. Falta a ela **verificabilidade**: a possibilidade de outra pessoa refazer o caminho e chegar à mesma informação.',
    table(
      ['Confira', 'Perguntando'],
      ['**Autoria**', 'Quem assina? Entende do assunto?'],
      ['**Data**', 'É de agora ou voltou a circular?'],
      ['**Evidência**', 'Há documento, medição, testemunha?'],
      ['**Interesse**', 'Quem ganha se eu acreditar?'],
    ),
    heading('De onde vem a informação'),
    '**Fonte** é a origem do que se afirma. A **primária** vem direto do acontecimento: uma carta da época, uma foto, o depoimento de quem estava lá. A **secundária** analisa ou reconta as primárias, como um livro de História. Ambas podem ser escritas ou orais, e ambas podem errar. Por isso se comparam fontes independentes. Dez páginas que copiaram o mesmo boato valem por uma.',
    'Separe também os tipos de frase. O **fato** pode ser conferido: “Choveu ontem”. A **opinião** avalia: “Foi uma chuva horrível”. A **hipótese** propõe uma explicação ainda sem prova: “Talvez o bueiro tenha entupido”. A **previsão** fala do que virá: “Amanhã alaga”.',
    heading('Todo olhar tem um ângulo'),
    '**Viés** é a inclinação de quem informa. Um jornal pode publicar só verdades e ainda assim entortar o quadro, escolhendo quem ouve e o que põe no título. O leitor também tem o seu: o **viés de confirmação** nos faz aceitar depressa o que já combinava com a nossa opinião.',
    'Diante de duas notícias sobre o mesmo caso, veja onde elas **coincidem**, onde uma **completa** a outra e onde se **contradizem**. É na contradição que vale a pena cavar.',
    heading('Quatro disfarces'),
    list(
      '**Conteúdo fabricado**: tudo foi inventado.',
      '**Contexto falso**: a foto é verdadeira, mas de outro lugar ou de outro ano.',
      '**Conteúdo manipulado**: a imagem ou o áudio verdadeiro foi alterado.',
      '**Título enganoso**: a manchete promete o que a matéria não diz.',
    ),
    'Sem internet também se verifica: ouça o rádio, pergunte no posto, na escola ou a quem é responsável pelo assunto. Enquanto não souber, não repasse. Boato é como fogo em pasto seco, e cada dedo que encaminha é um pouco de vento.',
  ],

  activities: [
    ask('fato', {
      title: 'Fato ou opinião?',
      instruction: 'As frases são de uma notícia inventada. Quais delas podem ser conferidas?',
      options: ['Fato', 'Opinião'],
      items: [
        {
          text: 'A obra da praça demorou demais.',
          answer: 1,
          why: '“Demais” depende da paciência de quem fala.',
        },
        {
          text: 'A obra terminou seis meses depois do prazo.',
          answer: 0,
          why: 'É só comparar o contrato com a data da entrega.',
        },
        {
          text: 'Sem dúvida, é a praça mais bonita do estado.',
          answer: 1,
          why: 'O tom de certeza não transforma gosto em medida.',
        },
        {
          text: 'O prefeito disse que a praça ficou linda.',
          answer: 0,
          why: 'A beleza é opinião dele; que ele disse isso, pode-se verificar.',
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Lembre um boato que correu onde você mora. Como ele poderia ter sido conferido no primeiro dia?',
      hint: 'Refaça o caminho ao contrário: de quem você ouviu, e essa pessoa, de quem? Passe a história pelas quatro perguntas da tabela e pense em quem, na região, teria a informação em primeira mão.',
    },
  ],

  curiosities: [
    'Em 1835, um jornal de Nova York noticiou que havia homens-morcegos na Lua. Notícia falsa é bem mais velha que celular.',
    'Na costura, “viés” é o corte feito na diagonal do tecido. Daí vem olhar de viés: ver as coisas meio de lado.',
    'Programas que escrevem sozinhos podem inventar livros e autores com a maior segurança. Frase bem-feita também precisa de fonte.',
  ],

  quiz: {
    id: 'quiz16',
    key: 'DACBD',
    questions: [
      {
        text: [
          '**AVISO.** 14 de maio de 2025. A água do poço da praça está boa para beber. Podem encher os garrafões. Com isso, a prefeitura gasta menos com o caminhão-pipa, e não há por que esconder: a economia nos interessa. Dúvidas, comigo, na sala 4, das 8 às 14 horas. *Ilma Rocha, secretária de Obras*',
          source('Aviso escrito para este livro.'),
        ],
        q: 'Uma informação é verificável quando outra pessoa pode refazer o caminho até ela. Para isso, falta ao aviso',
        right: [
          'mostrar em que se baseia a afirmação',
          'Falta a evidência. Quem analisou a água, e com que resultado?',
        ],
        wrong: [
          ['informar quando a notícia foi divulgada', 'A data abre o aviso.'],
          [
            'identificar quem responde pela notícia',
            'A autoria está clara, com nome, cargo e sala. Um cargo, porém, não mede a água.',
          ],
          [
            'revelar quem ganha se ela for aceita',
            'O interesse da prefeitura é declarado. Ele é um bom motivo para pedir a prova.',
          ],
        ],
      },
      {
        q: 'Para estudar os seringais de 1900, Lúcia ouve no rádio uma jovem historiadora que comenta cartas daquela época. Que tipo de fonte é a fala da historiadora?',
        right: ['Secundária e oral', 'Ela analisa, de viva voz, documentos deixados por outros.'],
        wrong: [
          ['Primária e escrita', 'Assim são as cartas que ela comenta.'],
          ['Primária e oral', 'Seria o depoimento gravado de quem viveu aquilo.'],
          ['Secundária e escrita', 'É o caso de um capítulo de livro didático.'],
        ],
      },
      {
        text: [
          'Circula um áudio em que a enfermeira do posto diz: “A vacina dói e não adianta”. A voz é mesmo dela. Procuramos a rádio, que guardou a entrevista de março. Nela se ouve: “A vacina dói, e não adianta ter pressa: são duas doses”. Quem espalhou o áudio escreveu em cima: “Enfermeira confessa!”.',
          source('Checagem escrita para este livro.'),
        ],
        q: 'De acordo com a checagem, o áudio engana porque',
        right: [
          'um registro verdadeiro foi alterado',
          'É conteúdo manipulado. Cortaram o fim da frase, e o sentido virou do avesso.',
        ],
        wrong: [
          [
            'uma fala inteira foi inventada',
            'No conteúdo fabricado, a entrevista não existiria. A voz e as palavras são dela.',
          ],
          [
            'uma gravação intacta mudou de data',
            'A entrevista é de março, mas a data não engana ninguém. E a gravação não está intacta.',
          ],
          [
            'um título promete o que não se ouve',
            'O título é escandaloso e combina com o que se ouve no áudio. O problema está no corte.',
          ],
        ],
      },
      {
        q: 'Uma reportagem diz: “Os peixes apareceram mortos na segunda-feira. É possível que o calor tenha reduzido o oxigênio da água”. O que é a segunda frase?',
        right: ['Uma hipótese', 'Ela propõe uma causa que ainda precisa de prova.'],
        wrong: [
          ['Uma opinião', 'Não há julgamento de bom ou ruim.'],
          ['Uma previsão', 'A frase olha para o que já aconteceu.'],
          ['Uma constatação', '“É possível” avisa que ninguém conferiu ainda.'],
        ],
      },
      {
        text: [
          '**Na rádio:** A festa do peixe foi adiada porque o palco caiu. Quem nos contou foi o marceneiro, que estava debaixo dele e saiu com um galo na testa.',
          '**No jornal:** A festa do peixe ficou para domingo. Nossa repórter foi à praça e fotografou o palco no chão.',
          source('Notícias escritas para este livro.'),
        ],
        q: 'Comparar fontes independentes ajuda a saber em que acreditar. Quanto ao motivo do adiamento, o jornal',
        right: [
          'confirma a rádio por outro caminho',
          'A rádio ouviu uma testemunha, e o jornal foi ver. As duas fontes coincidem.',
        ],
        wrong: [
          [
            'completa a rádio com outra causa',
            'O jornal acrescenta o novo dia da festa. A causa é a mesma.',
          ],
          [
            'contradiz a rádio no ponto central',
            'Adiar e ficar para domingo dizem a mesma coisa, e o palco caiu nas duas notícias.',
          ],
          [
            'repete a rádio sem nada apurar',
            'A repórter esteve na praça. Se tivesse copiado a rádio, as duas valeriam por uma.',
          ],
        ],
      },
    ],
  },
});
