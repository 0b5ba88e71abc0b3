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

export default topic({
  id: 'b3t1',
  title: 'Teatro Ambiental',
  skills: ['EM13LGG202', 'EM13LGG604'],

  reading: [
    '*Plim.*',
    'Faltou luz no Depósito no meio do segundo ato. No escuro, sessenta pessoas ouviram a goteira. Depois, os grilos do pátio. Depois, muito longe, um caminhão subindo a ladeira da fronteira.',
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
    'O Teatro da Vertigem, de São Paulo, nasceu em 1991 e quase nunca montou um palco. Ocupou uma igreja, depois um hospital, depois um presídio desativado. Em 2006, pôs o público num barco, no rio Tietê, entre a sujeira e os viadutos, para ver *BR-3*. As três letras iniciais são de Brasilândia, Brasília e Brasileia. Sim, a nossa, logo ali na estrada. O grupo veio até o Acre antes de escrever a peça, e ouviu muita gente.',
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
          ['reunir os espectadores', 'No pátio caberiam mais pessoas, e com mais conforto.'],
          ['mostrar os produtos', 'Os peixes são da casa. A cena trata de um emprego.'],
          ['confundir os papéis', 'Sabe-se bem quem é o patrão: o dos braços abertos.'],
          ['abafar os ruídos', 'Uma balança acaba de cair.'],
        ],
      },
      {
        text: [
          'Senhor administrador, pedimos a velha estação por duas noites. Sei que não há luz, e levaremos lanternas. Sei que chove na plataforma, e a cena do adeus agradece. O teatro da cidade nos ofereceu a mesma data, de graça e no seco. Mas a peça é sobre a greve dos ferroviários, e os riscos de giz com que eles contavam os dias continuam na parede, atrás do seu armário.',
          source('Carta escrita para este livro.'),
        ],
        q: 'O grupo prefere a estação porque ela',
        right: [
          'guarda marcas da história',
          'O giz atrás do armário foi riscado pelos próprios grevistas.',
        ],
        wrong: [
          ['combina com o clima da cena', 'A chuva ajuda o adeus. É um consolo, e não o motivo.'],
          ['dispensa a luz do teatro', 'As lanternas resolvem uma falta.'],
          ['custa menos do que o teatro', 'O teatro era de graça.'],
          ['recebe mais gente sentada', 'De cadeiras ninguém falou.'],
        ],
      },
      {
        q: 'Em “teatro ambiental”, como Richard Schechner usa a expressão, a palavra “ambiental” se refere',
        right: [
          'ao espaço em volta da cena',
          'Paredes, escadas, público: tudo o que cerca os atores.',
        ],
        wrong: [
          ['à natureza em volta da cidade', 'É o sentido mais comum hoje, e não o do livro dele.'],
          ['à época em volta do autor', 'Esse seria o contexto histórico.'],
          ['ao silêncio em volta da fala', 'O som faz parte do espaço, mas não dá nome a ele.'],
          ['aos temas em volta do texto', 'Uma peça ambiental pode tratar de qualquer assunto.'],
        ],
      },
      {
        q: 'Para ver *BR-3*, do Teatro da Vertigem, em 2006, o público entrava',
        right: ['num barco', 'A peça corria pelo Tietê, e a plateia ia junto.'],
        wrong: [
          ['numa igreja', 'Foi lá a primeira peça do grupo.'],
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
          'São onze cômodos e onze cenas, todas às oito em ponto. O jantar é no térreo, o segredo, no sótão, e a cozinheira, que sabe de tudo, não para quieta. Cada cena se repete três vezes na noite. Faça as contas. No fim há suco no jardim, e sempre um desconhecido a quem perguntar: “E lá em cima, como foi?”.',
          source('Folha entregue na entrada de um casarão, escrita para este livro.'),
        ],
        q: 'Essa folha prepara o espectador para',
        right: ['escolher o que vai ver', 'Onze cenas, três rodadas: oito ficarão para os outros.'],
        wrong: [
          ['descobrir quem é culpado', 'Há um segredo, mas não se fala em crime.'],
          ['ajudar uma personagem', 'A cozinheira não para quieta e não pede ajuda.'],
          ['guardar o que descobrir', 'Ao contrário: no jardim, todos perguntam.'],
          ['chegar na hora marcada', 'As cenas se repetem. O atraso nem é o pior.'],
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
          'Estávamos na escada da igreja quando o sino começou. Missa das seis, disse a moça do café. Festa no sábado, disse o sapateiro. Wilmar inclinou a cabeça e sorriu: “É o neto do Belarmino. O avô também tinha pressa no fim”. O recado era para todos. Aquilo, só ele tinha ouvido.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'Na batida do sino, Wilmar escuta também',
        right: ['o jeito de quem toca', 'A pressa no fim passou do avô para o neto.'],
        wrong: [
          ['o motivo do toque', 'Esse a moça e o sapateiro também entenderam.'],
          ['a idade do sino', 'Quem envelheceu foi o sineiro.'],
          ['a distância da torre', 'Estavam na escada, todos no mesmo lugar.'],
          ['a hora da festa', 'O sapateiro é que pensou no sábado.'],
        ],
      },
      {
        text: [
          'Quando eu era nova, pedia ao lugar que ficasse quieto. Hoje chego duas horas antes. Passo a mão no balcão, vejo onde a tinta gastou, leio os nomes riscados embaixo da mesa. Metade da peça já está lá, escrita por gente que não sabia que era teatro. O resto eu decoro no ônibus.',
          source('Entrevista com uma atriz, escrita para este livro.'),
        ],
        q: 'Para essa atriz, o lugar da cena funciona como',
        right: ['um arquivo', 'Ela o lê: tinta gasta, nomes riscados, vida guardada.'],
        wrong: [
          ['um obstáculo', 'Foi assim quando ela era nova e pedia silêncio.'],
          ['um espelho', 'Ela procura os outros nas marcas, e não a si mesma.'],
          ['um abrigo', 'Ela chega cedo para trabalhar, e não para se proteger.'],
          ['um enfeite', 'Metade da peça está nele. Enfeite não escreve tanto.'],
        ],
      },
    ],
  },
});
