/*
 * Builds the topic on environmental theatre, where the whole space serves both stage and audience,
 * and exports whatever topic returns. Everything is literal data assembled once at load: the text
 * helpers, the sound mixer, the scene plan and the sketch sheet are called while the argument is
 * being built, and their results sit in the arrays in the order written. The mixer is placed
 * inside the reading, right after the passage on sound it illustrates, while the scene plan and
 * the sheet go under activities. The reading introduces the terms and productions that the
 * activities, open questions and quiz then use.
 */
import {
  accordion,
  callout,
  figure,
  heading,
  list,
  pictures,
  sheet,
  source,
  topic,
} from '#book/write.ts';
import { mixer } from './activities/mixer/record.ts';
import { scene } from './activities/scene/record.ts';
import { oneOf } from './pieces.ts';

/**
 * Tokens carry a kind, and the reading texts speak of the same three: near, middle and far compare
 * ator with publico, around and oneSide describe how publico is spread, things and noThings
 * concern objeto. The sketch sheet's options are plain strings dropped into sentences, so each
 * conflito must be a singular noun phrase to agree with "surge", as "uma notícia boa que ninguém
 * se atreve a dar" does. Its last line names Planta de Cena, so renaming that activity means
 * editing it too. The BR-3 quiz item has no text: its five answers, from barco to garagem, come
 * from the reading.
 */
export default topic({
  id: 'b3t1',
  title: 'Teatro Ambiental',
  skills: ['EM13LGG202', 'EM13LGG604'],

  reading: [
    '*Plim.* Faltou luz no Depósito no meio do segundo ato. No escuro, sessenta pessoas ouviram a goteira. Depois, os grilos do pátio. Depois, muito longe, um caminhão subindo a ladeira da fronteira.',
    'Florisbela acendeu uma lanterna e disse: “Por aqui”. O público subiu ao palco, passou entre as cordas, esbarrou nos casacos dos reis e saiu pela rampa de carga. O rei moribundo já estava lá fora, deitado sobre sacos de castanha. Ninguém procurou a sua cadeira. Quando a luz voltou, o elenco achou melhor não contar.',

    heading('A caixa e o que havia fora dela'),
    'Você conhece a caixa: cortina, palco de um lado, plateia do outro, todos olhando para a frente. É o **palco italiano**, e ele faz bem muita coisa. Só não permite que um ator cochiche na sua nuca.',
    figure('05-duas-plantas.svg', {
      alt: 'Duas plantas vistas de cima. Na primeira, três estrelas estão num palco, e fileiras de bolinhas olham para elas. Na segunda, sem palco, as três estrelas estão em cantos diferentes, e as bolinhas se espalham entre elas, em volta delas e até numa escada.',
      caption:
        'As estrelas são atores, e as bolinhas, o público. Onde você ficaria em cada planta?',
    }),
    'Em 1968, em Nova York, o diretor Richard Schechner e seu grupo transformaram uma garagem em teatro, com andaimes e escadas por toda parte. Cinco anos depois, ele publicou um livro e deu nome à ideia: **teatro ambiental**. O ambiente, aí, é o espaço em volta. Não se trata de ecologia, embora uma árvore possa trabalhar na peça.',
    list(
      '**Todo o espaço serve**, para a cena e para o público, e os dois podem trocar de lugar.',
      '**Há mais de um foco.** Você escolhe o que ver e perde o resto.',
      '**O lugar fala.** Uma briga numa cozinha de verdade já vem com facas, cheiro e memória.',
    ),
    'Uma obra feita para um lugar só, que perderia o sentido em outro, é chamada de ***site-specific***.',

    heading('Uma igreja, um hospital, um rio'),
    'O Teatro da Vertigem, de São Paulo, nasceu em 1991 e quase nunca montou um palco. Ocupou uma igreja, depois um hospital, depois um presídio desativado. Em 2006, pôs o público num barco, no rio Tietê, entre a sujeira e os viadutos, para ver *BR-3*. O nome junta três lugares que começam do mesmo jeito: Brasilândia, Brasília e Brasiléia. Sim, a nossa, logo ali na estrada. O grupo veio até o Acre antes de escrever a peça, e ouviu muita gente.',
    pictures('Veja a peça no rio', 'Teatro da Vertigem BR-3 rio Tietê barco'),

    heading('Um lugar também se faz de som'),
    'Wilmar, que nos manda cenários de São João del-Rei, em Minas, diz que lá a cidade inteira é plateia. Os sinos das igrejas avisam da festa, da missa, da morte de alguém. Ninguém precisa levantar a cabeça para entender. Florisbela trabalha assim: antes de pôr um móvel em cena, ela pergunta o que se ouve da janela.',
    mixer('estudio', {
      title: 'Estúdio sonoro',
      instruction:
        'Ligue o estúdio e misture os sons. Feche os olhos por um instante: onde você está?',
      layers: {
        crowd: { icon: '🚶', label: 'Rua e multidão' },
        tension: { icon: '🌩️', label: 'Tensão' },
        water: { icon: '🌊', label: 'Água e respiração' },
        bell: { icon: '🔔', label: 'Sino distante' },
      },
    }),
    callout(
      'Antes de ocupar um lugar',
      'Peça licença a quem cuida dele e a quem passa por ele. Deixe livres as saídas, nada de rua com carros, e combine com a turma uma palavra que para tudo. Quem anda de cadeira de rodas ou enxerga pouco tem de poder seguir a cena inteira. Se não puder, a planta está errada.',
    ),
    accordion({
      'Saiba mais: o que dizem os sinos': [
        'Em nove cidades de Minas Gerais, o toque dos sinos é patrimônio cultural do Brasil desde 2009. São João del-Rei é a referência.',
        'Os toques têm nomes e regras, passados de sineiro a sineiro. Pelo número de batidas, quem é da cidade pode saber até se morreu um homem ou uma mulher.',
      ],
    }),
  ],

  activities: [
    scene('planta', {
      title: 'Planta de Cena',
      instruction:
        'Toque nas peças para pô-las no espaço e arraste-as. Depois peça uma leitura da cena.',
      tokens: [
        { kind: 'ator', icon: '🎭', label: 'Ator' },
        { kind: 'ator', icon: '💃', label: 'Atriz' },
        { kind: 'publico', icon: '🧍', label: 'Público' },
        { kind: 'objeto', icon: '🪑', label: 'Cadeira' },
        { kind: 'objeto', icon: '🚪', label: 'Porta' },
        { kind: 'objeto', icon: '🌳', label: 'Árvore' },
      ],
      reading: {
        near: '**Proximidade alta:** ator e público quase se tocam. Isso cria intimidade e tensão. O espectador deixa de observar de longe e sente o calor da cena, como nas montagens do Teatro da Vertigem.',
        middle:
          '**Distância média:** há espaço entre ator e público, mas todos estão no mesmo ambiente. Quem assiste é uma testemunha próxima, ainda envolvida pelo lugar.',
        far: '**Distância grande:** ator e público estão longe um do outro. Mesmo fora de um teatro, isso lembra o palco italiano. Aproxime os dois para reforçar o efeito ambiental.',
        around:
          'O público está **distribuído ao redor** do ator. A cena não tem uma frente só, e o espectador se vê dentro dela, como quer o teatro ambiental.',
        oneSide:
          'O público está todo de um lado, como numa plateia tradicional. Experimente espalhá-lo por mais de um ângulo.',
        things:
          'Os objetos conversam com o espaço e ajudam a contar a história sem uma única fala. É a ideia do *site-specific*.',
        noThings: 'Falta um objeto de cena. Mesmo uma coisa simples pode dizer muito nesse espaço.',
      },
    }),
    sheet('esquete', {
      title: 'Gerador de esquete ambiental',
      instruction: 'Um lugar, um acontecimento, e você tem por onde começar.',
      fields: {
        espaco: oneOf(
          'O lugar',
          'o pátio da escola',
          'a biblioteca',
          'a fila da merenda',
          'o corredor das salas',
          'a sombra de uma árvore',
        ),
        conflito: oneOf(
          'O que acontece',
          'o silêncio que ninguém quer romper',
          'uma cadeira reservada para alguém que não chega',
          'um objeto perdido que três pessoas dizem ser seu',
          'uma notícia boa que ninguém se atreve a dar',
          'um som que só uma pessoa ouve',
        ),
      },
      text: [
        '**Cenário:** **{espaco}**, sem palco nenhum. O público circula pelo lugar como num dia comum.',
        '**Deflagrador:** no meio da rotina surge **{conflito}**. Um ou mais atores reagem, usando o que já existe ali.',
        '**Desafio de criação:** decida como o público vai ficar (cercando, ao lado, misturado) e que objeto real do lugar pode virar cenário. Antes de pôr no papel, teste essa disposição na Planta de Cena.',
      ],
      words: { make: '🎬 Gerar o esquete' },
    }),
  ],

  questions: [
    {
      ask: 'Que lugar da sua escola já parece um cenário? Que história ele conta sem ninguém falar?',
      hint: 'Vá até lá, ou lembre-se dele, e procure marcas de uso: tinta gasta, um prego sem quadro, um banco virado para a parede. Num campo de várzea, a trave torta já conta um chute. Escolha duas marcas e escreva quem as deixou. Ainda não é uma cena, mas já há personagens.',
    },
    {
      ask: 'Desenhe a planta de uma cena de despedida para três atores e dez espectadores. Onde fica cada um, e por quê?',
      hint: 'Comece pelo que o público não deve conseguir ver inteiro. Numa cena de pescaria, quem está na margem vê o anzol sumir, e quem está na canoa vê o peixe. Marque com setas para onde cada pessoa olha. Se todas as setas apontarem para o mesmo lado, você desenhou uma plateia.',
    },
    {
      ask: 'Escolha uma peça ou um filme que você conhece. O que mudaria se a cena principal acontecesse numa cozinha de verdade?',
      hint: 'Faça o teste com uma cena simples, como alguém que recebe uma carta. Na cozinha há fogo, pressa e gente que entra sem bater. O que a personagem faria com as mãos? Compare duas coisas: o que o lugar dá à cena e o que ele rouba dela.',
    },
    {
      ask: 'Feche o livro e anote cinco sons do lugar onde você está. Em que ordem eles contariam uma história?',
      hint: 'Espere um minuto inteiro: os melhores sons são tímidos. Numa rodoviária, uma mala de rodinhas que para de repente já é suspense. Repare em qual dos seus sons se aproxima, qual se repete e qual acontece uma vez só. O que acontece uma vez costuma ser o fim.',
    },
    {
      ask: 'No teatro ambiental, cada espectador perde alguma cena. Isso é um defeito ou uma qualidade?',
      hint: 'Lembre uma festa grande: ninguém ouviu todas as conversas, e no dia seguinte os relatos não combinam. Diga o que se perde, com um exemplo, e o que só existe porque se perdeu. Se quiser discordar de Schechner, discorde com uma peça que precise ser vista inteira.',
    },
    {
      ask: 'Uma cena na praça atrapalha a vendedora de tacacá. O grupo tem direito ao espaço? E ela?',
      hint: 'Escreva o dia do ponto de vista de cada um: a que horas chega, do que precisa, quem a espera. Um time que treina no campinho também divide o chão com quem solta pipa, e os dois acabam achando um horário. Procure uma solução em que a vendedora ganhe alguma coisa com a cena.',
    },
  ],

  quiz: {
    label: 'Teatro Ambiental',
    questions: [
      {
        text: [
          'O grupo tinha o pátio do mercado à disposição e escolheu o corredor entre duas bancas de peixe. Ali a atriz só consegue discutir de lado. Quando o patrão abre os braços, derruba uma balança. Faz calor, há escamas no chão, e o público assiste com os cotovelos colados ao corpo. A personagem está há vinte anos no mesmo emprego e não sabe como sair.',
          source('Crítica escrita para este livro.'),
        ],
        q: 'Nessa cena, o corredor foi escolhido para',
        right: [
          'apertar os movimentos',
          'O corpo da atriz não tem saída, e a vida da personagem também não.',
        ],
        wrong: [
          ['esconder uma personagem', 'Mesmo de lado, todos a veem.'],
          [
            'confundir atores e fregueses',
            'O patrão se reconhece de longe: é o dos braços abertos.',
          ],
          ['aproveitar os ruídos', 'A balança caiu por falta de espaço. O barulho veio de brinde.'],
          ['dividir os espectadores', 'Eles assistem juntos, e mais juntos do que gostariam.'],
        ],
      },
      {
        text: [
          'Senhor administrador, pedimos a velha estação por duas noites. O teatro nos ofereceu a mesma data, de graça e no seco, com quatrocentas poltronas ótimas. É esse o problema. A peça conta uma mudança de cidade, e cada cena acontece um pouco mais longe do que a anterior. Os riscos de giz dos ferroviários são lindos, e o apito ainda funciona: prometemos não mexer em nada. Só nos falta a plataforma inteira. Venha de sapato baixo. *Gislaine*',
          source('Carta escrita para este livro.'),
        ],
        q: 'O grupo prefere a estação porque ela',
        right: [
          'deixa o público andar',
          'As cenas se afastam, e quem as quiser ver vai atrás. Daí o sapato baixo.',
        ],
        wrong: [
          ['guarda marcas da história', 'O giz é dos ferroviários, e a peça não é sobre eles.'],
          ['tem os sons da história', 'O apito funciona, e ninguém vai tocá-lo.'],
          [
            'atrai quem não vai ao teatro',
            'A carta só convida o administrador. Se mais gente viria, ela não diz.',
          ],
          ['afasta os atores entre si', 'O que se afasta são as cenas, umas das outras.'],
        ],
      },
      {
        text: [
          '**15h** · *O último igarapé*. A floresta em três atos, com cortina verde e canto de pássaros.',
          '**16h** · *Adeus, fonte*. Monólogo na praça, diante de trinta banquinhos em fila.',
          '**18h** · *Lixo*. Comédia no ginásio. Traga uma garrafa vazia e leve uma muda.',
          '**20h** · *Raiz*. Recital ao pé da mangueira. O público ouve do coreto.',
          '**21h** · *A herança*. Briga de família num sobrado. O testamento está lá em cima, e a viúva, na cozinha. Decida por onde começar.',
          source('Programa de um festival, escrito para este livro.'),
        ],
        q: 'Qual dessas peças é teatro ambiental, no sentido que Richard Schechner deu à expressão?',
        right: [
          'A das 21h',
          'A casa inteira é cena, há dois focos, e o público circula. De natureza, nem um vaso.',
        ],
        wrong: [
          ['A das 15h', 'O assunto é o ambiente. O espaço é o de sempre, com cortina.'],
          ['A das 16h', 'Ela saiu do teatro e levou as filas de cadeiras.'],
          ['A das 18h', 'A muda faz bem ao planeta. A plateia continua sentada de um lado.'],
          ['A das 20h', 'A árvore é de verdade, mas cena e público ficam cada um no seu canto.'],
        ],
      },
      {
        q: 'Para ver “BR-3”, do Teatro da Vertigem, em 2006, o público entrava',
        right: ['num barco', 'A peça corria pelo Tietê, e a plateia ia junto.'],
        wrong: [
          ['numa igreja', 'A igreja foi a da primeira peça do grupo.'],
          ['num hospital', 'O grupo ocupou um, nos anos 1990.'],
          ['num presídio', 'Também houve um, já desativado, antes do rio.'],
          ['numa garagem', 'A garagem é a de Schechner, em Nova York.'],
        ],
      },
      {
        text: [
          'Ensaio na lavanderia. O público formou uma roda, a dois passos da atriz, e ninguém tirou os olhos dela. Ela contou que o filho partiu há dez anos, e foi bonito. Mas Tarcísio ouve muito pouco. Ele viu uma moça parada entre duas máquinas. Quero que ele também encontre esse filho. Não vou aumentar o volume, nem encher a sala de cartazes.',
          source('Caderno de direção escrito para este livro.'),
        ],
        q: 'Para resolver o problema anotado, convém',
        right: [
          'pôr um objeto em cena',
          'Uma camisa de menino no varal, por exemplo, conta sem falar.',
        ],
        wrong: [
          ['aproximar o público', 'Dois passos já é quase dentro da máquina.'],
          ['espalhar o público', 'Eles já fazem uma roda.'],
          ['mudar a atriz de lugar', 'Todos a veem. Falta ver o filho.'],
          [
            'reduzir o texto da atriz',
            'Com menos palavras, o filho sumiria também para os outros.',
          ],
        ],
      },
      {
        text: [
          '*Varanda. A mãe descasca uma mandioca.*',
          'Galo. Chaleira.',
          'Rádio do vizinho: notícias.',
          'Crianças voltando da escola.',
          'Panela de pressão, desligada. Prato, um só.',
          'Rádio do vizinho: futebol.',
          'Sapos. *A mãe continua na mesma mandioca.*',
          source('Roteiro de som escrito para este livro.'),
        ],
        q: 'Os sons dessa cena servem para mostrar',
        right: [
          'quanto tempo passou',
          'Do galo aos sapos foi um dia inteiro, e a faca quase não andou.',
        ],
        wrong: [
          ['em que lugar se está', 'A varanda está dita na primeira linha.'],
          ['quem vem se aproximando', 'As crianças passam. Ninguém chega.'],
          ['de que perigo se foge', 'Uma panela desligada não assusta ninguém.'],
          ['com quem a mãe conversa', 'O rádio é do vizinho, e fala sozinho.'],
        ],
      },
      {
        text: [
          'São onze cômodos e onze cenas, todas às oito em ponto. Na entrada, tire uma luva do chapéu. A outra do par estará na mão de alguém da casa: a viúva, o padre, a cozinheira, que sabe de tudo e não para quieta. Vá aonde essa mão for, mesmo que ouça gritos no sótão. Se a perder de vista, fique onde está e tussa. No fim há suco no jardim, e muito que perguntar aos outros.',
          source('Folha entregue na entrada de um casarão, escrita para este livro.'),
        ],
        q: 'Essa folha prepara o espectador para',
        right: ['seguir uma só personagem', 'A luva decide quem ele acompanha, do começo ao fim.'],
        wrong: [
          [
            'escolher o que vai ver',
            'Aqui, quem escolhe é o chapéu, ao contrário do costume no teatro ambiental.',
          ],
          ['ajudar uma personagem', 'Quem tem a outra luva não pede ajuda nenhuma.'],
          ['guardar um segredo', 'Ao contrário: no jardim, todos perguntam.'],
          [
            'ficar sozinho numa cena',
            'Pode acontecer a quem se perde, e para isso existe a tosse.',
          ],
        ],
      },
      {
        text: [
          'Senhores artistas, fiquei de pé duas horas, e as pernas são minhas. A noiva chorou a um palmo do meu casaco, e lhe dei o lenço. Vi o velório antes do casamento, e na vida também acontece. Às dez, abriram o portão e nos deram boa-noite. E a carta? Estava com a irmã ou com o padeiro? O motorista do ônibus também não soube me dizer. *Celestino*',
          source('Carta escrita para este livro.'),
        ],
        q: 'Celestino aceitou quase tudo, mas sentiu falta de',
        right: [
          'uma solução para a história',
          'A carta ficou sem dono, e ele foi para casa com ela na cabeça.',
        ],
        wrong: [
          ['um lugar para se sentar', 'As pernas são dele, e ele não as lamenta.'],
          ['uma distância dos atores', 'Para a noiva ele tinha até lenço.'],
          ['uma ordem para as cenas', 'O velório antes do casamento não o incomodou.'],
          ['um transporte para a volta', 'Havia ônibus, e um motorista sem resposta.'],
        ],
      },
      {
        text: [
          'Estávamos na escada da igreja quando o sino começou. “É o neto do Belarmino”, disse a moça do café, “pela pressa.” O sapateiro ouviu uma rachadura nova. Wilmar inclinou a cabeça, contou nos dedos, passou para a outra mão e foi embora sem acabar o pastel. Encontrei-o em casa, com três panelas no fogo. “No sábado vem gente até de Tiradentes”, explicou.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'Nas batidas do sino, Wilmar escutou',
        right: ['o tamanho de uma festa', 'Ele contou as batidas, e a conta deu três panelas.'],
        wrong: [
          ['o jeito de quem toca', 'Esse foi a moça do café que reconheceu.'],
          ['um defeito do bronze', 'A rachadura é palpite do sapateiro.'],
          ['a direção do vento', 'Ninguém ali pensou no tempo que ia fazer.'],
          ['a tristeza de uma família', 'Há sinos para isso. Este o mandou para a cozinha.'],
        ],
      },
      {
        text: [
          'Chego duas horas antes e passo a mão no balcão. Se ele me parece comprido demais, é que estou cansada. Há tardes em que leio os nomes riscados embaixo da mesa e fico com pena de todos, e aí já sei que a personagem vai sair mole. O balcão não muda, coitado: tem dois metros e meio desde 1950. É nele que descubro quem vai entrar em cena naquela noite.',
          source('Entrevista com uma atriz, escrita para este livro.'),
        ],
        q: 'Para essa atriz, o lugar da cena funciona como',
        right: ['um espelho', 'O balcão é sempre igual. O que ela lê nele é o próprio estado.'],
        wrong: [
          [
            'um arquivo',
            'Os nomes estão lá, e dariam boas histórias. Ela repara é na pena que sente.',
          ],
          ['um obstáculo', 'Comprido demais ele parece, mas ela não tropeça nele.'],
          ['um abrigo', 'Ela chega cedo para se conhecer, e não para se proteger.'],
          ['um parceiro', 'Um parceiro responde. O balcão fica quieto, e ela conta com isso.'],
        ],
      },
    ],
  },
});
