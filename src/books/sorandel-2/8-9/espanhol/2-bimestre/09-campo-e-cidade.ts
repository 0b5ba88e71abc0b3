/*
 * Builds a Spanish unit for Portuguese speakers that teaches comparatives and superlatives through
 * a debate between country and city life, and exports it as one topic object. The reading sets out
 * the grammar first and then rural exodus, ageing, loss of services and repopulation. The drills,
 * essays and quiz reuse both threads, often inside the same example sentence. Everything is
 * literal data passed through helper calls as the module loads, with no function or changing state
 * of its own. Terms defined in the reading serve as quiz options later, so renaming one there
 * means renaming it in the options and explanations too.
 */
import { callout, figure, heading, list, source, table, topic } from '#book/write.ts';
import { lab, sentence, trueOrFalse } from '../course.ts';
import { board, essay, game, mustHave } from './tasks.ts';

/**
 * Both game options are declared once for all items, so answer 0 means country and 1 means city
 * throughout; swapping them would invert all six answers. The key has ten letters for ten
 * questions, which must stay equal in number. Several quiz texts are small logic puzzles where one
 * altered word moves the answer. In the villages one, calm runs Robles, then Olmos level with
 * Pinar, then Nogal, then Sauces, so the liveliest is Sauces. Irene at 13 against Pablo at 15
 * gives "menor", and her drive from 7:00 to 8:30 is the hour and a half cited in the explanation.
 */
export default topic({
  id: 't9',
  title: 'Campo e cidade',
  skills: ['gramatica', 'cultura', 'persuasao'],
  reading: [
    'Dois primos inventados, uma discussão muito real: onde se vive melhor?',
    callout(
      'Irene y Pablo',
      '—Mi [[pueblo|povoado]] es más [[tranquilo|tranquilo]] que tu ciudad. Tenemos [[huerta|horta]] y [[ganado|gado]], y en verano todos ayudan a [[cosechar|colher]].',
      '—Pero es menos cómodo. Aquí hay metro, [[rascacielos|arranha-céus]] y un hospital mejor.',
      '—Y [[atascos|engarrafamentos]], y [[ruido|barulho]]. Tu [[acera|calçada]] es tan ruidosa como mi [[gallinero|galinheiro]].',
    ),
    'Para defender seu lado, cada um põe duas coisas na balança. As formas que fazem isso são os **comparativos**.',
    figure('09-comparar.svg', {
      alt: 'Três pares de prédios. No primeiro, o prédio vermelho é mais alto: más que. No segundo, é igual: tan como. No terceiro, é mais baixo: menos que.',
      caption: 'Compare a altura do prédio vermelho com a do vizinho.',
    }),
    list(
      '**Superioridade**: *más* + adjetivo + *que*. [[El tren es más rápido que el tractor.|O trem é mais rápido que o trator.]]',
      '**Inferioridade**: *menos* + adjetivo + *que*. [[La aldea es menos ruidosa que la capital.|A aldeia é menos barulhenta que a capital.]]',
      '**Igualdade**: *tan* + adjetivo + *como*. [[El río es tan bonito como el mar.|O rio é tão bonito quanto o mar.]]',
    ),
    'O adjetivo concorda com o primeiro termo: *las calles son más anchas que el camino*. Para igualar quantidades, *tan* dá lugar a *tanto, tanta, tantos, tantas*: [[tantas vacas como ovejas|tantas vacas quanto ovelhas]].',
    heading('Os que têm forma própria'),
    table(
      ['Ideia', 'Comparativo irregular'],
      ['mais qualidade (*bueno*)', '[[mejor que|melhor que]]'],
      ['menos qualidade (*malo*)', '[[peor que|pior que]]'],
      ['mais idade', '[[mayor que|mais velho que]]'],
      ['menos idade', '[[menor que|mais novo que]]'],
    ),
    'Essas formas dispensam *más*; no plural, ganham *-es*: *mejores*. Para tamanho, é correto e comum dizer [[más grande|maior]] e [[más pequeño|menor]], formas que no Brasil soariam erradas.',
    'Quando um se destaca de todo o grupo, temos o **superlativo relativo**: *el pueblo más bonito de la región*. Sem comparar com ninguém, o **superlativo absoluto**, com *muy* ou com a terminação *-ísimo*: [[muy bonito|muito bonito]] ou [[lindísimo|lindíssimo]].',
    heading('La España vaciada'),
    'Sobretudo a partir dos anos 1950, milhões de espanhóis trocaram o campo pelas cidades, atrás de emprego. É o **êxodo rural**. Em províncias do interior, como Soria e Teruel, ficaram povoados de moradores idosos: o **envelhecimento** da população. Com pouca gente, vem a **perda de serviços**, como a escola e o ônibus. Essa parte do país é chamada de [[la España vaciada|a Espanha esvaziada]]. Alguns povoados tentam o **repovoamento**, oferecendo casa a famílias novas.',
    'No entanto, um lado precisa do outro. O campo [[siembra|semeia]] o que a cidade come; a cidade fabrica as ferramentas e os remédios de que o campo precisa. Isso é **interdependência**. No Acre, ela passa todo dia pelo ramal, na carroceria de um caminhão de farinha.',
  ],
  activities: [
    lab(
      't9',
      sentence(
        'El campo es más tranquilo que la ciudad.',
        'O campo é mais tranquilo que a cidade.',
        'menos, mas, tão',
        [
          'Superioridade',
          'más… que = mais… que',
          'O adjetivo fica entre as duas palavras.',
          'más barato que',
          'más limpia que',
        ],
      ),
      sentence(
        'El autobús es menos rápido que el metro.',
        'O ônibus é menos rápido que o metrô.',
        'mais, como, trem',
        [
          'Inferioridade',
          'menos… que',
          'A construção é igual à nossa.',
          'menos caro que',
          'menos segura que',
        ],
      ),
      sentence(
        'Mi pueblo es tan bonito como tu barrio.',
        'Meu povoado é tão bonito quanto seu bairro.',
        'tanto, barro, que',
        [
          'Igualdade',
          'tan… como = tão… quanto',
          'Em espanhol, a igualdade fecha com como.',
          'tan alto como',
          'tan frías como',
        ],
      ),
      sentence(
        'Esta cosecha fue mejor que la anterior.',
        'Esta colheita foi melhor que a anterior.',
        'pior, maior, cozinha',
        [
          'Irregulares',
          'mejor = melhor',
          'É o comparativo de bueno.',
          'un camino mejor',
          'mejores precios',
        ],
      ),
      sentence(
        'Mi hermana es mayor que yo.',
        'Minha irmã é mais velha que eu.',
        'nova, alta, prima',
        [
          'Irregulares',
          'mayor = mais velha',
          'Falando de pessoas, mayor e menor comparam a idade.',
          'mi hermano menor',
          'mi hija mayor',
        ],
      ),
      sentence(
        'El tráfico está peor que ayer.',
        'O trânsito está pior que ontem.',
        'tráfico, melhor, amanhã',
        [
          'Irregulares',
          'peor = pior',
          'É o comparativo de malo e de mal. E tráfico, aqui, é o trânsito.',
          'El ruido es peor de noche.',
        ],
      ),
      sentence(
        'Muchos jóvenes dejaron el campo para buscar trabajo.',
        'Muitos jovens deixaram o campo para procurar trabalho.',
        'idosos, voltaram, cidade',
        [
          'Êxodo rural',
          'dejaron = deixaram',
          'Verbo no indefinido: a mudança já aconteceu.',
          'Se fueron a Madrid.',
          'El pueblo quedó vacío.',
        ],
      ),
      sentence(
        'La granja tiene tantas vacas como ovejas.',
        'A fazenda tem tantas vacas quanto ovelhas.',
        'tão, abelhas, tantos',
        [
          'Igualdade',
          'tantas… como',
          'Com substantivos, tanto concorda em gênero e número.',
          'tanto ruido como',
          'tantos coches como',
        ],
      ),
    ),
    board(9, '🏘️', {
      'el pueblo': 'o povoado',
      'la cosecha': 'a colheita',
      'el ganado': 'o gado',
      'el ruido': 'o barulho',
      'la acera': 'a calçada',
      'más… que': 'mais… que',
      'tan… como': 'tão… quanto',
      'peor que': 'pior que',
    }),
    trueOrFalse('t9', 'Não.', [
      ['“Más grande que” é espanhol correto.', true, 'É o jeito comum de comparar tamanhos.'],
      ['A igualdade se faz com “tan” e “que”.', false, 'O par de *tan*, na comparação, é *como*.'],
      [
        'Um irmão “mayor” pode ser o mais baixo da casa.',
        true,
        'Ele só precisa ter nascido antes.',
      ],
      ['Um “atasco” é uma ferramenta de quem trabalha na roça.', false, 'É um engarrafamento.'],
      [
        'Muitos povoados do interior da Espanha perderam moradores.',
        true,
        'Daí o nome *España vaciada*.',
      ],
      ['Para elogiar mais, diz-se “más mejor”.', false, '*Mejor* já traz o *más* dentro de si.'],
    ]),
    game('campo-cidade', '', {
      title: '🌾 Campo ou cidade?',
      instruction: 'A que paisagem a palavra pertence?',
      pause: 2300,
      options: ['🌾 É do campo', '🏙️ É da cidade'],
      items: [
        {
          text: '**cosechar**',
          hint: 'colher',
          answer: 0,
          why: 'Primeiro *sembrar*, meses depois *cosechar*.',
        },
        {
          text: '**el rascacielos**',
          hint: 'o arranha-céu',
          answer: 1,
          why: 'Onde o terreno é caro, os prédios crescem para cima.',
        },
        {
          text: '**el ganado**',
          hint: 'o gado',
          answer: 0,
          why: 'Ele precisa de pasto. Quem o cria é o *ganadero*.',
        },
        {
          text: '**el semáforo**',
          hint: 'o sinal de trânsito',
          answer: 1,
          why: 'Organiza os cruzamentos movimentados.',
        },
        {
          text: '**ordeñar**',
          hint: 'tirar leite',
          answer: 0,
          why: 'É serviço de curral, bem cedo.',
        },
        {
          text: '**el atasco**',
          hint: 'o engarrafamento',
          answer: 1,
          why: 'Muitos carros para pouca avenida.',
        },
      ],
    }),
  ],
  questions: [
    essay(
      'Dois lugares na balança',
      'Compare o lugar onde você mora com outro que conhece, usando os três tipos de comparativo.',
      '5 frases comparativas em espanhol',
      'Escreva os dois nomes e, entre eles, uma lista de adjetivos.',
      [
        mustHave,
        'Uma frase com *más… que*.',
        'Uma com *menos… que*.',
        'Uma com *tan… como*.',
        'Adjetivos concordando com o primeiro termo.',
      ],
    ),
    essay(
      'O melhor de cada lado',
      'Escreva em espanhol duas vantagens do campo e duas da cidade. Explique em português qual pesa mais para você.',
      '4 vantagens em espanhol, com explicação',
      'Seja justo com o lado em que você não mora.',
      ['Pense em:', '*el trabajo*', '*la salud*', '*el transporte*', '*la naturaleza*'],
    ),
    essay(
      'Existe um Acre esvaziado?',
      'Explique o que é “la España vaciada” e diga se algo parecido acontece na sua região.',
      'Mínimo 6 linhas',
      'Pergunte aos mais velhos onde eles moravam na sua idade.',
      [
        mustHave,
        'Por que as pessoas saíram.',
        'Quem ficou.',
        'O que os povoados perderam.',
        'Uma comparação com o que você vê.',
      ],
    ),
    essay(
      'Um depende do outro',
      'Siga o caminho de um alimento, do roçado até um prato na cidade. Quem trabalha em cada etapa?',
      'Mínimo 5 linhas',
      'A farinha e o leite dão boas viagens.',
      [
        mustHave,
        'Três trabalhadores.',
        'Algo que faz o caminho de volta.',
        'A palavra “interdependência”, explicada.',
      ],
    ),
    essay(
      'Armadilhas da comparação',
      'Um colega traduziu “Mi prima es mayor que yo, pero yo soy más grande” e achou a frase absurda. Ajude-o.',
      'Mínimo 5 linhas',
      'A frase compara duas coisas diferentes.',
      [mustHave, 'O sentido de *mayor*.', 'O sentido de *más grande*.', 'Uma boa tradução.'],
    ),
    essay(
      'Venha morar aqui!',
      'Crie em espanhol um anúncio para atrair famílias a um povoado que está ficando vazio.',
      'Mínimo 5 linhas, com comparativos em espanhol',
      'Do que uma família da capital está cansada?',
      [mustHave, 'Uma chamada curta.', 'Duas comparações com a cidade.', 'Um superlativo.'],
    ),
  ],
  quiz: {
    id: 'quizT9',
    key: 'CEADBECBDA',
    questions: [
      {
        q: 'Irene tem 13 anos, e Pablo tem 15. Complete: “Irene es ___ que Pablo”.',
        right: ['menor', 'Ela tem menos idade.'],
        wrong: [
          ['mayor', 'O mais velho é ele.'],
          ['mejor', 'Compara qualidade, e os dados são de idade.'],
          ['peor', 'Significa pior.'],
          ['menos', 'Precisaria de um adjetivo depois.'],
        ],
      },
      {
        q: 'Que tipo de comparação há em “El camino es tan peligroso como la carretera”?',
        right: ['Comparativo de igualdade', '“Tan… como” põe os dois no mesmo nível.'],
        wrong: [
          ['Comparativo de superioridade', 'Ele se faz com “más… que”.'],
          ['Comparativo de inferioridade', 'Teria de aparecer “menos”.'],
          ['Superlativo relativo', 'Seria “el más peligroso de todos”.'],
          ['Superlativo absoluto', '“Peligrosísimo” é que dispensa o segundo termo.'],
        ],
      },
      {
        q: 'Complete a queixa de Irene: “Aquí no hay ___ trabajo como en Madrid”.',
        right: ['tanto', 'Compara quantidades e concorda com “trabajo”.'],
        wrong: [
          ['tan', 'Vem antes de adjetivos.'],
          ['tantos', 'Pediria um plural, como “coches”.'],
          ['tanta', 'Cabe com “agua” ou “gente”.'],
          ['tantas', 'É a forma de “casas”.'],
        ],
      },
      {
        text: [
          'El año pasado cerró el bar, y el autobús venía solo los lunes. Éramos doce, todos con el pelo blanco. En marzo, el ayuntamiento ofreció tres casas vacías. Hoy hay pan otra vez, porque uno de los vecinos es panadero, y por la noche oigo llorar a dos bebés. Duermo mal y estoy contenta.',
          source('Depoimento escrito para este livro.'),
        ],
        q: 'O que está acontecendo agora nesse povoado?',
        right: ['O repovoamento', 'Casas oferecidas, um padeiro novo e dois bebês: chegou gente.'],
        wrong: [
          ['A perda de serviços', 'O bar e o ônibus são do ano passado. Agora, até o pão voltou.'],
          ['O êxodo dos jovens', 'Ele explica as casas vazias, mas é história antiga.'],
          ['O envelhecimento', 'Os doze tinham cabelo branco. Com os bebês, a idade média caiu.'],
          ['A troca com a cidade', 'O texto não mostra produtos indo e vindo.'],
        ],
      },
      {
        q: 'Complete: “Las naranjas del pueblo son más ___ que el melón del supermercado”.',
        right: ['baratas', 'O adjetivo concorda com o primeiro termo, “naranjas”.'],
        wrong: [
          ['barato', 'Assim concordaria com “melón”, o segundo termo.'],
          ['barata', 'As laranjas estão no plural.'],
          ['baratos', '“Naranjas” é palavra feminina.'],
          ['baratísimas', 'O superlativo absoluto não entra em “más… que”.'],
        ],
      },
      {
        text: [
          'Mi hermano se aburre y busca el pueblo más animado de la sierra. Robles es el más bonito, pero es más tranquilo que Olmos. Pinar es tan tranquilo como Olmos. Nogal es menos tranquilo que Pinar y tiene mejores fiestas; aun así, es más tranquilo que Sauces.',
          source('Mensagem com povoados imaginários, escrita para este livro.'),
        ],
        q: 'Qual povoado combina com o irmão?',
        right: ['Sauces', 'Até Nogal, o das festas, é mais sossegado que ele.'],
        wrong: [
          ['Robles', 'É o mais bonito e também o mais tranquilo dos cinco.'],
          ['Olmos', 'Ganha de Robles em movimento, e de mais ninguém.'],
          ['Pinar', '“Tan… como” o deixa empatado com Olmos.'],
          ['Nogal', 'As festas são melhores que as de Pinar, mas Sauces é ainda mais agitado.'],
        ],
      },
      {
        text: [
          'Pablo: salí de tu casa a las siete. A las ocho y media todavía veía tu ventana. Delante tenía un camión de gallinas; detrás, un señor que cantaba. Conté más coches que ovejas tiene mi padre. Aquí todos tienen prisa y nadie se mueve. Irene.',
          source('Mensagem escrita para este livro.'),
        ],
        q: 'Do que Irene se queixa?',
        right: ['Del atasco', 'Uma hora e meia, muitos carros, ninguém anda: é o engarrafamento.'],
        wrong: [
          ['Del ruido', 'O senhor que canta faz barulho, mas ele só ajuda a pintar a cena.'],
          ['Del olor', 'As galinhas iam na frente, e ela não fala de cheiro.'],
          ['De la distancia', 'Ela quase não saiu do lugar: ainda via a janela.'],
          ['De la soledad', 'Gente é o que não falta em volta dela.'],
        ],
      },
      {
        q: 'Os caminhos já eram ruins; com a chuva, encheram-se de buracos. Complete: “Ahora los caminos son ___ que antes”.',
        right: ['peores', 'É o comparativo de “malo”, com o -es do plural.'],
        wrong: [
          ['mejores', 'Buracos não melhoram caminho algum.'],
          ['mayores', 'Fala de idade ou de tamanho.'],
          ['menores', 'Os caminhos não encolheram.'],
          ['tan malos', '“Tan” faria par com “como”, e eles mudaram.'],
        ],
      },
      {
        q: 'Pablo prova o queijo da prima e exclama: “¡Está riquísimo!”. Que forma ele usou para dizer que é gostoso?',
        right: ['Superlativo absoluto', 'A terminação -ísimo intensifica sem comparar com nada.'],
        wrong: [
          ['Superlativo relativo', 'Destacaria o queijo de um grupo: “el más rico del pueblo”.'],
          ['Comparativo de superioridade', 'Precisaria de outro queijo: “más rico que el mío”.'],
          ['Comparativo de igualdade', 'Ele se faz com “tan… como”.'],
          ['Comparativo irregular', 'É o caso de “mejor” e “peor”.'],
        ],
      },
      {
        text: [
          'Teruel, 1962. Querida hermana: ya vendí las ovejas. El tren sale el jueves, y en Barcelona dicen que hay trabajo en las fábricas. También se va la familia de Gonzalo, y la maestra pregunta a quién va a enseñar. Los abuelos se quedan con la casa y con el perro.',
          source('Carta escrita para este livro.'),
        ],
        q: 'De que processo a carta é exemplo?',
        right: ['Êxodo rural', 'Famílias deixam o campo e vão para a cidade atrás de emprego.'],
        wrong: [
          ['Repovoamento', 'É o caminho contrário: gente nova que chega ao povoado.'],
          [
            'Envelhecimento',
            'Só os avós ficam, e ele virá como resultado. A carta conta a partida.',
          ],
          [
            'Interdependência',
            'Campo e cidade não trocam produtos aqui: a cidade recebe as pessoas.',
          ],
          [
            'Perda de serviços',
            'A escola pode fechar, mas por enquanto a professora só se preocupa.',
          ],
        ],
      },
    ],
  },
});
