/*
 * Assembles the lesson on faulty arguments: a comic list of proofs introduces confirmation bias,
 * three more slips follow, and a short test for spotting them closes the reading. The same four
 * names then run through the sorting activity and much of the quiz, so they act as a shared
 * vocabulary held together only by matching text. Practice widens step by step, from picking a
 * label for one sentence, to a personal reflection, to open questions, to a quiz on longer
 * passages. The module only builds data and hands it to topic, so consistency between these parts
 * rests on whoever edits the strings.
 */
import { callout, choice, heading, list, source, topic } from '#book/write.ts';
import { reflect } from './pieces.ts';

/**
 * In the choice activity, answer is a zero-based index into options: answer 2 selects 'Falso
 * dilema', the third entry, and its why text opens with that same name. Reordering options
 * therefore means renumbering all five items. One open question sends the pupil back to the
 * reflection box, so reflect must stay in activities. Each quiz question has one right pair and
 * four wrong pairs, each pair being an alternative and its explanation; explanations cite passage
 * details, so edit them together. The key holds ten letters for ten questions. Alternatives
 * reading 'Nenhum dos quatro' assume exactly four named slips.
 */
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
    label: 'Falhas de argumento e escuta',
    key: 'BCEAEDCABD',
    questions: [
      {
        text: [
          '**Segunda:** o horóscopo disse “um encontro inesperado”. Tropecei num sapo. **Terça:** disse “cuidado com as palavras”. Errei duas no ditado. Amanhã ele pode até falhar. Mas esses dois acertos eu já entendi: ou quem escreve conversa com as estrelas, ou anda me seguindo pela rua. Vou sair de chapéu.',
          source('Caderno de Briana, escrito para este livro.'),
        ],
        q: 'O raciocínio de Briana escorrega porque ela',
        right: [
          'vê duas saídas onde existem outras',
          'Pode ter sido coincidência, e a frase serve para qualquer tropeço. É um falso dilema.',
        ],
        wrong: [
          [
            'tira uma regra geral de poucos casos',
            'São só dois dias, mas ela mesma avisa que o horóscopo pode falhar no terceiro.',
          ],
          [
            'guarda só os casos que lhe dão razão',
            'Ela contou os dois dias que teve e não escondeu nenhum.',
          ],
          [
            'julga a ideia por quem a escreveu',
            'Ela desconfia de quem escreve, mas não usa isso para negar o que foi dito.',
          ],
          [
            'conclui o contrário do que anotou',
            'O sapo e o ditado combinam com as frases. O pulo vem depois, no “ou”.',
          ],
        ],
      },
      {
        text: [
          'Sou contra cachorro na feira, e tenho provas. Há um mês fico de guarda ao lado do pasteleiro, com este caderno. Se um cachorro rouba um pastel, anoto. Se passa reto, viro a cabeça, que não estou ali para perder tempo. Já são onze pastéis. Podem conferir a lista.',
          source('Fala de debate, escrita para este livro.'),
        ],
        q: 'Que escorregão há nessa fala?',
        right: [
          'Viés de confirmação',
          'Só entra no caderno o que combina com a ideia. Os cachorros honestos ficam de fora.',
        ],
        wrong: [
          [
            'Generalização apressada',
            'Um mês e onze casos não são pressa. O problema é o que ficou fora da lista.',
          ],
          ['Falso dilema', 'A fala não obriga ninguém a escolher entre duas saídas.'],
          ['Ataque pessoal', 'Os cachorros são acusados. De quem os defende, não se diz nada.'],
          [
            'Nenhum dos quatro',
            'A lista pode ser conferida e parece séria. Mas ela só olha para um lado.',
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
          '**Abril.** Os amarelos pintaram um pedaço de cada cor e pediram que todos voltassem às oito da noite. No escuro, o verde sumiu, e o amarelo ficou. “Ah”, disseram os verdes, e foram eles que compraram a tinta amarela. Mais café.',
          source('Atas de reunião escritas para este livro.'),
        ],
        q: 'Ao fim das duas reuniões, o que aconteceu com a divergência na rua?',
        right: [
          'Acabou, porque um lado convenceu o outro',
          'O “ah” dos verdes vale por um discurso. Eles viram a razão com os próprios olhos.',
        ],
        wrong: [
          [
            'Acabou, porque os dois lados cederam',
            'Os verdes compraram a tinta. Os amarelos ficaram com a cor que queriam.',
          ],
          [
            'Continuou, porque surgiu outro assunto',
            'Poderia surgir, com tanto café. As atas só falam da cor.',
          ],
          [
            'Cresceu, porque os lados não se ouviram',
            'Seria polarização. Os dois explicaram, e os dois voltaram às oito.',
          ],
          [
            'Cresceu, porque apareceu um terceiro lado',
            'Houve dois pedaços de muro, duas cores e dois lados.',
          ],
        ],
      },
      {
        text: [
          'Vizinhos do Calafate! Em novembro, quatro mangas caíram da nossa mangueira em cima de quatro carros. Eu vi as quatro. Uma delas ainda estava boa. Não dá mais para adiar: ou cortamos a árvore, ou andaremos todos de carro amassado. Trinta e uma pessoas já assinaram, e a mais velha plantou a mangueira.',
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
          'Recebemos a reclamação de que um suco de cupuaçu veio sem cupuaçu. A freguesa foi gentil e até estacionou bem a bicicleta. Na mesma tarde, tomamos um copo, e havia cupuaçu nele. Está provado, portanto, que nunca falta fruta em nossos sucos. Gerson, que tem 22 anos de liquidificador, lavou o copo.',
          source('Resposta de uma lanchonete, escrita para este livro.'),
        ],
        q: 'Para se defender da reclamação, a lanchonete usa principalmente',
        right: [
          'um único caso, como se valesse por todos',
          'Um copo com fruta virou “nunca falta”. É uma generalização apressada.',
        ],
        wrong: [
          [
            'um defeito da freguesa, como se fosse prova',
            'Ela é gentil e estaciona bem. A resposta não ataca ninguém.',
          ],
          [
            'duas saídas, como se não houvesse outras',
            'A resposta não oferece saída nenhuma. Dá o assunto por encerrado.',
          ],
          [
            'a fama de Gerson, como se fosse um fato',
            'Os 22 anos impressionam, mas ele só lavou o copo.',
          ],
          [
            'os casos favoráveis, como se fossem a maioria',
            'Para escolher entre os casos, seria preciso ter mais de um.',
          ],
        ],
      },
      {
        text: [
          'Outra festa na laje! Escutei tudo, da primeira música à última, e tocam bem. Às dez, subiu pela escada um bolo comprado no centro. Comprado! Eu, que moro embaixo, tenho padaria e sei a receita da minha avó! No mês passado foi igual: de mim, só pediram emprestado o prato.',
          source('Desabafo de Luciano, escrito para este livro.'),
        ],
        q: 'Que paráfrase faria Luciano responder “é isso”?',
        right: [
          'Você quer ser chamado para fazer o bolo',
          'Padaria embaixo, receita da avó, e só lhe pediram o prato: é disso que ele se queixa.',
        ],
        wrong: [
          [
            'Você quer ser avisado da festa na véspera',
            'Um aviso seria bom, mas não é a surpresa que o incomoda.',
          ],
          ['Você quer que a festa acabe mais cedo', 'Ele ouviu até a última música, e gostou.'],
          ['Você quer que a música toque mais baixo', 'A música recebeu um elogio. O bolo, não.'],
          [
            'Você quer que devolvam logo o seu prato',
            'O prato aparece no fim porque foi só o que lhe pediram.',
          ],
        ],
      },
      {
        text: [
          'Comprei doze pacotes de bolacha para a festa da rua. Ainda não abri nenhum, que a festa é no sábado. Mas reparei no vendedor: ele penteia o bigode para um lado só. Está claro que os doze pacotes estão murchos. Ou ele os troca até sexta, ou troca no sábado de manhã. Pode escolher.',
          source('Bilhete de Aurélia, escrito para este livro.'),
        ],
        q: 'Aurélia conclui que os doze pacotes estão murchos. Que escorregão há nessa conclusão?',
        right: ['Ataque pessoal', 'A única prova contra a bolacha é o bigode de quem a vendeu.'],
        wrong: [
          [
            'Falso dilema',
            'Os dois prazos vêm depois e tratam da troca. Não é assim que ela julga as bolachas.',
          ],
          [
            'Generalização apressada',
            'Seria, se ela abrisse um pacote murcho e condenasse os doze.',
          ],
          ['Viés de confirmação', 'Ela não escolheu entre os pacotes: não olhou nenhum.'],
          [
            'Nenhum dos quatro',
            'Os pacotes até podem estar murchos. Do bigode, porém, não se tira isso.',
          ],
        ],
      },
      {
        text: [
          '— Você quer a horta na frente da casa. É isso?',
          '— Isso. E você a quer nos fundos.',
          '— Isso. Dos lados é muro, e três pés de couve não se dividem.',
          '— Então, na frente.',
          '— Então, nos fundos.',
          '— Na frente, por favor.',
          '— Nos fundos, com todo o respeito.',
          source('Cena escrita para este livro.'),
        ],
        q: 'O que ainda falta a essa conversa?',
        right: [
          'Dar uma razão para o que se defende',
          'Por que na frente? Por que nos fundos? Ninguém disse, nem com todo o respeito.',
        ],
        wrong: [
          [
            'Falar da ideia, e não de quem a defende',
            'Só se fala da horta. Ninguém atacou ninguém.',
          ],
          [
            'Ver se existe uma saída além das duas',
            'Eles pensaram nos lados e em dividir a horta. Nem o muro nem a couve ajudaram.',
          ],
          [
            'Repetir a ideia do outro para conferi-la',
            'Foi assim que a conversa começou, e cada um recebeu o seu “isso”.',
          ],
          [
            'Ouvir o outro até o fim, sem interromper',
            'As falas são curtas, e cada uma chega inteira.',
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
          'Dizer a ideia dela e ouvir se é aquilo',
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
