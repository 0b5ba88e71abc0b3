/*
 * Assembles a lesson on how art travels, through schools and scores, from person to person, or by
 * mass media, and exports what `topic` returns for it. The reading sets up two audiences on the
 * same evening, follows each route, separates route from worth, and then lets the routes cross.
 * The open questions and the quiz test that separation, so they depend on the definitions of
 * "erudita", "popular", "cultura de massa" and "patrimônio imaterial" given in the reading. There
 * is no glossary block here: new terms are marked in bold and explained in the sentence where they
 * appear.
 */
import { callout, figure, heading, source, topic } from '#book/write.ts';

/**
 * `activities` is passed as an empty list because this lesson has no game, and `curiosities` is
 * left out altogether. The figure of the stage and the circle does more than decorate: an open
 * question sends pupils back to it and asks when their school resembles one or the other. Its alt
 * text therefore has to keep the rows facing the artists, the circle around them and the person
 * stepping in, or a pupil who can't see the drawing loses what the question is about.
 */
export default topic({
  id: 'b2t3',
  title: 'Circulação Erudita e Popular',

  reading: [
    'Numa sexta-feira de junho, duas plateias se arrumam para sair em Rio Branco. Uma vai ao teatro: as luzes se apagam, os celulares também, e um pianista começa a tocar Villa-Lobos. Ninguém tosse. A outra vai à quadra do bairro, onde sessenta pessoas de chita giram ao som da sanfona, e a torcida grita mais alto do que a música.',
    'Nos dois lugares há gente arrepiada, e nos dois a arte precisou percorrer um caminho para chegar até ali. Esse caminho se chama **circulação**.',

    heading('Pela escola e pelo papel'),
    'O pianista tem professor desde criança. A música veio numa **partitura**, o papel em que os sons estão escritos, e por isso ele pode tocar a obra de um compositor que nunca viu. O concerto tem palco, ingresso e hora para começar.',
    'É assim que costuma circular a arte **erudita**: por um circuito de escolas, teatros, museus e livros.',

    heading('De pessoa para pessoa'),
    'Na quadrilha, quem chega aprende ao lado de quem já sabe. Foi assim também com a marujada, que fez história em Cruzeiro do Sul: gente vestida de marinheiro cantava e dançava aventuras do mar, tão longe dali. Uma festa dessas, com canto, dança e enredo, é um **folguedo**, e quem toma parte nela é **brincante**.',
    'Os mais novos olham, repetem, erram, repetem. O que passa assim, de boca em boca, forma a **tradição oral**.',
    'Quem guarda esse saber e o passa adiante é chamado de **mestre** ou **mestra**, com ou sem diploma. A arte **popular** costuma circular assim, na rua, na festa, na feira, dentro de casa.',
    figure('03-palco-e-roda.svg', {
      alt: 'À esquerda, três artistas num palco e o público em fileiras, de frente para eles. À direita, o público em roda, com dois artistas no meio; uma pessoa deixou seu lugar e está entrando na roda.',
      caption: 'O lugar também ensina o que fazer. Na roda, alguém acaba de entrar.',
    }),

    heading('E qual vale mais?'),
    'Erudita e popular dizem por onde uma arte anda, e não quanto ela vale. Confundir as duas coisas já fez muito estrago. No começo do século XX, no Rio de Janeiro, a polícia acabava com rodas de samba e tomava pandeiros. Era música de gente negra e pobre, e a perseguição era **racismo**.',
    'Hoje o samba do Rio é **patrimônio imaterial** do Brasil: um saber protegido, que existe enquanto alguém o pratica. Prédios e objetos, que se podem tocar, são **patrimônio material**. O pandeiro continua igual. Mudou o ouvido de quem manda.',

    heading('Os caminhos se cruzam'),
    'Heitor Villa-Lobos, o compositor daquele concerto, tocava violão com os músicos de choro nas ruas do Rio. O que aprendeu com eles, levou para a orquestra. Em *O trenzinho do caipira*, os instrumentos viram uma maria-fumaça. Se puder ouvir, feche os olhos.',
    'Com Hélio Melo, quem viajou foram os quadros. Ele era seringueiro e **autodidata**: aprendeu a pintar sozinho, com tintas que tirava das plantas, e pintou árvores, bichos e gente da floresta acreana. Hoje esses quadros são vistos em grandes exposições, bem longe do seringal.',
    'E existe um caminho que cabe no bolso. Alguém filma a quadrilha da arquibancada, e antes da última dança o vídeo já chegou a Portugal. Quando rádio, televisão e internet entregam a mesma obra a milhões de pessoas, falamos em **cultura de massa**.',
    callout(
      'Experimente',
      'Pegue a última música que grudou na sua cabeça e refaça o caminho dela de trás para a frente. Quem mostrou a você? Quem mostrou a essa pessoa? Até onde você consegue voltar?',
    ),
  ],

  activities: [],

  questions: [
    {
      ask: 'Quem é mestre ou mestra de alguma coisa perto de você? O que essa pessoa sabe fazer, e com quem aprendeu?',
      hint: 'Não procure só artistas famosos. Pense em quem faz a melhor rede, o melhor bolo de macaxeira, a benzedura, o conserto de barco, a ladainha, a pipa que não cai. Se puder, faça a pergunta à própria pessoa: “Quem te ensinou?” A resposta costuma trazer um nome e uma história.',
    },
    {
      ask: 'Por que alguém mandaria a polícia tomar um pandeiro?',
      hint: 'Um pandeiro não machuca ninguém, então o incômodo devia ser outro. Pense em quem tocava samba no Rio no começo do século XX, poucos anos depois do fim da escravidão, e em quem dava as ordens. Depois procure um exemplo de hoje: que música costuma ser tratada como caso de polícia ou chamada de “barulho”?',
    },
    {
      ask: 'Os quadros de Hélio Melo saíram do seringal e foram parar em grandes exposições. O que se ganha com essa viagem? O que pode se perder?',
      hint: 'Coloque-se em três lugares, um de cada vez: o do pintor, que conhecia aquelas árvores pelo nome; o de um visitante de São Paulo, que nunca pisou num seringal; e o de um estudante acreano que encontra a própria floresta na parede de um museu. O que cada um diria?',
    },
    {
      ask: 'Olhe de novo para o desenho do palco e da roda. Em que momentos da sua escola as pessoas ficam como no palco? E como na roda?',
      hint: 'Faça um passeio mental por um dia de aula: a sala, o recreio, a quadra, a apresentação, a fila da merenda. Em cada parada, repare para onde as pessoas olham e quem pode falar. Depois imagine trocar: o que aconteceria com uma aula em roda, ou com um recreio em fileiras?',
    },
    {
      ask: 'Escolha uma obra popular e mande-a para o teatro, ou uma obra erudita e mande-a para a feira. O que seria preciso mudar?',
      hint: 'Pense nas coisas práticas, porque elas mudam tudo: quanto tempo as pessoas ficam paradas, se há barulho em volta, se alguém paga, se dá para entrar no meio. Um piseiro para orquestra precisaria de partitura. Um quarteto de cordas ao lado da banca de peixe precisaria de quê?',
    },
  ],

  quiz: {
    key: 'CDBEA',
    questions: [
      {
        text: [
          'Achei num baú as folhas da valsa do meu bisavô e toquei-a inteira: depressa onde ele escreveu “depressa”, baixinho onde pediu. Toquei às três da tarde, com a janela aberta. “Está certinha”, disse minha tia, da cozinha. “Mas a esta hora? Essa era para quando o barco do correio apontava na curva.” Faz cinquenta anos que não há barco do correio. Procurei no papel, frente e verso. Só havia música.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'A valsa chegou por dois caminhos. O que a memória da tia guardou e a partitura não?',
        right: [
          'A ocasião de tocar a valsa',
          'Os sons couberam no papel. O barco na curva passou de boca em boca: é tradição oral.',
        ],
        wrong: [
          ['A velocidade de cada parte', 'Está na folha, onde o bisavô escreveu “depressa”.'],
          ['O volume de cada trecho', 'Também está: ele pediu que se tocasse baixinho.'],
          [
            'O nome de quem a compôs',
            'A família sabe de quem é a valsa, e a surpresa não vem daí.',
          ],
          [
            'O instrumento adequado',
            'A tia ouviu da cozinha e nada corrigiu: “Está certinha.” O reparo dela foi outro.',
          ],
        ],
      },
      {
        text: [
          'Meu primeiro ano no boi, e me puseram logo na frente. Perguntei ao mestre qual era o passo. “Já, já.” Olhei os pés do vizinho, que fazia diferente a cada volta, de maldade ou de alegria. Fui para a esquerda quando todos foram para a direita e abri um buraco na roda. O povo riu. O mestre pôs o meu nome no verso seguinte, rimando com “torto”. Nunca mais esqueci para que lado se vai.',
          source('Depoimento de um brincante, escrito para este livro.'),
        ],
        q: 'Num folguedo se aprende dentro da festa. O que ensinou o passo a esse brincante?',
        right: [
          'O erro diante de todos',
          'Ele errou em plena roda, e a roda o acolheu com riso e rima. Assim também se passa uma tradição.',
        ],
        wrong: [
          ['A paciência do mestre', 'O “já, já” não ensinou nada. O mestre tinha outro método.'],
          [
            'O exemplo do vizinho',
            'Muita gente aprende olhando. Esse vizinho, porém, não repetia nada.',
          ],
          ['A repetição do passo', 'Repetir ensina, e muito. Ele, porém, aprendeu de uma vez só.'],
          [
            'O respeito pela tradição',
            'Respeito ele tinha desde o começo, e não sabia para que lado ir.',
          ],
        ],
      },
      {
        q: 'Uma peça para piano, estudada há cem anos nas escolas de música, vira tema de um comercial de televisão visto no país todo. Que trajeto ela fez?',
        right: [
          'Da arte erudita à de massa',
          'Saiu da partitura e da escola e foi parar num meio que fala a milhões.',
        ],
        wrong: [
          [
            'Da arte popular à erudita',
            'Esse foi o trajeto do choro que Villa-Lobos levou à orquestra.',
          ],
          [
            'Da arte erudita à popular',
            'Ela teria de cair numa festa e passar a ser ensinada de ouvido.',
          ],
          [
            'Da arte popular à de massa',
            'É o que acontece com a quadrilha filmada, que começa na quadra, e não na escola de música.',
          ],
          [
            'Da arte de massa à popular',
            'Aqui a televisão é o ponto de chegada, e não o de partida.',
          ],
        ],
      },
      {
        q: '“Isso é só arte popular, nem se compara a um concerto”, diz um turista diante de uma roda de coco. Ele usa a palavra “popular” para falar de algo que ela não informa. De quê?',
        right: [
          'De quanto a obra vale',
          'Erudita e popular nomeiam caminhos. Ele as transformou em notas.',
        ],
        wrong: [
          [
            'De como a obra é ensinada',
            'Isso a palavra costuma informar: aprende-se ao lado de quem sabe.',
          ],
          [
            'De onde a obra é mostrada',
            'Rua, feira e festa fazem parte do sentido de popular, e a queixa dele é outra.',
          ],
          ['De quem participa da obra', 'O turista nem menciona as pessoas da roda.'],
          [
            'De como a obra é guardada',
            'A arte popular se guarda na memória dos mestres, assunto em que ele não tocou.',
          ],
        ],
      },
      {
        text: [
          'O reisado tem verba da prefeitura para quatro anos, sede de telhado novo e cinco horas de filme no museu. No domingo a praça encheu, e houve turista em pé no banco. Somos sete brincantes. O caçula, seu Tertuliano, faz sessenta e um anos em maio e pediu para tocar sentado. Nossos netos vieram todos. Filmam muito bem.',
          source('Relatório de um grupo de reisado, escrito para este livro.'),
        ],
        q: 'Um patrimônio imaterial existe enquanto alguém o pratica. O que mais ameaça o desse grupo?',
        right: [
          'A falta de aprendizes',
          'O mais novo tem sessenta anos, e os netos estão atrás da câmera. Filme guarda a imagem, e não a mão que toca.',
        ],
        wrong: [
          [
            'A falta de dinheiro',
            'A verba está garantida por quatro anos. Ela compra telhado, e não brincantes.',
          ],
          [
            'A falta de registros',
            'Há cinco horas guardadas no museu, e os netos não param de gravar.',
          ],
          ['A falta de público', 'A praça cheia engana: plateia não é o mesmo que continuação.'],
          ['A falta de um lugar', 'A sede acabou de ganhar telhado.'],
        ],
      },
    ],
  },
});
