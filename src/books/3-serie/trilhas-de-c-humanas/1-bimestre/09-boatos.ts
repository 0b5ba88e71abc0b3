/*
 * Assembles the topic on rumours about the Amazon and exports the result of topic() as the
 * default. The reading supplies the tools, four verdicts and five checking questions, and the
 * activities and quiz then apply them to invented messages, so the wording of those lists acts as
 * a shared vocabulary across the object. Control is a single pass on import: the helper calls
 * inside the arrays are evaluated first, in written order, and topic() receives the finished
 * object. Renaming a verdict or a question in the reading means changing the quiz options and
 * explanations that repeat it.
 */
import { checklist, choice, heading, list, source, table, topic } from '#book/write.ts';
import { statements } from './pieces.ts';

/**
 * In the choice activity, answer is a zero-based index into options: 0 is Verdadeira, 1 Enganosa,
 * 2 Falsa. Each why repeats its verdict in words, so reordering options means updating both. Bands
 * run from the highest score down to 0; read as minimums, 7 of 8 right (87.5%) lands in the 80
 * band and 6 of 8 (75%) in the 60 band. Markers such as {why} and {ticked} sit in ordinary quotes,
 * so JavaScript leaves them as literal text for the helper. The piranha question needs exactly one
 * bite last year and two now, which gives its 100%.
 */
export default topic({
  id: 'c09',
  title: 'Boatos sobre a Amazônia',
  skills: ['CHSOA1C1'],

  reading: [
    'Jerônima vende gelo no porto e recebeu o mesmo áudio três vezes.',
    table(
      ['Hora', 'O que ele dizia'],
      [
        '7h',
        '“Acho que na quinta uns estudantes vão esticar uma rede lá em cima, para contar peixe.”',
      ],
      ['12h', '“Na quinta, um pessoal de fora fecha o rio com uma rede!”'],
      ['19h', '“Estrangeiros compraram o Purus! Quinta é o último dia de pesca! Repassem!”'],
    ),
    source('Áudios inventados para este livro.'),
    'Às sete e cinco da noite, não havia mais uma pedra de gelo no porto. Todos iam pescar.',

    heading('O que o caminho faz com uma notícia'),
    'No ano passado, você conheceu os psicólogos Allport e Postman e a sua conta: o boato cresce quando o assunto importa e a informação falta. Eles fizeram também um jogo. Alguém via uma cena e a descrevia a outra pessoa, que a contava a uma terceira, e assim por diante. Três coisas se repetiam:',
    list(
      '**Nivelamento:** os detalhes caem. Foram-se os estudantes, os peixes e o “acho”.',
      '**Acentuação:** o que sobra engorda. Uma rede virou o rio inteiro.',
      '**Assimilação:** a história se ajeita ao que o grupo já temia. Gente de fora que leva tudo? Por aqui, isso já aconteceu. O medo era antigo e justo. O que se dizia da quinta-feira, não.',
    ),
    'A Amazônia é um prato cheio para boatos. É grande, fica longe de quase todo mundo, e poucos podem ir lá olhar. Em compensação, muitos já têm na cabeça um tesouro, um vazio ou um perigo. O boato não precisa provar nada. Basta que combine com a imagem.',

    heading('Entre o sim e o não'),
    list(
      '**Falsa:** o fato não aconteceu. Cuidado com a **sátira**, que inventa para fazer rir. Sem o nome da página de humor, ela passa por notícia.',
      '**Enganosa:** uma peça verdadeira leva a uma conclusão errada. Em geral, está **fora de contexto**: a foto é de outro ano, o número é de outro lugar, a legenda do mapa sumiu.',
      '**Verdadeira:** aconteceu, por mais esquisita que pareça. Quem duvida de tudo também se engana.',
      '**Sem confirmação:** ainda não se sabe. É a resposta mais honesta e a menos repassada.',
    ),

    heading('Cinco perguntas que não gastam dados'),
    table(
      ['Pergunta', 'Por que funciona'],
      ['**Quem contou?**', 'Siga o áudio para trás, até alguém que viu.'],
      ['**Quando foi?**', '“Quinta” volta toda semana.'],
      ['**Onde foi?**', 'Há muitos rios, e alguns têm o mesmo nome.'],
      ['**Comparado com quê?**', '“Dobrou” pode ser de um para dois.'],
      ['**Quem mais sabe?**', 'O posto, a escola, a rádio, o barco que vem de lá.'],
    ),
    'Jerônima ficou com a última. Quando a *Volto Já* encostou, ela perguntou pela rede que fechava o rio.',
    '— Vi, sim — disse Valmira. — Doze metros. E o rio tem quantos?',
  ],

  activities: [
    choice('c09', {
      title: 'Detector de boatos',
      instruction: 'Leia o que circula e como circulou. Depois, dê o seu veredito.',
      form: 'steps',
      pause: false,
      shuffle: 'items',
      options: ['✅ Verdadeira', '⚠️ Enganosa', '❌ Falsa'],
      items: [
        {
          text: '“Poeira do deserto do Saara atravessa o oceano e aduba a floresta amazônica.”',
          hint: 'Vídeo de quinze segundos, com música de filme de terror',
          answer: 0,
          why: '✅ VERDADEIRA. O vento traz da África poeira com fósforo, e satélites acompanham a viagem. A música é que exagerou.',
        },
        {
          text: '“A floresta está ardendo AGORA! Olhem esta foto!”',
          hint: 'Grupo de família, em janeiro. No canto da foto, quase apagado: set. 2010',
          answer: 1,
          why: '⚠️ ENGANOSA. O fogo existiu, há muitos anos. A foto é verdadeira, e o “agora”, não.',
        },
        {
          text: '“O desmatamento dobrou em Vila Serena!”',
          hint: 'Postagem com o boletim oficial ao lado: de 2 para 4 hectares',
          answer: 1,
          why: '⚠️ ENGANOSA. A conta está certa e o susto está errado: quatro hectares cabem em seis campos de futebol. Comparado com quê?',
        },
        {
          text: '“O mapa comprova: 98% de Porto Claro é verde. Município modelo em conservação!”',
          hint: 'Cartaz da prefeitura. Na legenda, mata e pasto têm a mesma cor',
          answer: 1,
          why: '⚠️ ENGANOSA. Verde há mesmo, inclusive o que o boi come. O mapa juntou duas coisas para contar uma.',
        },
        {
          text: '“Nova lei proíbe o ribeirinho de guardar água da chuva.”',
          hint: 'Áudio sem nome. A lei seria de 31 de junho',
          answer: 2,
          why: '❌ FALSA. Junho tem trinta dias. Nem a lei nem a data existem.',
        },
        {
          text: '“Onça é eleita síndica de um prédio em Manaus.”',
          hint: 'Saiu numa página de humor e chegou ao grupo sem o nome dela',
          answer: 2,
          why: '❌ FALSA. Era sátira e perdeu a etiqueta no caminho. Nenhuma onça se candidatou.',
        },
        {
          text: '“Engenheiro cria motor de barco que anda com água do rio. Encomende o seu!”',
          hint: 'Anúncio pago, sem o nome do engenheiro. Só aceita pagamento adiantado',
          answer: 2,
          why: '❌ FALSA. É golpe. Água não é combustível, e o dinheiro adiantado só navega numa direção.',
        },
        {
          text: '“Vídeo inédito: a Cobra-Grande nada ao lado da balsa!”',
          hint: 'A sombra da balsa cai para a esquerda, e a da cobra, para a direita',
          answer: 2,
          why: '❌ FALSA. É uma montagem, com dois sóis. A lenda continua onde sempre esteve e nunca precisou de vídeo.',
        },
      ],
      bands: [
        [
          80,
          '🏆',
          'Detector de fake news ativado! Você está preparado para navegar com olhar crítico.',
        ],
        [60, '📚', 'Bom resultado! Releia os casos que errou para afinar seu olhar crítico.'],
        [
          0,
          '🔄',
          'Continue praticando! A análise crítica de fontes é uma habilidade que se desenvolve com o tempo.',
        ],
      ],
      words: {
        right: '✅ Certo! {why}',
        wrong: '❌ Incorreto. {why}',
        end: '{correct}/{total} ({percent}%)',
      },
    }),
    statements(
      'c09',
      'O que se diz do que se diz',
      [
        'Se a foto não é montagem, a legenda merece confiança.',
        false,
        'A foto sem retoque pode ser de outro ano, de outro rio, de outro fogo.',
      ],
      [
        'Três vizinhos que contam a mesma coisa são três fontes.',
        false,
        'Se os três ouviram o mesmo áudio, é uma fonte só, com três sotaques.',
      ],
      [
        'Um medo justo pode alimentar uma notícia falsa.',
        true,
        'Já levaram muita riqueza daqui. O boato se apoia nessa lembrança.',
      ],
      [
        'Uma lenda é um boato que envelheceu.',
        false,
        'A lenda reúne quem escuta e ensina alguma coisa. Ela não manda comprar, fugir nem repassar.',
      ],
      [
        'Um número com vírgula dispensa a pergunta sobre a fonte.',
        false,
        '“47,38%” parece medido com régua. Falta saber quem segurava a régua, e o que media.',
      ],
      [
        'Uma notícia absurda pode ser desmentida sem conferir.',
        false,
        'A poeira do Saara parecia absurda. Primeiro se confere; depois se ri, se for o caso.',
      ],
      [
        'Muita gente repassa boatos com a intenção de ajudar.',
        true,
        'Quem avisa do perigo quer bem a quem recebe. A conversa pode começar por aí.',
      ],
      [
        'Sem internet, não há como conferir um boato.',
        false,
        'Jerônima esperou um barco e fez uma pergunta.',
      ],
    ),
    checklist('c09', {
      title: 'Pode embarcar?',
      instruction: 'Pense numa notícia que você recebeu. Marque o que ela já tem.',
      items: [
        'Sei quem contou primeiro.',
        'Sei em que dia aconteceu.',
        'Sei em que lugar.',
        'O número vem com uma comparação.',
        'Alguém que não ouviu o mesmo áudio confirma.',
        'Li até o fim, inclusive as letras miúdas.',
      ],
      words: {
        count: '{ticked} de {total}. Ela ainda espera no porto.',
        done: '🚤 Pode embarcar!',
      },
    }),
  ],

  questions: [
    {
      ask: 'Faça o jogo de Allport e Postman. Descreva uma cena a um colega, que a conta a outro, até a quinta pessoa. O que caiu, o que engordou, o que mudou de lado?',
      hint: 'Uma turma começou com uma feira, dois cachorros e um homem vendendo relógios. Na quinta boca, era um assalto. Invente uma cena sem ninguém conhecido e escreva a primeira versão antes de começar.',
    },
    {
      ask: 'São sete e meia da noite, e o porto inteiro prepara a rede de pesca. Que áudio de vinte segundos Jerônima deveria mandar?',
      hint: 'Quando correu que a merenda ia acabar, a cozinheira respondeu com o cardápio de segunda a sexta e só então disse: “Quem inventou isso não provou a sopa.” O fato veio primeiro. Leia o seu áudio em voz alta, com um relógio.',
    },
    {
      ask: 'Que boato sobre o lugar onde você mora faria sucesso a mil quilômetros daí? E por que, na sua rua, ninguém cairia nele?',
      hint: 'De uma cidade de serra, longe dela, acreditariam que neva no Natal. Lá, todos sabem que em dezembro o problema é o ventilador. Procure a imagem pronta que os de fora já trazem e veja o que eles não têm como saber.',
    },
  ],

  curiosities: [
    '🗺️ Por mais de duzentos anos, mapas mostraram no norte da América do Sul o lago Parima, com a cidade do Eldorado na margem. O lago nunca existiu.',
    '📧 Por volta do ano 2000, correu por e-mail a página de um livro escolar americano em que a Amazônia era área internacional. O livro era inventado, e o inglês dele, cheio de erros.',
    '🐟 Contam que o candiru, um peixinho, sobe nadando por um jato de xixi. Pela física, ele teria de ser um foguete.',
    '🎩 Em 1925, o inglês Percy Fawcett sumiu em Mato Grosso, à procura de uma cidade perdida. Durante décadas, houve quem jurasse tê-lo encontrado.',
  ],

  quiz: {
    questions: [
      {
        text: [
          '*Rádio, 6h:* “Choveu ontem 90 milímetros em Serra do Ouro, no Sul do país. No Lago Frio, o tempo pode mudar.”',
          '*Zacarias, 6h10:* “Deu no rádio! 90 milímetros!”',
          '*Delfina, 6h11:* “Onde?”',
          '*Zacarias, 6h12:* “No rádio, ué.”',
          '*Delfina, 6h15:* “Pai, saia daí! Caíram 90 milímetros no Lago Frio!”',
          '*Pai, 6h40:* “Estou no Lago Frio. Estou regando a couve com um guarda-chuva aberto, por via das dúvidas.”',
          source('Mensagens escritas para este livro.'),
        ],
        q: 'O que aconteceu com a informação no caminho?',
        right: [
          'Um número mudou de lugar',
          'Os 90 milímetros são verdadeiros, mas caíram em Serra do Ouro. O rádio também falou em “pode mudar”, e daria uma boa suspeita. Essa parte, ninguém repassou.',
        ],
        wrong: [
          ['Uma suspeita virou certeza'],
          ['Uma piada virou notícia'],
          ['Uma foto mudou de data'],
          ['Uma fala mudou de autor'],
        ],
      },
      {
        text: [
          '**ALERTA AOS BANHISTAS DO LAGO DO MEIO**',
          'As mordidas de piranha subiram 100% neste ano! Quem informa é a enfermeira do posto, com nome e carimbo. A rádio repetiu, e a professora, que atende no mesmo lago, confirma. A vítima do ano passado está indignada. As deste ano, que são irmãos, preferiram não comentar e voltaram para a água.',
          source('Cartaz escrito para este livro.'),
        ],
        q: 'Qual pergunta basta para acalmar os banhistas?',
        right: [
          'Comparado com quê?',
          'Com uma mordida. No ano passado houve uma vítima e, neste, duas: são os 100%. A fonte é boa, e outros confirmam. O exagero mora na porcentagem.',
        ],
        wrong: [['Quem contou?'], ['Quando foi?'], ['Onde foi?'], ['Quem mais sabe?']],
      },
      {
        text: [
          'Dona Telma,',
          'Fui eu que contei do poraquê gigante no igarapé do Meio. A senhora me agradeceu pelo aviso, e me senti um médico. Por três dias, a rua inteira quis a minha opinião, até sobre o preço do gás. Quando imitei o choque, pagaram-me um picolé. Naquele igarapé, só treinava a canoa da Vila Nova. No domingo da regata, eles remaram como quem aprendeu na cama. A medalha vai neste envelope.',
          'Leovigildo',
          source('Carta escrita para este livro.'),
        ],
        q: 'Um boato pode nascer por muitos motivos. O de Leovigildo era',
        right: [
          'atrapalhar um rival',
          'O medo esvaziou justamente o igarapé em que a outra canoa treinava, e ele devolve a medalha. A fama e o picolé foram agradáveis, mas vieram de brinde.',
        ],
        wrong: [
          ['proteger os vizinhos'],
          ['parecer bem informado'],
          ['divertir os amigos'],
          ['ganhar dinheiro'],
        ],
      },
      {
        text: [
          'Prezada imobiliária,',
          'O mapa do seu folheto é lindo. Conferi tudo: é deste ano, foi copiado do instituto oficial, o verde é mata mesmo, e o azul molha. O título, “Recanto da Arara e vizinhança”, também é honesto, porque arara não falta. Medi com a régua dois centímetros entre o meu lote e a padaria, e comprei na hora. Escrevo do caminho. Saí para buscar pão na terça.',
          source('Carta escrita para este livro.'),
        ],
        q: 'Que parte do mapa o comprador esqueceu de conferir?',
        right: [
          'A escala',
          'Dois centímetros no papel podem ser duzentos metros ou duzentos quilômetros. É a escala que diz. Um mapa correto também engana quem o lê pela metade.',
        ],
        wrong: [['A data'], ['A legenda'], ['O título'], ['A fonte']],
      },
      {
        text: [
          '**A mensagem:** “Vejam como os pescadores deixaram a Praia do Tucunaré depois da festa!” *(Foto: montes de lixo na areia.)*',
          '**A apuração:** a foto foi tirada na Praia do Tucunaré, na manhã seguinte à festa, e não tem retoque. A fotógrafa mandou as outras onze do mesmo dia. Nelas, os pescadores aparecem molhados, com sacos nas costas, e o barco da coleta vem chegando. No convite da festa estava escrito: “Traga luvas e fôlego.”',
          source('Mensagem e apuração inventadas para este livro.'),
        ],
        q: 'Depois da apuração, a mensagem deve ser classificada como',
        right: [
          'enganosa',
          'Data, lugar e foto são verdadeiros, e por isso a mensagem convence. Mas o lixo saiu do fundo do rio, e quem o tirou foram os acusados. Uma peça verdadeira levou à conclusão errada.',
        ],
        wrong: [['verdadeira'], ['falsa'], ['satírica'], ['sem confirmação']],
      },
    ],
  },
});
