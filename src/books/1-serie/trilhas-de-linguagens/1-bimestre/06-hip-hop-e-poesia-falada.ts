import { callout, heading, table, topic } from '#book/write.ts';

export default topic({
  id: 't06',
  title: 'Hip hop e poesia falada',
  skills: ['EM13LGG601', 'EM13LGG301'],

  reading: [
    'Sexta à noite, uma caixa de som na praça. Alguém solta a batida, uma menina rima sobre o ônibus que não passa, um rapaz gira no chão. A roda repete uma cena dos anos 1970, quando jovens negros e latinos do Bronx, em Nova York, criaram o **hip hop**.',
    'Ele tem quatro elementos fundadores: o **DJ**, que monta a música; o **MC**, que rima; o **breaking**, a dança; e o **grafite**, a pintura. Muitos acrescentam um quinto, o **conhecimento**: estudar a própria história. O **rap** é a música que nasce do encontro do MC com o DJ.',
    heading('Por dentro do rap'),
    table(
      ['Termo', 'O que é'],
      ['**Beat**', 'A base, a batida.'],
      ['**Flow**', 'O jeito de encaixar a voz na batida: velocidade, pausas, acentos.'],
      ['**Sample**', 'Trecho de outra gravação, reaproveitado.'],
      ['**Freestyle**', 'A rima improvisada.'],
      ['**Punchline**', 'O verso de impacto, que arremata a ideia.'],
    ),
    callout(
      'Quatro versos nossos, para dizer alto',
      'Acordo antes do galo, o ramal é só lama,',
      'no mapa do prefeito tem asfalto e tem grama.',
      'Meu caderno vai no saco, que é pra não se molhar:',
      'se a escola não vem cá, eu vou lá buscar.',
    ),
    'A **crítica social** do rap parte do que se vive: racismo, violência policial, moradia, trabalho, escola. No Brasil, os **Racionais MC’s**, de São Paulo, marcaram época com *Sobrevivendo no Inferno* (1997), disco que virou leitura de vestibular. Antes, **Thaíde e DJ Hum** saíram dos encontros da estação São Bento. Vieram também **Sabotage**, de *Rap é Compromisso*; **Emicida**, revelado nas batalhas; e os **Brô MC’s**, que rimam em guarani e português.',
    heading('Uma família antiga'),
    'Na África Ocidental, os **griôs** guardam a história das famílias, aconselham chefes, apaziguam brigas, louvam pessoas e animam festas, com palavra e música. O rap herda essa voz pública. Herda também o **toasting** da Jamaica, a fala ritmada por cima de discos. E tem primos no Brasil: o **repente**, duelo improvisado ao som da viola; a **embolada**, veloz, no pandeiro; e o **partido-alto**, samba de versos improvisados entre refrões.',
    'O **slam** nasceu em Chicago, nos anos 1980, e chegou ao Brasil em 2008, com Roberta Estrela D’Alva. É um campeonato de poesia falada. O poema deve ser de autoria própria, durar até três minutos e dispensar música, figurino e objetos. Os jurados saem da plateia. Já no **sarau** todos se apresentam e ninguém dá nota.',
    heading('E o muro?'),
    'No uso comum, o grafite investe em imagens e cores, e a **pichação**, em assinaturas e frases. Para a lei brasileira, porém, beleza não decide: o grafite feito para valorizar o lugar e **autorizado** pelo dono, ou pelo órgão responsável, não é crime. Pichar é crime, e pintar sem permissão também pode ser, por mais bonito que fique.',
  ],

  questions: [
    {
      ask: 'Escreva quatro versos sobre algo que precisa mudar onde você mora. Diga-os com dois flows diferentes.',
      hint: 'Bata na carteira, contando até quatro. Experimente correr num verso e parar antes da última palavra.',
    },
    {
      ask: 'Quem é o griô da sua família ou comunidade? Explique a comparação e diga onde ela falha.',
      hint: 'Lembre a quem todos recorrem para saber como as coisas eram antes. Confira no texto quais tarefas essa pessoa cumpre.',
    },
    {
      ask: 'Planeje um slam para a sua turma: regras, jurados e um jeito de acolher quem tem vergonha.',
      hint: 'Parta das regras do texto e decida se alguma deve mudar. Uma rodada sem nota pode servir de aquecimento.',
    },
  ],

  curiosities: [
    'Em 2019, Emicida lançou o disco AmarElo com um show no Theatro Municipal de São Paulo. O rap entrou pela porta da frente.',
    'Poetas brasileiros disputam a Copa do Mundo de slam, na França. Falam em português, e o público acompanha pela legenda.',
    'MC quer dizer mestre de cerimônias. No começo, o serviço era animar a festa enquanto o DJ trocava os discos. 🎤',
  ],

  quiz: {
    id: 'q06',
    label: 'Tópico 06',
    key: 'ABCDECBBBD',
    questions: [
      {
        q: 'Num encontro de hip hop, há gente rimando, gente dançando, um mural sendo pintado e uma roda de estudo. Ninguém comanda os toca-discos: só se ouvem palmas. Que elemento falta?',
        right: ['O DJ', 'É ele quem monta a música para os outros.'],
        wrong: [
          ['O MC', 'Ele está lá, em quem rima.'],
          ['O breaking', 'Os dançarinos o representam.'],
          ['O grafite', 'O mural cumpre esse papel.'],
          ['O conhecimento', 'A roda de estudo cuida do chamado quinto elemento.'],
        ],
      },
      {
        q: 'Num slam, Téo diz um poema seu, de dois minutos, com a roupa de todo dia e as mãos vazias, enquanto um amigo dedilha um violão. Que regra foi quebrada?',
        right: ['A da música', 'No slam, a voz se sustenta sem acompanhamento.'],
        wrong: [
          ['A da autoria', 'O poema é dele mesmo.'],
          ['A do tempo', 'Ele tinha direito a três minutos.'],
          ['A do figurino', 'Roupa de todo dia não é fantasia.'],
          ['A dos jurados', 'O caso não diz nada sobre quem deu as notas.'],
        ],
      },
      {
        q: '“A chuva entra no quarto, o aluguel subiu de novo; tem prédio vazio no centro e lona pro meu povo.” Qual é o alvo da crítica nesses versos?',
        right: ['A falta de moradia', 'Goteira, aluguel e lona se opõem aos prédios sem ninguém.'],
        wrong: [
          ['A violência policial', 'É tema frequente no rap, mas não há abordagem na cena.'],
          ['A exploração no trabalho', 'Apareceria em versos sobre jornada, salário ou patrão.'],
          [
            'O abandono da escola',
            'Esse é o alvo de quem rima sobre aula, merenda ou o caminho até lá.',
          ],
          ['O racismo no comércio', 'Seria a cena do cliente seguido na loja por causa da cor.'],
        ],
      },
      {
        q: 'Dois cantadores se desafiam em estrofes inventadas na hora, cada um com sua viola. Que parente do rap é esse?',
        right: ['O repente', 'Viola e duelo de improviso são as suas marcas.'],
        wrong: [
          ['O toasting', 'Na Jamaica, a fala vai por cima de discos.'],
          ['A embolada', 'Os emboladores se acompanham com pandeiro.'],
          ['O partido-alto', 'Esse improviso acontece na roda de samba.'],
          ['O slam', 'Ali não entra instrumento.'],
        ],
      },
      {
        q: 'Duas MCs cantam a mesma letra decorada, com as mesmas pausas e na mesma velocidade. Uma vai sobre tambores graves; a outra, sobre palmas e estalos, tudo tocado na hora. O que muda entre as duas?',
        right: ['O beat', 'A base é outra, embora a voz se encaixe nela do mesmo jeito.'],
        wrong: [
          ['O flow', 'Flow é a velocidade, as pausas e os acentos da voz, que ficaram iguais.'],
          ['O sample', 'Sample é trecho de outra gravação, e ali tudo foi tocado ao vivo.'],
          ['O freestyle', 'É a rima improvisada, e a letra estava decorada.'],
          ['A punchline', 'Com a mesma letra, o verso de impacto é o mesmo.'],
        ],
      },
      {
        q: 'Uma professora quer mostrar à turma um rap cantado em língua indígena. Qual destes marcos do rap brasileiro ela deve procurar?',
        right: ['Brô MC’s', 'O grupo mistura guarani e português.'],
        wrong: [
          ['Racionais MC’s', 'O grupo de Sobrevivendo no Inferno canta a periferia paulistana.'],
          ['Thaíde e DJ Hum', 'A dupla é pioneira da estação São Bento.'],
          ['Sabotage', 'Ele gravou Rap é Compromisso, em português.'],
          ['Emicida', 'Sua escola foram as batalhas de rima de São Paulo.'],
        ],
      },
      {
        q: 'Numa biblioteca, poetas se revezam dizendo textos escritos em casa. Um leva violão, outra fala por dez minutos, e a noite acaba sem notas nem campeão. Que evento é esse?',
        right: ['Um sarau', 'Todos se apresentam, sem disputa.'],
        wrong: [
          ['Um slam', 'No slam há júri e limite de tempo, e o violão fica de fora.'],
          ['Um repente', 'Os versos teriam de nascer na hora, em duelo.'],
          ['Uma embolada', 'Faltam o pandeiro e o canto veloz.'],
          ['Um partido-alto', 'Não há samba nem refrão.'],
        ],
      },
      {
        q: 'Uma grafiteira quer pintar o muro de um posto de saúde estadual, entre uma loja e uma casa. Para que o mural fique dentro da lei, de quem deve vir a autorização?',
        right: [
          'Do governo do estado',
          'Em bem público, quem autoriza é o órgão responsável por ele.',
        ],
        wrong: [
          ['Do dono da loja', 'Ele só pode ceder a própria parede.'],
          ['Da câmara municipal', 'Os vereadores não administram o prédio.'],
          ['Do morador da casa', 'Agradar ao vizinho não substitui a permissão.'],
          ['Da associação do bairro', 'Ela pode apoiar, mas o muro não é dela.'],
        ],
      },
      {
        q: 'Um rap escrito e ensaiado descreve por sete versos uma obra parada. O oitavo faz a plateia gritar: “Inauguraram a placa, só faltou o hospital!”. Como se chama esse fecho?',
        right: ['Punchline', 'É o verso de impacto, preparado pelos anteriores.'],
        wrong: [
          ['Beat', 'O beat é a base sobre a qual todos os versos correm.'],
          ['Flow', 'É o modo de encaixar a voz na batida, e o efeito veio do que foi dito.'],
          ['Freestyle', 'Esse é o nome da rima de improviso, e a letra foi ensaiada.'],
          ['Sample', 'Seria um pedaço de outra gravação colado na música.'],
        ],
      },
      {
        q: 'Duas turmas do bairro não se falam desde um jogo. Uma MC respeitada chama as duas para a roda e rima as razões de cada lado, até que apertem as mãos. Que tarefa dos griôs ela retoma?',
        right: ['Apaziguar brigas', 'Como o griô, ela usa a palavra pública para refazer a paz.'],
        wrong: [
          [
            'Aconselhar chefes',
            'O conselho orienta quem governa, e ela fala a dois grupos de vizinhos.',
          ],
          ['Guardar histórias', 'Seria narrar o passado das famílias para os mais novos.'],
          ['Louvar pessoas', 'O louvor exalta os feitos de alguém; ela pesa os dois lados.'],
          [
            'Animar festas',
            'Griôs também fazem isso, mas a roda foi chamada por causa de uma rixa.',
          ],
        ],
      },
    ],
  },
});
