import { callout, figure, heading, topic } from '#book/write.ts';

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
        q: 'Uma flautista de Tarauacá acha num baú as folhas de uma valsa que ninguém toca há oitenta anos e que nunca foi gravada. Na mesma tarde, toca a valsa inteira. Por onde a música chegou até ela?',
        right: [
          'Pela partitura',
          'Com os sons escritos, dá para tocar uma obra sem nunca a ter ouvido.',
        ],
        wrong: [
          [
            'Pela cultura de massa',
            'Rádio, televisão e internet não tinham gravação nenhuma para espalhar.',
          ],
          [
            'Pela tradição oral',
            'Ela precisa de alguém que mostre, e havia oitenta anos ninguém tocava a valsa.',
          ],
          ['Pelo mestre', 'Um mestre ensina em pessoa, e a flautista só teve o papel.'],
          [
            'Pelo folguedo',
            'Folguedo é festa com canto, dança e enredo, em que se aprende brincando junto.',
          ],
        ],
      },
      {
        q: 'Jonas entrou este ano no boi do bairro. Ainda não ensina nem inventa nada: veste a fantasia e acompanha os mais velhos, que lhe mostram cada passo. O que ele é nesse grupo?',
        right: ['Brincante', 'É o nome de quem toma parte num folguedo, seja novato ou veterano.'],
        wrong: [
          ['Mestre', 'Mestre é quem guarda o saber e o passa adiante, como os mais velhos do boi.'],
          ['Compositor', 'Para isso ele teria de criar as toadas.'],
          ['Espectador', 'Quem assiste fica de fora, e Jonas já vestiu a fantasia.'],
          [
            'Autodidata',
            'O autodidata aprende sozinho, como Hélio Melo; Jonas tem quem lhe mostre.',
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
        q: 'Uma cidade decide proteger por lei o prédio do seu velho teatro, com o lustre e as cadeiras originais. Como se chama o que ela está preservando?',
        right: [
          'Patrimônio material',
          'São bens que se podem tocar: construções, móveis, objetos.',
        ],
        wrong: [
          [
            'Patrimônio imaterial',
            'Imateriais são os saberes e as festas, como o samba, que só existem enquanto alguém os pratica.',
          ],
          ['Tradição oral', 'Ela vive na fala e na memória, sem precisar de paredes.'],
          ['Cultura de massa', 'Esse nome cabe ao que rádio, televisão e internet espalham.'],
          [
            'Folguedo popular',
            'Um folguedo é uma festa encenada, como a marujada, e não um edifício.',
          ],
        ],
      },
    ],
  },
});
