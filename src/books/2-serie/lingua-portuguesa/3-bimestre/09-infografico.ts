/*
 * Builds one lesson on reading and drawing infographics and exports it as the value returned by a
 * single topic call made when the module loads. The reading goes from a measured number to its
 * drawing, then to the forms an infographic can take and to how an axis can mislead; the
 * activities and open questions reuse those same cases. The id 't9' is repeated as first argument
 * to the activity helpers, and the quiz has its own id. Figures are named by SVG file and carry an
 * alt text that spells out the data a question depends on.
 */
import { callout, figure, heading, source, steps, table, topic } from '#book/write.ts';
import { complete, pairs, reread, statements } from './pieces.ts';

/**
 * Drawings, alt texts and remarks share numbers and must agree. The broom gives 3,2 km × 200 days
 * = 640. With the axis at 38, 40 and 44 stand 2 and 6 units high, hence “triplicou”, though the
 * real rise is a tenth. The stairs give 84 × 5 = 420, and 420 / 60 = 7 towers. For the catraia, 20
 * crossings in 4 then 5 hours are 12 then 15 minutes each, while 400 / 200 and 800 / 400 both keep
 * the fare at 2 reais. In the picolé item, yellow must change flavour between the two legends, or
 * cajá would win on both days.
 */
export default topic({
  id: 't9',
  title: 'Ver antes de ler',
  skills: ['EM13LP38'],

  reading: [
    'Durante uma semana, Abigail andou atrás da vassoura de dona Ercília com uma trena. Corredor, pátio, escada, corredor outra vez. Deu 3,2 quilômetros por dia. Em duzentos dias de aula, 640.',
    '“É muito?”, perguntou Hortência. Ninguém sabia. Abigail foi desenhar.',
    figure('09-vassoura.svg', {
      alt: 'O título é “A vassoura de dona Ercília”. Embaixo, em letras enormes, 640 km num ano de aulas. Uma estrada liga Cruzeiro do Sul a Rio Branco, e a vassoura está quase na chegada. No rodapé, a fonte: a trena de Abigail.',
      caption: 'Quem já fez essa viagem de ônibus sentiu nas costas.',
    }),
    'É um **infográfico**: número, palavra e desenho se juntam para que se entenda num relance. O maior se vê primeiro, e a isso se chama **hierarquia visual**. Se há cores ou sinais, a **legenda** os traduz, e cada cor guarda o mesmo sentido até o fim. No rodapé, em letra pequena e indispensável, fica a **fonte dos dados**.',

    heading('Quatro formas'),
    table(
      ['Forma', 'Responde a'],
      ['**Número em destaque**', 'Qual é o dado que vale a página?'],
      ['**Comparação**', 'Quem tem mais? Quanto mais?'],
      ['**Linha do tempo**', 'O que veio antes?'],
      ['**Processo**', 'Como se faz, passo a passo?'],
    ),
    'O **mapa**, velho conhecido, responde a “onde?” e gosta de companhia. O desenho de Abigail junta três dessas formas: ache-as.',

    heading('O chão que subiu'),
    figure('09-eixo.svg', {
      alt: 'Dois gráficos com os mesmos números: 40 em março e 44 em abril. No da esquerda, o eixo começa em 0, e as colunas são quase iguais. No da direita, o eixo começa em 38, e a coluna de abril é três vezes mais alta.',
      caption: 'Livros emprestados. Em qual dos dois a leitura virou febre?',
    }),
    'Nenhum número está errado. Mas, à direita, o eixo começa em 38, e o olho lê “triplicou”. Antes de acreditar numa coluna, olhe para os pés dela.',
    callout(
      'Três segundos',
      'Mostre um infográfico a alguém, conte até três e esconda-o. O que a pessoa lembrar é o que ele diz.',
    ),
    'Dona Ercília mandou emoldurar o dela. Agora varre também embaixo.',
  ],

  activities: [
    reread(
      't9',
      ['t9', 'Quatro formas'],
      ['t9', 'O chão que subiu'],
      ['t2', 'O que ficou de fora'],
    ),
    statements(
      't9',
      [
        'Quanto mais números couberem num infográfico, mais ele informa.',
        false,
        'O de Abigail tem um número e uma estrada. Com doze números, ninguém veria a estrada.',
      ],
      [
        'Se os números de um gráfico estão certos, o desenho também está.',
        false,
        'Quarenta e quarenta e quatro estavam certos. O chão do gráfico é que tinha subido.',
      ],
      [
        'Uma comparação com algo conhecido pode dizer mais do que o número exato.',
        true,
        'Pouca gente sente o que são 640 quilômetros. Aquela estrada, muita gente sente.',
      ],
      [
        'A letra miúda do rodapé pode decidir se o número grande merece confiança.',
        true,
        'Ali está a fonte. Uma trena e uma semana de trabalho são uma boa resposta.',
      ],
      [
        'Para ensinar alguém a fazer beiju, a melhor forma é a comparação.',
        false,
        'Quem vai fazer precisa da ordem dos passos: é um processo. Comparar, a gente compara comendo.',
      ],
    ),
    pairs(
      't9',
      ['Linha do tempo', 'O que veio antes'],
      ['Processo', 'Como se faz'],
      ['Legenda', 'Traduz cores e sinais'],
      ['Hierarquia visual', 'O maior é visto primeiro'],
    ),
    complete(
      't9',
      ['Quem explica ao leitor o que o azul quer dizer é a ___.', 'legenda'],
      ['No rodapé do infográfico, procure a ___ dos dados.', 'fonte', 'origem'],
    ),
  ],

  questions: [
    {
      ask: 'Meça com o corpo algo que você repete: passos, palmos, idas ao filtro. Some uma semana e compare com uma coisa que todos conhecem.',
      hint: 'Nivaldo sobe 84 degraus por dia, cinco dias por semana: 420. Para a torre da igreja, são 60. Ele sobe, portanto, sete torres por semana e não vê sino nenhum. Antes da conta, faça uma lista do que a sua rua inteira já viu e sabe o tamanho.',
    },
    {
      ask: 'Desenhe duas vezes os mesmos números, 50 e 55: uma para assustar, outra para acalmar. Que aviso você poria junto da primeira?',
      hint: 'Com 90 e 99 laranjas, Penha fez uma coluna que quase furou o papel e outra que parecia gêmea da vizinha. Ela só tinha mudado o número ao pé do eixo. Comece por aí. O aviso pode ser curto, mas precisa caber ao lado do desenho, e não atrás dele.',
    },
  ],

  quiz: {
    id: 'qzT9',
    key: 'BECADEACDB',
    label: 'Infográfico',
    questions: [
      {
        text: [
          'Perguntam-me como se escreve um obituário. Fiz isso de 1969 a 2000, e numa noite de chuva fiz quatro. Primeiro, confirmo se a pessoa morreu, o que evita constrangimentos. Depois, ligo para a irmã. Com o caderno cheio, procuro o riso: toda família tem um. Só então me sento. Ponham isso num desenho, para o rapaz que ficou na minha mesa. *Venâncio*',
          source('Carta de Recife, escrita para este livro.'),
        ],
        q: 'Que forma de infográfico serve melhor ao pedido de Venâncio?',
        right: [
          'Processo',
          'O rapaz precisa saber o que fazer e em que ordem. A cadeira é o último passo.',
        ],
        wrong: [
          [
            'Linha do tempo',
            'Há datas na carta. Elas contam a vida de Venâncio, e não o trabalho do rapaz.',
          ],
          ['Comparação', 'Não se medem duas coisas. O rapaz já vai ser comparado o suficiente.'],
          ['Número em destaque', 'Quatro numa noite impressiona. Não ensina o quinto.'],
          ['Mapa', 'De Recife, a carta só traz o carimbo.'],
        ],
      },
      {
        text: [
          'Das oito às onze, a minha tia vende livros à sombra do mercado. Ao meio-dia a sombra muda de passeio, e ela vai atrás, com trezentos livros e um banco. Às quatro já está para lá da paragem do machimbombo. Os fregueses sabem as horas de cor e, mesmo assim, dão voltas ao quarteirão. Façam-me um desenho para eles. *Anifa*',
          source('Mensagem de Maputo, escrita para este livro. Machimbombo é o ônibus.'),
        ],
        q: 'A forma que mais ajudaria os fregueses é',
        right: ['um mapa', 'As horas eles sabem. Andam às voltas porque não sabem onde.'],
        wrong: [
          ['uma linha do tempo', 'Ela mostraria as horas, que todos já têm de cor.'],
          ['um número em destaque', 'Os trezentos livros são bonitos, se alguém os achar.'],
          ['uma comparação', 'Entre as três sombras, não se procura a melhor.'],
          ['um processo', 'Ninguém quer aprender a mudar de sombra com um banco às costas.'],
        ],
      },
      {
        text: [
          figure('09-quiz-gelo.svg', {
            alt: 'Gráfico de colunas com o título “Gelo vendido no porto em 2025”. As azuis são da manhã; as amarelas, da tarde. Março: 30 e 20. Junho: 45 e 25. Setembro: 60 e 40. Embaixo, lê-se “Fonte: fábrica de gelo do porto”.',
            caption: 'Infográfico inventado.',
          }),
        ],
        q: 'O que falta a esse infográfico?',
        right: [
          'A unidade',
          'Trinta o quê? Pedras, caixas, toneladas? Com pedras, é uma geladeira. Com toneladas, é uma indústria.',
        ],
        wrong: [
          ['O título', 'Está no alto, e diz o quê e onde.'],
          ['A data', 'O ano vem no título, e os meses, embaixo das colunas.'],
          ['A legenda', 'São os dois quadradinhos: manhã e tarde.'],
          ['A fonte', 'É a própria fábrica, no rodapé.'],
        ],
      },
      {
        text: [
          figure('09-quiz-socios.svg', {
            alt: 'Gráfico “Sócios da biblioteca”, com o eixo a partir do zero. Colunas verdes: 18 em 2022, 20 em 2023, 19 em 2024 e 21 em 2025. A última coluna é mais de três vezes mais larga do que as outras.',
            caption: 'Infográfico inventado.',
          }),
        ],
        q: 'Olhado de longe, o gráfico faz parecer que a biblioteca encheu em 2025. O que engana o olho?',
        right: [
          'A largura da coluna',
          'De 19 para 21, entraram dois sócios. A tinta verde entrou às latas.',
        ],
        wrong: [
          ['O começo do eixo', 'Ele parte do zero, como convém.'],
          ['A ordem dos anos', 'De 2022 a 2025, cada um no seu lugar.'],
          ['A mistura de cores', 'São todas verdes. Uma só tem mais verde.'],
          ['A falta de um ano', 'Estão todos ali. O último é que pôs os cotovelos na mesa.'],
        ],
      },
      {
        text: [
          figure('09-quiz-sabores.svg', {
            alt: 'Dois gráficos de picolés vendidos, cada um com a sua legenda. Sábado: amarelo, cajá; preto, açaí; vermelho, milho; branco, coco; listrado, uva. Domingo: preto, açaí; amarelo, milho; listrado, uva; vermelho, cajá; branco, coco. Nos dois dias, a coluna mais alta é a amarela, e a segunda é a listrada no sábado e a preta no domingo.',
            caption: 'Picolés vendidos num fim de semana inventado.',
          }),
        ],
        q: 'Qual foi o sabor mais vendido no domingo?',
        right: [
          'Milho',
          'De um dia para o outro, o amarelo trocou de dono. Uma cor devia guardar o seu sentido até o fim.',
        ],
        wrong: [
          ['Cajá', 'Era o amarelo de sábado. No domingo, ele ficou vermelho e vendeu pouco.'],
          ['Açaí', 'É o preto nos dois dias. Subiu bastante e parou no segundo lugar.'],
          ['Coco', 'É o branco nos dois dias: subiu, e ficou em terceiro.'],
          ['Uva', 'Foi o segundo no sábado. No domingo, quase ninguém quis.'],
        ],
      },
      {
        text: [
          table(
            ['Uma catraia do Juruá, por dia', '2015', '2025'],
            ['Travessias', '20', '20'],
            ['Horas navegando', '4', '5'],
            ['Passageiros', '200', '400'],
            ['Dinheiro recebido', 'R$ 400', 'R$ 800'],
            ['Baldes de água tirados', '6', '2'],
          ),
          source('Números inventados.'),
        ],
        q: 'O que a tabela permite concluir sobre a catraia?',
        right: [
          'Cada travessia ficou mais demorada',
          'As mesmas vinte viagens, que cabiam em quatro horas, agora pedem cinco.',
        ],
        wrong: [
          [
            'Cada passagem ficou mais cara',
            'O dinheiro dobrou, e os passageiros também. Continua a dois reais.',
          ],
          ['Cada viagem leva menos gente', 'Eram dez pessoas por vez. Hoje são vinte.'],
          ['O barco atravessa mais vezes', 'São vinte travessias nos dois anos.'],
          ['O casco passou a vazar mais', 'De seis baldes para dois: alguém achou o furo.'],
        ],
      },
      {
        text: [
          '— Faça o cartaz grande, que vai para a beira da estrada. Ali ninguém para.',
          '— E o que eu ponho maior?',
          '— A cidade inteira sabe que sábado, às oito, tem baile no clube, a cinco reais. Faz dez anos.',
          '— E faz dez anos que é o Eustáquio na sanfona.',
          '— Pois é. Neste sábado, ele vai dançar.',
          source('Conversa escrita para este livro.'),
        ],
        q: 'No cartaz, a hierarquia visual deve dar o maior tamanho',
        right: [
          'a quem vai tocar',
          'Dia, hora, lugar e preço a cidade recita. A novidade é que o sanfoneiro está na pista.',
        ],
        wrong: [
          ['ao dia do baile', 'É sábado há dez anos.'],
          ['à hora do começo', 'Às oito, como todos sabem, e às oito e meia, como todos fazem.'],
          ['ao nome do clube', 'O baile nunca foi em outro lugar.'],
          ['ao preço da entrada', 'Cinco reais é ótimo, e é velho.'],
        ],
      },
      {
        text: [
          '**Da roça ao saco: a farinha em seis passos**',
          steps(
            'Tire a mandioca da terra e deixe-a branca, sem a casca.',
            'Passe-a no caititu, até virar massa.',
            'Aperte a massa até que pare de pingar.',
            'Desmanche os blocos com as mãos.',
            'Separe na malha os pedaços grossos.',
            'Guarde em saco fechado, longe da chuva.',
          ),
          source('Infográfico inventado. Caititu é o ralador das casas de farinha.'),
        ],
        q: 'Que etapa ficou fora desse infográfico?',
        right: [
          'Torrar',
          'A massa foi úmida para o saco. Sem o forno, não há farinha: há bolor na quarta-feira.',
        ],
        wrong: [
          ['Descascar', 'Está no primeiro passo, quando a mandioca fica branca.'],
          ['Ralar', 'É o trabalho do caititu.'],
          ['Prensar', 'Apertar até que pare de pingar é isso mesmo.'],
          ['Peneirar', 'É o que faz a malha do quinto passo.'],
        ],
      },
      {
        text: [
          '**No cartaz:** 98% chegam na hora com a Viação Rosalvo!',
          '**Em letra miúda:** Pesquisa com 600 passageiros da linha 4, nos dois terminais, paga pela empresa. Pergunta: “Você chegou na hora?”',
          '**No ponto de ônibus:** “Eu respondi a essa pesquisa”, disse Edna, ajeitando a neta no colo. “Foi no meu primeiro emprego.”',
          source('Cartaz e conversa inventados.'),
        ],
        q: 'O cartaz deixa de dizer, e a fala de Edna revela,',
        right: [
          'quando a pesquisa foi feita',
          'Do primeiro emprego à neta passaram muitos ônibus. Talvez nem seja mais o mesmo motor.',
        ],
        wrong: [
          ['quantas pessoas responderam', 'Foram 600, e Edna era uma delas.'],
          ['quem pagou pela pesquisa', 'A empresa confessa, em letra pequena.'],
          ['onde os passageiros foram ouvidos', 'Nos dois terminais da linha 4.'],
          ['o que se perguntou a eles', 'A pergunta está lá, entre aspas.'],
        ],
      },
      {
        text: [
          'No alto, em letras grandes: “Quem dorme mais, o gato ou o cachorro?”. Abaixo, três desenhos: uma rede, um sofá, um tapete. Sobre a rede, 31 bolinhas pretas e 4 brancas. No sofá e no tapete, quase só brancas. Ao lado: “preta, gato; branca, cachorro; cada bolinha, um animal”. No rodapé: “Visita a 80 casas, maio”.',
          source('Descrição de um infográfico inventado, feita para quem não pode vê-lo.'),
        ],
        q: 'O que precisa ser corrigido nesse infográfico?',
        right: [
          'O título',
          'Ele promete quanto dormem. O desenho conta onde. E a rede, já se vê, tem dono.',
        ],
        wrong: [
          ['A legenda', 'Preta, gato; branca, cachorro: não sobra dúvida.'],
          ['A escala', 'Uma bolinha por animal. Mais simples, só o animal.'],
          ['A fonte', 'Oitenta casas visitadas em maio. Alguém fez carinho em muita gente.'],
          ['A forma', 'É uma comparação, e funciona: as pretas se juntam todas na rede.'],
        ],
      },
    ],
  },
});
