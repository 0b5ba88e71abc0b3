import { callout, heading, list, table, topic } from '#book/write.ts';
import { ask } from './games.ts';

export default topic({
  id: 't16',
  title: 'Fontes, viés e verificação',
  skills: ['EM13LP28', 'REC8EF1'],

  reading: [
    'Chega uma mensagem no grupo da família. Nós a inventamos, mas ela tem muitas irmãs:',
    callout(
      'Encaminhada com frequência',
      'URGENTE!!! Especialistas confirmam que a ponte vai ser fechada amanhã. A imprensa está escondendo. Repasse antes que apaguem!',
    ),
    'Que especialistas? Qual ponte? Amanhã de que dia? A mensagem dá muito susto e nenhum meio de conferir. Falta a ela **verificabilidade**: a possibilidade de outra pessoa refazer o caminho e chegar à mesma informação.',
    table(
      ['Confira', 'Perguntando'],
      ['a **autoria**', 'Quem assina? Entende do assunto?'],
      ['a **data**', 'É de agora ou voltou a circular?'],
      ['a **evidência**', 'Há documento, medição, testemunha?'],
      ['o **interesse**', 'Quem ganha se eu acreditar?'],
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
        q: 'Um comunicado verdadeiro, assinado pela Defesa Civil e com as medições do rio, assusta o bairro em pleno agosto de seca. Era da cheia de março. O que os leitores deixaram de conferir?',
        right: ['A data', 'A informação era correta, mas já tinha vencido.'],
        wrong: [
          ['A autoria', 'Quem assinava era mesmo o órgão responsável.'],
          ['A evidência', 'As medições estavam no comunicado.'],
          ['O interesse', 'Ninguém lucrava com o alerta.'],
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
        q: 'Alguém pega a gravação real de uma entrevista e corta o “não” da frase “não vamos fechar a escola”. Que tipo de desinformação é essa?',
        right: ['Conteúdo manipulado', 'Um registro verdadeiro foi alterado por dentro.'],
        wrong: [
          ['Conteúdo fabricado', 'A entrevista existiu; não foi inventada do zero.'],
          ['Contexto falso', 'Nesse disfarce, o áudio ficaria intacto, com outra data ou lugar.'],
          ['Título enganoso', 'O truque está na gravação, e não numa manchete.'],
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
        q: 'Sobre o mesmo show, a rádio informa apenas que foi adiado para domingo. O jornal diz apenas que o palco alagou. Que relação há entre as duas informações?',
        right: [
          'Uma completa a outra.',
          'Cada veículo traz uma parte diferente da mesma história.',
        ],
        wrong: [
          ['Uma contradiz a outra.', 'As duas podem ser verdadeiras ao mesmo tempo.'],
          ['Uma confirma a outra.', 'Confirmar é chegar ao mesmo dado por outro caminho.'],
          ['Uma reproduz a outra.', 'Se fosse cópia, as versões seriam iguais.'],
        ],
      },
    ],
  },
});
