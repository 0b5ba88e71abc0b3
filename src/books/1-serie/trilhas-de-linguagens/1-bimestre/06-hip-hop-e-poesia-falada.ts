/*
 * Assembles a unit on hip hop and spoken poetry and exports the result of topic(). Prose, a
 * glossary table, a figure and verse sit in one reading array, then come open questions, short
 * facts and a quiz that reuses the reading's material. The verse and source results are nested
 * values: in the reading they are entries of the main array, while in the quiz they belong to a
 * question's own text array, with source last to credit the passage above it. Four quiz questions
 * have no text and rest on the reading alone, so cutting a definition there can leave one of them
 * without support.
 */
import { figure, heading, source, table, topic, verse } from '#book/write.ts';

/**
 * The phrase in the figure's alt text, “eu vou lá buscar”, is also the end of the fourth line of
 * the verse below it, which readers are asked to try with both flows, so rewording one breaks the
 * link to the other and to the drawing. In the quiz rap, lines pair up as promise then reality, 1
 * with 2, 3 with 4, 5 with 6, and the right answer's feedback depends on that order. The key again
 * needs one letter per question, ten for ten. Names such as Brô MC’s use the curly apostrophe; a
 * straight one would end the single-quoted string.
 */
export default topic({
  id: 't06',
  title: 'Hip hop e poesia falada',
  skills: ['EM13LGG601', 'EM13LGG301'],

  reading: [
    'Sexta à noite, uma caixa de som na praça. Alguém solta a batida, uma menina rima sobre o ônibus que não passa, um rapaz gira no chão. A roda repete uma cena dos anos 1970, quando jovens negros e latinos do Bronx, em Nova York, criaram o **hip hop**.',
    'Ele tem quatro elementos fundadores: o **DJ**, que monta a música; o **MC**, que rima; o **breaking**, a dança; e o **grafite**, a pintura. Muitos acrescentam um quinto, o conhecimento: estudar a própria história. O **rap** é a música que nasce do encontro do MC com o DJ.',
    heading('Por dentro do rap'),
    table(
      ['Termo', 'O que é'],
      ['Beat', 'A base, a batida.'],
      ['Flow', 'O jeito de encaixar a voz na batida: velocidade, pausas, acentos.'],
      ['Sample', 'Trecho de outra gravação, reaproveitado.'],
      ['Freestyle', 'A rima improvisada.'],
      ['Punchline', 'O verso de impacto, que arremata a ideia.'],
    ),
    figure('06-flow.svg', {
      alt: 'A frase “eu vou lá buscar” escrita duas vezes sobre as mesmas quatro batidas. Na primeira, as sílabas se espalham por igual. Na segunda, “eu vou lá” cabe inteiro na primeira batida, há um silêncio, e “buscar” cai na última.',
      caption: 'A batida é a mesma. O flow mudou.',
    }),
    'Experimente os dois flows em voz alta, com estes versos:',
    verse(
      'Acordo antes do galo, o ramal é só lama,',
      'no mapa do prefeito tem asfalto e tem grama.',
      'Meu caderno vai no saco, que é pra não se molhar:',
      'se a escola não vem cá, eu vou lá buscar.',
    ),
    source('Rap escrito para este livro.'),
    'A crítica social do rap parte do que se vive: racismo, violência policial, moradia, trabalho, escola. No Brasil, os Racionais MC’s, de São Paulo, marcaram época com *Sobrevivendo no Inferno* (1997), disco que virou leitura de vestibular. Quando o ouvir, ou achar as letras em livro, repare em quem fala em cada faixa: às vezes é o cantor, às vezes um preso ou alguém que já morreu. Antes, Thaíde e DJ Hum saíram dos encontros da estação São Bento. Vieram também Sabotage, de *Rap é Compromisso*; Emicida, revelado nas batalhas; e os Brô MC’s, que rimam em guarani e português.',
    heading('Uma família antiga'),
    'Na África Ocidental, os **griôs** guardam a história das famílias, aconselham chefes, apaziguam brigas, louvam pessoas e animam festas, com palavra e música. O rap herda essa voz pública. Herda também o *toasting* da Jamaica, a fala ritmada por cima de discos. E tem primos no Brasil: o repente, duelo improvisado ao som da viola; a embolada, veloz, no pandeiro; e o partido-alto, samba de versos improvisados entre refrões.',
    'O **slam** nasceu em Chicago, nos anos 1980, e chegou ao Brasil em 2008, com Roberta Estrela D’Alva. É um campeonato de poesia falada. O poema deve ser de autoria própria, durar até três minutos e dispensar música, figurino e objetos. Os jurados saem da plateia. Já no sarau todos se apresentam e ninguém dá nota.',
    heading('E o muro?'),
    'No uso comum, o grafite investe em imagens e cores, e a pichação, em assinaturas e frases. Para a lei brasileira, porém, beleza não decide: o grafite feito para valorizar o lugar e autorizado pelo dono, ou pelo órgão responsável, não é crime. Pichar é crime, e pintar sem permissão também pode ser, por mais bonito que fique.',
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
    'Em 2019, Emicida lançou AmarElo no Theatro Municipal de São Paulo. O rap entrou pela frente.',
    'Poetas brasileiros disputam a Copa do Mundo de slam, na França, em português e com legenda.',
    'MC quer dizer mestre de cerimônias. No começo, ele animava a festa entre um disco e outro. 🎤',
  ],

  quiz: {
    id: 'q06',
    label: 'Tópico 06',
    key: 'ABCDECBBBD',
    questions: [
      {
        text: [
          'Cheguei à roda por causa da dança: queria girar no chão como meu primo. Girei mal, pintei dois muros, carreguei os cabos do DJ. Um dia Marlúcio, que rima melhor do que todos nós, abriu uma pasta de recortes sobre os estivadores do nosso porto. Meu avô estava numa das fotos, de braços cruzados, no meio de uma greve. Eu achava que a vida dele tinha sido carregar saco. Naquele mês me matriculei de novo, à noite. Hoje quem cuida da pasta sou eu.',
          source('Depoimento escrito para este livro.'),
        ],
        q: 'O hip hop reúne vários elementos. No depoimento, o que levou a autora de volta à escola foi:',
        right: [
          'o estudo da própria história',
          'Ela se matricula depois de achar o avô nos recortes. É o conhecimento, o quinto elemento.',
        ],
        wrong: [
          ['a música montada pelo DJ', 'Ela ajudou com os cabos, e dali não saiu nenhuma decisão.'],
          [
            'a rima improvisada com os colegas',
            'Marlúcio rima bem, mas o que mexeu com ela foi a pasta que ele abriu.',
          ],
          ['a dança aprendida na roda', 'A dança a trouxe para o grupo; a escola veio depois.'],
          ['a pintura feita nos muros', 'Os dois muros entram na lista do que ela experimentou.'],
        ],
      },
      {
        text: [
          'Querido Valdeci, você perguntou se pode subir de chapéu e bengala, como o velho do seu poema. No sarau de maio pode, e eu aplaudo. No slam, não. O chapéu é lindo, e o poema, curto e forte, chega ao fundo da sala sem microfone. Acontece que, de bengala, quem fala é o velho. Eu quero conhecer o neto que escreveu aquilo, com a cara e a voz que ele tem. Abraço, Quitéria.',
          source('Bilhete escrito para este livro.'),
        ],
        q: 'Segundo o bilhete, o slam dispensa figurino e objetos para:',
        right: [
          'impedir que o poeta se esconda num personagem',
          'Quitéria quer ver no palco o neto, autor do poema, e não o velho que ele inventou.',
        ],
        wrong: [
          [
            'dar a todos os poetas as mesmas condições na disputa',
            'É um bom motivo para a regra, mas o bilhete não fala dos outros competidores.',
          ],
          [
            'manter curta a noite de apresentações',
            'O poema é elogiado por ser curto, e o tempo tem uma regra à parte.',
          ],
          [
            'deixar que o público entenda cada verso',
            'O poema já chega ao fundo da sala, com ou sem chapéu.',
          ],
          [
            'pôr à prova a qualidade do texto escrito',
            'Ela já leu o texto e gostou. O que falta ver é quem o escreveu.',
          ],
        ],
      },
      {
        text: [
          verse(
            'Na maquete, o posto tem janela e doutor;',
            'no terreno, tem formiga e um resto de tambor.',
            'No discurso, a vacina chega antes do verão;',
            'na minha rua, a febre a gente mede com a mão.',
            'No folheto, a criança brinca solta no jardim;',
            'o bairro tosse à noite, e a tosse não tem fim.',
          ),
          source('Rap escrito para este livro.'),
        ],
        q: 'Nesses versos, a crítica social do rap se constrói principalmente por meio:',
        right: [
          'do contraste entre promessa e entrega',
          'Maquete, discurso e folheto vêm num verso; o terreno, a rua e a tosse respondem no outro.',
        ],
        wrong: [
          [
            'do elogio irônico a quem deveria ter agido',
            'A maquete parece bonita, mas ninguém é elogiado por ela.',
          ],
          [
            'do relato de uma cena vivida por quem canta',
            'A febre medida com a mão ocupa um verso só, e não há uma história que continue.',
          ],
          [
            'da comparação entre o bairro e um corpo doente',
            'O bairro que tosse é uma imagem forte, guardada para o fim.',
          ],
          [
            'da pergunta repetida a quem tem poder de decidir',
            'Muitos raps cobram assim. Neste, quem canta mostra e não pergunta.',
          ],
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
        text: [
          'O verso é um só: “amanhã cedo eu passo o rio”. Na primeira vez, Jocélia acentua cada sílaba em cima da caixa, de queixo erguido, e a turma marcha sem sair do lugar. Na segunda, a batida é a mesma. Ela olha para os lados, encosta a boca no microfone, corre as três primeiras palavras, para, e quase engole “o rio”. O DJ se inclina para ouvir. Na fila da frente, um menino responde baixinho: “Eu também”.',
          source('Cena escrita para este livro.'),
        ],
        q: 'Com o segundo flow, o verso passa a soar como:',
        right: [
          'um segredo entre dois amigos',
          'A pressa, a pausa e a voz que some pedem cumplicidade, e o menino responde no mesmo tom.',
        ],
        wrong: [
          ['uma ordem dada a uma tropa', 'É o efeito da primeira vez, quando a turma marcha.'],
          [
            'uma brincadeira de criança',
            'Quem responde é um menino, mas baixinho, e sem fazer graça.',
          ],
          [
            'uma despedida sem pressa',
            'Passar o rio lembra partida. O jeito de dizer, porém, corre e se esconde.',
          ],
          ['uma oração de velório', 'A voz é baixa, como numa reza, mas não há luto na cena.'],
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
        text: [
          '**SARAU DO TRAPICHE**',
          'No mês passado vieram onze poetas, e entre um poema e outro ouvia-se o rio.',
          'Desta vez, tragam o que está encostado atrás da porta: com cordas, com couro, com teclas faltando.',
          'Não há nota nem prêmio. Estreante ganha café antes de subir.',
          'Sexta, às sete. Cadeira, cada um leva a sua.',
          source('Cartaz escrito para este livro.'),
        ],
        q: 'O sarau aceita o que o slam deixa de fora. Esse cartaz procura, sobretudo, pessoas que:',
        right: [
          'toquem algum instrumento',
          'Cordas, couro e teclas são violão, tambor e sanfona. No slam, eles ficariam em casa.',
        ],
        wrong: [
          [
            'estejam estreando como poetas',
            'O café é um carinho para elas, mas poeta não faltou no mês passado.',
          ],
          ['queiram disputar um título', 'Essas devem procurar um slam, onde há notas e campeão.'],
          ['saibam julgar um bom poema', 'O júri é coisa do slam, que o escolhe na plateia.'],
          [
            'gostem de ouvir em silêncio',
            'O silêncio da noite anterior é justamente o que o cartaz quer preencher.',
          ],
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
        text: [
          'Nas festas, Deusa rima para quem quiser dançar. Terça de manhã é diferente: sete crianças se sentam na escada da casa dela, sem caderno. Ela diz um verso, elas devolvem. Ela troca uma palavra, elas reclamam. Um professor do Mali, de passagem pela cidade, parou para olhar. “Parece o meu tio”, disse. “Ele falava, e nós repetíamos até a língua cansar. Foi assim que decorei os reis da minha terra antes de saber ler.”',
          source('Reportagem escrita para este livro.'),
        ],
        q: 'O rap herdou muito dos griôs. O visitante aproxima Deusa de um griô porque os dois:',
        right: [
          'levam os mais novos a aprender de ouvido',
          'Na escada ou no Mali, alguém diz e os pequenos repetem, até saber sem papel.',
        ],
        wrong: [
          [
            'guardam os nomes de governantes antigos',
            'Isso o tio fazia. O texto não diz que os versos de Deusa falem de reis.',
          ],
          [
            'dizem a quem manda o que ele evita ouvir',
            'Griôs aconselham chefes, e o rap cobra autoridades, mas ali só há crianças.',
          ],
          [
            'reúnem vizinhos que andavam separados',
            'As crianças estão juntas, e nada indica que antes estivessem brigadas.',
          ],
          [
            'alegram as festas com palavra e música',
            'O visitante não viu Deusa numa festa: viu a aula de terça.',
          ],
        ],
      },
    ],
  },
});
