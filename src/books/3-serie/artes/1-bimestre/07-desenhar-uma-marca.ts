/*
 * Assembles a chapter on designing a visual mark as one nested value and hands it to `topic`,
 * whose result is the default export. The helper calls sit inside the argument, so they run first,
 * when the module loads, and their results take their places among plain strings in array order.
 * That order carries the lesson: the reading defines síntese, diferença, símbolo, logotipo and
 * identidade visual, and the activities and quiz then lean on those words. No state is kept
 * between the parts, so they agree only through their wording, and a term or fact changed in one
 * has to be followed by hand into the others.
 */
import {
  callout,
  checklist,
  figure,
  heading,
  order,
  pictures,
  source,
  topic,
} from '#book/write.ts';
import { pairs } from './pieces.ts';

/**
 * Each quiz entry keeps `right` as a single pair of answer and explanation, while `wrong` is a
 * list of such pairs, and `text` is left out when the question stands alone. The brand irons
 * question is arithmetic: a grandchild is two generations down, so the iron needs the whole base
 * plus 1 + 1 = 2 differences. One stroke gives a child, three a great-grandchild, and a changed
 * circle or a lost stem rules the iron out even with two strokes. The figure's `alt` spells out
 * the same counts, so picture, `alt` and explanations must change together. The `order` items are
 * written in working sequence, from conversation to painted door.
 */
export default topic({
  id: 'c07',
  title: 'Desenhar uma Marca',
  skills: ['EM13LGG301', 'EM13LGG701'],

  reading: [
    'Primeiro vinha o cheiro de couro queimado. Depois, a opinião do boi, que se ouvia da outra fazenda.',
    'No sertão sem cercas, o gado de todo mundo pastava misturado. Para saber de quem era cada bicho, marcava-se o couro com um **ferro** em brasa, que tinha na ponta um desenho. Esse desenho levava uma vida dura. O ferreiro precisava conseguir dobrá-lo. O boi se mexia na hora errada. O pelo crescia por cima. E um vaqueiro, de longe, a cavalo e contra o sol, devia bater o olho e dizer: “É de Belarmina.”',
    'Flor, sombra e três cores não sobreviveriam a uma tarde dessas. Sobrevivia uma curva, uma haste, um gancho. O boi de hoje muitas vezes usa brinco, e agradece, mas a lição ficou: uma **marca** é o que sobra quando se tira tudo o que dá para tirar.',

    heading('Até onde vai a borracha'),
    figure('07-garca.svg', {
      alt: 'Quatro quadros com a mesma garça. No primeiro, ela está num rio, com penas, sol, plantas e um peixe. No segundo, só a garça, em contorno. No terceiro, a silhueta preta. No quarto, dois riscos grossos: um faz bico, pescoço e corpo, e o outro faz a perna.',
      caption: 'Cubra os três primeiros quadros com a mão. Ainda é uma garça?',
    }),
    'No quarto quadro há dois riscos. Apague a perna: continua ave, talvez um cisne. Endireite o pescoço: virou um cano. Quem desenha uma marca procura justamente esse risco que não pode sair. Chama-se **síntese**, e dá mais trabalho do que desenhar pena por pena.',

    heading('Família de ferro'),
    'Os ferros também tinham parentes. Quando um filho começava o seu próprio rebanho, copiava o desenho da família e punha nele um risco a mais, a **diferença**.',
    figure('07-ferros.svg', {
      alt: 'Três pedaços de couro marcados. O da avó tem uma meia-lua sobre uma haste. O da filha tem o mesmo desenho e um pé, em vermelho. O do neto tem tudo isso e mais um risco no meio da haste, também vermelho.',
      caption: 'Ferros inventados para este livro. Em vermelho, as diferenças.',
    }),
    'O escritor Ariano Suassuna, do *Auto da Compadecida*, passou anos olhando para esses riscos. Em 1974 publicou *Ferros do Cariri: uma heráldica sertaneja*. **Heráldica** é a arte dos brasões, os escudos das famílias nobres. Ele viu brasões no couro dos bois, e a nobreza andava de chinelo. O Cariri dele fica na Paraíba. O de Juazeiro do Norte, no Ceará, tem o mesmo nome e não empresta.',
    'No Juruá, quem viajava marcada era a borracha. Descia o rio em bolas, muitas vezes amarradas umas às outras, como uma jangada, e cada uma trazia o sinal do dono. Se a corda arrebentasse, a marca seguia nadando, à procura de alguém que soubesse ler.',
    pictures('Veja ferros de verdade', 'ferros de marcar gado sertão heráldica Suassuna'),

    heading('Uma lata de sardinha'),
    'Nos anos 1950, o paulista Alexandre Wollner voltou de uma escola de design na Alemanha e ajudou a fundar a profissão no Brasil. Um dos seus trabalhos foi parar em latas de sardinha, que andam empilhadas, molhadas e de cabeça para baixo. Wollner media tudo com régua e compasso. Marca, para ele, não era enfeite, e sim a primeira peça de um sistema.',
    'O sistema tem nomes. O desenho é o **símbolo**. O nome escrito sempre com as mesmas letras é o **logotipo**, ou logo. Somados às cores, aos papéis e à placa da porta, formam a **identidade visual**. Funciona como nos ferros: quem vê uma peça reconhece a família.',
    callout(
      'Sete, cinco, três',
      'Desenhe em um minuto uma coisa de que você gosta, com todos os detalhes. Ponha outra folha por cima, contra a luz, e refaça a coisa com sete riscos. Depois, com cinco. Depois, com três. Em algum momento ela deixa de ser ela. Volte um passo: ali está a sua marca.',
    ),
  ],

  activities: [
    order('marca', {
      title: 'Da conversa à marca',
      form: 'numbers',
      items: [
        'Conversar com quem vai usar a marca.',
        'Escolher a única coisa que ela precisa dizer.',
        'Encher uma folha de rabiscos pequenos.',
        'Apagar o que sobra no melhor deles.',
        'Testar o resultado: miúdo, borrado, de longe.',
        'Pintar a marca aprovada na porta.',
      ],
    }),
    pairs('matchGame07', 'Quem é quem na família', [
      ['Símbolo', 'O desenho que dispensa o nome'],
      ['Logotipo', 'O nome que tem letra própria'],
      ['Identidade visual', 'Tudo o que se reconhece como parente'],
      ['Diferença', 'O risco que o filho acrescenta'],
    ]),
    checklist('prova', {
      title: 'A prova da marca',
      instruction:
        'Desenhe a sua marca com lápis preto e submeta a coitada a tudo isto. Marque o que ela aguentou.',
      items: [
        'Coube na unha do polegar, e ainda se entendia.',
        'Foi reconhecida do outro lado da sala.',
        'Continuou de pé sem nenhuma cor.',
        'Sobreviveu a um dedo molhado por cima.',
        'Alguém a viu uma vez e a desenhou de memória.',
        'Virada de ponta-cabeça, não disse nada constrangedor.',
      ],
      mascot: false,
      words: {
        count: '{ticked} de {total} provas vencidas',
        done: '🔥 Essa já pode ir para o ferro. O boi prefere a porta.',
      },
    }),
  ],

  questions: [
    {
      ask: 'Escolha um lugar ou grupo de que você faz parte. Se só pudesse dizer uma coisa sobre ele, qual seria?',
      hint: 'Escreva dez palavras e risque sete. Para um time que perde sempre e nunca falta, sobrariam talvez “teimosia”, “sábado” e “lama”. Qual das três ninguém mais poderia usar? É ela que vai virar desenho. Se nenhuma servir, pergunte a alguém de fora o que lhe vem à cabeça quando pensa em vocês.',
    },
    {
      ask: 'Invente o ferro da sua família ou de uma família de personagens. Que diferença cada geração acrescentaria?',
      hint: 'A base deve caber em três riscos, porque ela só vai crescer. Pense no que cada pessoa trouxe de novo: numa família de músicos, a tia que largou a rabeca pela bateria merece um risco bem no meio. Depois de quantas gerações o desenho ficaria pesado demais? O que fariam então?',
    },
    {
      ask: 'Uma marca famosa pode ser reconhecida até por quem ainda não lê. Isso é bom para quem?',
      hint: 'Lembre-se da última vez em que uma criança pediu alguma coisa pela cor da embalagem. Faça duas colunas, a do que ela ganha e a do que a empresa ganha. Numa placa de “cuidado, fundo”, com uma figura que afunda, as colunas mudam bastante. O que separa os dois casos: o desenho ou o motivo?',
    },
  ],

  curiosities: [
    'Na Idade Média, cada pedreiro de catedral gravava um sinal nas suas pedras, para receber pelo serviço. Algumas contas estão na parede até hoje. ⛪',
    'Na Roma antiga se carimbava o pão. Em Herculano, vizinha de Pompeia, acharam um com o carimbo inteiro, queimado pelo vulcão. Passou um pouquinho do ponto. 🍞',
    'No Japão, muitas famílias têm um brasão redondo, o mon, quase sempre com uma planta ou um bicho. Cabe num botão. 🌸',
    'Na Idade Média, um selo de cera valia mais do que uma assinatura. Havia rei que mandava muito e escrevia pouco. 👑',
  ],

  quiz: {
    id: 'q07',
    questions: [
      {
        text: [
          'Auxiliadora, o círculo com os dois tracinhos ficou uma beleza. Na tampa do pote ele encolhe e continua firme. Em amarelo eu gosto mais, só que até no carimbo preto da prefeitura ele faz boa figura. Levei à feira e perguntei a nove fregueses o que eu vendia. Cinco disseram relógio. Três disseram pneu. O último disse mel, e é meu cunhado.',
          source('Mensagem escrita para este livro.'),
        ],
        q: 'O defeito dessa marca é que ela',
        right: [
          'não combina com o produto',
          'Tirou-se tanto que o mel foi junto. Só a família ainda o enxerga.',
        ],
        wrong: [
          ['desaparece em tamanho pequeno', 'Na tampa do pote, ela encolheu e aguentou.'],
          ['depende da cor amarela', 'O amarelo é um gosto do dono. O carimbo preto também serve.'],
          ['tem detalhes em excesso', 'São um círculo e dois traços. Talvez falte um terceiro.'],
          [
            'copia a marca de um vizinho',
            'Os fregueses pensaram em relógio e pneu, e não em outra barraca.',
          ],
        ],
      },
      {
        text: [
          figure('07-quiz-ferros.svg', {
            alt: 'O ferro da avó é um círculo sobre uma haste. Embaixo há cinco ferros. Acácio: círculo, haste e um risco no pé. Ozana: círculo, haste e três riscos. Eneida: meia-lua, haste e dois riscos. Arlindo: círculo e dois riscos, sem haste. Elenita: círculo, haste e dois riscos.',
          }),
          source('Ferros inventados para este livro.'),
        ],
        q: 'Cada geração copia o ferro inteiro e acrescenta uma diferença. Qual destes pode ser o ferro de um neto ou de uma neta dessa avó?',
        right: [
          'O de Elenita',
          'O círculo e a haste estão lá, com duas diferenças: uma da geração do meio e outra dela.',
        ],
        wrong: [
          ['O de Acácio', 'Uma diferença só: é da geração dos filhos.'],
          ['O de Ozana', 'Conte os riscos novos. Com três, já se trata da bisneta.'],
          ['O de Eneida', 'Há duas diferenças, mas em cima de uma meia-lua. É outra família.'],
          ['O de Arlindo', 'Ele tem os dois riscos e perdeu a haste, que devia ter sido copiada.'],
        ],
      },
      {
        q: 'Na parede da padaria há uma espiga pintada. Na sacola vai só o nome dela, sempre com o mesmo “P” de rabo comprido. Esse nome desenhado é',
        right: ['um logotipo', 'É o nome com letra própria. A espiga faz o outro serviço.'],
        wrong: [
          ['um símbolo', 'Esse é o papel da espiga, que dispensa o nome.'],
          ['um brasão', 'O brasão é o escudo de uma família, e quase nunca precisa de letra.'],
          [
            'uma identidade visual',
            'Ela é o conjunto: espiga, nome, cores, sacola e placa. Aqui se trata de uma peça.',
          ],
          ['uma diferença', 'Assim se chama o risco que um filho punha no ferro dos pais.'],
        ],
      },
      {
        text: [
          'Discutiu-se a marca da casa de farinha. Gercimar propôs o rio, que passa na porta. Carmélia quis mãos dadas, e lhe perguntaram quem ia torrar a massa. Lembrou-se o retrato da fundadora, e todos tiraram o chapéu. Nisso entrou Ubirajara, com o rodo do forno na mão, e pediu que andassem depressa, porque estava queimando. Ficou o rodo.',
          source('Ata escrita para este livro.'),
        ],
        q: 'A marca escolhida apresenta a casa de farinha por meio',
        right: [
          'do trabalho',
          'O rodo mexe a farinha no forno. Ele ganhou a discussão por estar em uso.',
        ],
        wrong: [
          ['do lugar', 'Era a proposta de Gercimar, com o rio.'],
          ['da união', 'As mãos dadas foram sugeridas, e o forno não pode esperar por elas.'],
          [
            'da tradição',
            'A fundadora mereceu o chapéu na mão. Na marca, entrou a ferramenta de hoje.',
          ],
          ['da qualidade', 'Ninguém falou do sabor, e a farinha estava quase queimando.'],
        ],
      },
      {
        text: [
          '**Segunda.** A carvão, num saco de estopa. Parece uma batata.',
          '**Terça.** A giz, na pedra do porto. Durou até a primeira canoa.',
          '**Quarta.** Pedi à vizinha que olhasse da outra margem. Ela me acenou de volta.',
          '**Quinta.** Do tamanho de um grão de milho. Aí, sim: um peixe!',
          source('Diário escrito para este livro.'),
        ],
        q: 'Em que etapa está a marca desse diário?',
        right: [
          'Nos testes',
          'Pano áspero, água, distância e miniatura: cada dia é uma prova para o mesmo peixe.',
        ],
        wrong: [
          ['Na conversa', 'A vizinha participa, coitada, mas como medidora de distância.'],
          ['Nos rabiscos', 'Carvão e giz enganam. O desenho já existe e só muda de lugar.'],
          ['Na síntese', 'Não se apagou nem um risco. O peixe apenas encolheu.'],
          ['Na pintura da porta', 'Com cara de batata, ele ainda não chegou lá.'],
        ],
      },
    ],
  },
});
