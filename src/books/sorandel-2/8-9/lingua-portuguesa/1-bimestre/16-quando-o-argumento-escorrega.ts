import { callout, choice, heading, list, source, topic } from '#book/write.ts';
import { reflect } from './pieces.ts';

export default topic({
  id: 't16',
  title: 'Quando o argumento escorrega',
  skills: ['EF89LP06'],

  reading: [
    '**PROVAS DE QUE O GATO DO MERCADO É MILIONÁRIO**',
    list(
      'Não trabalha.',
      'Acorda às onze.',
      'Ontem entrou no banco, e ninguém lhe pediu senha.',
      'Nunca perguntou o preço do peixe.',
    ),
    source('Lista colada na peixaria, escrita para este livro.'),
    'Ovídio, o peixeiro, levou uma semana para juntar as provas. Cauã leu todas.',
    '— E o que o senhor viu que *não* combina?',
    'O gato dorme numa caixa de sabão. Come cabeça de sardinha. Nada disso tinha entrado na lista.',

    heading('Primeiro, o espelho'),
    'Quem já tem certeza repara no que lhe dá razão e passa reto pelo resto. É o **viés de confirmação**. Não é mentira: Ovídio viu mesmo o gato no banco. Todo mundo tem esse viés, e quase ninguém enxerga o próprio.',

    heading('Depois, três escorregões'),
    'O mercado decidiu debater: o gato pode dormir na balança? Há argumentos que têm uma razão, têm uma conclusão, e nenhum chão entre as duas.',
    list(
      '**Ataque pessoal.** “Não ouçam Gerson: ele usa meia com sandália.” E o que a meia diz da balança?',
      '**Generalização apressada.** “Dois gatos já me roubaram. Gato é ladrão.” Dois casos, e o mundo inteiro condenado.',
      '**Falso dilema.** “Ou o gato vai embora, ou fechamos o mercado.” Entre uma coisa e outra cabe, por exemplo, uma almofada.',
    ),

    heading('O teste do “e daí?”'),
    'Leia só a razão e pergunte: *e daí?* Se a conclusão vier andando, o argumento está de pé. Se precisar pular, falta alguma coisa no meio.',
    'Experimente: “Ele pesa quatro quilos e dorme na balança.” E daí? Daí que o peixe fica caro.',
    callout(
      'Escorregar não é perder',
      'Um argumento ruim pode defender uma ideia boa. Quando o seu escorregar, não jogue a ideia fora. Procure outra razão para ela.',
    ),
  ],

  activities: [
    choice('t16-escorregoes', {
      title: '🐟 Onde foi que escorregou?',
      instruction: 'Leia a frase, faça o teste do “e daí?” e escolha.',
      keep: true,
      options: ['Ataque pessoal', 'Generalização apressada', 'Falso dilema', 'Viés de confirmação'],
      items: [
        {
          text: '“Ou a gente ensaia todo dia, ou é melhor acabar com o coral.”',
          answer: 2,
          why: 'Falso dilema. Entre todo dia e nunca mais, a semana oferece várias combinações.',
        },
        {
          text: '“Anoto cada vez que o barco atrasa. Quando chega na hora, guardo o caderno.”',
          answer: 3,
          why: 'Viés de confirmação. No fim do mês, o caderno vai jurar que ele nunca chegou na hora.',
        },
        {
          text: '“Provei uma jaca e não gostei. Fruta grande não presta.”',
          answer: 1,
          why: 'Generalização apressada. A melancia nem foi ouvida.',
        },
        {
          text: '“Ela quer mudar o horário da feira? Logo ela, que canta desafinado?”',
          answer: 0,
          why: 'Ataque pessoal. O horário pode ser bom ou ruim. O canto não decide isso.',
        },
        {
          text: '“Fui a Santos duas vezes, e choveu nas duas. Lá não existe sol.”',
          answer: 1,
          why: 'Generalização apressada. Duas visitas contam duas visitas. Quem mora lá tem outras notícias.',
        },
      ],
    }),
    reflect(
      't16',
      'De que você tem tanta certeza que já parou de conferir?',
      'Pode ser que seu irmão sempre fica com o pedaço maior, ou que a fila do lado anda mais depressa. Por um dia, anote também as vezes em que não foi assim. A certeza pode continuar de pé. Mas agora ela terá sido examinada.',
    ),
  ],

  questions: [
    {
      ask: 'Faça uma lista de provas absurdas e, ao lado, tudo o que ela deixou de fora.',
      hint: 'Escolha algo inofensivo: a sua galinha é espiã, o poste da esquina é tímido. As provas precisam ser verdadeiras, como “ele nunca olha para mim”. Depois troque de lado e procure fatos que estraguem a história. Qual das duas listas deu mais trabalho? Por quê?',
    },
    {
      ask: 'Conserte este argumento sem mudar a ideia: “A praia é perigosa, pois meu primo se cortou lá.”',
      hint: 'Primeiro descubra o que falta entre a razão e a conclusão. Num caso parecido, “a sopa é ruim, porque minha tia não gostou” melhora quando se pergunta a mais gente ou quando a frase fica menor: “minha tia não gostou da sopa”. São dois caminhos. Tente os dois com a praia.',
    },
    {
      ask: 'Como responder a um ataque pessoal sem fazer outro?',
      hint: 'Lembre que a pessoa deixou uma ideia sem resposta, e é nela que vale a pena insistir. Numa reunião sobre a cor do muro, alguém poderia dizer: “Meu chapéu é feio, concordo. E o muro?” ⚠️ Invente uma cena sua, com uma frase curta para cada pessoa, sem mercado, gato nem meia.',
    },
    {
      ask: 'Encontre uma terceira saída para um “ou isto, ou aquilo” que você já ouviu.',
      hint: 'Comece escrevendo as duas saídas nas pontas de uma linha. “Ou vamos todos ao baile, ou ninguém vai” tem muita coisa no meio: ir por turnos, ir e voltar cedo, trazer a música para casa. Marque pelo menos dois pontos na sua linha. Se não achar nenhum, talvez o dilema seja verdadeiro.',
    },
    {
      ask: 'Quantos casos bastam para dizer “é sempre assim”? Explique com um exemplo.',
      hint: 'O número sozinho não resolve. Para saber se uma caixa de doze lâmpadas está queimada, dá para testar as doze. Para falar de todas as lâmpadas do mundo, doze são quase nada. Pense em quantas coisas a sua frase quer abraçar e em quantas você de fato olhou.',
    },
    {
      ask: 'O que você descobriu ao procurar provas contra uma certeza sua?',
      hint: 'Volte à caixa de reflexão deste tema e escolha uma certeza pequena, que não magoe ninguém. Divida uma folha em duas colunas, “combina” e “não combina”, e leve-a no bolso até a noite. Conte o que foi parar em cada uma. Houve algo que você quase deixou de anotar?',
    },
  ],

  quiz: {
    id: 't16quiz',
    label: 'Escorregões e escuta',
    questions: [
      {
        text: [
          'Ganhei este caderno na segunda e resolvi anotar tudo o que o horóscopo diz. **Segunda:** “Um encontro inesperado.” Tropecei num sapo. Acertou! **Terça:** “Cuidado com as palavras.” Errei duas no ditado. Acertou! Dois dias, dois acertos. Já posso parar de anotar: o horóscopo do jornal não erra nunca.',
          source('Caderno de Briana, escrito para este livro.'),
        ],
        q: 'O raciocínio de Briana escorrega porque ela',
        right: [
          'tira uma regra geral de poucos casos',
          'De dois dias saiu um “nunca”. É uma generalização apressada.',
        ],
        wrong: [
          [
            'guarda os casos que lhe dão razão',
            'Ela anotou os dois dias que teve, sem esconder nenhum. Só parou cedo demais.',
          ],
          [
            'julga o horóscopo por quem o escreveu',
            'Seria um ataque pessoal. De quem escreve as frases ela não diz nada.',
          ],
          [
            'vê duas saídas onde existem outras',
            'São dois dias, e não duas saídas. Ninguém ali tem de escolher.',
          ],
          [
            'pensa que a frase provocou o tropeço',
            'Para ela, o horóscopo adivinha. Não diz que ele pôs o sapo no caminho.',
          ],
        ],
      },
      {
        q: 'Num debate sobre deixar cachorros entrarem na feira, qual fala mostra um viés de confirmação?',
        right: [
          'Anotei cada pastel roubado por cachorro, e os salvos nem contei',
          'Só entrou na lista o que combinava com a ideia. Os pastéis salvos ficaram de fora.',
        ],
        wrong: [
          [
            'Quem defende os cachorros nem sabe escolher um tomate maduro',
            'O tomate fala da pessoa, e não da ideia dela. É um ataque pessoal.',
          ],
          [
            'Ou os cachorros ficam em casa, ou ninguém mais compra verdura',
            'Duas saídas, como se fossem as únicas. É um falso dilema.',
          ],
          [
            'O meu late e o da vizinha também: cachorro não sabe ficar quieto',
            'Dois latidos viraram regra para todos os cachorros. É uma generalização apressada.',
          ],
          [
            'A feira é estreita, e um cachorro deitado fecha a passagem',
            'A razão leva à conclusão sem pular. Dá para discordar, mas não escorrega.',
          ],
        ],
      },
      {
        text: [
          '— O banco tem de ficar virado para a rua. Assim a gente vê quem passa.',
          '— Às três da tarde, o sol bate bem no rosto.',
          '— Que sol?',
          '— Sente-se aí um minuto, Naomi.',
          '(*Um minuto.*)',
          '— Ayrton, pegue na outra ponta. E cuidado com as flores, que elas agora vão ficar na nossa frente.',
          source('Conversa escrita para este livro.'),
        ],
        q: 'Com a última fala dessa conversa, Naomi',
        right: [
          'aceita a ideia que o colega defendia',
          'Ela não diz “você tem razão”. Vira o banco de costas para a rua, o que dá no mesmo.',
        ],
        wrong: [
          [
            'repete a ideia do colega para conferi-la',
            'Seria uma paráfrase, algo como “você acha que aqui faz sol demais”.',
          ],
          [
            'pede ao colega que explique a ideia dele',
            'Isso ela fez antes, ao perguntar “que sol?”. No fim, já entendeu.',
          ],
          [
            'mostra ao colega em que ponto discorda',
            'A discordância estava na primeira fala. Depois do minuto de sol, acabou.',
          ],
          [
            'troca de assunto para encerrar a conversa',
            'As flores parecem outro assunto. Elas contam para que lado o banco vai.',
          ],
        ],
      },
      {
        text: [
          '**Março.** Metade da rua quer o muro verde; a outra metade, amarelo. Cada lado explicou o seu motivo. Café.',
          '**Abril.** O muro ficou listrado. Palmas. Metade da rua quer inaugurá-lo no sábado; a outra metade, no domingo. Cada lado explicou o seu motivo. Acabou o café.',
          source('Atas de reunião escritas para este livro.'),
        ],
        q: 'Ao fim das duas reuniões, o que aconteceu com a divergência na rua?',
        right: [
          'Continuou, agora a respeito de outro assunto',
          'A cor se resolveu, e o dia da festa dividiu a rua. Pensar diferente é a vida normal dela.',
        ],
        wrong: [
          [
            'Acabou, porque um lado convenceu o outro',
            'O muro listrado não deu a vitória a ninguém, e logo veio outra pergunta.',
          ],
          [
            'Acabou, porque os dois lados cederam um pouco',
            'Isso vale para a cor do muro. A ata de abril não para nas palmas.',
          ],
          [
            'Cresceu, porque os lados deixaram de se ouvir',
            'Seria polarização. Nas duas reuniões, cada lado explicou e foi ouvido.',
          ],
          [
            'Cresceu, porque surgiu na rua um terceiro lado',
            'As listras são uma terceira saída, e não um terceiro grupo.',
          ],
        ],
      },
      {
        text: [
          'Vizinhos do Calafate! Em maio, quatro mangas caíram da nossa mangueira em cima de quatro carros. Eu vi as quatro. Uma delas ainda estava boa. Não dá mais para adiar: ou cortamos a árvore, ou andaremos todos de carro amassado. Trinta e uma pessoas já assinaram, e a mais velha plantou a mangueira.',
          source('Abaixo-assinado escrito para este livro.'),
        ],
        q: 'Que pergunta toca no ponto fraco desse argumento?',
        right: [
          'Se existe outro jeito de proteger os carros',
          'Estacionar do outro lado ou colher antes são saídas. O texto mostra duas, e esconde as demais.',
        ],
        wrong: [
          [
            'Se alguém contou também os carros sem marca',
            'Essa pergunta pega um viés. Aqui, quatro amassados já são um problema a resolver.',
          ],
          [
            'Se quatro mangas bastam para julgar todas',
            'O texto não julga todas as mangas. Ele quer livrar os carros das que caem.',
          ],
          [
            'Se foi mesmo a fruta que amassou os carros',
            'Quem escreve viu a queda das quatro. A causa está bem segura.',
          ],
          [
            'Se a vizinha mais velha entende de árvores',
            'Ela plantou a mangueira, e é citada para comover. O argumento não se apoia nisso.',
          ],
        ],
      },
      {
        text: [
          'Recebemos a reclamação de que o nosso suco de cupuaçu veio sem cupuaçu. Informamos que a freguesa chegou de bicicleta, estacionou torto e deu bom-dia ao espelho. Na terça-feira, quem fazia os sucos era Gerson, que tem 22 anos de liquidificador. Esperamos ter esclarecido o assunto.',
          source('Resposta de uma lanchonete, escrita para este livro.'),
        ],
        q: 'Para se defender da reclamação, a lanchonete usa principalmente',
        right: [
          'defeitos da freguesa, que nada provam',
          'A bicicleta torta e o espelho ocupam o lugar da resposta. E o cupuaçu?',
        ],
        wrong: [
          [
            'um caso isolado, que vale por todos os outros',
            'A resposta fala de um dia só e não tira dele nenhuma regra.',
          ],
          [
            'duas saídas, que escondem uma terceira',
            'Ela não propõe saída nenhuma. Dá o assunto por encerrado.',
          ],
          [
            'elogios de fregueses, que omitem as queixas',
            'Nenhum outro freguês é citado. A única voz de fora é a da queixa.',
          ],
          [
            'a palavra de um especialista no assunto',
            'Gerson é lembrado pela experiência, mas ninguém lhe perguntou o que pôs no copo.',
          ],
        ],
      },
      {
        text: [
          'Outra festa na laje! Escutei tudo, da primeira música à última, e às cinco abri a padaria com cara de travesseiro. Se eu soubesse na véspera, dormia à tarde e ainda levava um bolo. No mês passado foi igual: descobri quando começaram a afinar o violão.',
          source('Desabafo de Luciano, escrito para este livro.'),
        ],
        q: 'Que paráfrase faria Luciano responder “é isso”?',
        right: [
          'Você quer saber da festa com antecedência',
          'Com um aviso na véspera, ele dormiria à tarde. É disso que sente falta.',
        ],
        wrong: [
          [
            'Você quer que a festa acabe mais cedo',
            'Ele perdeu o sono, sim. A saída que imagina, porém, é dormir antes.',
          ],
          [
            'Você quer que a festa seja em outro lugar',
            'A laje aparece na primeira frase, e ele não pede que se mudem de lá.',
          ],
          [
            'Você quer uma festa com a música mais baixa',
            'Ele ouviu da primeira à última. O que lamenta é ter sido pego de surpresa.',
          ],
          [
            'Você quer que o chamem para fazer os bolos',
            'O bolo seria uma gentileza de quem dormiu bem, e não um pedido de trabalho.',
          ],
        ],
      },
      {
        text: [
          'Comprei doze pacotes de bolacha para a festa da rua. Abri um por um: em nenhum a bolacha estalou. O vendedor penteia o bigode para um lado só, mas isso eu perdoo. Os doze pacotes estão murchos. Ou ele os troca até sexta, ou troca no sábado de manhã. Pode escolher.',
          source('Bilhete de Aurélia, escrito para este livro.'),
        ],
        q: 'Aurélia conclui que os doze pacotes estão murchos. Que escorregão há nessa conclusão?',
        right: [
          'Nenhum, pois ela examinou todos os casos',
          'Doze pacotes abertos, doze murchos. A frase não vai além do que ela conferiu.',
        ],
        wrong: [
          [
            'Ataque pessoal, por causa do bigode',
            'O bigode é lembrado e logo perdoado. A conclusão não se apoia nele.',
          ],
          [
            'Falso dilema, por causa dos dois prazos',
            'Os prazos vêm depois e tratam da troca. Não é assim que ela julga as bolachas.',
          ],
          [
            'Generalização apressada, por causa da pressa',
            'Seria, se ela abrisse um pacote e condenasse os doze.',
          ],
          [
            'Viés de confirmação, por causa da má vontade',
            'Nenhum pacote ficou fora da conta, nem a favor nem contra.',
          ],
        ],
      },
      {
        text: [
          '— Você quer a horta na frente da casa, perto do poço, porque água pesa. É isso?',
          '— Isso. E você a quer nos fundos, junto do muro, por causa da sombra.',
          '— Isso. Só que quem matou um cacto não entende de sombra.',
          '— E quem rega de chinelo não entende de poço.',
          '— Cacto!',
          '— Chinelo!',
          source('Cena escrita para este livro.'),
        ],
        q: 'O que ainda falta a essa conversa?',
        right: [
          'Falar da horta, e não de quem a planta',
          'O cacto e o chinelo são dos donos das ideias. A horta sumiu da conversa: é ataque pessoal, dos dois lados.',
        ],
        wrong: [
          [
            'Perceber que as duas ideias cabem juntas',
            'Seria bonito, mas o poço fica na frente da casa, e o muro, nos fundos.',
          ],
          [
            'Ouvir o outro até o fim, sem interromper',
            'No fim há gritos curtos, mas cada frase chegou inteira.',
          ],
          [
            'Repetir a ideia do outro para conferi-la',
            'Foi assim que a conversa começou, e cada um recebeu o seu “isso”.',
          ],
          [
            'Dar uma razão para aquilo que se defende',
            'O peso da água e a sombra são razões, e das boas.',
          ],
        ],
      },
      {
        text: [
          'Silvana quer apagar o forno da praça às segundas. Uns dizem que é preguiça, outros, economia. Para mim, é a fumaça. Levo ao debate nove dias anotados, com fumaça e sem fumaça, e três horários diferentes para propor. Do chapéu dela, nem uma palavra. Minha resposta sobre a fumaça está linda. Falo logo depois dela, às quatro.',
          source('Anotações de Cauã, escritas para este livro.'),
        ],
        q: 'Que cuidado ainda falta a Cauã antes de responder a Silvana?',
        right: [
          'Dizer a ideia dela até ouvir que é aquilo mesmo',
          'Ele escolheu um motivo entre três boatos. Talvez a bela resposta seja para outra pessoa.',
        ],
        wrong: [
          [
            'Anotar também os dias que não lhe dão razão',
            'Ele anotou dias com fumaça e sem ela. Nesse espelho, já se olhou.',
          ],
          [
            'Buscar uma saída além do aceso e do apagado',
            'Três horários diferentes são mais do que o falso dilema pedia.',
          ],
          [
            'Separar o que ela pensa daquilo que ela veste',
            'O chapéu ficou fora do debate, por decisão dele.',
          ],
          [
            'Juntar mais casos antes de falar do forno',
            'Nove dias talvez sejam poucos. Mas ele nem sabe se o assunto é a fumaça.',
          ],
        ],
      },
    ],
  },
});
