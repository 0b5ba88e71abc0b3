/*
 * Builds one lesson on performance art and exports the value that topic returns for it. Because
 * arguments are evaluated first, the helpers from write.ts and pieces.ts run before topic does,
 * once, when the module loads. The reading array mixes plain paragraphs with helper results, so
 * its order is the order of the lesson's argument: the ice scene, the concepts, four artists, then
 * what remains afterwards. The activities, open questions and quiz lean on that reading, so a
 * name, date or figure changed there usually has to be followed through the later sections.
 */
import {
  accordion,
  callout,
  clock,
  figure,
  heading,
  list,
  pictures,
  sheet,
  source,
  topic,
} from '#book/write.ts';
import { oneOf, threePairs } from './pieces.ts';

/**
 * In the sheet, the keys acao, duracao and reacao must match the placeholders in its text lines,
 * and the instruction promises three choices and three lines, so a fourth field means editing all
 * of these. Hsieh's 133 missed punches, out of 365 × 24 = 8,760 hours, appear in the accordion's
 * title and body and again in a question hint. In the quiz, each item has one right answer and
 * four wrong ones, each paired with its own explanation; "trinta anos depois" holds because the
 * reading dates the two works 1980 and 2010.
 */
export default topic({
  id: 'b3t3',
  title: 'Performance',
  skills: ['EM13LGG202', 'EM13LGG604'],

  reading: [
    'Abra uma das mãos, apoie-a na mesa ou no joelho e não a mexa mais. Eu aviso quando puder.',
    'São três da tarde no Depósito. O palco está vazio, com uma lâmpada só. Gervásio põe um bloco de gelo numa bacia, senta-se diante dele e fica. Zuila vem buscar um martelo, para e se esquece do martelo. Corina tinha de abrir a bilheteria.',
    'Às quatro e meia, o gelo é água. Gervásio se levanta. Os três se olham como quem desceu do mesmo ônibus.',
    'E a mão? Ficou mais pesada? Apareceu uma coceira no nariz, bem agora? Pode soltá-la. O que vocês fizeram, você e Gervásio, é quase a mesma coisa.',
    figure('07-gelo.svg', {
      alt: 'Quatro quadros de um homem sentado atrás de uma mesa, com as mãos apoiadas e uma bacia à frente. Às três, há um grande bloco de gelo, e ninguém olha. Às três e meia, o bloco encolheu, e uma pessoa assiste. Às quatro, o gelo é pequeno, e são duas. Às quatro e meia só resta água.',
      caption: 'Quanto tempo dura esta obra? Quem decidiu?',
    }),

    heading('O gelo não finge'),
    'No teatro, o rei morre e volta para os aplausos. Na **performance**, o que derrete derreteu. O artista não faz um papel: ele realiza uma **ação**, com o próprio corpo, num lugar qualquer. Você já sabia disso. Repare agora no material de que ela é feita, e que não se compra em loja: o **tempo**. Quem assiste também põe um pouco do seu.',
    'Muitas ações começam numa folha, a **partitura**. Ela diz o que fazer, até quando e o que cabe ao público. A de Gervásio tinha três linhas. Zuila e Corina não estavam em nenhuma.',

    heading('Um pano, um relógio, quatro cadeiras'),
    list(
      '**Lygia Pape**, Rio de Janeiro, 1968. Num pano branco imenso há fendas, e em cada fenda cabe uma cabeça. Dezenas de pessoas o vestem juntas e saem andando. Se uma puxa, as outras sentem. A obra se chama *Divisor*, e há quem ache que ela soma.',
      '**Tehching Hsieh**, Nova York, 1980. Durante um ano, ele bate um relógio de ponto de hora em hora, de dia e de noite, e a cada vez tira uma foto do próprio rosto. Tinha raspado a cabeça no primeiro dia. Nas fotos, é o cabelo que conta as horas.',
      '**Eleonora Fabião**, Rio de Janeiro, 2008. Ela leva duas cadeiras da sua cozinha para um largo cheio de gente, senta-se numa e mostra um papel: “Converso sobre qualquer assunto”.',
      '**Marina Abramović**, Nova York, 2010. Também duas cadeiras, num museu. Quem quiser se senta diante dela, e os dois se olham, calados. Foram quase três meses. Muita gente chorou e não soube explicar.',
    ),
    pictures('Veja o pano de Lygia Pape na rua', 'Lygia Pape Divisor performance'),
    'Os móveis dos dois últimos casos são iguais. Uma artista oferece conversa, e a outra, silêncio. Em qual das cadeiras você se sentaria?',

    heading('O que sobra na bacia'),
    'Depois da ação ficam fotos, um relógio, um pano dobrado, a memória de quem viu. É o **registro**. Ele ajuda muito, como a fotografia de um abraço. E, se Gervásio repetir tudo amanhã, fará mais calor, o bloco terá outra forma, e Corina virá de mau humor. Por isso se diz que a performance é **irrepetível**.',
    callout(
      'Combinados antes de qualquer ação',
      'Nada que doa ou que prenda a respiração. Ninguém toca em ninguém. Carros, longe. Sentado vale tanto quanto de pé. Há um sinal para parar, uma pessoa que só cuida, e quem quiser ir embora vai, sem dar motivo.',
    ),
    accordion({
      'Saiba mais: 133 vezes': [
        'Um ano tem 8.760 horas. Tehching Hsieh deixou de bater o ponto 133 vezes, na maioria das vezes porque não acordou. Ele contou as falhas, anotou o motivo de cada uma e as expôs com o resto.',
        'O relógio é igual aos das fábricas. Lá, o cartão prova que a pessoa produziu alguma coisa. O dele provava apenas que uma hora tinha passado, e que ele estava ali.',
      ],
    }),
  ],

  activities: [
    clock('presenca', {
      title: 'Cronômetro da presença',
      instruction:
        'Escolha uma ação pequena, toque em “Iniciar” e fique com ela até querer parar. Todas se fazem sentado.',
      fresh: true,
      choices: [
        {
          label: 'Olhar um ponto',
          text: 'Escolha um ponto da parede e faça companhia a ele. Pode piscar à vontade.',
        },
        {
          label: 'Abrir a mão',
          text: 'Comece com a mão fechada. Abra-a tão devagar que ninguém perceba que ela se mexe.',
        },
        {
          label: 'Segurar um lápis',
          text: 'Segure um lápis com dois dedos, como se ele fosse de vidro e de outra pessoa.',
        },
        {
          label: 'Escutar',
          text: 'Fique quieto e deixe os sons chegarem. O mais fraco costuma vir por último.',
        },
        {
          label: 'Virar uma página',
          text: 'Vire uma só página de um livro, e leve nisso todo o tempo que puder.',
        },
      ],
      marks: [
        [
          15,
          'Quinze segundos. No relógio é pouco, no corpo já é bastante. O tempo é o material da performance.',
        ],
        [
          30,
          'Meio minuto. Marina Abramović ficava sentada horas e horas, e voltava no dia seguinte.',
        ],
        [
          60,
          'Um minuto inteiro! Agora imagine dias. Na Bienal de Veneza de 1997, uma ação de Marina Abramović durou quatro.',
        ],
      ],
      stops: [
        [
          1,
          'Você sustentou essa ação por {time}. Esse tempo só existiu enquanto você o viveu. Ninguém mais vai sentir exatamente o que você sentiu, nem você, da próxima vez. É o que torna única uma performance.',
        ],
        [
          0,
          'Clique em "Iniciar" antes de parar, e tente sustentar a ação por alguns segundos de verdade.',
        ],
      ],
    }),
    sheet('partitura', {
      title: 'Escreva uma partitura',
      instruction:
        'Três escolhas, três linhas. Depois entregue a folha a alguém e veja o que acontece.',
      fields: {
        acao: oneOf(
          'A ação',
          'caminhar muito lentamente em linha reta',
          'dobrar e desdobrar a mesma folha de papel',
          'empilhar cinco livros e voltar a separá-los',
          'ficar sentado ao lado de uma cadeira vazia',
          'escrever a mesma palavra até encher a folha',
        ),
        duracao: oneOf(
          'A duração',
          '1 minuto',
          '5 minutos',
          'um recreio inteiro',
          'até que alguém sorria',
          'até que a sombra da janela mude de lugar',
        ),
        reacao: oneOf(
          'O público',
          'observar em silêncio, sem interferir',
          'sentar-se perto e fazer o mesmo gesto',
          'deixar no chão um objeto pequeno',
          'escrever uma palavra e dobrar o papel',
          'decidir sozinho a hora de ir embora',
        ),
      },
      text: ['Ação: **{acao}**', 'Duração: **{duracao}**', 'Público deve: **{reacao}**'],
      words: { make: '📜 Escrever a partitura' },
    }),
    threePairs('b3t3', {
      title: 'Artistas e ações',
      pairs: [
        ['Lygia Pape', 'Muitas cabeças no mesmo pano'],
        ['Tehching Hsieh', 'Um cartão de ponto por hora'],
        ['Eleonora Fabião', 'Uma cadeira livre para conversar'],
      ],
    }),
  ],

  questions: [
    {
      ask: 'Use o cronômetro da presença duas vezes, com a mesma ação. O que foi diferente na segunda?',
      hint: 'Anote antes que a lembrança se arrume. Quem espera uma panela ferver olha a água na primeira vez e, na segunda, escuta. Procure três coisas: o que o corpo fez sozinho, onde a atenção foi passear e o que havia na sala que só apareceu depois. Uma frase para cada uma basta.',
    },
    {
      ask: 'Escreva a partitura de uma ação de cinco minutos para o pátio da escola. Que lugar o acaso terá nela?',
      hint: 'Deixe um buraco na folha. “Ofereço uma flor de papel a quem perguntar o que estou fazendo” depende de uma pergunta que talvez não venha, e a espera também conta. Confira os combinados do texto. Depois leia a partitura como se fosse um bedel apressado: está claro que ninguém corre perigo?',
    },
    {
      ask: 'O papel de Eleonora Fabião dizia “Converso sobre qualquer assunto”. O que diria o seu? Quem se sentaria?',
      hint: 'A frase escolhe as pessoas. “Escuto histórias de avós” chama um tipo de gente, e “Ensino a dar nó em rede”, outro. Escreva três papéis e imagine o primeiro a chegar em cada caso, com idade, pressa e sapato. Fique com aquele de quem você gostaria de ouvir alguma coisa.',
    },
    {
      ask: 'Uma performance ficou em dez fotografias. O que um museu deve escrever ao lado delas para não enganar ninguém?',
      hint: 'Pense na foto de um bolo de aniversário: não se ouve a música, não se sabe quem faltou. Liste o que a imagem mostra e o que ela esconde, como a duração, o som e o tédio. A melhor etiqueta não lamenta a perda. Ela ajuda o visitante a imaginar o pedaço que falta.',
    },
    {
      ask: 'Por que Hsieh contou as próprias falhas, em vez de escondê-las?',
      hint: 'Imagine um diário de pescador em que todo dia há peixe. Você acreditaria nele? Pense no que as 133 ausências provam sobre as outras batidas. Depois compare com a escola ou com o trabalho: o que se faz ali com a folha das faltas? A obra usa o mesmo papel para outra coisa.',
    },
    {
      ask: '“Ficar parado não é arte.” Responda com um exemplo do texto e com outro da vida, em que estar ali bastou.',
      hint: 'Há momentos em que ninguém pede que se faça alguma coisa. Numa sala de espera de hospital, quem fica ao lado não cura e não conserta, e todo mundo sabe a diferença que faz. Descreva o seu exemplo sem explicar o sentimento. Só então diga o que ele tem em comum com a ação que você escolheu.',
    },
  ],

  quiz: {
    label: 'Performance',
    questions: [
      {
        text: [
          'Amarílis desmancha, puxando o fio, o casaco que a madrinha lhe tricotou em 1998. Começou na praça, diante de vinte curiosos. Choveu, e ela foi para o saguão do correio. Ao meio-dia não havia ninguém, e o fio corria do mesmo jeito. À uma, ligaram um rádio ali perto. Às duas, um senhor perguntou se uma toalha de mesa não daria no mesmo. Foi a única vez que ela parou.',
          source('Notícia escrita para este livro.'),
        ],
        q: 'Nessa performance, quase tudo pôde mudar. O que não podia mudar era',
        right: ['o objeto', 'Outro pano teria fio, e não teria a madrinha. Por isso ela parou.'],
        wrong: [
          ['o lugar', 'Da praça ao correio, a ação continuou.'],
          ['o público', 'Eram vinte, depois nenhum, depois um.'],
          ['o silêncio', 'O rádio não interrompeu nada.'],
          ['o horário', 'Ninguém o tinha marcado.'],
        ],
      },
      {
        text: [
          'Sente-se com um livro aberto à altura dos olhos. O livro é grosso, de propósito. Leia em voz alta, desde o começo. Se o braço pesar, apoie-o. Quem passar pode ouvir, seguir caminho ou pedir silêncio, e nesse caso continue só com os lábios. Às seis, a torre da igreja vai bater. Pare no meio da palavra em que estiver e leve a outra metade para casa.',
          source('Partitura escrita para este livro.'),
        ],
        q: 'Por essa partitura, a ação acaba quando',
        right: ['o relógio dá o sinal', 'A torre bate às seis, e a palavra fica pela metade.'],
        wrong: [
          ['o corpo se cansa', 'O braço cansado tem licença para se apoiar.'],
          ['o material se acaba', 'O livro é grosso para que isso não aconteça.'],
          ['o público se retira', 'As pessoas passam e seguem. A leitura fica.'],
          ['alguém pede que pare', 'Quem pede silêncio ganha uma leitura só com os lábios.'],
        ],
      },
      {
        q: 'A ação que Tehching Hsieh começou em Nova York, em 1980, consistia em',
        right: [
          'bater o ponto de hora em hora',
          'Foi assim um ano inteiro, com uma foto por batida.',
        ],
        wrong: [
          ['olhar para um visitante por vez', 'É a de Marina Abramović, trinta anos depois.'],
          ['falar do que o outro quisesse', 'É a de Eleonora Fabião, com cadeiras de cozinha.'],
          ['andar com outros sob um pano', 'É o “Divisor”, de Lygia Pape.'],
          ['esperar que o gelo derretesse', 'Essa é de Gervásio, que não tinha viajado.'],
        ],
      },
      {
        q: 'A folha que diz o que fazer, até quando e o que cabe ao público se chama, na performance,',
        right: ['partitura', 'Como na música, é escrita antes e só vive quando alguém a executa.'],
        wrong: [
          ['registro', 'O registro vem depois: fotos, objetos, relatos.'],
          ['catálogo', 'Ele apresenta obras de uma exposição.'],
          ['legenda', 'Ela acompanha uma imagem e não dá instruções.'],
          ['crítica', 'Quem a escreve já viu a ação e dá a sua opinião.'],
        ],
      },
      {
        text: [
          'Aí vai a foto, Ubiratan. Você está ótimo, de braço estendido, com o pardal na palma da mão. Pelo casaco se vê que fazia frio, e, pelos onze copinhos de café no chão, que aquilo levou a manhã inteira. A padaria saiu no fundo: eu olho e sinto o pão. Só as crianças, coitadas, ficaram todas de boca aberta, e minha sobrinha tapou os ouvidos. Não consegui convencê-la de que dava para escutar o pardal.',
          source('Carta escrita para este livro.'),
        ],
        q: 'Como não se repete, uma performance costuma ser fotografada. Desta vez, a foto não guardou',
        right: [
          'o silêncio da plateia',
          'Na foto, as crianças parecem gritar. Na rua, ouvia-se um pardal.',
        ],
        wrong: [
          ['a demora da ação', 'Os onze copinhos contam a manhã inteira.'],
          ['o frio da manhã', 'O casaco o mostra.'],
          ['o cheiro da rua', 'Para quem escreve, ele volta com a padaria do fundo.'],
          ['a alegria do artista', '“Você está ótimo”: o rosto dele saiu na foto.'],
        ],
      },
      {
        text: [
          'Vicência varre o saguão do museu, de macacão cinza, sem dizer palavra. Na terça-feira, das três às cinco, as pessoas paravam a três passos dela e cochichavam, com o folheto na mão. Na quarta, ela se confundiu e às sete da manhã já estava lá, com a mesma vassoura. Um senhor levantou os pés para ela passar. Uma moça lhe perguntou se podia dar um jeito no banheiro. Às três, voltaram os folhetos, e ela estava tão cansada que foi aplaudida.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'Aos olhos de quem passava, o que fez de Vicência uma faxineira foi',
        right: [
          'o horário',
          'Às sete, quem varre está limpando. À tarde, com tudo igual, era arte.',
        ],
        wrong: [
          ['o lugar', 'Foi sempre o saguão do museu.'],
          ['a vassoura', 'É a de terça, quando ninguém lhe falou do banheiro.'],
          ['a roupa', 'O macacão cinza não mudou.'],
          ['o silêncio', 'Ela varre calada, de manhã e à tarde.'],
        ],
      },
      {
        text: [
          'A moça enchia um balde com uma colher de chá. Achei bonito. Deixaram-me segurar a colher um pouco, e eu segurei. Mas eu tinha um bolo no forno. Perguntei à monitora se faltava muito. “Falta o balde”, ela disse. Fiquei ali, de pé, com um olho na água e outro na janela. Às quatro senti o cheiro, e moro a três quadras. Da próxima vez, usem uma colher de sopa. *Sandoval*',
          source('Livro de visitas escrito para este livro.'),
        ],
        q: 'Para Sandoval, o difícil nessa performance foi',
        right: [
          'não saber a hora do fim',
          'Numa peça há um programa. Ali havia um balde, e um bolo.',
        ],
        wrong: [
          ['não ter onde se sentar', 'Ele ficou de pé, e não é isso que o aflige.'],
          ['não entender a história', 'Ele não procura história nenhuma. Achou bonito.'],
          ['não poder tomar parte', 'Até a colher ele segurou.'],
          ['não conhecer a artista', 'Para ele, “a moça” já estava bem.'],
        ],
      },
      {
        text: [
          'Odila subia a escadaria da igreja de costas, um degrau a cada cinco minutos, com uma vela apagada. No décimo, o sacristão lhe trouxe água.',
          '— Quem foi que sarou?',
          'Ela explicou que era uma performance.',
          '— Nome bonito. Meu tio subiu assim em 1970, por causa da perna do menino. Hoje o menino é carteiro.',
          'E acendeu a vela para ela.',
          source('Conto escrito para este livro.'),
        ],
        q: 'O sacristão tomou a ação de Odila por',
        right: [
          'uma promessa',
          'Alguém sarou, e se agradece com os degraus. Era o que ele conhecia.',
        ],
        wrong: [
          ['um protesto', 'Quem protesta quer ser ouvido. Ele pergunta por um doente.'],
          ['um castigo', 'Subir devagar pode parecer um. A água e a vela dizem o contrário.'],
          ['uma despedida', 'A vela lembra um velório, mas estava apagada, e o menino vive.'],
          ['uma brincadeira', 'Ele a leva muito a sério.'],
        ],
      },
      {
        text: [
          'Combinamos dez minutos no pátio, lendo, cada um com um chapéu de jornal. No primeiro minuto, li a mesma linha sete vezes, e o meu chapéu tinha dois metros. No quarto, alguém do sexto ano riu, e li a linha mais uma vez. No sétimo, a heroína achou a carta. Fui coçar a cabeça e encontrei papel. Quando o sinal tocou, fiquei na fila da merenda, tentando acabar o capítulo. O chapéu foi comigo.',
          source('Diário escrito para este livro.'),
        ],
        q: 'Durante a ação, quem escreve foi perdendo',
        right: ['a vergonha', 'O chapéu foi encolhendo, até ser esquecido na cabeça.'],
        wrong: [
          ['a pressa', 'O capítulo, aliás, ele quer acabar logo.'],
          ['a concentração', 'Ela chegou no sétimo minuto e não foi embora.'],
          ['a solidão', 'Desde o começo havia um grupo com chapéus iguais.'],
          ['a curiosidade', 'Ela o acompanha até a fila da merenda.'],
        ],
      },
      {
        text: [
          '— Foi tão lindo no sábado! — disse a diretora do centro cultural. — Quero outra aqui. Já tenho a mesa, a faca e um pão igualzinho. Mas vai ficar para março, porque o tablado não chegou.',
          'Ismália olhou a mesa. Olhou a diretora, que não tinha almoçado.',
          '— Sente-se — disse, e começou a cortar o pão.',
          source('Conversa escrita para este livro.'),
        ],
        q: 'Com esse gesto, Ismália lembra que uma performance',
        right: ['não depende de um palco', 'O tablado não chegou, e a ação já começou.'],
        wrong: [
          [
            'não volta a acontecer igual',
            'O que atrasava a diretora era outra coisa. O sábado não volta, nem com um pão igualzinho.',
          ],
          [
            'não precisa de personagens',
            'Ninguém tinha pedido um papel, embora muitas performances dispensem as personagens.',
          ],
          ['não se faz sem objetos', 'A mesa, a faca e o pão já estavam ali.'],
          [
            'não cabe numa fotografia',
            'A diretora quer outra ação, e não uma lembrança da primeira.',
          ],
        ],
      },
    ],
  },
});
