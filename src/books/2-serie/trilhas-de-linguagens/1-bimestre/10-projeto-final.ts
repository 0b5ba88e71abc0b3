/*
 * Builds the closing project, in which groups plan, check and publish a one-day medium without
 * phones or internet, and exports it as a single topic value. The reading introduces the formats
 * and the editorial vocabulary, and the activities turn these into a planning sheet and a closing
 * checklist. Questions and quiz then apply the same terms to invented newsrooms. The content is
 * declarative, so its consistency rests on matching wording: format names, field keys and
 * placeholders recur in separate places and have to change together.
 */
import {
  callout,
  checklist,
  figure,
  heading,
  sheet,
  source,
  steps,
  table,
  topic,
} from '#book/write.ts';

/**
 * In the sheet, the six field keys are also the placeholders in its text: renaming fonte without
 * changing {fonte} would leave that sentence with no matching field. The four formato options
 * repeat the formats of the reading table, so a new format belongs in both. The checklist has
 * eight items, so three ticks should read as 3 de 8 prontos; its instruction promises saved marks,
 * which goes with keep being true. In the quiz, the minutes say both stories interest the
 * neighbourhood and meet the deadline, which eliminates two options and leaves coverage by other
 * media as the deciding reason.
 */
export default topic({
  id: 'c10',
  title: 'Projeto final de mídia',
  skills: ['EM13LP43', 'EM13LP47'],

  reading: [
    'Volte por um minuto ao *Varadouro*, o “jornal das selvas” do primeiro tópico. Antes de ter leitores, ele teve uma mesa. Em volta dela, alguém disse “isto entra”, outra pessoa disse “isto não”, e começou a discussão. Todo meio de comunicação nasce assim, com gente que discorda e um prazo.',
    'Desta vez, a mesa é da sua turma.',
    heading('A mídia de um dia'),
    'Em grupos de quatro a seis, criem um meio de comunicação que exista por um dia, na escola ou na comunidade. Celular, internet, dinheiro e conta em rede social ficam de fora.',
    table(
      ['Formato', 'Do que precisa'],
      ['**Jornal mural**', 'uma parede, papel usado, letra que se leia a três passos'],
      [
        '**Rádio de corredor**',
        'vozes ao vivo no recreio, um roteiro, uma lata que sirva de vinheta',
      ],
      ['**Fio no varal**', 'tiras numeradas, barbante, pregadores'],
      ['**Stories de papelão**', 'uma caixa com janela e um rolo de desenhos que passa por ela'],
    ),
    heading('Decidir é o trabalho'),
    'Um jornal parece feito de papel ou de telas. Na verdade, é feito de escolhas:',
    steps(
      'A **linha editorial** diz com que olhar o grupo trabalha e o que não publica.',
      'A **pauta** define o assunto, o leitor e as pessoas que serão ouvidas.',
      'A **apuração** confere nomes, datas e números, e escuta mais de um lado.',
      'A **edição** resolve o que entra, o que sai e o que vem primeiro.',
    ),
    'A notícia abre com o **lide**, as linhas que respondem logo ao essencial: o quê, quem, quando, onde, como e por quê. O resto vai do mais importante ao menos importante. Assim, quem parar no meio leva o principal.',
    figure('10-mural.svg', {
      alt: 'Um jornal mural desenhado. No alto, a manchete, em letras grandes. Abaixo, à esquerda, um desenho com legenda; à direita, o lide. No pé da página, o expediente e a errata.',
      caption: 'Tape a manchete com a mão. Para onde seus olhos vão agora?',
    }),
    'No pé da página ficam duas partes pequenas e corajosas. O **expediente** diz quem fez o quê, para que o leitor saiba com quem falar. A **errata** conserta em público o que saiu errado, e precisa alcançar quem leu o erro.',
    heading('Sem curtidas, como saber?'),
    'Fiquem por perto e observem. Quantos pararam? Que parte leram primeiro? Peçam a alguém que reconte a notícia, e vocês saberão o que ela entendeu. Deixem uma caixa para perguntas, e saberão o que faltou. Cada pista responde a uma curiosidade diferente.',
    callout(
      'Antes de publicar',
      'Quem aparece, em foto, desenho ou história, precisa concordar, e pode desistir até o último minuto. Ninguém é obrigado a contar a própria vida. Se o assunto for delicado, falem do problema, sem apontar a pessoa, e escrevam onde há ajuda.',
    ),
  ],

  activities: [
    sheet('pauta', {
      title: 'Ficha de pauta',
      instruction: 'Preencham aqui ou copiem os campos no caderno.',
      fields: {
        assunto: { label: 'O assunto', example: 'a cozinha da escola às cinco da manhã' },
        leitor: { label: 'Quem vai ler ou ouvir', example: 'os alunos que chegam às sete' },
        pergunta: {
          label: 'A pergunta que guia tudo',
          example: 'quem acorda antes do sol por nós?',
        },
        fonte: { label: 'Primeira pessoa a ouvir', example: 'a merendeira' },
        outra: {
          label: 'Alguém que veja a questão de outro lado',
          example: 'quem compra os alimentos',
        },
        formato: {
          label: 'O formato',
          options: ['jornal mural', 'rádio de corredor', 'fio no varal', 'stories de papelão'],
        },
      },
      text: [
        'Nossa pauta é {assunto}. Trabalhamos para {leitor}, com uma pergunta: {pergunta}',
        'Vamos ouvir {fonte} e também {outra}. Formato: {formato}.',
      ],
    }),
    checklist('fechamento', {
      title: 'Fechamento da edição',
      instruction: 'As marcas ficam guardadas neste aparelho. Numa folha, funciona igual.',
      keep: true,
      items: [
        'Escrevemos a **linha editorial** em três frases.',
        'Ouvimos pelo menos **duas pessoas** que não pensam igual.',
        'Outro colega **conferiu** nomes, datas e números.',
        'O **lide** se entende sem o resto do texto.',
        'Quem aparece **concordou** depois de saber onde sairia.',
        'Quem não enxerga, não ouve ou não lê tem **outro jeito** de receber a notícia.',
        'O **expediente** traz o nome e a tarefa de cada um.',
        'Há uma **caixa de perguntas** e um lugar para a errata.',
      ],
      words: {
        count: '🗞️ {ticked} de {total} prontos.',
        done: '🎉 Edição fechada. Pode publicar!',
      },
    }),
  ],

  questions: [
    {
      ask: 'Escrevam a linha editorial do grupo em três frases: quem somos, para quem falamos, o que não publicamos.',
      hint: 'Um jornalzinho de torcida poderia começar assim: “Somos do time e contamos também as derrotas”. Para a terceira frase, lembrem-se de alguma publicação que deixou vocês com vergonha alheia.',
    },
    {
      ask: 'Escolha um fato da escola e escreva duas manchetes verdadeiras que causem impressões opostas. Qual delas iria para o mural? Por quê?',
      hint: 'De um jogo que terminou 2 a 2, saem “Time reage e evita a derrota” e “Time deixa a vitória escapar”. Os números são os mesmos. Mude o sujeito, o verbo ou o que vem primeiro.',
    },
    {
      ask: 'No dia seguinte, anote o que um leitor entendeu de um jeito que vocês não esperavam. O que muda na próxima edição?',
      hint: 'Escreva a frase dele como foi dita, sem corrigir. Depois volte ao mural e procure a palavra, a ordem ou o desenho que abriu aquele caminho.',
    },
  ],

  curiosities: [
    '🗞️ Na Roma antiga, as notícias do dia eram expostas em público. O jornal mural é vovô.',
    '📐 Letra de mural se testa a três passos. Se alguém apertou os olhos, aumente.',
    '🥫 Vinheta de rádio pode ser lata, apito ou palmas. O importante é tocar sempre igual.',
    '🧵 O fio no varal não trava, não descarrega e só sai do ar se ventar muito.',
    '🔄 Toda redação erra. A boa conserta depressa, e na mesma altura em que errou.',
  ],

  quiz: {
    questions: [
      {
        text: [
          'Somos o *Maré Alta*, jornal mural da escola e de quem passa por ela. Nosso assunto é o que aconteceu ou vai acontecer daqui até o porto: placar, horário, preço, prêmio. Ouvimos sempre duas pessoas, de preferência duas que não se cumprimentem. Para aprender a fazer as coisas, cada leitor já tem uma avó.',
          source('Linha editorial de um jornal inventado.'),
        ],
        q: 'Segundo essa linha editorial, qual pauta o jornal deve recusar?',
        right: ['Como se prepara o bolo da merenda'],
        wrong: [
          ['Como fica o horário do ônibus'],
          ['Como terminou o torneio de dominó'],
          ['Como foi escolhido o livro do ano'],
        ],
      },
      {
        text: [
          'Ata da reunião de pauta, 4 de setembro. Heloísa propôs a final do campeonato; Damião, a história de dona Elza, que há quarenta anos costura as bandeiras da procissão. Concluímos que as duas interessam ao bairro inteiro e ficam prontas no prazo. Ravi observou que a rádio e dois perfis já vão mostrar o jogo. “Das bandeiras, se a gente não contar, ninguém conta.” Dona Elza venceu por cinco votos a um. Ela prefere ser desenhada de costas, e assim será.',
          source('Documento fictício.'),
        ],
        q: 'O que decidiu a escolha da pauta foi',
        right: ['a cobertura de outros meios.'],
        wrong: [
          ['o interesse dos moradores.'],
          ['o tempo da apuração.'],
          ['a vontade da pessoa retratada.'],
        ],
      },
      {
        text: [
          'No armário da equipe, do lado de dentro da porta, há um papel colado:',
          '**Errata.** Na segunda-feira, em todos os recreios, a Rádio Corredor anunciou que o posto estava sem vacina. Foi falha nossa: confundimos duas datas. Há vacina até o dia 30, das 7h às 17h, e basta levar um documento.',
          source('Caso inventado para este livro.'),
        ],
        q: 'Para cumprir a sua função, essa errata ainda precisa',
        right: ['chegar a quem ouviu o erro.'],
        wrong: [
          ['dizer quem cometeu o erro.'],
          ['contar como foi o erro.'],
          ['pedir desculpa pelo erro.'],
        ],
      },
      {
        q: 'Em um jornal mural, a notícia começa assim: “A biblioteca reabre na segunda, às 8h, com duzentos livros doados pelos moradores.” Essa frase é',
        right: ['o lide da notícia.'],
        wrong: [['a linha editorial.'], ['a pauta do dia.'], ['o expediente.']],
      },
      {
        q: 'Os leitores recontam a notícia do mural sem erro, mas a equipe sente que ficou faltando alguma coisa. Para descobrir o quê, o melhor é',
        right: ['deixar ao lado uma caixa de perguntas.'],
        wrong: [
          ['contar quantas pessoas param para ler.'],
          ['anotar que parte todos leem primeiro.'],
          ['pedir a um leitor que conte a notícia.'],
        ],
      },
    ],
  },
});
