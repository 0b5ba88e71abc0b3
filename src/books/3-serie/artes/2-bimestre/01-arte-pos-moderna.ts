/*
 * Holds one whole topic on postmodern art as data: a reading, three activities, six open questions
 * and a quiz of ten, all passed to topic in a single object. Plain strings in the reading are
 * paragraphs, and the calls between them put in headings, a figure, cards and notes at that exact
 * point, so array order is page order. The later parts lean on the reading: activities, hints and
 * quiz explanations reuse its curtain, goat, bottles and wall drawings. A change to one of those
 * examples has to be followed through to the end of the topic.
 */
import {
  accordion,
  callout,
  figure,
  heading,
  memory,
  pictures,
  source,
  topic,
  trueFalse,
} from '#book/write.ts';
import { collage } from './activities/collage/record.ts';
import { tilt } from './activities/tilt/record.ts';

/**
 * In the true-or-false rows the third item takes the place of {why} after “Uma pista:”, so it
 * starts in lower case and hints without giving the answer. Each quiz question has one right pair
 * and four wrong ones, always option first and explanation second, and each wrong explanation
 * answers its own option. Only the question on Cildo Meireles has no text of its own and depends
 * on the reading. The others carry invented texts, and their source line says so. The callout's
 * question, what changed when the pieces met, returns in the question about Neuma's embroidery.
 */
export default topic({
  id: 'b1t1',
  title: 'Arte Pós-Moderna',
  skills: ['EM13LGG202', 'EM13LGG604'],

  reading: [
    'Da primeira fila se vê a emenda. Uma pata de leão, que era de um circo, termina numa rosa de sala de visitas.',
    'Dalvina fez a cortina do Depósito com nove cortinas mortas. Não escondeu uma linha sequer. No dia da estreia, um senhor lhe perguntou quando ela ia ficar pronta.',
    '— Está pronta — disse Dalvina. — O senhor é que está procurando uma só.',
    figure('01-cortina.svg', {
      alt: 'Uma cortina de retalhos costurados com pontos grossos. Num pano há uma lua, em outro um botão grande, embaixo uma rosa, uma bola de circo e uma canoa. De longe, a lua e o botão viram olhos, a rosa e a bola viram bochechas, e a canoa sorri.',
      caption: 'Há um rosto na cortina. Em qual dos panos ele está?',
    }),
    'Em nenhum. O rosto só existe porque os panos se encontraram. Guarde essa ideia: ela abre quase todas as portas deste bloco.',

    heading('Cansados do zero'),
    'No começo do século 20, muitos artistas **modernos** queriam começar do zero, com uma arte nova, limpa, sem nada do sótão dos avós. Por volta dos anos 1960, outros subiram ao sótão e gostaram. Misturaram o caro com o barato, o museu com a propaganda, o antigo com o de ontem. A essa arte se deu o nome de **pós-moderna**. Até hoje se discute o nome e a data.',
    tilt('marcas', {
      title: 'Quatro marcas de costura',
      instruction: 'Passe o dedo sobre os cartões.',
      cards: [
        {
          icon: '🐐',
          title: 'Hibridismo',
          text: 'Linguagens que não se davam moram na mesma obra.',
        },
        {
          icon: '🧩',
          title: 'Fragmentação',
          text: 'Os pedaços chegam fora de ordem. Quem monta é você.',
        },
        {
          icon: '✂️',
          title: 'Apropriação',
          text: 'O artista pega uma imagem que já existia e lhe dá outra vida.',
        },
        {
          icon: '💭',
          title: 'Arte conceitual',
          text: 'A ideia pesa mais do que o objeto. Às vezes, nem há objeto.',
        },
      ],
    }),

    heading('A cabra, o pneu e o prédio'),
    'Entre 1955 e 1959, o americano Robert Rauschenberg pôs no chão uma tela pintada. Em cima dela, uma cabra empalhada. Em volta da cabra, um pneu. É pintura? É escultura? A obra se chama *Monogram*, e não responde. A **colagem** tinha saído do papel.',
    pictures('Veja a cabra e o pneu', 'Robert Rauschenberg Monogram'),
    'Em Belo Horizonte, os arquitetos Éolo Maia e Sylvio de Podestá juntaram num edifício chapa de ferro, cores e formas de várias épocas. Ele fica numa praça cheia de palácios antigos. O povo o batizou de Rainha da Sucata. O apelido pegou, e o prédio o carrega como uma coroa.',

    heading('Uma obra que cabe num bilhete'),
    'A partir de 1968, Sol LeWitt criou centenas de desenhos de parede. Ele escrevia a instrução: quantas linhas, de onde até onde. Quase sempre, quem desenhava eram outras pessoas. Acabada a exposição, a parede era pintada de branco, e a obra continuava inteira, numa folha de papel.',
    'Em 1970, na ditadura, o brasileiro Cildo Meireles precisava de um meio de falar com desconhecidos. Escolheu garrafas de refrigerante, daquelas de vidro que voltavam à fábrica. Imprimiu nelas frases em branco. Na garrafa vazia, quase não se via nada. A fábrica lavava, enchia, e a frase aparecia contra o líquido escuro, já na mão de outra pessoa.',
    callout(
      'Então vale tudo?',
      'Juntar é fácil. A pergunta vem depois: **o que mudou quando os pedaços se encontraram?** Se a resposta for “nada”, ainda é só uma gaveta cheia.',
    ),
    accordion({
      'Saiba mais: uma morte com hora marcada': [
        'Em 1972, um conjunto de prédios todos iguais começou a ser implodido na cidade americana de Saint Louis. Tinha menos de vinte anos, e quase ninguém queria morar ali.',
        'O crítico Charles Jencks escreveu que a arquitetura moderna tinha morrido ali, às três e trinta e dois da tarde, mais ou menos. Era uma provocação, com minutos e tudo. Muitos prédios modernos continuam de pé e muito queridos.',
      ],
    }),
  ],

  activities: [
    collage('retalhos', {
      title: 'O seu painel',
      instruction:
        'Ponha alguns papéis no painel e mude-os de lugar. Pare quando dois deles começarem a conversar.',
      scraps: [
        { text: 'FRÁGIL', look: 'kraft' },
        { text: '👁️', look: 'yellow' },
        { text: 'era uma vez', look: 'news' },
        { text: '🐟', look: 'blue' },
        { text: 'LIQUIDAÇÃO', look: 'red' },
        { text: '🌙', look: 'black' },
        { text: 'saudade', look: 'yellow' },
        { text: '↑ este lado para cima', look: 'kraft' },
      ],
    }),
    memory('b1t1', {
      title: 'Memória do bloco I',
      symbol: '?',
      turnBack: 750,
      pairs: [
        ['Hibridismo', 'Misturar mídias e estilos'],
        ['Fragmentação', 'Quebrar a ordem linear'],
        ['Colagem', 'Recortar e remontar'],
        ['Conceitual', 'A ideia vale mais'],
      ],
      words: {
        found: 'Pares encontrados: {found} de {total}',
        done: '🎉 Você encontrou todos os pares! Mandou bem!',
      },
    }),
    trueFalse('b1t1', {
      title: 'Verdadeiro ou falso?',
      words: {
        right: '✅ Correto! Você acertou essa afirmação.',
        wrong:
          '❌ Não é bem assim. Releia o conteúdo do Tópico 1 e reflita sobre o motivo. Uma pista: {why}',
      },
      items: [
        [
          'A arte pós-moderna só usa materiais que antes iam para o lixo.',
          false,
          'a tela de Rauschenberg foi pintada para a obra.',
        ],
        [
          'Um desenho de parede de Sol LeWitt pode ser refeito por quem nunca o conheceu.',
          true,
          'quem segurava o lápis?',
        ],
        [
          'Ao citar uma obra antiga, um artista pode mudar o que ela quer dizer.',
          true,
          'lembre a pata que termina numa rosa.',
        ],
        [
          'As frases de Cildo Meireles eram mais visíveis quando a garrafa estava vazia.',
          false,
          'as letras eram brancas.',
        ],
        [
          'Existe uma data certa, aceita por todos, em que a arte moderna acabou.',
          false,
          'quem marcou a hora estava provocando.',
        ],
      ],
    }),
  ],

  questions: [
    {
      ask: 'Junte, no papel, duas coisas que não se conhecem. O que aparece que não estava em nenhuma delas?',
      hint: 'Comece por coisas, e não por ideias. Um guarda-chuva com raízes, por exemplo: ele espera a chuva ou foge dela? Desenhe três pares bem depressa e escolha o que mais incomoda. Depois escreva uma frase sobre o que nasceu do encontro. Se ela servir para qualquer par, procure outro.',
    },
    {
      ask: 'Conte o seu caminho até a escola em cinco frases. Recorte-as e embaralhe. Que ordem muda a história?',
      hint: 'Quem conta uma partida de futebol pelo último gol prende o ouvinte pelo “como”. Quem começa pelo apito prende pelo “e depois?”. Leia a sua tira em voz alta em duas ordens diferentes. O que o leitor só descobre no fim em cada uma? Aí está o efeito da fragmentação.',
    },
    {
      ask: 'Escreva a instrução de um desenho que outra pessoa possa fazer sem ver o seu. De quem será a obra?',
      hint: 'Experimente antes com uma receita curta: “oito pontos, nenhum perto da borda; ligue os dois mais distantes”. Dê a mesma folha a duas pessoas e compare. O que ficou igual foi escrito por você. O que saiu diferente, não. Use essa divisão para defender a sua resposta.',
    },
    {
      ask: 'Um colega diz: “Isso até meu irmão de cinco anos fazia”. O que você responde diante de uma obra conceitual?',
      hint: 'Não é preciso convencê-lo a gostar. Um aperto de mão também é fácil de fazer, e já encerrou guerras. Pergunte o que a obra quis pôr em movimento, para quem e em que momento. Uma boa resposta separa duas coisas: a dificuldade da mão e o tamanho da ideia.',
    },
    {
      ask: 'Que objeto de uso diário poderia levar uma mensagem sua a desconhecidos? Quem a leria, e quando?',
      hint: 'Pense em coisas que circulam sozinhas: uma sacola, um marcador de livro da biblioteca, a etiqueta de uma muda de planta. Siga uma delas por um dia e anote as mãos por onde passa. O melhor lugar para a frase é aquele em que a pessoa já está parada, sem nada para ler.',
    },
    {
      ask: 'Escolha um prédio, uma roupa ou uma música que misture épocas. A mistura conversa ou só faz barulho?',
      hint: 'Faça duas colunas: de onde vem cada pedaço e o que ele faz ali. Numa música, o som de um disco velho pode trazer a avó para dentro da festa, ou pode estar lá porque é moda. Cubra um dos pedaços com a mão, ou imagine a obra sem ele. Alguma coisa se perdeu?',
    },
  ],

  quiz: {
    label: 'Arte Pós-Moderna',
    questions: [
      {
        text: [
          'A tartaruga da parede não foi desenhada por Leopoldo. Ele a tirou da nota de dois reais, aumentou-a até ficar com três metros e cobriu o casco com retalhos de rede. Na etiqueta, o preço da obra é “duas tartarugas”. Alguns visitantes riem. Outros abrem a carteira, tiram uma nota e a levantam ao lado da parede, para conferir.',
          source('Notícia escrita para este livro.'),
        ],
        q: 'O visitante que levanta a nota ao lado da parede reage',
        right: [
          'à apropriação de uma imagem',
          'Ele reconheceu a tartaruga e foi buscar de onde ela veio.',
        ],
        wrong: [
          ['à colagem de materiais', 'Os retalhos de rede estão lá, mas não na nota.'],
          ['à fragmentação de uma história', 'Nada é contado, nem em ordem nem fora dela.'],
          ['à ironia com o mercado', 'Essa está no preço, e quem ri é que a percebeu.'],
          ['à troca do objeto por uma ideia', 'O objeto existe, e tem três metros.'],
        ],
      },
      {
        text: [
          'Dona Orminda,',
          'o casaco do rei leva a sua toalha de crochê, uma capa de violão e duas camisas de time. Gastei um mês. Fiz as emendas por fora, com linha vermelha, para serem vistas até da última fila. No fim da peça, cada súdito puxa a sua ponta de linha e sai com o seu pano debaixo do braço. A toalha volta no domingo.',
          '*Marluce*',
          source('Bilhete escrito para este livro.'),
        ],
        q: 'Com as costuras à mostra, Marluce prepara o público para',
        right: [
          'acreditar que o casaco se desfaz',
          'Quem viu as linhas desde o começo aceita que bastava puxá-las.',
        ],
        wrong: [
          [
            'reconhecer o dono de cada pano',
            'O público não conhece os donos. Eles é que levam os panos.',
          ],
          [
            'admirar um trabalho demorado',
            'O mês de trabalho ela conta a dona Orminda, e não à plateia.',
          ],
          [
            'perceber um rei dividido',
            'Seria uma boa leitura, se o fim não dependesse das linhas.',
          ],
          [
            'notar que o grupo é pobre',
            'Os panos são emprestados. A linha vermelha não foi economia.',
          ],
        ],
      },
      {
        text: [
          'São nove cenas, e a ordem é sorteada toda noite. Há um relógio em cada uma, sempre com outra hora. No saguão você encontrará nove fichas e nove ganchos: no intervalo, pendure-as como achar melhor. Pedimos a quem já desconfia do mordomo que não olhe para ele com essa cara. O vizinho de poltrona ainda está na prima.',
          source('Programa de peça escrito para este livro.'),
        ],
        q: 'Nessa peça, a fragmentação serve para que o público',
        right: [
          'investigue um mistério',
          'Fichas, horas e suspeitos: montar a ordem é achar quem foi.',
        ],
        wrong: [
          ['sinta uma confusão', 'Os ganchos do saguão estão lá para tirar o público dela.'],
          ['compare duas épocas', 'As horas mudam. A época é a mesma.'],
          ['repare num objeto', 'O relógio é uma pista, e não o motivo da mistura.'],
          ['escolha um final', 'As fichas mudam a ordem das cenas, e não o que aconteceu nelas.'],
        ],
      },
      {
        text: [
          'Recebemos de Gislaine Prado, pela obra *De ponta a ponta*: uma folha pautada, escrita dos dois lados. Sapatos de festa, vassoura emprestada, das seis ao meio-dia, praça à escolha. Em 12 de maio, a artista varreu a nossa, e o fotógrafo dormiu demais. A praça ficou limpa até o almoço. A folha pode ser cedida a quem tiver os sapatos.',
          source('Recibo de um museu, escrito para este livro.'),
        ],
        q: 'O que o museu passou a guardar foi',
        right: [
          'a instrução de uma ação',
          'A folha diz o que calçar, o que fazer e por quanto tempo. Outra pessoa já pode varrer.',
        ],
        wrong: [
          ['o registro de uma ação', 'Seria o caso, se o fotógrafo tivesse acordado.'],
          ['o instrumento de uma ação', 'A vassoura era emprestada, e os sapatos ficaram com ela.'],
          ['o resultado de uma ação', 'O resultado foi uma praça limpa, que durou até o almoço.'],
          [
            'a encomenda de uma ação',
            'O museu não pediu nada. Recebeu uma obra já feita, e agradeceu.',
          ],
        ],
      },
      {
        text: [
          'A foto estava no clube desde 1962: dezoito fundadores de chapéu, no dia da inauguração, todos com a mesma cara de quem engoliu um botão. Neuma pediu licença, ampliou-a e bordou por cima, em amarelo. São dezoito botões, um em cada garganta, nenhum do mesmo tamanho. O rasgo do canto ficou como estava, e o nome do fotógrafo também. O neto de um dos fundadores perdeu o ar de tanto rir e encomendou uma cópia para a sala.',
          source('Texto de parede escrito para este livro.'),
        ],
        q: 'O que mudou quando o bordado de Neuma encontrou a foto?',
        right: [
          'A pose ganhou um motivo.',
          'Todos pareciam ter engolido um botão. Agora se vê qual.',
        ],
        wrong: [
          [
            'A história ganhou uma correção.',
            'Os fundadores são os mesmos dezoito. Ninguém entrou nem saiu.',
          ],
          [
            'O fotógrafo ganhou uma homenagem.',
            'O nome dele continua no canto, sem um ponto de linha.',
          ],
          ['O papel ganhou um conserto.', 'O rasgo está à vista de todos.'],
          [
            'A festa ganhou uma continuação.',
            'A inauguração não anda um minuto. Só as gargantas têm novidade.',
          ],
        ],
      },
      {
        text: [
          'A folha de Nivalda dizia: “Mil riscos retos, do comprimento de um braço, nenhum deitado”. A parede já estava branca, e éramos quatro, sorteados na porta. Ela se despediu, foi até o corredor e voltou para buscar a bolsa. Às seis da tarde continuava lá, com a manga cinza até o cotovelo. “Só mais um”, dizia. O fotógrafo pediu que saísse da frente. Na segunda-feira, o porteiro passa a tinta por cima.',
          source('Relato escrito para este livro.'),
        ],
        q: 'Sol LeWitt costumava escrever a instrução e deixar o resto para os outros. Nivalda não resistiu a',
        right: [
          'traçar as linhas',
          'A manga cinza e o “só mais um” contam onde ela passou a tarde.',
        ],
        wrong: [
          ['preparar a parede', 'A parede já estava branca quando os quatro chegaram.'],
          ['escolher os desenhistas', 'Quem escolheu foi o sorteio, na porta.'],
          ['fotografar o resultado', 'Havia um fotógrafo, e ela estava na frente dele.'],
          ['apagar o desenho', 'Isso fica para o porteiro, na segunda-feira.'],
        ],
      },
      {
        q: 'As frases que Cildo Meireles imprimiu em garrafas, em 1970, chegaram a desconhecidos porque as garrafas',
        right: [
          'voltavam à fábrica e às lojas',
          'O caminho já existia. Ele só pôs uma frase para viajar nele.',
        ],
        wrong: [
          ['foram vendidas numa exposição', 'Numa exposição, chegariam a quem já gosta de arte.'],
          [
            'foram deixadas em praças',
            'Seria um bom plano. O dele usava a entrega da própria fábrica.',
          ],
          ['eram dadas como brindes', 'Ninguém as dava: eram compradas, como todas as outras.'],
          ['apareceram em cartazes', 'A frase ia na própria garrafa, e não na imagem dela.'],
        ],
      },
      {
        text: [
          'Senhor editor, a nova rodoviária tem coluna grega, telha de zinco e um relógio cor-de-rosa. Ri e gostei. No pátio maior, diante daqueles peixes pintados, quase perdi o ônibus. Mas por que esconder atrás da coluna uma porta que todos procuram com pressa? *Celestino*',
          'Seu Celestino, também fiquei uma hora com os peixes, e já acerto o meu relógio pelo cor-de-rosa. Quanto à porta, no meio do salão ela faria de cada aflito um ator. Atrás da coluna há dignidade. *Evanilde*',
          source('Cartas escritas para este livro.'),
        ],
        q: 'Sobre esse prédio que mistura estilos, os dois discordam a respeito',
        right: [
          'do lugar do banheiro',
          'É a porta que se procura com pressa. Ele a quer à vista, e ela, discreta.',
        ],
        wrong: [
          ['da mistura de estilos', 'Ele riu e gostou. Ela também não se queixa.'],
          ['do tamanho dos pátios', 'No maior deles, os dois se esqueceram da hora.'],
          ['da cor do relógio', 'Cor-de-rosa ou não, ela até acerta o seu por ele.'],
          ['do assunto do mural', 'Os peixes prenderam um e outro.'],
        ],
      },
      {
        text: [
          '**Hermes:** Ponha perto o que nunca se encontrou.',
          '**Dorival:** Esqueça o que já foi pintado e comece de novo.',
          '**Nivalda:** Se a imagem já existe, mude o endereço dela.',
          '**Tarcísio:** Deixe a emenda aparecer.',
          '**Belarmino:** Um rei e um sabão cabem na mesma moldura.',
          source('Regras na porta de um ateliê, escritas para este livro.'),
        ],
        q: 'Qual dessas regras é a de um artista moderno do começo do século 20, e não a de um pós-moderno?',
        right: ['A de Dorival', 'Começar do zero era o sonho de muitos modernos.'],
        wrong: [
          ['A de Hermes', 'É a receita da cabra com o pneu.'],
          ['A de Nivalda', 'Ela descreve a apropriação.'],
          ['A de Tarcísio', 'Dalvina assinaria embaixo, com linha grossa.'],
          ['A de Belarmino', 'Juntar o nobre e o comum é bem pós-moderno.'],
        ],
      },
      {
        text: [
          '— Ficou uma linha vermelha aqui, seu Gracindo. Quer que eu refaça?',
          'Ele olhou a colcha. A flanela, que tinha passado dez anos limpando espelhos, era agora a barriga de um peixe. Um punho de camisa fazia de onda. Entre os dois corria o ponto, grosso e torto, bem no meio da cama.',
          '— Deixe. É por ele que eu sei que eram dois.',
          source('Conto escrito para este livro.'),
        ],
        q: 'A última fala de Gracindo traduz uma ideia da arte pós-moderna. Qual?',
        right: [
          'Uma emenda não precisa se esconder.',
          'Ele podia mandar refazer a costura, e prefere que ela apareça.',
        ],
        wrong: [
          [
            'Um pedaço depende dos vizinhos.',
            'A conversa é sobre a linha, embora o peixe precise da onda.',
          ],
          [
            'Um material gasto serve de novo.',
            'A flanela já tinha emprego novo quando a pergunta foi feita.',
          ],
          ['Uma obra pode ter vários donos.', 'A colcha é dele, e ninguém discute isso.'],
          [
            'Uma cópia pode valer o original.',
            'A flanela e o punho são os próprios. Nada foi copiado.',
          ],
        ],
      },
    ],
  },
});
