/*
 * Creates a lesson about unequal internet access and indigenous media, evaluated once on import
 * and handed out as the default export. Its reading treats access as a staircase, and the bar
 * chart gives that idea falling values, so the bars have to stay in this order for the instruction
 * to read them from top to bottom. The matching activity reuses the terms introduced there, and
 * the statements test them along with the media section. The quiz then offers passages where
 * several obstacles appear at once and asks which one decides the case. A change to a term's
 * definition in the reading therefore reaches the activities and the answer explanations too.
 */
import { barChart, heading, source, table, topic } from '#book/write.ts';
import { pairs, statements } from './pieces.ts';

/**
 * The literal 'c05' recurs in barChart, pairs and statements, so all four copies must change
 * together. The chart falls 90, 65, 40, 25, which means successive steps lose 25, 25 and 15
 * points. pairs takes two-element arrays after its title, while statements takes triples whose
 * middle value is the truth of the sentence, here four true and six false. Some answers rest on
 * arithmetic in the passage: one silent hour in twenty-four leaves 23 / 24, about 95.8%, rounded
 * to the poster's 96%, so altering either number breaks the explanation. Likewise, 36,000 km up
 * and down is 72,000 km, about 0.24 seconds at light speed, hence the quarter of a second.
 */
export default topic({
  id: 'c05',
  title: 'Internet desigual e mídia indígena',
  skills: ['CHSOA1C4'],

  reading: [
    'No flutuante do porto, alguém pregou um horário. Não é o dos barcos.',
    table(
      ['Hora', 'Sinal', 'Por quê'],
      ['5h', 'uma beleza', 'só o galo está acordado'],
      ['8h', 'some', 'a escola inteira abriu a mesma página'],
      ['14h', 'razoável', 'calor, rede, silêncio'],
      ['20h', 'um risquinho', 'todos procuram o mesmo risquinho'],
    ),
    'No ano passado, você conheceu a **exclusão digital**. Ela gosta de se esconder atrás da frase “lá já tem internet”. Ter ou não ter é apenas o primeiro degrau.',
    barChart('c05', {
      title: 'Onde cada um ficou pelo caminho',
      instruction: 'Toque nas barras, de cima para baixo. O que se perdeu em cada degrau?',
      unit: '%',
      bars: [
        {
          label: 'O sinal chega à casa',
          value: 90,
          text: 'É a **cobertura**. As outras famílias moram atrás do morro, e o morro não aceita sugestões.',
        },
        {
          label: 'Há um aparelho livre',
          value: 65,
          text: 'Um celular para cinco pessoas tem fila. Os mais novos e os mais velhos costumam ficar no fim dela.',
        },
        {
          label: 'Os dados duram o mês',
          value: 40,
          text: 'A **franquia** é o que cabe no plano. Para muita gente, o mês tem doze dias.',
        },
        {
          label: 'Consegue o que foi buscar',
          value: 25,
          text: 'Marcar a consulta, terminar o curso, vender a farinha. Só aqui a internet mudou alguma coisa.',
        },
      ],
      source: 'Comunidade e números inventados para este livro.',
    }),
    'Chegar ao último degrau se chama **conectividade significativa**. Ela pede sinal, aparelho, dados e também **letramento digital**: saber procurar, comparar e perceber um golpe.',
    'Há ainda um degrau torto. Em alguns planos, certos aplicativos não gastam dados. É a **tarifa zero**. O boato chega de graça pelo grupo. A página que o desmente é paga.',
    'Nos últimos anos, pequenas antenas de satélite alcançaram aldeias aonde nenhum cabo iria. Com elas vieram a aula, a consulta e a conversa com o filho distante. Vieram também o golpe e a aposta. Várias comunidades fizeram assembleia para decidir a que horas a antena dorme.',

    heading('Um programa de índio'),
    'Na gíria da cidade, “programa de índio” era um passeio que dava errado. Em 1985, Ailton Krenak, Álvaro Tukano e Biraci Yawanawá, este do Acre, puseram o nome num programa da Rádio USP. Feito por indígenas, ele tocava cantos, lia cartas de aldeias e discutia a futura Constituição. A ofensa saiu pela culatra, com vinheta.',
    'Isso é **mídia indígena**: quem vive a história escolhe o assunto, a língua e o corte. Não basta aparecer na tela.',
    'Em 1989, centenas de indígenas se reuniram em Altamira, no Pará, contra uma hidrelétrica no rio Xingu. Tuíra Kayapó encostou a lâmina do facão no rosto de um diretor da empresa, sem feri-lo, e a foto correu o mundo. Menos gente reparou nos outros Kayapó, que filmavam a reunião com suas próprias câmeras. Queriam guardar cada promessa, com a cara de quem a fez.',
  ],

  activities: [
    pairs(
      'c05',
      'Cada degrau tem nome',
      ['Cobertura', 'O sinal chega até aqui'],
      ['Franquia', 'O que cabe no plano do mês'],
      ['Tarifa zero', 'Aplicativos que não gastam dados'],
      ['Letramento digital', 'Procurar, comparar, perceber o golpe'],
      ['Conectividade significativa', 'Conseguir o que se foi buscar'],
    ),
    statements(
      'c05',
      'Sinal verde ou sinal falso?',
      [
        'Uma comunidade com antena já está incluída no mundo digital.',
        false,
        'A antena resolve o primeiro degrau. Faltam o aparelho, os dados e alguém que ensine.',
      ],
      [
        'Duas vizinhas com o mesmo celular podem ter acessos bem diferentes à internet.',
        true,
        'Mudam o plano, o tempo livre, a prática e até a parede da casa.',
      ],
      [
        'Com a tarifa zero, qualquer página abre sem gastar dados.',
        false,
        'Abrem os aplicativos que a empresa escolheu. O resto fica do lado de fora, com etiqueta de preço.',
      ],
      [
        'Um documentário é mídia indígena quando mostra uma aldeia.',
        false,
        'Aparecer não é dirigir. A pergunta é quem segurou a câmera e quem decidiu o corte.',
      ],
      [
        'Desligar a antena à noite pode ser uma decisão a favor da internet.',
        true,
        'Quem combina as regras consegue ficar com a aula e a consulta sem perder a conversa e o sono.',
      ],
      [
        'Quem cresceu com um celular na mão já sabe estudar pela internet.',
        false,
        'Deslizar o dedo se aprende sozinho. Comparar duas fontes, nem tanto.',
      ],
      [
        'O nome do programa da Rádio USP virou do avesso uma expressão preconceituosa.',
        true,
        'Dito por quem era alvo dela, “programa de índio” passou a ser convite.',
      ],
      [
        'No encontro de Altamira, as imagens dos Kayapó dependeram das emissoras de televisão.',
        false,
        'As emissoras foram. Eles levaram também as suas câmeras.',
      ],
      [
        'A internet por satélite dispensa a energia elétrica.',
        false,
        'Sem placa solar, bateria ou motor, a antena é um prato bonito.',
      ],
      [
        'Filmar uma reunião ajuda a cobrar o que foi prometido nela.',
        true,
        'A memória do poderoso costuma falhar. A da câmera, menos.',
      ],
    ),
  ],

  questions: [
    {
      ask: 'Que coisa a sua casa inteira disputa? Faça o horário dela, como o do flutuante, e proponha uma regra que o mais fraco da fila aprovaria.',
      hint: 'Pode ser o ventilador, o banheiro ou a cadeira boa. Numa casa de sete pessoas, o rádio era de quem acordasse antes. O avô, que dormia pouco, ouviu notícias sozinho durante anos. Quem ganha com a regra de hoje?',
    },
    {
      ask: 'Você tem três minutos de filme para apresentar o lugar onde mora. O que entra? E diante de que você desligaria a câmera?',
      hint: 'Uma banda filmou o próprio ensaio e deixou de fora a briga pelo nome do grupo. O público não precisava dela, e um dos músicos pediu. Pense em quem aparece e no que essa pessoa diria ao se ver.',
    },
    {
      ask: 'Escolha um serviço que hoje só existe em aplicativo. Desenhe o caminho de quem não tem celular para conseguir a mesma coisa.',
      hint: 'Para uma passagem de ônibus, o caminho poderia ser: vizinha, rodoviária, fila, telefone do primo. Conte os favores pedidos. Onde caberia um balcão, um telefone comum ou uma pessoa?',
    },
  ],

  curiosities: [
    '📻 Programa de Índio foi ao ar por cinco anos. As fitas foram digitalizadas, e dá para ouvi-las hoje.',
    '🌊 Parte da internet da Amazônia viaja em cabos deitados no fundo dos rios. O peixe passa e não paga.',
    '🛰️ O sinal de um satélite bem alto, a 36 mil quilômetros, leva cerca de um quarto de segundo para subir e descer. Por isso a conversa tropeça.',
    '🎥 No fim dos anos 1980, uma câmera de vídeo ia ao ombro e pesava mais do que uma melancia pequena.',
  ],

  quiz: {
    questions: [
      {
        text: [
          '— E o curso de solda, Jovita?',
          '— Falta o último vídeo. Faz um mês que falta.',
          '— É o sinal?',
          '— Também, quando chove.',
          '— E a menina, não lhe emprestou o celular?',
          '— Emprestou, e ainda me mostrou onde aperta. É que às cinco faço o café, às seis a merenda, às sete levo a lancha da escola. De noite, quando o rapaz do vídeo diz “olá”, eu já respondi “amém”.',
          source('Conversa escrita para este livro.'),
        ],
        q: 'O que mais afasta Jovita da conectividade significativa?',
        right: [
          'A falta de tempo',
          'O sinal falha quando chove, e o celular é emprestado, mas o vídeo chega a abrir. Quem não chega ao fim do dia acordada é ela. Estudar pela internet também pede horas livres.',
        ],
        wrong: [
          ['A falta de sinal'],
          ['A falta de aparelho'],
          ['A falta de dados'],
          ['A falta de prática'],
        ],
      },
      {
        text: [
          'Senhores da companhia,',
          'O cartaz da praça diz: “96% de cobertura!” Na minha casa não pega, nem na escola, nem no posto. Fui até a loja. A antena dela é uma beleza, e os trezentos celulares da inauguração já se acabaram. A moça me explicou com toda a paciência. Ontem, das vinte e quatro horas, a antena só parou uma.',
          source('Carta escrita para este livro.'),
        ],
        q: 'O que a companhia contou para chegar aos 96%?',
        right: [
          'As horas com sinal',
          'Vinte e três horas em vinte e quatro dão 96%. A conta está certa e responde a outra pergunta: quando há sinal, e não onde. Os trezentos celulares só dizem que a loja vendeu bem.',
        ],
        wrong: [
          ['As casas com sinal'],
          ['Os celulares vendidos'],
          ['As escolas conectadas'],
          ['As ruas com antena'],
        ],
      },
      {
        text: [
          table(
            ['Hora', 'Programação de hoje'],
            ['6h', 'Bom dia em duas línguas. A segunda é para vocês.'],
            ['8h', 'O mapa falado: nossos limites, para quem vem de avião e se perde.'],
            ['11h', 'A assembleia de ontem, explicada a quem não tem avó aqui.'],
            ['15h', 'A cidade pergunta. Hoje: “Vocês têm geladeira?”'],
            ['17h', 'O que jantamos, e por que a receita fica conosco.'],
          ),
          source('Rádio indígena inventada para este livro.'),
        ],
        q: 'Com essa programação, a rádio quer sobretudo',
        right: [
          'apresentar a aldeia a quem é de fora',
          'Todas as faixas se dirigem a ouvintes que não moram ali: não falam a língua, chegam de avião, não têm avó na aldeia. Língua, limites e assembleia são os assuntos que ela escolheu para se apresentar.',
        ],
        wrong: [
          ['ensinar a língua às crianças da aldeia'],
          ['vigiar os limites da terra indígena'],
          ['convocar os parentes para a assembleia'],
          ['vender a produção das famílias'],
        ],
      },
      {
        text: [
          '**Ata.** Discutiu-se a antena nova. O cacique disse que a roda de histórias anda vazia e prometeu histórias melhores. Amâncio contou que perdeu a aposentadoria num golpe; a neta vai ajudá-lo com a senha. A professora não falou. Pôs sobre a mesa os cadernos da semana, cada um com a marca de uma bochecha. Votou-se na hora: a antena dorme das nove às cinco.',
          source('Ata escrita para este livro.'),
        ],
        q: 'O que levou a assembleia a aprovar a regra?',
        right: [
          'O sono dos alunos',
          'As bochechas marcaram os cadernos porque as crianças dormiam em cima deles. O golpe e a roda vazia também preocupam, mas para esses dois já havia outra saída.',
        ],
        wrong: [
          ['O golpe na internet'],
          ['A roda de histórias'],
          ['O gasto de energia'],
          ['A briga pelo sinal'],
        ],
      },
      {
        text: [
          'No grupo da família, a manchete gritava: “Aulas suspensas em todo o município!” Toquei no endereço para ler o resto. “Você está saindo do aplicativo. Deseja comprar um pacote?” Sinal eu tinha, que a antena é quase na minha goiabeira. Na segunda-feira, soube pela merendeira: suspensas por uma hora, até a cobra sair do corredor.',
          source('Relato escrito para este livro.'),
        ],
        q: 'O que explica que a manchete tenha chegado, e a notícia, não?',
        right: [
          'A tarifa zero',
          'Dentro do aplicativo, nada gasta dados; fora dele, tudo gasta. A franquia esgotada fecharia as duas portas. Com a tarifa zero, a da manchete continua aberta.',
        ],
        wrong: [['A cobertura'], ['A franquia'], ['A velocidade'], ['O letramento digital']],
      },
    ],
  },
});
