/*
 * Defines one lesson on the meaning of work as a single nested value, passed to topic and exported
 * as the default. The helper calls inside it run first, while the module loads, and their results
 * sit in the arrays beside plain strings. The order of each array is the order in which its
 * content is written to be met: the reading introduces the thinkers and terms that the activities,
 * open questions and quiz then rely on. A renamed concept or character in the reading therefore
 * has to be followed through the later sections. The strings carry light markup, with double
 * asterisks around key terms and single ones for emphasis.
 */
import { figure, heading, picker, source, table, topic } from '#book/write.ts';
import { guided, vote } from './pieces.ts';

/**
 * Several parts must change together. The quiz key has ten letters, from A to E, for ten
 * questions, each with one right and four wrong answers, so adding or removing a question alters
 * both. The 't1', 't1-mapa', 't1v' and 'qt1' ids differ between activities and quiz. Amounts recur
 * in prose: the pastel example gives 800 - 450 - 110 = 240, repeated in its closing. In the
 * workshop table, 1000 - 450 - 250 = 300 is right, while 550 skips the wages and 750 skips the
 * materials; editing one figure means redoing the options and their explanations.
 */
export default topic({
  id: 't1',
  title: 'Para que serve o trabalho?',
  skills: ['CHSOA3C1', 'CHSOA3C2'],

  reading: [
    'Cacilda conhece uma costura como ninguém. São onze centímetros no cano de uma bota, e ela os faz seiscentas vezes por dia, numa fábrica de Franca, em São Paulo. No sábado passado, viu a bota numa vitrine. Custava quase metade do salário dela. Cacilda se abaixou, achou os onze centímetros e mostrou à filha: “Isto aqui sou eu.”',
    figure('01-bota.svg', {
      alt: 'Uma bota desmontada, com as cinco partes afastadas umas das outras: o cano, a gáspea, a palmilha, a sola e o salto. No cano, uma pequena costura está em vermelho.',
      caption: 'Cinco partes, cinco mesas de trabalho. O vermelho é de Cacilda.',
    }),
    'O que ela viu naquela vitrine? Três europeus que assistiram ao crescimento das fábricas dariam respostas bem diferentes. E há quem nunca tenha precisado de fábrica para pensar no assunto.',

    heading('A bota que foi embora'),
    'Para **Karl Marx** (1818–1883), Cacilda vende a única coisa que tem para vender: a sua força de trabalho. O que ela produz num dia vale mais do que recebe por ele. A diferença, que fica com o dono da fábrica, é a **mais-valia**. Marx chama isso de **exploração**, e não é um xingamento: o patrão pode ser gentil e dar panetone. É uma conta.',
    'Há uma segunda perda. Cacilda não escolhe o modelo, não decide o ritmo, não vê a bota pronta. Esse afastamento entre a pessoa e o que ela faz se chama **alienação**.',

    heading('A cadeira que dá culpa'),
    '**Max Weber** (1864–1920) estranhou outra coisa. Por que alguém que já tem o bastante continua trabalhando? Ele achou parte da resposta na religião. Para certos protestantes, o ofício era uma **vocação**, um chamado de Deus; prosperar podia ser bom sinal, e gastar com luxo era pecado. O dinheiro voltava para o negócio. Com o tempo, a fé saiu de cena e o costume ficou. Quem se sente em falta por descansar no domingo mora dentro do livro de Weber.',

    heading('Ninguém calça uma costura'),
    '**Émile Durkheim** (1858–1917) olharia para os colegas de Cacilda. Sozinhos, onze centímetros de linha não servem para nada. Ela precisa de quem corta, cola, dirige o caminhão. A **solidariedade orgânica** nasce daí: somos diferentes, e por isso dependemos uns dos outros, como os órgãos de um corpo. Onde todos levam vidas parecidas, o que une é a própria semelhança. É a **solidariedade mecânica**.',
    'E se a fábrica fechar de repente? As regras conhecidas param de funcionar, e as novas ainda não existem. Durkheim deu a esse vazio o nome de **anomia**.',

    heading('E quem não bate ponto?'),
    'Não existe *uma* visão indígena do trabalho. São centenas de povos no Brasil, e cada um arruma os seus dias de um jeito. Em muitos deles, porém, abrir um roçado é serviço, visita, aula e festa ao mesmo tempo, e há uma hora em que já se tem o suficiente. O yanomami Davi Kopenawa chama os brancos de “povo da mercadoria”: gente que se apega tanto às coisas que esquece para que as queria.',
    table(
      ['Quem olha', 'O que pergunta diante da bota'],
      ['**Marx**', 'Quem fica com o valor dela?'],
      ['**Weber**', 'Que crença faz alguém costurar tanto?'],
      ['**Durkheim**', 'Quantas pessoas precisaram umas das outras?'],
      ['**Kopenawa**', 'De quantas botas você precisa?'],
    ),
  ],

  activities: [
    picker('t1', {
      title: 'Qual destas frases poderia ser sua?',
      instruction: 'Escolha a mais próxima do que você pensa hoje. Depois leia as outras.',
      firstOpen: false,
      items: [
        {
          emoji: '🌟',
          title: '“Quero me orgulhar do que faço.”',
          text: '**Trabalho como realização.** A pessoa se reconhece na obra: a cadeira firme, o aluno que aprendeu a ler. É um desejo antigo e forte. O risco é aceitar qualquer salário em nome do amor ao ofício.',
        },
        {
          emoji: '🪨',
          title: '“Trabalho para pagar as contas, e só.”',
          text: '**Trabalho como fardo.** Ele ocupa as horas em que se poderia viver. Muita gente pensa assim porque conhece serviço pesado de perto. Falta perguntar se o peso está no trabalho ou no modo como foi organizado.',
        },
        {
          emoji: '🔗',
          title: '“Gosto de fazer falta a alguém.”',
          text: '**Trabalho como vínculo.** O que pesa é o lugar entre os outros: o bom-dia, a equipe, a rua que espera o padeiro. Por isso perder o emprego dói além do bolso. E quem cuida da casa, que vínculo tem?',
        },
        {
          emoji: '🌿',
          title: '“Tem hora de fazer e hora de parar.”',
          text: '**Trabalho como parte da vida da comunidade.** Planta-se o que vai ser comido, trocado ou festejado, e depois se faz outra coisa. Vários povos indígenas organizam assim os seus dias, cada um à sua maneira. Numa cidade com aluguel, o que daria para aproveitar dessa ideia?',
        },
      ],
    }),
    picker('t1-mapa', {
      title: 'Um mapa de cinco ideias',
      instruction: 'Cada ideia puxa outras duas. Toque e siga a corrente.',
      firstOpen: false,
      items: [
        {
          emoji: '🪵',
          title: 'Tripalium',
          heading: 'Instrumento → castigo → trabalho?',
          text: 'Costuma-se contar que “trabalho” vem de *tripalium*, uma armação romana de três paus em que se prendiam animais e, talvez, pessoas. É uma hipótese conhecida, e os estudiosos ainda discutem as suas provas. Desconfie um pouco das palavras que já nascem com lição de moral.',
        },
        {
          emoji: '🧩',
          title: 'Alienação',
          heading: 'Tarefa → repetição → estranheza',
          text: 'Divide-se o serviço em pedaços para render mais. Cada pessoa repete o seu pedaço. No fim, olha para o produto como se fosse de outro planeta, e de outro dono ele é mesmo.',
        },
        {
          emoji: '🌫️',
          title: 'Anomia',
          heading: 'Mudança → regra vencida → desamparo',
          text: 'Um ofício inteiro desaparece em poucos anos. O que se ensinava aos filhos já não serve. Enquanto não surgem novos combinados, ninguém sabe com o que pode contar.',
        },
        {
          emoji: '🗺️',
          title: 'Divisão territorial',
          heading: 'Lugar → produto → dependência',
          text: 'Franca faz sapatos, Petrolina colhe frutas, Plácido de Castro vende castanha. Cada lugar se especializa e passa a precisar dos outros. Os lugares que só entregam matéria-prima costumam ficar com a menor parte do preço.',
        },
        {
          emoji: '🫂',
          title: 'Ubuntu',
          heading: 'Eu → nós → eu',
          text: 'É uma palavra de línguas do sul da África. Costuma-se explicá-la assim: uma pessoa é pessoa por meio de outras pessoas. Vista daí, a pergunta “o que você faz?” vira “com quem você faz?”.',
        },
      ],
    }),
    vote('t1v', 'Que ideia ajuda mais a entender o trabalho no Brasil de hoje?', [
      [
        'A exploração: muitos produzem, poucos ficam com o valor.',
        '⚙️ **Você olhou para a conta.** Ela ajuda a entender salários baixos em empresas que crescem. Fica por explicar o caso de quem trabalha sozinho, sem patrão, e também não vê sobrar dinheiro.',
      ],
      [
        'A prosperidade: quem se esforça acredita que vai subir.',
        '📈 **Você olhou para a crença.** Ela move quem abre a loja às cinco da manhã e estuda depois do turno. Fica por explicar por que o mesmo esforço leva duas pessoas a alturas tão diferentes.',
      ],
      [
        'A anomia: as regras mudam antes que alguém as aprenda.',
        '🌫️ **Você olhou para a mudança.** Ela aparece em profissões que somem e em contratos de um mês. Fica por explicar quem ganha com a confusão, porque ela não atinge todo mundo por igual.',
      ],
      [
        'As visões indígenas: perdemos a noção do suficiente.',
        '🌿 **Você olhou para a medida.** Ela faz pensar em florestas derrubadas e em gente sem tempo para os filhos. Fica por explicar o que “suficiente” quer dizer para quem hoje não tem o básico.',
      ],
    ]),
  ],

  questions: [
    guided(
      'Escolha um trabalho pago que você vê de perto. O que essa pessoa produz num dia, e para onde vai o valor do que ela produziu?',
      {
        title: 'Como seguir o valor de um dia de trabalho?',
        hint: 'Comece pelo que sai das mãos da pessoa e por quanto isso é vendido. Depois desconte o que foi gasto para fazer. O que resta se divide entre quem trabalhou e quem é dono do negócio. Você não precisa de números exatos, nem deve perguntar o salário de ninguém: estime.',
        example: [
          'Uma barraca de pastel',
          'Lindalva frita cem pastéis por dia, a R$ 8 cada um: R$ 800.',
          'Massa, recheio, óleo, gás e o aluguel do ponto levam R$ 450.',
          'Ela recebe R$ 110 pelo dia. Os outros R$ 240 ficam com o dono da barraca.',
        ],
        closing:
          'Agora vem a parte interessante: o dono diria que esses R$ 240 pagam o risco de um dia de chuva. Escreva o que Marx responderia, e o que você acha da conversa dos dois.',
      },
    ),
    guided(
      'Converse com uma pessoa adulta da sua família ou da escola: de que parte do trabalho dela ela gosta, e que parte daria de presente? De qual das quatro visões ela fica mais perto?',
      {
        title: 'Como perguntar sobre o trabalho de alguém?',
        hint: 'Perguntas que se respondem com sim ou não morrem depressa. Peça uma cena: “Conte um dia em que você voltou contente.” Avise que é para a escola, pergunte se pode anotar e deixe o nome de fora. Se a pessoa mudar de assunto, mude com ela.',
        example: [
          'O que disse um cobrador de balsa',
          'Cena boa: “Sei quem está indo conhecer o neto. A pessoa já entra rindo.”',
          'Parte que ele daria: “O troco. Sempre falta moeda, e a culpa é minha.”',
          'Leitura: o gosto dele está nos passageiros, e isso o aproxima do trabalho como vínculo.',
        ],
        closing:
          'Repare que a resposta não saiu da pergunta “você gosta do seu trabalho?”. Ela estava escondida na cena. Procure na sua conversa a frase que faz o mesmo serviço.',
      },
    ),
    guided(
      'Escolha um objeto da sala e desenhe a corrente de ofícios que o trouxe até ali. Quantas pessoas diferentes precisaram umas das outras?',
      {
        title: 'Como desenhar uma corrente de ofícios?',
        hint: 'Vá de trás para a frente. Quem pôs o objeto aqui? Quem o vendeu? Quem o montou? De que ele é feito, e quem tirou isso da terra ou da planta? Escreva um ofício em cada elo e ligue os elos com setas. Nos lugares em que você não sabe, desenhe um elo vazio.',
        example: [
          'Um lápis',
          'Merendeira que o achou no chão ← vendedora ← motorista ← operário que colou as duas metades.',
          'Ramo da madeira: serrador ← quem plantou a árvore.',
          'Ramo do grafite: quem o misturou com argila ← mineiro ← elo vazio.',
        ],
        closing:
          'O lápis já reúne mais gente que uma reunião de condomínio, e nenhuma dessas pessoas se conhece. Que nome Durkheim daria ao que as liga? Diga também o que acontece com a sua corrente se um único elo faltar.',
      },
    ),
    guided(
      'Domingo, três da tarde. Você descansa, e a Culpa entra e se senta ao seu lado. Escreva a conversa, em umas dez falas.',
      {
        title: 'Como fazer uma ideia conversar?',
        hint: 'Uma ideia vira personagem quando ganha um jeito. A Culpa traz agenda? Fala baixo? Já veio outras vezes? Dê a ela um bom argumento, e não só maldade, senão a conversa acaba na segunda linha. Em algum momento, alguém deve perguntar de onde ela veio. Weber ajuda na resposta.',
        example: [
          'A Pressa visita um relojoeiro',
          '— Ainda nesse relógio?',
          '— Ele também não está com pressa. Só marca a dos outros.',
          '— Seu avô consertava dois por tarde.',
          '— E morreu devendo uma pescaria ao meu pai.',
        ],
        closing:
          'Em quatro falas já se sabe quem puxa e quem resiste, sem que ninguém explique nada. A sua cena pode terminar sem vencedor. Muitas conversas com a Culpa terminam assim, e ela volta no outro domingo.',
      },
    ),
    guided(
      'A fábrica que empregava metade de uma cidade fechou ontem. Escreva a ata da primeira reunião dos moradores, com três regras que deixaram de valer.',
      {
        title: 'Como mostrar a anomia sem usar a palavra?',
        hint: 'Uma regra pode ser escrita, como o horário da creche, ou só um costume, como comprar fiado até o dia do pagamento. Pense no que a cidade fazia sem precisar combinar. Depois tire a fábrica e veja o que cai. Numa ata cabem fatos e falas curtas, sem discurso do autor.',
        example: [
          'De uma ata de quando o trem parou',
          '1. A pensão serve almoço às 11h40, hora do trem. A dona pergunta a quem.',
          '2. O relógio da praça era acertado pelo apito. Há hoje três horas diferentes na cidade.',
          '3. “Moço de farda” era bom partido. As mães pediram tempo para pensar.',
        ],
        closing:
          'Nenhuma dessas linhas fala de tristeza, e mesmo assim ela está lá. Termine a sua ata com a primeira regra nova que os moradores tentaram criar, boa ou ruim.',
      },
    ),
    guided(
      '“Faça o que você ama e nunca mais terá de trabalhar.” Você concorda? Responda com a ajuda de dois dos pensadores do texto.',
      {
        title: 'Como usar dois autores na mesma resposta?',
        hint: 'Não basta citar os nomes. Dê a cada um deles um serviço na sua resposta: um apoia a sua ideia, o outro cria uma dificuldade que você precisa resolver. Comece pela sua posição, em uma frase que alguém poderia contestar. Os autores entram depois, como testemunhas.',
        example: [
          'Outra frase: “Tempo é dinheiro.”',
          'Posição: a frase serve para fábricas e estraga almoços.',
          'Apoio: Kopenawa estranharia que uma tarde valesse pelo que rende.',
          'Dificuldade: Weber lembra que muita gente acredita nela de coração, e não por ganância.',
          'Saída: dá para respeitar a crença sem cobrar que todos a sigam.',
        ],
        closing:
          'Note que a dificuldade não derrubou a posição: obrigou-a a ficar mais precisa. É para isso que se chama um segundo autor.',
      },
    ),
    guided(
      'Anote um dia comum seu, hora por hora, em três colunas: “precisei”, “quis”, “mandaram”. O que não coube em nenhuma delas?',
      {
        title: 'O que fazer com a hora que cabe em duas colunas?',
        hint: 'As horas que não cabem direito são as melhores. Não force: escreva-as na linha entre duas colunas e explique o motivo em poucas palavras. O caderno é seu, e só entra nele o que você quiser contar. Ao terminar, procure uma coluna que esteja vazia ou cheia demais.',
        example: [
          'A terça-feira de um galo, para treinar',
          '4h30, cantar: *mandaram*? Ninguém sabe quem.',
          '6h, ciscar: *precisei*, e depois *quis*, porque já havia comido.',
          '17h, brigar com o espelho da moto: nenhuma coluna aceitou.',
        ],
        closing:
          'O galo descobriu que a mesma atividade muda de coluna no meio do caminho. Veja se isso acontece no seu dia. Em que momento uma obrigação ficou boa, ou uma diversão virou obrigação?',
      },
    ),
  ],

  curiosities: [
    'Em 1776, Adam Smith descreveu uma oficina de alfinetes: dez pessoas faziam dezenas de milhares por dia. Sozinha, cada uma mal faria vinte. E ainda espetaria o dedo. 🧷',
    'Marx escreveu boa parte de “O capital” na sala de leitura do Museu Britânico, com furúnculos que tornavam qualquer cadeira uma inimiga de classe.',
    'Weber teve um esgotamento e passou anos quase sem conseguir trabalhar. Foi ao voltar que ele escreveu sobre as pessoas que não conseguem parar.',
    'O pai, o avô e o bisavô de Durkheim foram rabinos. Ele preferiu estudar o que faz as pessoas se juntarem, na sinagoga ou fora dela.',
    'Schumacher é “sapateiro” em alemão, e Smith é “ferreiro” em inglês. Há gente que carrega no sobrenome o emprego de um tataravô. 👞',
  ],

  quiz: {
    id: 'qt1',
    key: 'ACEBDAECDB',
    questions: [
      {
        text: [
          'Ponho ilhós em bota, o dia inteiro, e às vezes sonho com buraquinhos. Na terça, a moça que corta o couro não veio. Às nove eu já estava de braços cruzados. Às dez, parou o rapaz da cola. Ao meio-dia, o motorista dormia na cabine, e o patrão andava de um lado para o outro somando prejuízo em voz alta. Na quarta ela entrou, com uma tosse feia, e o galpão inteiro bateu palmas. Metade de nós nem sabia o nome dela.',
          source('Relato escrito para este livro.'),
        ],
        q: 'As palmas de quarta-feira se explicam pela',
        right: [
          'solidariedade orgânica',
          'Tarefas diferentes prendem as pessoas umas às outras. Um elo faltou, e o galpão descobriu que era uma corrente.',
        ],
        wrong: [
          [
            'exploração do trabalho',
            'O patrão sente falta dela ao somar o prejuízo. As palmas vêm dos colegas, que sentiram outra coisa.',
          ],
          [
            'alienação do trabalhador',
            'Sonhar com buraquinhos cheira a alienação. Só que isso descreve o trabalho dele, e não o aplauso.',
          ],
          [
            'vocação para o ofício',
            'Ir trabalhar com tosse pode parecer um chamado. O texto não diz por que ela foi, e sim como a receberam.',
          ],
          [
            'solidariedade mecânica',
            'Todos batem palmas do mesmo jeito, e isso confunde. Mas foi por fazerem coisas diferentes que todos pararam.',
          ],
        ],
      },
      {
        text: [
          'Meu irmão, você pergunta até quando. Abro às cinco e fecho às dez, como o pai, que morreu devendo. O armazém da esquina já vendeu mais do que eu dois meses seguidos, e dormi bem nos dois. Quando sobra, compro outra balança; a camisa é aquela que você conhece. Não sei explicar melhor. Alguém me pôs atrás deste balcão antes de eu nascer, e no dia do acerto não vão me perguntar quanto juntei. Vão perguntar se eu estava aqui.',
          source('Carta escrita para este livro.'),
        ],
        q: 'O que leva o comerciante a trabalhar tanto é',
        right: [
          'o dever de atender a um chamado',
          'Ele fala de um lugar que lhe foi dado e de contas a prestar no fim. Weber reconheceria a vocação.',
        ],
        wrong: [
          [
            'o medo de voltar à pobreza',
            'A dívida do pai aparece e assusta. A carta, porém, passa por ela e segue até outra explicação.',
          ],
          [
            'o gosto de mostrar o que possui',
            'O que sobra vira balança, e a camisa continua velha. Ninguém na rua diria que ele enriqueceu.',
          ],
          [
            'a vontade de superar um concorrente',
            'O armazém está na carta, e até na frente nas vendas. O sono do comerciante não se abalou.',
          ],
          [
            'o desejo de amparar os parentes',
            'Ele escreve ao irmão com carinho, mas para explicar os seus horários. Dinheiro não vai no envelope.',
          ],
        ],
      },
      {
        text: [
          'Dobro um ganchinho de metal, com uma volta e meia, e jogo na caixa. Novecentos por dia. Pagam por cento, às sextas, tudo certinho, e quando chego aos novecentos posso ir embora. Quirino, da mesa ao lado, garante que é peça de avião. Minha neta acha que é brinco. Já perguntei ao moço do caminhão, e ele disse que só leva caixas. Ontem entortei um, guardei no bolso e passei a noite olhando para ele.',
          source('Relato escrito para este livro.'),
        ],
        q: 'Marx falaria em alienação. O que inquieta essa trabalhadora é ter perdido de vista',
        right: [
          'a finalidade da peça',
          'Avião ou brinco? Ela faz novecentos por dia e não sabe para quê. O ganchinho no bolso é um pedido de explicação.',
        ],
        wrong: [
          [
            'a posse da peça',
            'As caixas vão embora com outro dono, é verdade. O que lhe tira o sono, porém, não é ficar sem elas.',
          ],
          [
            'o ritmo do serviço',
            'Há uma meta alta, mas é ela quem decide a que velocidade chega lá e a que horas sai.',
          ],
          [
            'o valor do pagamento',
            'Ela recebe às sextas e sabe quanto. Se é justo, o relato não discute.',
          ],
          [
            'a convivência com colegas',
            'Quirino dá palpites da mesa ao lado. De companhia ela não se queixa.',
          ],
        ],
      },
      {
        q: 'Para Durkheim, existe anomia quando',
        right: [
          'as regras antigas caíram, e as novas ainda não pegaram',
          'É o vazio entre dois combinados. A palavra vem do grego e quer dizer “sem norma”.',
        ],
        wrong: [
          [
            'o operário não se reconhece no objeto que fabricou',
            'Esse afastamento é a alienação, de Marx. Pode existir com todas as regras no lugar.',
          ],
          [
            'os vizinhos se apoiam porque levam vidas parecidas',
            'Aí está a solidariedade mecânica, também de Durkheim. Ela descreve o que une.',
          ],
          [
            'o dono da oficina retém uma parte do valor produzido',
            'Isso é a mais-valia. Ela depende de regras bem firmes, a começar pela da propriedade.',
          ],
          [
            'o trabalhador vê no ofício uma missão a ser cumprida',
            'É a vocação, que Weber estudou. Quem tem uma missão sabe muito bem o que deve fazer.',
          ],
        ],
      },
      {
        text: [
          'No dia de abrir o roçado do meu cunhado, saímos cedo, com as crianças. Os homens derrubam, as mulheres vêm depois com as manivas, e alguém conta a história do dono daquele lugar, que não é o meu cunhado. Ao meio-dia já se riu de três pessoas e se acertou um casamento. Meu sobrinho, que estuda na cidade, quis saber a que horas acabava o serviço e começava a festa. A avó dele pensou, pensou, e perguntou o que era “serviço”.',
          source('Depoimento de uma professora indígena, inventado para este livro.'),
        ],
        q: 'Com esse episódio, a professora pretende',
        right: [
          'mostrar que ali a tarefa e o convívio não se separam',
          'A avó não entende a pergunta porque, naquele dia, não há uma linha entre as duas coisas.',
        ],
        wrong: [
          [
            'lamentar que os jovens tenham abandonado o roçado',
            'O sobrinho estuda fora e estranha o costume. Mas ele está lá, e a avó o ouve com atenção.',
          ],
          [
            'ensinar as etapas de um plantio feito sem máquinas',
            'Derrubar e depois plantar são etapas, citadas de passagem. Ninguém aprenderia a plantar com isso.',
          ],
          [
            'defender a divisão do trabalho entre homens e mulheres',
            'A divisão aparece como parte da cena. A professora não a elogia nem a critica.',
          ],
          [
            'explicar a quem pertencem as terras daquela aldeia',
            'Há um dono do lugar que não é o cunhado, e isso dá vontade de saber mais. O relato não para aí.',
          ],
        ],
      },
      {
        text: [
          table(
            ['Um dia na Oficina Pé Direito', 'Valor'],
            ['Botas vendidas', 'R$ 1.000'],
            ['Couro, cola, luz e desgaste das máquinas', 'R$ 450'],
            ['Salários', 'R$ 250'],
          ),
          source('Exemplo inventado para este livro.'),
        ],
        q: 'Pelo raciocínio de Marx, a mais-valia desse dia é de',
        right: [
          'R$ 300',
          'Das vendas se tiram os materiais (R$ 450) e os salários (R$ 250). O que resta foi produzido e não foi pago a quem produziu.',
        ],
        wrong: [
          [
            'R$ 250',
            'Essa é a parte que voltou para os trabalhadores. A mais-valia é a que não voltou.',
          ],
          ['R$ 450', 'É o gasto com couro, cola e máquinas. Ele só passa para o preço da bota.'],
          [
            'R$ 550',
            'É todo o valor que o trabalho acrescentou aos materiais. Falta descontar os salários.',
          ],
          ['R$ 750', 'Aqui se descontaram os salários e se esqueceu de pagar o couro.'],
        ],
      },
      {
        text: [
          '**PRECISA-SE DE GENTE PARA O FORNO**',
          'Aqui faz 50 graus em julho. O turno começa quando a sua rua apaga a luz. Não temos mesa de pingue-pongue, e o café é fraco.',
          'Talvez o seu pai tenha passado por esta porta. Então você já viu como o cumprimentam na praça, e de que jeito ele olha para as próprias mãos.',
          '**Olaria Três Barros.** Trazer documento e lenço.',
          source('Cartaz escrito para este livro.'),
        ],
        q: 'O cartaz tenta atrair candidatos apresentando o trabalho como',
        right: [
          'um sacrifício que merece respeito',
          'O calor e a noite não são escondidos: viram medalha. O cumprimento na praça é o que se promete em troca.',
        ],
        wrong: [
          [
            'um investimento que rende mais tarde',
            'Não se fala em carreira, curso ou aumento. O lenço é para hoje.',
          ],
          [
            'uma diversão que nem parece serviço',
            'O pingue-pongue entra só para dizer que não existe.',
          ],
          [
            'uma família que cuida dos seus',
            'O pai é lembrado, e dá vontade de pensar em família. Mas quem o honra é a praça, e não a empresa.',
          ],
          [
            'um privilégio que poucos alcançam',
            'A porta parece importante. Para passar por ela, basta trazer documento.',
          ],
        ],
      },
      {
        text: [
          'Em Salinas do Vento, todos puxam a mesma rede, rezam ao mesmo santo e dormem quando o gerador cala. Djanira conserta as malhas, mas qualquer um sabe consertá-las. O mais velho escolhe o dia de sair, e qualquer um escolheria o mesmo. No ano passado, Belarmino pintou o barco de azul. Os outros são verdes. Durante uma semana, foram à casa dele, um por um, perguntar com delicadeza se estava zangado com alguém.',
          source('Trecho de um diário de viagem inventado.'),
        ],
        q: 'Durkheim perguntava o que impede um grupo de se desfazer. Nessa vila, é',
        right: [
          'a semelhança entre os moradores',
          'Rede, santo, sono e cor de barco: tudo igual. Um azul já parece briga. É a solidariedade mecânica.',
        ],
        wrong: [
          [
            'a diferença entre as tarefas',
            'Djanira tem um serviço só dela, mas qualquer vizinho a substituiria. Ninguém ali é peça única.',
          ],
          [
            'a obediência a um chefe antigo',
            'O mais velho decide o dia. Como todos decidiriam igual, não é a ordem dele que os segura.',
          ],
          [
            'o contrato que todos assinaram',
            'Os combinados são muitos e nenhum está no papel. A regra da cor nem precisou ser dita.',
          ],
          [
            'o medo de um inimigo de fora',
            'Eles temem uma zanga de dentro, e por causa de uma lata de tinta.',
          ],
        ],
      },
      {
        text: [
          'Quem chega a Barro Fino pela estrada vê logo o bombom gigante da praça, com um banco de cada lado. O município deu nome a um chocolate famoso, e a foto do nosso coreto está na caixa. Em maio, oitenta caminhões saem carregados de sacos de cacau. Em dezembro, dois voltam com as caixas, e a fila na doceria dobra a esquina. Meu avô guardava uma delas fechada. Dizia que era o nosso cacau, de terno.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'Na divisão territorial do trabalho, cabe a Barro Fino',
        right: [
          'fornecer a matéria-prima',
          'Saem sacos e voltam caixas, em muito menor número. O “terno” foi vestido em outro lugar.',
        ],
        wrong: [
          [
            'inventar as receitas',
            'O nome e a foto são de lá, e isso engana. O que se cria com o cacau, cria-se longe.',
          ],
          [
            'fabricar o produto final',
            'A praça tem um bombom gigante, e nenhuma linha da crônica mostra uma fábrica.',
          ],
          [
            'financiar os negócios',
            'Há dois bancos na praça. Eles cercam o bombom, mas o texto não diz que paguem por ele.',
          ],
          [
            'consumir a mercadoria',
            'A fila da doceria existe, em dezembro. Diante de oitenta caminhões, é a parte pequena da história.',
          ],
        ],
      },
      {
        text: [
          '— A senhora faz uma rede por semana?',
          '— Faço.',
          '— Eu compro duas, e pago adiantado. Na cidade, vendo pelo triplo.',
          '— E a segunda, eu teço quando?',
          '— De tarde. O que a senhora faz de tarde?',
          '— Deito na primeira.',
          '(*O comprador abre a pasta, procura alguma coisa e torna a fechá-la.*)',
          source('Cena escrita para este livro.'),
        ],
        q: 'A pergunta que está por trás dessa conversa é:',
        right: [
          'Em que momento já se produziu o bastante?',
          'Ele pensa no dobro; ela já chegou aonde queria, e está deitada. A pasta não tinha resposta para isso.',
        ],
        wrong: [
          [
            'Quem fica com o valor do que se produz?',
            'O triplo do preço daria uma boa discussão com Marx. A tecelã nem chega a esse ponto.',
          ],
          [
            'Que crença leva alguém a trabalhar tanto?',
            'Weber gostaria de interrogar o comprador. Na cena, porém, é o sossego dela que surpreende.',
          ],
          [
            'O que une pessoas de ofícios diferentes?',
            'Quem tece e quem vende dependem um do outro, e estão ali. Só que não chegam a se juntar.',
          ],
          [
            'Como se escolhe o que um lugar vai fabricar?',
            'As redes já estão escolhidas, e ninguém propõe trocá-las por panelas.',
          ],
        ],
      },
    ],
  },
});
