import { callout, figure, heading, topic } from '#book/write.ts';

export default topic({
  id: 'b2t3',
  title: 'Circulação Erudita e Popular',

  reading: [
    'Numa sexta-feira de junho, duas plateias se arrumam para sair em Rio Branco. Uma vai ao teatro: as luzes se apagam, os celulares também, e um pianista começa a tocar Villa-Lobos. Ninguém tosse. A outra vai à quadra do bairro, onde sessenta pessoas de chita giram ao som da sanfona, e a torcida grita mais alto do que a música.',
    'Nos dois lugares há gente arrepiada, e nos dois a arte precisou percorrer um caminho para chegar até ali. Esse caminho se chama **circulação**.',

    heading('Pela escola e pelo papel'),
    'O pianista tem professor desde criança. A música veio numa **partitura**, o papel em que os sons estão escritos, e por isso ele pode tocar o que compôs alguém que nunca viu. O concerto tem palco, ingresso e hora para começar.',
    'É assim que costuma circular a arte **erudita**: por escolas, teatros, museus e livros.',

    heading('De pessoa para pessoa'),
    'Na quadrilha, quem chega aprende ao lado de quem já sabe. Na Marujada de Cruzeiro do Sul também. Ali, gente vestida de marinheiro canta e dança aventuras do mar, que fica a centenas de quilômetros. Os mais novos olham, repetem, erram, repetem.',
    'Quem guarda esse saber e o passa adiante é chamado de **mestre** ou **mestra**, com ou sem diploma. A arte **popular** costuma circular assim, na rua, na festa, na feira, dentro de casa.',
    figure('03-palco-e-roda.svg', {
      alt: 'À esquerda, três artistas num palco e o público em fileiras, de frente para eles. À direita, o público em roda, com dois artistas no meio; uma pessoa deixou seu lugar e está entrando na roda.',
      caption: 'O lugar também ensina o que fazer. Na roda, alguém acaba de entrar.',
    }),

    heading('E qual vale mais?'),
    'Erudita e popular dizem por onde uma arte anda, e não quanto ela vale. Confundir as duas coisas já fez muito estrago. No começo do século XX, no Rio de Janeiro, a polícia acabava com rodas de samba e tomava pandeiros.',
    'Hoje o samba do Rio é patrimônio cultural do Brasil. O pandeiro continua igual. Mudou o ouvido de quem manda.',

    heading('Os caminhos se cruzam'),
    'Heitor Villa-Lobos, o compositor daquele concerto, tocava violão com os músicos de choro nas ruas do Rio. O que aprendeu com eles, levou para a orquestra. Procure *O trenzinho do caipira* e feche os olhos: os instrumentos viram uma maria-fumaça.',
    'Com Hélio Melo, quem viajou foram os quadros. Ele era seringueiro, aprendeu a pintar sozinho, com tintas que tirava das plantas, e pintou árvores, bichos e gente da floresta acreana. Hoje esses quadros são vistos em grandes exposições, bem longe do seringal.',
    'E existe um caminho que cabe no bolso. Alguém filma a quadrilha da arquibancada, e antes da última dança o vídeo já chegou a Portugal. Isso é erudito ou popular? Talvez falte uma palavra.',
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
        q: 'Um concerto de piano e uma quadrilha acontecem na mesma noite, em lugares diferentes da cidade. O texto diz que as duas obras passaram por uma circulação. O que é isso?',
        right: [
          'O caminho que leva a arte até as pessoas.',
          'O caminho pode passar por uma escola, por uma festa ou por um celular. Toda obra que você conhece chegou por algum.',
        ],
        wrong: [
          [
            'O movimento dos artistas em volta do público.',
            'A palavra lembra uma roda, mas aqui quem circula é a obra. Ela pode ir longe mesmo que o artista fique parado.',
          ],
          [
            'A venda dos ingressos antes do espetáculo.',
            'O ingresso é uma parte do caminho de algumas obras. A quadrilha da rua circula sem ele.',
          ],
          [
            'A troca de uma arte antiga por uma nova.',
            'Nada é trocado: o concerto e a quadrilha acontecem na mesma noite, e há público para os dois.',
          ],
          [
            'O prêmio dado à obra que tem mais público.',
            'Circular não é ganhar. Uma canção que só a sua avó canta também circula, dela para você.',
          ],
        ],
      },
      {
        q: 'Na Marujada de Cruzeiro do Sul, gente vestida de marinheiro canta e dança aventuras do mar. Segundo o texto, como os participantes mais novos aprendem?',
        right: [
          'Olhando e repetindo ao lado de quem já sabe.',
          'O saber passa de pessoa para pessoa. Por isso mestres e mestras são tão importantes: são eles que o guardam.',
        ],
        wrong: [
          [
            'Estudando as partituras deixadas pelos marinheiros.',
            'A partitura é o caminho do pianista. Na Marujada o texto fala de olhar, repetir, errar e repetir.',
          ],
          [
            'Viajando até o mar para conhecer os navios.',
            'O mar fica a centenas de quilômetros, e mesmo assim as aventuras dele são contadas ali.',
          ],
          [
            'Fazendo um curso que termina com um diploma.',
            'O texto lembra que há mestres sem diploma nenhum. O que vale é saber e ensinar.',
          ],
          [
            'Assistindo em silêncio, sentados na plateia.',
            'Silêncio e plateia sentada combinam com o concerto. Para aprender a Marujada é preciso entrar nela.',
          ],
        ],
      },
      {
        q: 'Um colega afirma: “Se toca no teatro, é erudita. E, se é erudita, é melhor.” Com base no texto, que resposta você daria à segunda parte da frase?',
        right: [
          'A palavra conta o caminho da arte, não o valor dela.',
          'Erudita é a arte que anda por escolas, teatros e museus. Gostar mais ou menos é outra conversa.',
        ],
        wrong: [
          [
            'Popular é que é melhor, porque tem mais torcida.',
            'Assim você só troca o vencedor. O texto propõe parar de usar essas palavras como nota.',
          ],
          [
            'Erudita já foi melhor, mas isso mudou com a internet.',
            'A internet abriu outro caminho. Ela não transformou nenhuma arte em melhor ou pior.',
          ],
          [
            'As duas ganham valor quando viram patrimônio.',
            'O samba já valia muito quando a polícia tomava pandeiros. O título reconheceu o valor, não o criou.',
          ],
          [
            'As duas são iguais, porque usam os mesmos instrumentos.',
            'Elas não são iguais: andam por caminhos diferentes. E os instrumentos também podem mudar.',
          ],
        ],
      },
      {
        q: 'Villa-Lobos levou para a orquestra o que aprendeu com os músicos de choro. Os quadros do seringueiro Hélio Melo chegaram a grandes exposições. O que os dois casos mostram juntos?',
        right: [
          'Que uma obra pode passar de um caminho ao outro.',
          'A música da rua foi à sala de concerto, e a pintura do seringal foi à grande exposição. A fronteira tem passagem.',
        ],
        wrong: [
          [
            'Que um artista popular acaba ficando famoso.',
            'Alguns ficam, muitos não. E o texto fala do caminho das obras, não da fama de quem as fez.',
          ],
          [
            'Que se aprende mais sobre arte em cidade grande.',
            'Um aprendeu nas ruas do Rio; o outro, sozinho, na floresta. Os dois lugares ensinaram.',
          ],
          [
            'Que a arte popular é um ensaio da erudita.',
            'Isso faria da arte popular um rascunho. O choro continuou vivo depois de Villa-Lobos, sem precisar da orquestra.',
          ],
          [
            'Que os dois aprenderam a fazer arte na escola.',
            'Hélio Melo aprendeu a pintar sozinho, e Villa-Lobos aprendeu muito tocando na rua.',
          ],
        ],
      },
      {
        q: 'O desenho do texto compara duas maneiras de reunir artistas e público: o palco, com fileiras de frente para ele, e a roda. O que a roda permite com mais facilidade?',
        right: [
          'Que alguém do público entre e participe.',
          'Na roda não há degrau nem fileira no meio do caminho. Um passo à frente, e você já faz parte.',
        ],
        wrong: [
          [
            'Que todos vejam os artistas de frente.',
            'Na roda sempre há alguém olhando as costas do artista. Quem resolve isso é o palco.',
          ],
          [
            'Que o público fique quieto e atento.',
            'Silêncio e atenção para um lado só são a especialidade das fileiras diante do palco.',
          ],
          [
            'Que os artistas sejam vistos de muito longe.',
            'Para isso ajuda um palco mais alto do que a plateia. A roda funciona de perto.',
          ],
          [
            'Que se cobre ingresso de quem chega.',
            'É mais fácil cobrar onde há porta e cadeira marcada. Na roda, chega quem está passando.',
          ],
        ],
      },
    ],
  },
});
