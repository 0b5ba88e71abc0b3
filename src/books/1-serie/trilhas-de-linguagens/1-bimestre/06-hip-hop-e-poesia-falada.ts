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
    'No uso comum, o grafite investe em imagens e cores, e a **pichação**, em assinaturas e frases. Para a lei brasileira, porém, beleza não decide: o grafite feito para valorizar o lugar e **autorizado** pelo dono, ou pelo órgão responsável, não é crime. Sem permissão, até obra-prima dá delegacia.',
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
        q: '“Doze horas de entrega, a mochila é meu patrão; se eu caio da bicicleta, não tem férias nem pensão.” Qual é o alvo da crítica nesses versos?',
        right: ['O trabalho sem direitos', 'A jornada longa e a falta de proteção são a denúncia.'],
        wrong: [
          ['A violência da polícia', 'É tema frequente no rap, mas não há abordagem na cena.'],
          ['A falta de moradia', 'Os versos não dizem onde ele dorme.'],
          [
            'O transporte público ruim',
            'A bicicleta é a ferramenta do serviço, e não a falta de ônibus.',
          ],
          ['O racismo no comércio', 'Nenhuma discriminação pela cor é narrada.'],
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
        q: 'Duas MCs cantam a mesma letra sobre a mesma base. Uma dispara as sílabas; a outra arrasta a voz e abre pausas. O que as diferencia?',
        right: ['O flow', 'Cada uma encaixa a voz na batida de um jeito.'],
        wrong: [
          ['O beat', 'A base é igual para as duas.'],
          ['O sample', 'Nenhum trecho de outra gravação foi trocado.'],
          ['O freestyle', 'A letra já estava pronta.'],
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
        q: 'Num bar, poetas se revezam dizendo textos escritos em casa. Um leva violão, outra fala por dez minutos, e a noite acaba sem notas nem campeão. Que evento é esse?',
        right: ['Um sarau', 'Todos se apresentam, sem disputa.'],
        wrong: [
          ['Um slam', 'No slam há júri e limite de tempo, e o violão fica de fora.'],
          ['Um repente', 'Os versos teriam de nascer na hora, em duelo.'],
          ['Uma embolada', 'Faltam o pandeiro e o canto veloz.'],
          ['Um partido-alto', 'Não há samba nem refrão.'],
        ],
      },
      {
        q: 'Uma grafiteira quer pintar o muro de um posto de saúde estadual, entre uma loja e uma casa. Para que o mural seja legal, de quem deve vir a autorização?',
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
        q: 'Um produtor recorta quatro segundos de um carimbó gravado em 1975 e os põe no meio de um rap novo. Como se chama esse pedaço?',
        right: ['Sample', 'Uma gravação antiga é reaproveitada dentro da nova.'],
        wrong: [
          ['Beat', 'O beat é a base inteira, que pode conter o recorte.'],
          ['Flow', 'Flow é o modo de cantar sobre a base.'],
          ['Freestyle', 'Esse é o nome da rima de improviso.'],
          ['Punchline', 'Ela é um verso de arremate, feito pelo MC.'],
        ],
      },
      {
        q: 'Uma MC narra, ano por ano, como as primeiras famílias chegaram ao bairro, para que os mais novos saibam. Que tarefa dos griôs ela retoma?',
        right: ['Guardar a história', 'Como um griô, ela é o arquivo vivo da comunidade.'],
        wrong: [
          ['Aconselhar os chefes', 'Ela se dirige aos jovens, sem orientar decisões.'],
          ['Apaziguar os conflitos', 'Não há briga a resolver.'],
          ['Louvar uma pessoa', 'A letra acompanha muitas famílias, sem exaltar alguém.'],
          ['Animar as cerimônias', 'O objetivo declarado é ensinar.'],
        ],
      },
    ],
  },
});
