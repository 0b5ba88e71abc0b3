/*
 * Assembles one lesson about the early twentieth-century avant-gardes and exports it as the result
 * of a single topic call. There are no functions or mutable state here, only data. The helper
 * calls nested in the object run first, when the module loads, so topic receives an object whose
 * arrays already hold their results, with plain paragraphs and helper results side by side in
 * reading order. The later sections lean on the reading: its opening mentions paint sold in tubes,
 * and a quiz item has that as its right answer. A change to a fact in the reading therefore has to
 * be carried through the activities, questions and quiz.
 */
import {
  accordion,
  callout,
  choice,
  figure,
  heading,
  pictures,
  source,
  topic,
} from '#book/write.ts';
import { cube } from './activities/cube/record.ts';
import { poem } from './activities/poem/record.ts';
import { threePairs } from './pieces.ts';

/**
 * In the choice activity, answer is a zero-based index into options as written: answer 2 in the
 * Hannah Höch item points to 'fotomontagens', the third entry, so moving an option means changing
 * the number. Quiz items have no index; right holds one pair of answer and explanation, wrong
 * holds four such pairs. Each q stops mid-sentence and its options start in lower case to finish
 * it. Explanations may count the passage: “três itens em cinco” covers manifesto items 2, 3 and 5.
 * The poem subjects are singular, so every verb agrees; four lists of ten allow 10,000
 * combinations.
 */
export default topic({
  id: 'b1t2',
  title: 'Vanguardas',
  skills: ['EM13LGG202', 'EM13LGG604'],

  reading: [
    'Fim de 1895. Num café de Paris, operários saem de uma fábrica, e são só luz num pano. Na Alemanha, um professor fotografa os ossos da mão da esposa sem abrir a mão. A tinta já vem em tubos. Logo haverá avião, e um médico em Viena que leva os sonhos a sério.',
    'Enquanto isso, na parede da sala, a vaca pintada continua pastando ao pôr do sol, como em 1795.',
    'Alguma coisa tinha de ceder. Entre 1905 e 1930, mais ou menos, grupos de artistas atacaram, um a um, os costumes da vaca: a cor certa, o ponto de vista único, o bom gosto, a lógica. Chamam-se **vanguardas**, palavra de quartel. É a tropa que vai na frente e encontra o perigo primeiro.',

    heading('O espelho do camarim'),
    'No Depósito há um espelho rachado em sete. Ninguém o troca. Quem se maquia nele vê a orelha, a nuca e o queixo ao mesmo tempo, coisa que espelho inteiro não faz.',
    figure('02-espelho.svg', {
      alt: 'Dois quadros. À esquerda, um bule visto de lado, como numa fotografia. À direita, o mesmo bule em cacos: a boca redonda vista de cima, o bico de lado, a asa de frente e o fundo, tudo junto.',
      caption: 'O olho vê o bule da esquerda. Quem já o lavou conhece o da direita.',
    }),
    'Foi isso que Pablo Picasso e Georges Braque tentaram a partir de 1907: pintar o que se sabe de uma coisa, e não só o que se vê de um lugar. O **cubismo** quebrou o ponto de vista. Os outros quebraram o resto.',
    cube('vanguardas', {
      title: 'Seis lados da mesma época',
      instruction: 'Gire o cubo. Cada lado é um movimento, e embaixo está o que ele fez.',
      sides: [
        {
          icon: '😱',
          title: 'Expressionismo',
          text: '**Expressionismo** (Alemanha, 1905). A cor e o traço obedecem ao que se sente. Se o medo entorta a rua, a rua sai torta.',
        },
        {
          icon: '🧊',
          title: 'Cubismo',
          text: '**Cubismo** (França, 1907). Vários lados da mesma coisa, no mesmo instante.',
        },
        {
          icon: '🏎️',
          title: 'Futurismo',
          text: '**Futurismo** (Itália, 1909). Velocidade, barulho, máquina. Elogiou também a guerra, e perdeu artistas nela.',
        },
        {
          icon: '🎲',
          title: 'Dadaísmo',
          text: '**Dadaísmo** (Suíça, 1916). O absurdo e o acaso, contra um mundo que se dizia sensato e bombardeava cidades.',
        },
        {
          icon: '🌙',
          title: 'Surrealismo',
          text: '**Surrealismo** (França, 1924). O sonho pintado com a precisão de um relógio. Ou o relógio, mole como um sonho.',
        },
        {
          icon: '🔺',
          title: 'Abstracionismo',
          text: '**Abstracionismo** (por volta de 1910, em vários países). Sem vaca nenhuma: linha, cor e ritmo, como na música.',
        },
      ],
    }),

    heading('Um grito, um saco de palavras, uma cobra'),
    'Em 1893, antes de todos, o norueguês Edvard Munch pintou *O grito*. O céu, a água e a cara têm as mesmas ondas, como se o susto fosse do mundo inteiro. Os jovens alemães do grupo A Ponte, de 1905, admiravam muito Munch. Lasar Segall, nascido na Lituânia, formou-se nesse clima e trouxe o **expressionismo** na mala para o Brasil.',
    'Em 1916, a Europa estava em guerra, e a Suíça não. No Cabaré Voltaire, em Zurique, gente fugida de vários países recitava sílabas sem sentido, com roupa de papelão. Um deles, Tristan Tzara, publicou depois a receita de um poema: recorte as palavras de um jornal, sacuda-as num saco, tire uma a uma.',
    poem('dada', {
      title: 'A máquina de poema dadaísta',
      subjects: [
        'O relógio',
        'A guerra',
        'O sonho',
        'A máquina',
        'O grito',
        'A cidade',
        'O espelho',
        'A multidão',
        'O jornal',
        'A noite',
      ],
      verbs: [
        'derrete',
        'dança',
        'grita',
        'sussurra',
        'quebra',
        'voa',
        'dorme',
        'escapa',
        'explode',
        'sangra',
      ],
      adverbials: [
        'sobre o caos',
        'sem razão',
        'no avesso',
        'entre relógios',
        'na fronteira',
        'ao acaso',
        'contra a lógica',
        'no abismo',
        'em silêncio',
        'de cabeça',
      ],
      endings: [
        'e ninguém entende',
        'mas todos sentem',
        'porque sim',
        'até amanhecer',
        'como um meme',
        'e a arte ri',
        'sem pedir licença',
        'no escuro do museu',
        'feito de jornal',
        'e isso é arte',
      ],
    }),
    'Em Berlim, Hannah Höch fez o mesmo com fotografias de revista. Cabeça de marechal em corpo de bailarina: era a **fotomontagem**, e ninguém pediu licença ao marechal.',
    'Nos sonhos também se mistura tudo, e ninguém estranha. Os surrealistas quiseram pintar acordados com essa liberdade. A mineira Maria Martins foi mais longe: nos anos 1940, deu forma em bronze a histórias da Amazônia, como a da Cobra Grande, e as mostrou em Nova York.',
    pictures('Veja uma escultura de Maria Martins', 'Maria Martins escultura Cobra Grande'),
    callout(
      'Uma pergunta que serve para todas',
      '**Que costume essa obra quebrou, e o que tinha acontecido no mundo para ele já estar rachado?** Com ela você entra em qualquer sala de museu.',
    ),
    accordion({
      'Saiba mais: isto não é um cachimbo': [
        'Em 1929, o belga René Magritte pintou um cachimbo muito bem pintado e escreveu embaixo, em francês: “Isto não é um cachimbo”.',
        'Tinha razão. Experimente fumá-lo. É uma pintura de cachimbo, e entre a coisa e a imagem dela cabe quase toda a arte que veio depois.',
      ],
    }),
  ],

  activities: [
    threePairs(
      'b1t2',
      {
        title: 'Movimentos e características',
        pairs: [
          ['Futurismo', 'A pressa multiplica as pernas'],
          ['Dadaísmo', 'O acaso responde a uma guerra'],
          ['Surrealismo', 'O sonho entra sem pedir explicação'],
        ],
      },
      '🎉 Você ligou todos os {total} pares! Mandou bem!',
    ),
    choice('frases', {
      title: 'Complete a frase',
      shuffle: 'options',
      words: {
        right: '✅ Isso mesmo!',
        wrong: '❌ Quase! Veja a opção destacada em verde.',
      },
      items: [
        {
          text: 'Ao mostrar a boca e o fundo de um bule no mesmo quadro, o cubismo abandona o ___ único.',
          options: ['ponto de vista', 'material', 'autor'],
          answer: 0,
        },
        {
          text: 'A palavra “vanguarda” vem do vocabulário ___.',
          options: ['do teatro', 'do exército', 'da cozinha'],
          answer: 1,
        },
        {
          text: 'Hannah Höch recortava revistas para fazer ___.',
          options: ['xilogravuras', 'esculturas', 'fotomontagens'],
          answer: 2,
        },
        {
          text: 'Para escrever como Tzara, o poeta entrega a escolha das palavras ao ___.',
          options: ['acaso', 'editor', 'sonho'],
          answer: 0,
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escolha um objeto da sala e desenhe, num só desenho, três lados dele que nunca se veem juntos.',
      hint: 'Ande em volta dele, ou gire-o na mão, e anote o que cada lado conta. Um chinelo tem a sola gasta, a tira e a marca do dedão. Não se preocupe em encaixar tudo direito. Deixe que os lados se esbarrem. Depois pergunte a alguém o que é: se a pessoa hesitar e acertar, funcionou.',
    },
    {
      ask: 'Que cor teria a sua rua numa segunda-feira de chuva? E na véspera de uma festa? O que muda além da cor?',
      hint: 'Pense como um expressionista: primeiro a sensação, depois a tinta. A pressa, por exemplo, pode inclinar os postes e encompridar a calçada. Escolha uma sensação só e deixe que ela mexa em três coisas da rua. Diga também o que ficaria igual. É o que segura o resto.',
    },
    {
      ask: 'Faça três poemas sorteados e escolha o melhor. Se foi o acaso que escreveu, por que um é melhor do que o outro?',
      hint: 'Leia os três em voz alta, com a seriedade de quem dá uma notícia. Repare em que verso a sua voz mudou. Numa caixa de botões misturados, também há um que a mão pega primeiro. Quem escolheu foi o saco ou você? A resposta diz alguma coisa sobre o trabalho do leitor.',
    },
    {
      ask: 'Por que um grupo de artistas responderia a uma guerra com sílabas sem sentido, e não com um discurso?',
      hint: 'Imagine uma reunião em que todos gritam argumentos, e de repente alguém começa a miar. O que acontece com os discursos? Procure no texto quem falava “com sensatez” naquela época, e o que fazia. Depois escreva uma frase a favor das sílabas e outra contra.',
    },
    {
      ask: 'Que invenção de hoje já rachou algum costume das artes? Descreva o costume e a rachadura.',
      hint: 'Um caso antigo ajuda a medir o novo. Quando surgiu a fotografia, o retrato pintado deixou de ser a única maneira de guardar um rosto, e os pintores foram procurar outra coisa para fazer. Escolha uma invenção e siga as mesmas três casas: o que só se fazia à mão, o que mudou, o que sobrou de novo.',
    },
    {
      ask: 'O futurismo elogiou a velocidade e também a guerra. Dá para admirar uma obra e discordar de quem a fez?',
      hint: 'Separe numa folha o que a obra mostra e o que o manifesto defende. Uma ponte bem construída continua de pé, seja qual for o nome da placa. Mas a placa também ensina alguma coisa a quem passa. Diga o que você poria ao lado do quadro, numa etiqueta de duas linhas.',
    },
  ],

  quiz: {
    label: 'Vanguardas',
    questions: [
      {
        text: [
          'Mana, a sala estava cheia. Recitei três minutos de *pa-ta-tu*, de chapéu de lata. Um russo me respondeu em russo, muito sério, e um marinheiro quase caiu da cadeira de tanto rir. Havia um jornal na mesa. “Avanço glorioso”, dizia a manchete. Puseram em cima dele o prato de salsichas. À meia-noite, já de casaco, lembramos todos ao mesmo tempo em que ano estávamos, e ninguém quis ser o primeiro a abrir a porta.',
          source('Carta imaginada para este livro. Zurique, 1916.'),
        ],
        q: 'Na carta, as sílabas sem sentido são um modo de',
        right: [
          'esquecer a guerra por uma noite',
          'Lá dentro, ela ficou debaixo do prato. Lá fora, continuava.',
        ],
        wrong: [
          [
            'recusar as palavras da guerra',
            'Seria o gesto de muitos dadaístas, mas aqui ninguém discute a manchete: ela some da vista.',
          ],
          [
            'zombar de quem faz a guerra',
            'O marinheiro ri do poema. Os generais nem são lembrados.',
          ],
          ['falar com quem a guerra trouxe', 'O russo entra na brincadeira, e conversa não houve.'],
          [
            'imitar os ruídos da guerra',
            'Em “pa-ta-tu” pode-se ouvir um tiro. Aquela sala ouviu uma graça.',
          ],
        ],
      },
      {
        text: [
          'O rio é roxo. As casas se inclinam sobre a rua, como quem cochicha, e a ponte tem pressa. Ao centro, uma moça de rosto verde segura um envelope ainda fechado. Atrás da tela, a pintora anotou o dia e a hora em que o carteiro bateu.',
          source('Ficha de museu escrita para este livro.'),
        ],
        q: 'A ficha descreve um quadro',
        right: ['expressionista', 'Tudo se entorta com a aflição de quem ainda não abriu a carta.'],
        wrong: [
          [
            'abstracionista',
            'Há uma rua, uma ponte e uma moça. Nada disso caberia num quadro abstrato.',
          ],
          ['futurista', 'A pressa da ponte é um sentimento, e não o motor de uma máquina.'],
          ['dadaísta', 'Nada foi entregue ao acaso. O verde e o roxo têm motivo.'],
          ['surrealista', 'A cena é estranha, porém vem de uma manhã bem acordada.'],
        ],
      },
      {
        text: [
          'Ao cenógrafo: quero seis rodas no lugar de uma. O ciclista terá vinte pernas, e a rua, riscos que o empurrem. Corte a lua e o jasmim do projeto anterior. Ponha poste, buzina, fumaça. Se da plateia alguém conseguir contar as patas do cachorro, pinte tudo de novo.',
          source('Bilhete escrito para este livro.'),
        ],
        q: 'O cenário encomendado é',
        right: ['futurista', 'As pernas e as patas se multiplicam porque não param.'],
        wrong: [
          ['expressionista', 'Há exagero, mas ele mede velocidade, e não emoção.'],
          ['cubista', 'As rodas se repetem no tempo. No cubismo, seriam lados da mesma roda.'],
          ['dadaísta', 'O pedido é exato demais para quem gosta do acaso.'],
          ['surrealista', 'A lua, que serviria ao sonho, foi a primeira a sair.'],
        ],
      },
      {
        text: [
          '**Nós, pintores da Rua do Meio, declaramos:**',
          '1. A vaca será azul, e ela que se acostume.',
          '2. Trocaremos quadro por almoço, por conversa ou por outro quadro.',
          '3. Ao senhor que perguntou “quanto vale?”, respondemos: três ovos, se forem frescos.',
          '4. Quem quiser uma assinatura no canto pode pôr a sua.',
          '5. A galeria da avenida está convidada. Traga uma panela.',
          source('Manifesto escrito para este livro.'),
        ],
        q: 'O alvo principal desse manifesto é',
        right: [
          'o comércio da arte',
          'Almoço, ovos, panela: três itens em cinco mexem com o preço.',
        ],
        wrong: [
          ['a cópia da natureza', 'A vaca azul abre a lista e não volta mais.'],
          ['a vaidade do artista', 'A assinatura livre brinca com ela, num item só.'],
          ['o gosto do público', 'O público é convidado para almoçar.'],
          ['o ensino das academias', 'Nenhuma escola é citada.'],
        ],
      },
      {
        text: [
          'Escrevi seis versos para o barco do meu avô, cada um numa tira de papel, e os prendi no varal para a tinta secar. Ventou. Minha prima, que lê tudo o que eu escrevo, apanhou os seis no quintal e leu em voz alta, como os achou. O barco afunda no segundo verso e é pintado de azul no último. Ainda se chama *O barco do meu avô*. Só que agora ele volta.',
          source('Carta escrita para este livro.'),
        ],
        q: 'Tristan Tzara tirava do saco uma palavra por vez. Neste poema, o acaso decidiu',
        right: [
          'a ordem dos versos',
          'O vento embaralhou as tiras, e a prima as leu como estavam.',
        ],
        wrong: [
          [
            'a escolha das palavras',
            'Seria assim com o saco de Tzara. Estas foram escritas uma a uma.',
          ],
          ['o tamanho do poema', 'Eram seis versos, e seis voltaram do quintal.'],
          ['o título do poema', 'É o mesmo de antes do vento.'],
          ['a leitora dos versos', 'A prima lê tudo o que ele escreve. Já estava escalada.'],
        ],
      },
      {
        text: [
          'Uma mulher de bronze, alta como uma porta, tem raízes no lugar dos pés e um peixe em cada mão. Muitos visitantes veem nela a mãe-d’água. Outros cantarolam. Neuma os deixa. No bolso do avental, ela guarda um recorte dobrado em quatro: na seca daquele ano, num lago que virou chão, uma professora passou a noite levando peixes para o rio.',
          source('Catálogo escrito para este livro.'),
        ],
        q: 'Em seus bronzes, Maria Martins partiu de lendas da Amazônia. Para fazer o dela, Neuma partiu de',
        right: ['uma notícia', 'O recorte traz o caso inteiro: a seca, a professora, os peixes.'],
        wrong: [
          ['uma lenda', 'É o que muitos veem, e Neuma não os corrige.'],
          [
            'um sonho',
            'As raízes nos pés parecem sonhadas. A noite da professora foi bem acordada.',
          ],
          ['uma canção', 'Quem cantarola são os visitantes.'],
          ['uma lembrança', 'Se ela tivesse estado no lago, não precisaria do papel.'],
        ],
      },
      {
        text: [
          '— Tirei do saco “aluguel” e “borboleta”. Aluguel de borboleta! Minha avó riu tanto que pediu a vez. O dela saiu tão bonito que dona Orminda o copiou. Aí meu tio, que não entrava na nossa cozinha desde o Natal, meteu a mão no saco e leu: “Desculpe, peixe elétrico”. Minha mãe respondeu: “Aceito, guarda-chuva”. Foi o pior poema da tarde. Ela pôs mais um prato na mesa.',
          source('Conversa escrita para este livro.'),
        ],
        q: 'Para quem conta, o mais importante naquela brincadeira dadaísta foi',
        right: ['a briga que ela encerrou', 'O pior poema da tarde trouxe o tio de volta à mesa.'],
        wrong: [
          ['a poeta que ela revelou', 'O da avó foi o mais bonito, e a história segue em frente.'],
          ['a imagem que ela criou', 'O aluguel de borboleta só abre a conversa.'],
          ['o riso que ela provocou', 'Ele veio cedo, e não foi ele que pôs o prato.'],
          ['a tarde que ela ocupou', 'Ninguém ali procurava o que fazer.'],
        ],
      },
      {
        text: [
          'Pintei a nossa rua no dia em que meu irmão voltou. O chão saiu amarelo como gema. As portas se abriram mais do que as dobradiças permitem. Pus um céu enorme, porque fazia três semanas que eu só olhava para o telefone. Minha tia disse que a rua é cinza e que eu esqueci o poste. Não esqueci: ele é que está deitado, descansando.',
          source('Diário escrito para este livro.'),
        ],
        q: 'Nesse quadro expressionista, as formas mudam por causa',
        right: ['do alívio', 'Três semanas de telefone acabaram, e até o poste pôde descansar.'],
        wrong: [
          ['da saudade', 'Ela existiu durante as três semanas. O quadro é do dia da volta.'],
          ['do medo', 'O telefone o lembra. O amarelo já é de depois.'],
          ['do cansaço', 'O poste se deita, mas as portas se escancaram.'],
          ['da raiva', 'A tia reclama, e a resposta é uma brincadeira.'],
        ],
      },
      {
        text: [
          'No meu tempo, eu moía a cor de manhã, e ao meio-dia ela estava dura. Pintava-se perto do pilão. Agora meu sobrinho põe seis cores no bolso do casaco, toma o trem e volta à noite com o rio ainda molhado na tela. O fotógrafo da esquina ri de nós dois. Diz que faz o mesmo rio num minuto. Faz, mas cinza.',
          source('Lembranças imaginadas para este livro. França, por volta de 1880.'),
        ],
        q: 'A novidade que soltou o sobrinho do pilão foi',
        right: ['a tinta em tubo', 'Cor pronta, que não seca e cabe no bolso.'],
        wrong: [
          ['o trem', 'Ele leva o pintor até o rio. Sem cor no bolso, seria só passeio.'],
          ['a fotografia', 'Ela concorre com os dois e não mói nada.'],
          ['a luz elétrica', 'O sobrinho pinta de dia e volta à noite.'],
          [
            'o cavalete dobrável',
            'Também ajuda no campo. O que secava ao meio-dia, porém, era a cor.',
          ],
        ],
      },
      {
        text: [
          'Na primeira sala, seis amigos de chapéu de lata recitam, cantam e prometem trocar esta casa por uma padaria. Na segunda, um homem sozinho pintou um cachorro de trinta patas e calculou quantos motores caberiam aqui, se tirassem os quadros. Na terceira, um relógio escorre da mesa. O autor o cedeu com uma condição: que ficasse no quarto do vigia, onde ao menos se dorme. Gratos a todos, continuamos abertos.',
          source('Folheto de um museu, escrito para este livro.'),
        ],
        q: 'O que o folheto mostra de comum entre as três vanguardas é o hábito de',
        right: [
          'desprezar os museus',
          'Uma padaria, uma garagem, o quarto do vigia: qualquer lugar lhes parecia melhor.',
        ],
        wrong: [
          [
            'publicar manifestos',
            'O folheto não cita nenhum, embora elas tenham publicado muitos.',
          ],
          ['trabalhar em grupo', 'São seis na primeira sala. Na segunda há um homem sozinho.'],
          ['misturar as artes', 'Recitar e cantar é coisa da primeira sala.'],
          ['imitar as máquinas', 'Os motores são da segunda. O relógio mole não imita ninguém.'],
        ],
      },
    ],
  },
});
