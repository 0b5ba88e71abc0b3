/*
 * Puts together a lesson on Romanticism around one idea, idealization, and exports what `topic`
 * returns. A friend's letter about a bigger moon introduces the idea, and three headings then
 * apply it to land, love and freedom, one for each generation of poets. The annotated poem lets
 * the learner find the same traits in verse, and the quiz returns to them through invented poems,
 * a letter and a comment. Terms defined in bold in the reading serve later as answer options, so
 * the definitions have to come first and keep their wording.
 */
import { callout, figure, heading, markedText, source, topic, verse } from '#book/write.ts';

/**
 * Several dates in the reading support one another. Gonçalves Dias is placed in Coimbra in 1843,
 * and the next paragraph gives Brazil twenty-one years of independence, which is 1843 minus 1822;
 * that count goes with the year of writing, not with the 1846 book. Castro Alves, born in 1847, is
 * 21 in 1868. The slave trade was already banned by then, while slavery itself lasted until 1888,
 * so the poem denounces something still in force. Changing one of these years calls for checking
 * the sentence that counts from it.
 */
export default topic({
  id: 'c21',
  title: 'Romantismo',

  reading: [
    'Enzo foi passar um semestre em Diamantina. Na primeira carta, reclamou do frio. Na segunda, perguntou pelo cachorro. Na terceira, escreveu: “A lua daí é maior”.',
    'O clube saiu ao pátio para conferir. “É do mesmo tamanho”, disse Gaspar, medindo-a com o polegar. Tinha razão, e não adiantava nada. Enzo não estava falando da lua.',
    figure('21-dois-quintais.svg', {
      alt: 'O mesmo quintal, duas vezes. De perto: uma palmeira torta, um balde virado, uma meia no varal e um pássaro pequeno. De longe: a palmeira é alta e reta, a lua é enorme, há flores no lugar do balde, e o pássaro canta de peito aberto.',
      caption: 'O que a distância tirou? O que ela pôs?',
    }),
    'Pintar uma coisa mais bela do que é, até que ela mostre o que sentimos, chama-se **idealização**. No século XIX, isso virou um modo de escrever e até de imaginar um país: o **Romantismo**.',

    heading('Idealizar a terra'),
    'Em 1843, Gonçalves Dias estudava em Coimbra, Portugal. Lá escreveu a *Canção do exílio*, que saiu em *Primeiros cantos* (1846). O **eu lírico**, a voz que fala no poema, compara o lá e o cá, e o lá ganha em estrelas, em flores, em vida. Ele pede a Deus que não o deixe morrer sem voltar.',
    'O Brasil tinha só vinte e um anos de independência e precisava de tudo, até de saudade própria. Daí o **nacionalismo** da primeira geração romântica. Daí também o **indianismo**, que fez do indígena o herói da pátria, com modos de cavaleiro europeu. Os povos de verdade não foram consultados.',

    heading('Idealizar o amor'),
    'A geração seguinte fechou a janela. No **mal do século** há tédio, sonho, vontade de fugir do mundo e uma amada tão perfeita que é melhor nem conversar com ela.',

    heading('Idealizar a liberdade'),
    'A terceira geração abriu a janela e gritou. Em 1868, aos 21 anos, Castro Alves escreveu *O navio negreiro*. No começo, o mar é lindo. A voz do poema pede asas a um albatroz, para ver de perto um navio que passa. No convés há pessoas acorrentadas, obrigadas a dançar ao som do chicote. No mastro, a bandeira é a nossa.',
    'O tráfico já era proibido, mas a escravidão durou até 1888. Versos assim, feitos para praças e teatros, formam o **condoreirismo**, nome que vem do condor, ave que voa muito alto.',
    callout(
      'Quando achar o poema',
      'Leia *O navio negreiro* de pé e em voz alta. Marque o ponto em que o mar deixa de ser bonito. O que a sua voz fez ali?',
    ),
  ],

  activities: [
    markedText('c21', {
      title: 'Uma carta para a lua',
      instruction:
        'O poema foi escrito para este livro, à moda romântica. Toque nos trechos marcados.',
      text: [
        '[[Ó lua, que me acompanhas|lua]],\n[[Branca irmã da minha dor|irmã]],\nPassa além destas montanhas,\nLeva ao meu rio este amor!',
        '[[Lá|lá]] o vento me conhece,\nLá a noite é perfumada,\nE cai de leve, [[feito prece|prece]],\nAté a chuva cansada.',
        'E tu, que eu vi numa festa\n[[Uma só vez, a passar|vez]],\nÉs [[o anjo que me resta|anjo]]\nEntre o céu e este lugar!',
      ],
      notes: {
        lua: '**Conversa com a natureza.** Ele não tem com quem falar, e a lua não interrompe.',
        irmã: '**A paisagem sente com ele.** A lua é branca para todos. Só para ele está de luto.',
        lá: '**A distância.** O “lá” se repete e vai ganhando vento, perfume e noite. O “aqui” não ganha nem um adjetivo.',
        prece:
          '**Idealização da terra.** Quem morava lá se lembra da roupa no varal quando a chuva caía.',
        vez: '**A amada distante.** Uma festa, uma passagem. Ele não sabe o nome dela, e para o poema é até melhor.',
        anjo: '**Idealização do amor.** Anjos não espirram nem discordam. O que a moça da festa diria disso?',
      },
    }),
  ],

  questions: [
    {
      ask: 'Imagine que você mora há um ano do outro lado do mar. Escreva cinco linhas sobre a sua rua de hoje.',
      hint: 'Parta de um defeito. Quem cresceu ao lado de uma serraria talvez diga, de longe, que “as manhãs tinham cheiro de madeira e uma nota só”. O barulho continua lá, mas virou música. Que defeito da sua rua aguentaria essa viagem? E qual não ficaria bonito nem da Lua?',
    },
    {
      ask: 'Em “O navio negreiro”, a beleza do começo prepara o golpe. Que história de hoje você contaria assim?',
      hint: 'Pense numa vitrine acesa, com um vestido que brilha. Só depois a câmera mostra quem o costurou, a que horas e por quanto. Escolha a sua coisa bonita e descubra o que está atrás dela. Em que frase o leitor vai perceber que entrou noutro lugar?',
    },
  ],

  quiz: {
    id: 'quiz-c21-1',
    questions: [
      {
        text: [
          verse(
            'Ó gruta, abre-me o teu frio!',
            'Deixei lá fora a cidade,',
            'Os aplausos, o navio,',
            'A pátria, a moça, a verdade.',
            '',
            'Que a hera cubra a saída,',
            'E que ninguém me procure:',
            'Aqui a sombra convida',
            'A sonhar, enquanto dure.',
          ),
          source('Poema escrito para este livro, à moda romântica.'),
        ],
        q: 'Nesses versos, a natureza serve ao eu lírico para',
        right: [
          'fugir do mundo',
          'A gruta, com porta de hera, é um esconderijo. Lá dentro só se sonha.',
        ],
        wrong: [
          [
            'exaltar a sua terra',
            'A pátria está no poema, na lista do que ele deixou do lado de fora.',
          ],
          [
            'confessar um amor',
            'A moça entra na mesma lista, logo depois da pátria. Nada se diz a ela.',
          ],
          [
            'denunciar uma injustiça',
            'Ele se cansou da cidade, e não conta que ela tenha feito mal a alguém.',
          ],
        ],
      },
      {
        text: [
          'Renan, hoje passei pela rua do teatro, que é torta e cheira a querosene. Numa sacada, uma moça fechava a janela. Durou um espirro. Pela mão, vi que é generosa. Pelo modo de puxar a cortina, que perdoa tudo e lê latim. Ontem assinei a lista pelo fim da escravidão, e a minha letra já saiu mais bonita. No tempo dos nossos avós, por menos do que isso se escrevia um livro.',
          source('Carta escrita para este livro, como se fosse de 1870.'),
        ],
        q: 'O que essa carta idealiza?',
        right: [
          'Uma pessoa',
          'De uma mão e de uma cortina ele tirou a bondade, o perdão e o latim.',
        ],
        wrong: [
          ['Um lugar', 'A rua continua torta e com cheiro de querosene.'],
          ['Uma época', 'O tempo dos avós entra no fim, como desculpa para o exagero.'],
          [
            'Uma causa',
            'Ele apoia a abolição e assina a lista. Na carta, porém, a assinatura serve para mostrar a letra.',
          ],
        ],
      },
      {
        text: [
          'Li *O guerreiro da lua* em duas noites. Ele enfrenta três onças, e eu torci. Ajoelha-se diante da moça como um cavaleiro de Portugal, o que num livro de 1860 já se espera. Chorei com os dois, cada um na sua margem do rio. Mas o homem, para beber água, diz: “Rogo-vos, donzela, o líquido cristal da fonte”. Até ele acabar de pedir, eu tinha morrido de sede. *Oriana*',
          source('Comentário escrito para este livro. O romance é inventado.'),
        ],
        q: 'No herói indígena do romance, o que incomodou Oriana foi',
        right: [
          'a linguagem rebuscada',
          'Uma frase de gala por um gole d’água: ela não acredita nessa sede.',
        ],
        wrong: [
          [
            'a coragem sem limites',
            'Três onças de uma vez são um exagero, e ela torceu assim mesmo.',
          ],
          [
            'o comportamento europeu',
            'Ela o percebe e dá a data por explicação. É um problema do indianismo, e não a queixa dela.',
          ],
          ['o amor sem esperança', 'O rio entre os dois a fez chorar, e ela gostou.'],
        ],
      },
      {
        text: [
          verse(
            'Ainda há grades, povo, e há chibata!',
            'Ainda chora a mãe, no cais deserto!',
            'Mas o condor, nas nuvens, se desata,',
            'E viu o sol, e diz que já vem perto!',
            'Subi, irmãos! A noite já se parte,',
            'E o sol que vem, por todos se reparte!',
          ),
          source('Poema escrito para este livro, à moda de 1870.'),
        ],
        q: 'Ditos numa praça, esses versos querem deixar o público cheio de',
        right: ['esperança', 'Depois do “mas”, o poema sobe, avista o sol e o promete a todos.'],
        wrong: [
          ['indignação', 'A chibata indigna, no primeiro verso. O poema não acaba ali.'],
          ['compaixão', 'É o que desperta a mãe no cais. Quatro versos a empurram para diante.'],
          [
            'vergonha',
            'O poeta poderia acusar quem ouve e não faz nada. Ele prefere chamá-los de irmãos.',
          ],
        ],
      },
      {
        q: 'Na década de 1860, poetas levaram a praças e teatros versos contra a escravidão. Essa tendência do Romantismo se chama',
        right: [
          'condoreirismo',
          'O condor voa muito alto, e a voz desses poetas queria chegar longe.',
        ],
        wrong: [
          [
            'nacionalismo',
            'Eles também falavam do Brasil. O nome, porém, indica o amor à terra da primeira geração.',
          ],
          ['indianismo', 'É a que fez do indígena o herói da pátria.'],
          ['mal do século', 'Essa preferia o quarto à praça, e o suspiro ao discurso.'],
        ],
      },
    ],
  },

  curiosities: [
    'Na “Canção do exílio” quase não há adjetivos. A saudade foi feita com palavrinhas: “mais”, “lá”, “cá”. Confira com um lápis. 🌴',
    '“Romântico” já quis dizer “parecido com um romance”: ruínas, tempestades, fugas a cavalo. O jantar à luz de velas veio depois. 🕯️',
    'Leia os poetas românticos de pé e em voz alta. Muitos versos nasceram para salões e teatros, e sentados eles encolhem. 🎭',
  ],
});
