/*
 * Builds one school topic on deforestation and protected areas as a single object literal, handed
 * to topic() and exported as the module's default. Helper calls such as barChart, table and
 * statements run while the arrays are being filled, so their results sit between plain strings,
 * and array order is the order of the lesson. No state is kept between calls; everything is
 * evaluated once, on import. The sections lean on one another in wording: activities and quiz
 * explanations reuse terms, figures and table rows introduced in the reading, so a change there
 * has to be followed through the later sections.
 */
import { barChart, figure, heading, source, table, topic } from '#book/write.ts';
import { statements } from './pieces.ts';

/**
 * The id 'c08' is typed three times, here and in the barChart and statements calls, not derived.
 * Each statements row is claim, truth value, explanation; in the quiz, right pairs the answer with
 * its explanation, while each wrong entry is a one-element array. Explanations quote data: the
 * claim that deforestation fell and rose again sends readers to the 2012 and 2021 bars, values 5
 * and 13. In the Serra Mansa table, alerts drop from 84 to 41 while the minimum clearing rises
 * from 1 to 3 hectares, so clearings of 1 or 2 stop counting; altering either row breaks that
 * answer.
 */
export default topic({
  id: 'c08',
  title: 'Territórios, áreas protegidas e desmatamento',
  skills: ['CHSOA1C2'],

  reading: [
    'Terezinha aumenta a imagem do satélite até ela virar quadradinhos. Cada um mostra um pedaço de chão com trinta metros de lado: uma casa, o quintal e o cachorro. Verde-escuro é mata. Cor-de-rosa é terra nua.',
    'Na semana passada, a linha 14 era toda verde. Hoje tem seis quadradinhos cor-de-rosa em fila, e ninguém ouviu cair uma árvore.',
    'O Inpe, instituto brasileiro de pesquisas espaciais, faz dois trabalhos com imagens assim. O **Deter** é a campainha: manda **alertas** quase todos os dias, para que a fiscalização chegue a tempo. O **Prodes** é o boletim: mede uma vez por ano, desde 1988, a floresta que sumiu.',
    'Sumir de vez é o **corte raso**. Há uma perda mais discreta, a **degradação**: fogo e madeireiros levam o melhor, e a mata fica de pé e oca, como uma casa sem os móveis.',
    barChart('c08', {
      title: 'Quanta floresta sumiu em um ano?',
      unit: 'mil km²',
      bars: [
        {
          label: '2004',
          value: 28,
          text: 'Uma área do tamanho de Alagoas. Foi o ano em que os alertas do Deter começaram.',
        },
        {
          label: '2012',
          value: 5,
          text: 'Houve multas, crédito negado a quem desmatava, novas áreas protegidas e compradores que recusavam soja de derrubada.',
        },
        {
          label: '2021',
          value: 13,
          text: 'A fiscalização tinha enfraquecido, e muita gente apostou que a terra invadida acabaria legalizada.',
        },
      ],
      source: 'Prodes/Inpe, corte raso na Amazônia Legal. Valores arredondados.',
    }),
    'As três barras desmentem duas frases de uma vez: “isso não tem jeito” e “isso já se resolveu”.',

    heading('O desmatamento tem endereço'),
    figure('08-espinha.svg', {
      alt: 'Três vistas de cima do mesmo lugar. No ano 1, uma estrada corta a floresta, com duas clareiras. No ano 5, saem dela ramais curtos, com pastos. No ano 10, os ramais e os pastos tomaram quase tudo. À direita, uma linha vermelha tracejada: além dela, a floresta continua inteira nas três vistas.',
      caption: 'O que a linha vermelha tem que a floresta da esquerda não tinha?',
    }),
    'Ele costuma morar perto de uma estrada. Dela saem ramais, e dos ramais, lotes. Visto de cima, o desenho se chama **espinha de peixe**. Primeiro vai embora a madeira de valor. Depois vêm o fogo, o capim e o boi, que serve também para fingir que a terra tem dono. A maior parte do que se derrubou na Amazônia virou pasto.',
    'Cada ramal abre duas beiradas. Por elas entram sol, vento e fogo, e as árvores da margem adoecem. É o **efeito de borda**: o corte estraga mais do que a sua largura.',

    heading('A linha vermelha'),
    'Ela marca uma área protegida. Pode ser uma terra indígena, assunto do ano passado, ou uma **unidade de conservação**. A lei 9.985, de 2000, criou dois grupos. Na **proteção integral**, visita-se ou se estuda a natureza, sem tirar nada. No **uso sustentável**, tira-se com regra.',
    table(
      ['Unidade', 'Grupo', 'Quem usa'],
      ['Estação ecológica', 'integral', 'quem pesquisa'],
      ['Parque', 'integral', 'quem pesquisa e quem passeia'],
      ['Reserva extrativista', 'sustentável', 'famílias que vivem da coleta e da pesca'],
      ['Floresta nacional', 'sustentável', 'também empresas, que cortam madeira em rodízio'],
      ['Área de proteção ambiental', 'sustentável', 'todos: há fazendas e cidades dentro'],
    ),
    'Várias áreas vizinhas formam um **mosaico**, como na Terra do Meio, perto de Altamira. Na nossa viagem, um afluente do Purus leva ao Parque Estadual Chandless, de 2004.',
    'Para quem vive ali, a área é mais do que um nome na lei. É um **território**: o chão de que um grupo precisa para morar, colher, festejar e lembrar. Um decreto de 2007 reconhece esse vínculo até onde as famílias só aparecem numa época do ano.',
    'Fora das áreas protegidas também há limite: a propriedade tem **função socioambiental**, e o dono deve produzir sem acabar com a água e a mata de que os outros precisam.',
    'Nenhuma linha segura um trator. Quem segura é gente: moradores, fiscais, juízes e, às vezes, alguém que conta quadradinhos.',
  ],

  activities: [
    statements(
      'c08',
      'Visto de cima, visto de perto',
      [
        'Uma mata degradada pode continuar verde na fotografia.',
        true,
        'O que falta está por dentro: as árvores grandes, a sombra, os bichos.',
      ],
      [
        'Famílias moram e trabalham dentro de uma reserva extrativista.',
        true,
        'Foi para elas que esse tipo de reserva se criou.',
      ],
      [
        'O Deter é a medida certa para comparar um ano com outro.',
        false,
        'Ele é a campainha. Quem soma o ano inteiro é o Prodes.',
      ],
      [
        'Uma estrada derruba floresta a quilômetros do asfalto.',
        true,
        'Os ramais levam a motosserra para dentro, um depois do outro.',
      ],
      [
        'A madeira de uma floresta nacional não pode ser vendida.',
        false,
        'Pode, se há um plano: um setor trabalha enquanto os outros descansam.',
      ],
      [
        'A maior parte da área desmatada da Amazônia virou lavoura de soja.',
        false,
        'Virou pasto. A soja vem bem atrás e, muitas vezes, chega depois do boi.',
      ],
      [
        'Uma mata comprida e estreita sofre mais com a borda do que uma redonda do mesmo tamanho.',
        true,
        'A estreita é quase toda beirada. A redonda guarda um miolo.',
      ],
      [
        'O desmatamento da Amazônia já caiu muito e voltou a subir.',
        true,
        'Compare as barras de 2012 e 2021. O que desce pode subir, e o contrário também.',
      ],
      [
        'A mata de uma fazenda particular fica fora das leis ambientais.',
        false,
        'O rio que passa por ela continua depois da cerca, e a lei também.',
      ],
      [
        'Uma cidade pode ficar dentro de uma unidade de conservação.',
        true,
        'É o caso de algumas áreas de proteção ambiental. A cidade fica, com regras.',
      ],
    ),
  ],

  questions: [
    {
      ask: 'Desenhe o lugar onde você mora, visto de cima, em três quadros: há vinte anos, hoje e daqui a vinte. O que chegou primeiro e trouxe o resto?',
      hint: 'Numa vila de pescadores, primeiro veio uma fábrica de gelo. Depois, a rua até ela, a fila de caminhões, o restaurante. Para o quadro antigo, pergunte a alguém mais velho. Para o terceiro, decida antes o que você gostaria de impedir.',
    },
    {
      ask: 'Um ramal asfaltado levaria duzentas crianças à escola sem atolar. Levaria também a espinha de peixe. Que três linhas você poria no projeto?',
      hint: 'Num bairro que ganhou uma ponte, os moradores exigiram três coisas antes da primeira pedra: limite de peso, passagem de pedestres e nenhuma loja na margem. Para cada linha sua, escreva quem vai vigiá-la.',
    },
    {
      ask: 'Criaram um parque onde já viviam trinta famílias. A lei dos parques não prevê moradores. Escreva a conversa entre uma avó e a diretora do parque.',
      hint: 'Quando um prédio antigo virou museu, o zelador morava no porão. A diretora falou de incêndio; ele, do cano que só ele sabia fechar. Dê às duas um bom motivo e um medo. Se achar uma saída, deixe que uma delas desconfie.',
    },
  ],

  curiosities: [
    '📅 Para o Prodes, o ano começa em agosto. É tempo seco, e as nuvens saem da frente.',
    '🛰️ O Amazonia-1, lançado em 2021, foi o primeiro satélite de observação da Terra projetado e montado inteiramente no Brasil.',
    '🐒 Perto de Manaus, cientistas acompanham desde 1979 pedaços de mata cercados de pasto. Dos menores, muitas aves sumiram em poucos anos.',
    '🛣️ Um estudo de 2014 mediu: quase 95% do desmatamento da Amazônia estava a menos de 5,5 km de uma estrada ou de 1 km de um rio.',
  ],

  quiz: {
    questions: [
      {
        text: [
          table(
            ['Ano', 'Do satélite', 'Do chão'],
            ['2015', 'verde-escuro', '“Andei o dia inteiro na sombra.”'],
            ['2017', 'verde-escuro, dois riscos finos', '“Almocei sentado num toco de cedro.”'],
            ['2019', 'verde, fumaça em setembro', '“Água até o joelho, cipó até o pescoço.”'],
            ['2021', 'verde', '“Muito capim novo. Vi um tatu.”'],
            ['2023', 'verde', '“Esqueci o chapéu e me queimei todo.”'],
          ),
          source('Anotações inventadas para este livro.'),
        ],
        q: 'O que aconteceu com essa mata entre 2015 e 2023?',
        right: [
          'Foi degradada aos poucos',
          'De cima, ela continua verde. Embaixo, sumiram as árvores grandes e a sombra, e o chapéu fez falta. O capim novo não é a floresta voltando: ele cresce onde o sol entrou.',
        ],
        wrong: [
          ['Foi derrubada de uma vez'],
          ['Voltou a crescer depois do corte'],
          ['Ficou coberta pela água do rio'],
          ['Deu lugar a uma lavoura'],
        ],
      },
      {
        text: [
          'Compadre Januário,',
          'Aquela clareira cresceu. Abriram uma pista de avião e trazem dois bois por semana, já a caminho do espeto. Os cedros ficaram onde caíram. Ninguém cercou, ninguém plantou. O igarapé está cor de café com leite, e o barulho da bomba não deixa o galo se concentrar. Vendi farinha a um rapaz que pagou com um grãozinho. “Dá para a senhora fazer um dente”, ele me disse.',
          'Tomásia',
          source('Carta escrita para este livro.'),
        ],
        q: 'O desmatamento tem causas diferentes. Qual delas abriu essa clareira?',
        right: [
          'A procura de ouro',
          'Água barrenta, bomba ligada e um grão que vira dente: é um garimpo. Os cedros derrubados valeriam dinheiro, mas ficaram no chão, e os bois chegam só para o almoço.',
        ],
        wrong: [
          ['A criação de gado'],
          ['A venda de madeira'],
          ['A disputa por lotes'],
          ['A abertura de uma estrada'],
        ],
      },
      {
        text: [
          '**BOAS-VINDAS!**',
          'A cachoeira abre às 8h. Leve de volta o que trouxe, inclusive os primos.',
          'As castanheiras numeradas são das famílias da Boa Vista, que moram aqui desde antes da placa.',
          'Pesquisadores: a autorização fica com o guarda, e o guarda fica com sono depois do almoço.',
          'Cuidado na curva: até 2029, os caminhões da empresa saem carregados do setor 5. O setor 4 descansa até 2054.',
          source('Placa escrita para este livro.'),
        ],
        q: 'Pelas regras da placa, essa unidade de conservação é',
        right: [
          'uma floresta nacional',
          'Um setor é cortado enquanto o outro descansa: é a madeira em rodízio. As famílias que colhem castanha lembram a reserva extrativista, e a cachoeira, o parque. Nos dois, o caminhão da empresa voltaria vazio.',
        ],
        wrong: [
          ['um parque'],
          ['uma estação ecológica'],
          ['uma reserva extrativista'],
          ['uma área de proteção ambiental'],
        ],
      },
      {
        text: [
          table(
            ['Serra Mansa', 'Junho', 'Julho'],
            ['Alertas', '84', '41'],
            ['Conta-se a clareira a partir de', '1 hectare', '3 hectares'],
            ['Dias de céu nublado', '2', '4'],
            ['Visitas de fiscais', '1', '3'],
            ['Preço do boi', 'R$ 240', 'R$ 236'],
          ),
          'Aldeci, que afia motosserras na praça, precisou contratar um ajudante em julho.',
          source('Município e números inventados para este livro.'),
        ],
        q: 'O prefeito comemorou a queda dos alertas. O que melhor a explica?',
        right: [
          'A mudança no modo de contar',
          'As clareiras de um e de dois hectares deixaram de virar alerta, e continuaram a ser abertas: pergunte a Aldeci. Três visitas de fiscais ajudam, mas não esvaziam a oficina dele, que cresceu.',
        ],
        wrong: [
          ['O trabalho dos fiscais'],
          ['O excesso de nuvens'],
          ['A falta de mata para derrubar'],
          ['A queda no preço do boi'],
        ],
      },
      {
        text: [
          'Senhora juíza,',
          'O hotel levou a escritura numa pasta de couro e lembrou que nossa gente só aparece naquela praia em agosto. É verdade. Armamos a rede onde minha avó armava a dela, jantamos peixe e dormimos mal. É que em agosto os tracajás põem ovos, e alguém precisa passar a noite entre o ninho e a frigideira. No ano da gripe, não pudemos ir. O hotel serviu omelete.',
          source('Carta de Galdina, escrita para este livro.'),
        ],
        q: 'Para defender a praia como parte do seu território, a carta se apoia sobretudo',
        right: [
          'no cuidado com os bichos',
          'Quando as famílias faltaram, os ovos foram para a frigideira: é por isso que a praia precisa delas. Vir só em agosto não tira o direito de ninguém, mas na carta quem fala disso é o hotel, como acusação.',
        ],
        wrong: [
          ['no uso em certas épocas'],
          ['na herança dos avós'],
          ['na compra da terra'],
          ['na moradia permanente'],
        ],
      },
    ],
  },
});
