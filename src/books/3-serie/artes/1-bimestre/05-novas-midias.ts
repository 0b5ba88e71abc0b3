/*
 * Builds the lesson on art made with computing machines and hands it over as the default export, a
 * single object passed through `topic`. The module holds almost nothing but data: the helpers from
 * the two imports are called while the object literal is evaluated, so their results already sit
 * in place inside the `reading`, `activities` and `quiz` arrays when `topic` receives them. No
 * state is kept here, and array order is the only sequence the content has. The reading introduces
 * the terms and works that the activities then reuse, while each quiz passage brings its own small
 * scene and tests one idea against it.
 */
import { callout, figure, films, heading, reveal, source, topic } from '#book/write.ts';
import { deck, vote } from './pieces.ts';

/**
 * Each quiz entry has one `right` pair and four `wrong` pairs, written as [option, feedback]. An
 * option finishes the sentence begun in `q`, so it starts in lowercase and has no full stop; the
 * feedback is a full sentence that leans on details of the passage. In the first entry, breathing
 * is right because the leaves settle as the visitor rests and rain follows her sigh, while the
 * singer rules out voice and the girl at the cloth rules out distance. Changing a passage detail
 * therefore means rechecking all five feedbacks. The six `deck` cards also name media explained in
 * `reading`, so the two change together.
 */
export default topic({
  id: 'c05',
  title: 'Novas Mídias',
  skills: ['EM13LGG701'],

  reading: [
    'A placa mais comum dos museus diz: “Favor não tocar”. Em 1995, a canadense Char Davies fez uma obra em que a placa poderia dizer: “Favor respirar”.',
    'Quem entrava em *Osmose* punha um visor nos olhos e um colete no peito. Puxava o ar e subia por entre as árvores. Soltava o ar e descia, passando pelas folhas, até as raízes. Não havia botão nenhum. Quando a pessoa prestava atenção em si mesma, a floresta se mexia.',
    '**Novas mídias** são as artes feitas com máquinas que calculam. O mais novo nelas, porém, talvez seja você. Numa pintura, o visitante chega, e tudo já aconteceu. Aqui a obra espera que ele faça alguma coisa. Essa conversa se chama **interatividade**.',

    heading('A sala que aprende o seu coração'),
    'O mexicano Rafael Lozano-Hemmer pendurou mais de cem lâmpadas no teto de uma sala. Você segura duas barras de metal, e uma lâmpada começa a piscar no ritmo do seu coração. Quando solta, o seu ritmo passa para a lâmpada vizinha e empurra todos os anteriores um lugar adiante. Acima da sua cabeça pulsam os últimos visitantes. O mais antigo acaba de se apagar. A obra é de 2006 e se chama *Pulse Room*.',
    'Em outra, de 1989, o australiano Jeffrey Shaw pôs uma bicicleta parada diante de um telão. Ao pedalar, o visitante anda por uma cidade em que cada prédio é uma letra, e cada rua, uma frase. Para ler, é preciso suar. Virou a esquina? Mudou de assunto.',
    films('Veja as lâmpadas piscarem', 'Lozano-Hemmer Pulse Room'),

    heading('Virtual ou aumentada?'),
    figure('05-mesa.svg', {
      alt: 'Três quadros. No primeiro, uma mesa com uma xícara, numa sala. No segundo, a mesma mesa vista através de um celular, e na tela um peixe nada ao lado da xícara. No terceiro, uma pessoa de visor, e em volta dela só há água, plantas e peixes.',
      caption:
        'A sala, a realidade aumentada e a realidade virtual. Em qual das duas dá para derrubar a xícara sem ver?',
    }),
    'Na **realidade virtual**, o mundo em volta some e outro toma o lugar dele. Na **realidade aumentada**, o mundo fica e ganha um acréscimo: a câmera mostra a mesa, e o aparelho põe um peixe em cima dela.',
    'Do *stop motion* você já conhece o truque: parado, foto, parado, foto. Na **game art**, o jogo é a obra. No rio Jordão, aqui no Acre, os Huni Kuin fizeram um com programadores e um antropólogo. Ele saiu em 2016, chama-se *Huni Kuin: Yube Baitana* e tem histórias, desenhos e cantos do povo. Quem joga não ouve falar da jiboia: anda com ela.',
    'Na **arte com IA**, um programa treinado com milhões de imagens produz outras, a pedido de alguém. Ela dá tanto assunto que tem um tópico inteiro, mais adiante.',

    heading('Comprar o quê?'),
    'Um **NFT** é um recibo com número único, anotado numa lista que muitos computadores guardam ao mesmo tempo. Ele diz que um arquivo está no nome de alguém. Não impede ninguém de copiar a imagem e, em geral, não dá direitos de autor. Em 2021, um deles foi vendido por 69 milhões de dólares. Dali a pouco, a maioria já não encontrava comprador. Você não precisa de nenhum. A pergunta que ele deixa, sim, vale a pena: quando se paga por uma imagem que todos podem ver, o que se leva para casa?',

    callout(
      'Interativa e sem tomada',
      'Pregue uma folha na parede com um lápis amarrado e uma regra: “Comece onde a última linha parou. Pare quando alguém chegar.” Vá embora. Volte no fim do dia. Quem é o autor do desenho? E o que aconteceria se a regra tivesse uma palavra a menos?',
    ),
  ],

  activities: [
    deck('memGrid05', 'Memória das máquinas', [
      '🎬 Stop Motion',
      '🎮 Game Art',
      '🥽 Realidade Virtual',
      '📱 Realidade Aumentada',
      '🤖 Arte com IA',
      '🔗 NFT Art',
    ]),
    reveal('avos', {
      title: 'As avós das novidades',
      instruction: 'Vire a carta e conheça a avó de cada mídia. Nenhuma usava tomada.',
      form: 'flip',
      items: [
        {
          label: '🥽',
          title: 'Realidade virtual',
          text: 'Estereoscópio, 1838. Duas imagens quase iguais, uma para cada olho, e a cena ganha fundo. O visor de hoje faz o mesmo e ainda acompanha a sua cabeça.',
        },
        {
          label: '📱',
          title: 'Realidade aumentada',
          text: 'Fantasma de Pepper, 1862. Um vidro inclinado no palco refletia um ator escondido. A plateia via o cenário e o fantasma ao mesmo tempo, e gritava.',
        },
        {
          label: '🎮',
          title: 'Game art',
          text: 'Jogo do ganso, século XVI. O tabuleiro em espiral é uma viagem, com ponte, poço e prisão. Quem jogava atravessava a história, um dado de cada vez.',
        },
        {
          label: '🤖',
          title: 'Arte com IA',
          text: 'Dados musicais, século XVIII. Cada lance escolhia um pedacinho de música já escrito. No fim saía um minueto. De quem era: do autor, do dado ou de você?',
        },
      ],
    }),
    vote(
      'poll05',
      'A bicicleta está parada, e ninguém veio hoje. A cidade de letras ainda é uma obra?',
      [
        [
          'É. Ela existe, com ou sem gente',
          'O vigia concorda e apaga o telão para economizar luz. Agora é uma obra no escuro.',
        ],
        [
          'Não é. Só começa com a pedalada',
          'Então a obra nasce e morre vinte vezes por dia, e o vigia já foi a muitos enterros.',
        ],
        [
          'É uma partitura à espera de quem toque',
          'O vigia olha para os lados, guarda o boné e sobe na bicicleta.',
        ],
      ],
    ),
  ],

  questions: [
    {
      ask: 'Invente uma obra que só funcione se duas pessoas que não se conhecem fizerem alguma coisa juntas.',
      hint: 'Comece pelo gesto, e não pela máquina. Uma gangorra já faz isso: sozinho, ninguém sobe. Que gesto pede um desconhecido sem dar medo nem vergonha? Depois decida o que muda quando os dois acertam: uma luz, um som, uma frase que se completa.',
    },
    {
      ask: 'Que parte do corpo as máquinas do seu dia a dia usam? Qual elas esquecem?',
      hint: 'Anote durante uma tarde tudo o que pede a sua mão, o seu olho, a sua voz. Num caixa eletrônico, são os dedos e a memória. Escolha depois uma parte esquecida, como o cotovelo, o nariz, as costas, e imagine a obra que a convidaria para dançar.',
    },
    {
      ask: 'A lâmpada guarda o coração de um visitante por alguns minutos. O que uma obra pode guardar de você, e por quanto tempo?',
      hint: 'Pense no livro de visitas, no retrato de turma, na pegada em cimento fresco. Cada um guarda uma coisa, e cada um dura diferente. Faça uma tabela com o que você deixaria sem pensar, o que só deixaria se pedissem e o que não deixaria. Que aviso a obra deveria ter na porta?',
    },
  ],

  curiosities: [
    'Um dos primeiros visores de realidade virtual, de 1968, era tão pesado que ficava preso ao teto. Apelido dele: Espada de Dâmocles. Eu não entraria embaixo. 🗡️',
    'O Museu de Arte Moderna de Nova York tem Pac-Man e Tetris no acervo desde 2012. Finalmente um museu onde eu perco. 👾',
    'Em 1958, um físico fez um joguinho de tênis num aparelho de laboratório. Era só para as visitas não bocejarem. 🎾',
    'O coração de um beija-flor bate mais de mil vezes por minuto. Numa sala de lâmpadas, ele pareceria uma luz acesa. 🐦',
  ],

  quiz: {
    id: 'q05',
    questions: [
      {
        text: [
          'A floresta projetada na parede tremia toda. Um rapaz cantava para ela, muito afinado. Uma moça ia e vinha, até encostar o nariz no pano. Eu tinha subido quatro lances de escada e só queria uma cadeira. Sentei. Aos poucos, as folhas foram sossegando comigo. Dei um suspiro, daqueles de mãe, e uma chuva mansa desceu do teto ao chão.',
          source('Relato de uma visitante, escrito para este livro.'),
        ],
        q: 'A imagem dessa instalação muda conforme',
        right: [
          'a respiração de quem a visita',
          'Ofegante, ela faz a floresta tremer. Com o suspiro comprido vem a chuva.',
        ],
        wrong: [
          ['a voz de quem a visita', 'O rapaz cantava bem, e as folhas não ligaram.'],
          ['a distância de quem a visita', 'A moça chegou até o pano e voltou, sem efeito.'],
          [
            'o peso de quem a visita',
            'Ela se sentou, é verdade. A mudança veio aos poucos, com o descanso.',
          ],
          ['o número de pessoas na sala', 'São três do começo ao fim.'],
        ],
      },
      {
        text: [
          'A biblioteca emprestou um tablet, e Corina o levantou diante do barco encalhado. No convés apareceu o avô dela, feito de massinha. Acenava aos pulinhos, como os bonecos que se fotografam um gesto de cada vez. Um programa tinha posto cor no rosto, a partir de um retrato antigo. Ela tocou na tela, e ele tirou o chapéu. Corina baixou o tablet. O barco continuou ali, sem ninguém.',
          source('Conto escrito para este livro.'),
        ],
        q: 'O que permitiu pôr o avô em cima daquele barco foi',
        right: [
          'a realidade aumentada',
          'O barco é de verdade, e o avô só existe na tela, por cima dele.',
        ],
        wrong: [
          [
            'a realidade virtual',
            'Nela o barco também sumiria, e Corina veria outro mundo inteiro.',
          ],
          [
            'o stop motion',
            'Assim ele ganhou movimento. Para chegar ao convés, faltava outra técnica.',
          ],
          ['a inteligência artificial', 'Ela pôs cor no rosto, e o rosto ainda não tinha barco.'],
          ['a game art', 'Um toque tira o chapéu, e já parece jogo. O convés veio antes.'],
        ],
      },
      {
        text: [
          'Gostei da luz e da cadeira. Havia três folhas de instruções, e li todas, porque gosto. O rio do telão demorou para acordar, como eu. Apertei a porta azul e fui parar numa cozinha. Apertei a vermelha: cozinha. Disse que não queria entrar: cozinha. É uma bela cozinha. Da próxima vez, pintem uma porta só.',
          source('Livro de visitas escrito para este livro.'),
        ],
        q: 'A visitante critica, nessa obra interativa,',
        right: [
          'a falta de escolhas',
          'Três respostas, uma cozinha. A obra pergunta e não escuta.',
        ],
        wrong: [
          ['a demora das respostas', 'Ela também acorda devagar e se sente em casa.'],
          ['o excesso de instruções', 'Três folhas, lidas com gosto.'],
          ['o desconforto do lugar', 'A cadeira foi a segunda coisa elogiada.'],
          ['a feiura das imagens', 'A cozinha é bela. Só aparece demais.'],
        ],
      },
      {
        text: [
          'Recebi de dona Judite doze reais, referentes à obra *Peixe de luz*. O arquivo continua no meu computador, e na segunda-feira viaja para outra cidade. Na sexta, das sete às oito da noite, o peixe nada na parede da casa dela, para quem quiser ver. Levo o projetor, assino o livro de visitas e aceito bolo. *Sinval, artista.*',
          source('Recibo escrito para este livro.'),
        ],
        q: 'O que dona Judite comprou foi',
        right: [
          'uma hora de exibição',
          'Das sete às oito, o peixe é dela e de quem passar na rua. Depois ele viaja.',
        ],
        wrong: [
          ['uma cópia do arquivo', 'O arquivo não sai do computador de Sinval.'],
          [
            'um registro de posse',
            'Um NFT diria de quem é a imagem. Este papel diz a que horas ela vem.',
          ],
          ['um desenho assinado', 'Assinado vai ser o livro de visitas.'],
          ['um direito de autor', 'O autor continua decidindo para onde o peixe vai.'],
        ],
      },
      {
        text: [
          'Travei três dias na fase do lago. Experimentei as nove pontes. Refiz o caminho inteiro, de trás para a frente. Perdi tanto que o barqueiro já me chamava pelo nome. Ontem minha irmã me chamou para jantar, e larguei o controle, com a menina parada na margem. Quando voltei, de barriga cheia, o lago tinha baixado, e dava para ler o que estava escrito no fundo.',
          source('Mensagem num fórum de jogos, escrita para este livro.'),
        ],
        q: 'Nesse jogo, a história avança para quem',
        right: [
          'sabe esperar',
          'O lago só baixa quando ninguém faz nada. O jantar ensinou o que as pontes não ensinavam.',
        ],
        wrong: [
          ['aceita perder', 'Ele perdeu muito. Ganhou só a amizade do barqueiro.'],
          ['repete o caminho', 'De trás para a frente, o lago continuava cheio.'],
          ['testa as saídas', 'Foram nove pontes e nenhum resultado.'],
          ['pede ajuda', 'A irmã o chamou para comer, e ajudou sem saber.'],
        ],
      },
    ],
  },
});
