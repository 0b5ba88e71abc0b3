/*
 * Builds the content of one Spanish adjectives topic for Portuguese-speaking pupils and exports
 * the value that topic returns. Everything is evaluated once, on import: the inner calls run
 * first, and their results become elements of the arrays in the single object literal passed to
 * topic. The text moves from rules and agreement tables, through tabs on comparison and false
 * friends, to activities, open questions and a quiz that test the same points. An example changed
 * in the reading may therefore need changing in the exercises too. Strings carry inline markup,
 * with Spanish in double brackets and, in places, a Portuguese rendering after a bar.
 */
import { callout, cards, figure, glossary, heading, list, table, topic } from '#book/write.ts';
import { pairs, sentence, statements } from '../course.ts';
import { lab } from './labs.ts';
import { guessing } from './panels.ts';

/**
 * Shapes one false-friend entry for cards, so that the entries share the same wording. All four
 * parameters are strings, so swapping wrong and right still compiles but teaches the error. For
 * 'rojo', 'roxo', 'vermelho', the label shows “vermelho” as correct, and the text shows “roxo” as
 * false followed by the remark. The template puts a full stop after wrong, so pass wrong without
 * one and write remark as a complete sentence. The spoken line repeats title, right and wrong but
 * omits remark, which keeps the asterisks used in remarks out of it. Title and wrong may be
 * identical, as with 'largo' and 'polvo'.
 */
const falseFriend = (title: string, wrong: string, right: string, remark: string) => ({
  title,
  label: `✅ Correto: “${right}”`,
  text: `❌ Falso: “${wrong}”. ${remark}`,
  spoken: `Cuidado! '${title}' em espanhol significa '${right}', NÃO '${wrong}'!`,
});

/**
 * The id 't8' is repeated as the first argument of lab, pairs, statements and guessing, so change
 * them together. In guessing, answer is a zero-based index into options: for “Los Andes son muy
 * ___”, 2 selects 'altos', so reordering options means updating answer. The {why} marks sit in
 * ordinary quoted strings and reach guessing unreplaced. Quiz questions instead keep right apart
 * from wrong, each choice paired with its own explanation, so no index is needed there. The quiz
 * has ten questions with five choices each, and key holds ten letters from A to E. In each
 * sentence call, the fourth argument is one comma-separated string, not an array.
 */
export default topic({
  id: 't8',
  title: 'Adjetivos em Espanhol',
  skills: ['c5', 'c4'],
  reading: [
    'Você almoça na casa de uma amiga em Cobija, e o pai dela prova a sopa: [[¡Está exquisita!|Está deliciosa!]] A cozinheira sorri. Ele disse que está deliciosa. O **adjetivo**, a palavra que dá uma qualidade, funciona quase como em português. Este tópico é sobre o “quase”.',
    heading('Onde ele fica'),
    table(
      ['Idioma', 'Exemplo 1', 'Exemplo 2', 'Exemplo 3'],
      ['Inglês', 'a beautiful country', 'an important language', 'a Colombian writer'],
      ['Português', 'um país bonito', 'uma língua importante', 'um escritor colombiano'],
      [
        'Espanhol',
        '[[un país **hermoso**]]',
        '[[una lengua **importante**]]',
        '[[un escritor **colombiano**]]',
      ],
    ),
    'Em espanhol, o adjetivo costuma vir **depois** do substantivo. Alguns podem vir antes, e então o sentido muda:',
    table(
      ['🟢 Antes do substantivo', '🔵 Depois do substantivo'],
      [
        '[[un gran hombre]]: um grande homem (admirável)',
        '[[un hombre grande]]: um homem grande (tamanho)',
      ],
      [
        '[[un pobre niño]]: um pobre menino (coitado)',
        '[[un niño pobre]]: um menino pobre (sem dinheiro)',
      ],
      [
        '[[una nueva casa]]: uma nova casa (outra)',
        '[[una casa nueva]]: uma casa nova (recém-feita)',
      ],
      [
        '[[cierta noticia]]: certa notícia (alguma)',
        '[[una noticia cierta]]: uma notícia certa (verdadeira)',
      ],
    ),
    figure('08-gran-hombre.svg', {
      alt: 'À esquerda, “gran hombre”: um homem de altura comum num pedestal, aplaudido, com uma estrela. À direita, “hombre grande”: um homem mais alto do que a porta.',
      caption: 'Um merece a estátua. O outro precisa se abaixar para entrar.',
    }),
    callout(
      'A palavra que encolhe',
      'Antes de substantivo singular, masculino ou feminino, *grande* vira **gran**: [[una gran fiesta|Uma grande festa.]]. *Bueno*, *malo* e *primero* só encolhem antes de masculino singular: [[un buen día|Um bom dia.]], mas [[una buena idea|Uma boa ideia.]]. Esse corte é a **apócope**.',
    ),
    heading('📊 Tabela de Concordância dos Adjetivos'),
    'O adjetivo acompanha o substantivo em gênero e número, mesmo depois de *ser* ou *estar*. É a **concordância**.',
    table(
      [
        'Adjetivo base',
        'Masculino Singular',
        'Feminino Singular',
        'Masculino Plural',
        'Feminino Plural',
      ],
      ['hermoso (bonito)', '[[hermoso]]', '[[hermosa]]', '[[hermosos]]', '[[hermosas]]'],
      ['colombiano', '[[colombiano]]', '[[colombiana]]', '[[colombianos]]', '[[colombianas]]'],
      ['importante', '[[importante]]', '[[importante]]', '[[importantes]]', '[[importantes]]'],
      ['feliz (feliz)', '[[feliz]]', '[[feliz]]', '[[felices]]', '[[felices]]'],
      ['joven (jovem)', '[[joven]]', '[[joven]]', '[[jóvenes]]', '[[jóvenes]]'],
      ['español (espanhol)', '[[español]]', '[[española]]', '[[españoles]]', '[[españolas]]'],
    ),
    '💡 Adjetivos terminados em -e ou em consoante (exceto -o/-a) geralmente têm a mesma forma para masculino e feminino!',
    cards(
      {
        title: '1. Em -o: quatro formas',
        text: 'Mudam em gênero e número.',
        label: '*alto, alta, altos, altas*',
      },
      {
        title: '2. Em -e ou consoante: duas',
        text: 'Em geral, só mudam no plural. Há exceções, como *trabajador, trabajadora*.',
        label: '*verde, verdes; azul, azules*',
      },
      {
        title: '3. Nacionalidades: quatro',
        text: 'As terminadas em -és e -ol têm feminino. As em -és perdem o acento.',
        label: '*francés, francesa, franceses, francesas*',
      },
      {
        title: '4. Grupo misto',
        text: 'Masculino com feminino dá masculino plural.',
        label: '*Marta y Luis son altos.*',
      },
    ),
    list(
      '[[El río es **ancho**.]] (O rio é largo.)',
      '[[La selva es **húmeda**.]] (A floresta é úmida.)',
      '[[Los mangos están **maduros**.]] (As mangas estão maduras.)',
      '[[Las calles son **tranquilas**.]] (As ruas são tranquilas.)',
      '[[Mi abuela es **alegre**.]] (Minha avó é alegre.)',
      '[[Eva y Juan son **peruanos**.]] (Eva e Juan são peruanos.)',
    ),
    'Nas próximas abas você aprende a comparar e conhece os falsos amigos. O quiz pergunta sobre tudo isso.',
  ],
  parts: [
    {
      title: '⚖️ Comparar',
      reading: [
        heading('📈 Comparativo de Superioridade'),
        '📐 **más** + adjetivo + **que** (mais… que)',
        list(
          '[[Perú es **más** grande **que** Bolivia.]] O Peru é maior que a Bolívia.',
          '[[La Paz es **más** fría **que** Cobija.]] La Paz é mais fria que Cobija.',
          '[[Eres **más** alto **que** yo.]] Você é mais alto que eu. Depois de *que* vêm *yo* e *tú*, nunca *mí* ou *ti*.',
        ),
        heading('📉 Comparativo de Inferioridade'),
        '📐 **menos** + adjetivo + **que** (menos… que)',
        list(
          '[[El bus es **menos** rápido **que** el avión.]] O ônibus é menos rápido que o avião.',
          '[[Hoy estoy **menos** cansada **que** ayer.]] Hoje estou menos cansada que ontem.',
        ),
        heading('⚖️ Comparativo de Igualdade'),
        '📐 **tan** + adjetivo + **como** (tão… quanto). *Tanto* fica para os substantivos: *tanto calor como ayer*.',
        list(
          '[[El tango es **tan** famoso **como** la salsa.]] O tango é tão famoso quanto a salsa.',
          '[[Soy **tan** curiosa **como** tú.]] Sou tão curiosa quanto você.',
        ),
        heading('Os irregulares'),
        'Estes já trazem o “mais” dentro de si: não se diz *más mejor*. Para idade, usam-se *mayor* e *menor*; para tamanho, o comum é *más grande* e *más pequeño*.',
        table(
          ['Base', 'Comparativo', 'Em português'],
          ['bueno (bom)', '[[mejor]]', 'melhor'],
          ['malo (ruim)', '[[peor]]', 'pior'],
          ['grande (grande)', '[[mayor]]', 'maior, mais velho'],
          ['pequeño (pequeno)', '[[menor]]', 'menor, mais novo'],
          ['mucho (muito)', '[[más]]', 'mais'],
          ['poco (pouco)', '[[menos]]', 'menos'],
        ),
        list(
          '[[Este libro es **mejor** que aquel.]] Este livro é melhor que aquele.',
          '[[La sequía fue **peor** que la lluvia.]] A seca foi pior que a chuva.',
          '[[Mi hermana es **mayor** que yo.]] Minha irmã é mais velha que eu.',
        ),
        heading('Superlativo Relativo'),
        '📐 **el/la/los/las + más/menos** + adjetivo + **de**. Destaca alguém dentro de um grupo.',
        list(
          '[[Es **la más alta de** la clase.]] (É a mais alta da turma.)',
          '[[Es **el menos caro de** la tienda.]] (É o menos caro da loja.)',
          '[[Son **los más rápidos del** equipo.]] (São os mais rápidos do time.)',
        ),
        table(
          ['Base', 'Superlativo', 'Em português'],
          ['bueno → mejor', '[[el mejor, la mejor]]', 'o melhor, a melhor'],
          ['malo → peor', '[[el peor, la peor]]', 'o pior, a pior'],
          ['grande → mayor', '[[el mayor, la mayor]]', 'o maior, a mais velha'],
          ['pequeño → menor', '[[el menor, la menor]]', 'o menor, a mais nova'],
        ),
        heading('Superlativo Absoluto'),
        '📐 **muy** + adjetivo, ou adjetivo + **-ísimo/a**. Aumenta a qualidade sem comparar com ninguém.',
        list(
          '[[El lago es **muy frío**.]] (O lago é muito frio.)',
          '[[La montaña es **altísima**.]] (A montanha é altíssima.)',
          '[[Estamos **contentísimos**.]] (Estamos contentíssimos.)',
        ),
        'Para o som não mudar, a escrita se ajusta: *-co* vira **-quísimo**, *-go* vira **-guísimo** e *-z* vira **-císimo**. Nos outros, cai a vogal final, se houver.',
        cards(
          { title: 'buenísimo', label: 'de bueno', text: 'ótimo', spoken: 'Ótimo.' },
          { title: 'malísimo', label: 'de malo', text: 'péssimo', spoken: 'Péssimo.' },
          { title: 'grandísimo', label: 'de grande', text: 'enorme', spoken: 'Enorme.' },
          { title: 'famosísimo', label: 'de famoso', text: 'famosíssimo', spoken: 'Famosíssimo.' },
          {
            title: 'riquísimo',
            label: 'de rico',
            text: 'riquíssimo, delicioso',
            spoken: 'Riquíssimo ou delicioso.',
          },
          { title: 'facilísimo', label: 'de fácil', text: 'facílimo', spoken: 'Facílimo.' },
          { title: 'dificilísimo', label: 'de difícil', text: 'dificílimo', spoken: 'Dificílimo.' },
          { title: 'lentísimo', label: 'de lento', text: 'lentíssimo', spoken: 'Lentíssimo.' },
        ),
        list(
          '[[La salteña está riquísima.]] A saltenha está deliciosa.',
          '[[El viaje fue larguísimo.]] A viagem foi longuíssima.',
          '[[Estoy felicísima.]] Estou felicíssima.',
          '[[El examen fue facilísimo.]] A prova foi facílima.',
          '[[Es el mejor día del año.]] É o melhor dia do ano.',
        ),
      ],
    },
    {
      title: '⚠️ Falsos amigos',
      reading: [
        'Parecem palavras nossas e querem dizer outra coisa. 💡 Dica: memorize cada falso amigo para não cometer erros constrangedores em espanhol!',
        cards(
          falseFriend(
            'embarazada',
            'embaraçada',
            'grávida',
            'Quem está com vergonha está *avergonzada*.',
          ),
          falseFriend(
            'exquisito',
            'esquisito',
            'delicioso',
            'Uma coisa estranha é *rara* ou *extraña*.',
          ),
          falseFriend('largo', 'largo', 'comprido', 'Para a largura, diga *ancho*.'),
          falseFriend('rojo', 'roxo', 'vermelho', 'O roxo é *morado*.'),
          falseFriend(
            'gracioso',
            'elegante',
            'engraçado',
            'No dia a dia, gracioso é quem faz rir. “Cheio de graça” também existe, mas é raro.',
          ),
          falseFriend(
            'polvo',
            'polvo',
            'pó, poeira',
            'Este é substantivo. O bicho do mar é o *pulpo*.',
          ),
        ),
        heading('Glossário'),
        glossary({
          adjetivo: 'Adjetivo. Diz como algo é: *casa blanca*.',
          concordancia: 'Concordância. *Gato negro* → *gatas negras*.',
          masculino: 'Masculino. Vai com *el* e *los*.',
          femenino: 'Feminino. Repare no segundo *e* da palavra espanhola.',
          comparativo: 'Comparativo. Põe duas coisas lado a lado.',
          superlativo: 'Superlativo. Leva a qualidade ao máximo.',
          'falso amigo': 'Falso amigo (falso cognato). *Rojo* ≠ roxo.',
          apócope: 'Apócope. A perda do fim da palavra: *bueno* → *buen*.',
        }),
      ],
    },
  ],
  activities: [
    lab(
      't8',
      sentence(
        'La cumbia es la música más alegre de la fiesta.',
        'A cúmbia é a música mais alegre da festa.',
        'mas, menos, do, tão',
        [
          'Superlativo relativo',
          'A primeira do grupo',
          'O artigo pode ficar antes do substantivo, longe de “más”.',
          'Es el río más largo. (É o rio mais comprido.)',
          'Es la casa más vieja. (É a casa mais velha.)',
        ],
      ),
      sentence(
        'El español es más fácil que el alemán.',
        'O espanhol é mais fácil que o alemão.',
        'mas, como, menos, tão',
        [
          'Superioridade',
          '“Más… que”',
          '“Más” leva acento. O nosso “do que” é só “que”.',
          'Soy más joven que él. (Sou mais jovem que ele.)',
          'Es más dulce que la miel. (É mais doce que o mel.)',
        ],
      ),
      sentence(
        'Las danzas bolivianas son tan espectaculares como las peruanas.',
        'As danças bolivianas são tão espetaculares quanto as peruanas.',
        'tanto, mais, os, quando',
        [
          'Igualdade',
          '“Tan… como”',
          'Onde dizemos “quanto”, o espanhol usa “como”.',
          'Es tan alto como yo. (É tão alto quanto eu.)',
          'Está tan frío como ayer. (Está tão frio quanto ontem.)',
        ],
      ),
      sentence(
        'Mi escritor favorito es el mejor novelista del siglo.',
        'Meu escritor favorito é o melhor romancista do século.',
        'maior, mais, sigilo, minha',
        [
          'MEJOR',
          '“El mejor” é “o melhor”',
          'Serve aos dois gêneros. O plural é “mejores”.',
          'Es mi mejor amiga. (É minha melhor amiga.)',
          'Son los mejores. (São os melhores.)',
        ],
      ),
      sentence(
        'El carnaval boliviano es una fiesta importantísima del altiplano.',
        'O carnaval boliviano é uma festa importantíssima do altiplano.',
        'importantíssimo, um, pouco, da',
        [
          '-ÍSIMO',
          'Com um s só',
          'A terminação leva acento e concorda com o substantivo.',
          'Es una idea buenísima. (É uma ideia ótima.)',
          'Son carísimos. (São caríssimos.)',
        ],
      ),
      sentence(
        'La cultura latinoamericana es tan diversa como fascinante.',
        'A cultura latino-americana é tão diversa quanto fascinante.',
        'tanta, mais, diverso, que',
        [
          'TAN e COMO',
          'Duas qualidades empatadas',
          'A mesma construção compara dois adjetivos de uma coisa só.',
          'Es tan rico como barato. (É tão gostoso quanto barato.)',
          'Es tan útil como simple. (É tão útil quanto simples.)',
        ],
      ),
    ),
    pairs(
      't8',
      { symbol: '📐', won: { dialog: 'Você encontrou todos os pares dos adjetivos! ¡Muy bien!' } },
      {
        hermoso: 'bonito',
        mejor: 'melhor',
        peor: 'pior',
        ancho: 'largo',
        rojo: 'vermelho',
        embarazada: 'grávida',
        exquisito: 'delicioso',
        'tan… como': 'tão… quanto',
      },
    ),
    statements(
      't8',
      [
        'Como no inglês, o adjetivo espanhol costuma vir antes do substantivo.',
        false,
        'O lugar habitual é depois: *un país hermoso*.',
      ],
      [
        '*Alegre* tem a mesma forma no masculino e no feminino.',
        true,
        'Só muda no plural: *alegres*.',
      ],
      [
        'O comparativo usual de *bueno* é *mejor*.',
        true,
        'Diz-se *este libro es mejor que aquel*.',
      ],
      [
        '*Altísimo* compara alguém com o seu grupo.',
        false,
        'Ele só intensifica. Quem compara é *el más alto*.',
      ],
      ['Uma mulher *embarazada* espera um bebê.', true, 'A envergonhada é *avergonzada*.'],
      ['“Tão alto quanto” se diz *tanto alto que*.', false, 'O certo é *tan alto como*.'],
    ),
    guessing('t8', 'Você dominou a concordância dos adjetivos! ¡Muy bien!', {
      title: '🧩 Complete com o adjetivo',
      words: { right: '✅ 💡 {why}', wrong: '❌ 💡 {why}' },
      items: [
        {
          text: 'Los Andes son muy ___.',
          options: ['alto', 'alta', 'altos', 'altas'],
          answer: 2,
          why: '*Los Andes* é masculino plural.',
        },
        {
          text: 'La salteña es ___.',
          options: ['boliviano', 'boliviana', 'bolivianos', 'bolivianas'],
          answer: 1,
          why: 'Uma só, e feminina: termina em -a.',
        },
        {
          text: 'Las danzas andinas son ___.',
          options: ['hermoso', 'hermosa', 'hermosos', 'hermosas'],
          answer: 3,
          why: '*Danzas* pede feminino plural.',
        },
        {
          text: 'Frida y Diego eran ___.',
          options: ['mexicano', 'mexicana', 'mexicanos', 'mexicanas'],
          answer: 2,
          why: 'Grupo misto vai para o masculino plural.',
        },
        {
          text: 'La frontera es ___ para el comercio.',
          options: ['importante', 'importantes', 'importantísimo', 'importantísimas'],
          answer: 0,
          why: 'Adjetivo em -e não muda no feminino.',
        },
        {
          text: 'El viaje a Cusco es ___.',
          options: ['largo', 'larga', 'largos', 'largas'],
          answer: 0,
          why: 'Em espanhol, *viaje* é masculino.',
        },
        {
          text: 'Las ciudades ___ son antiguas.',
          options: ['español', 'española', 'españoles', 'españolas'],
          answer: 3,
          why: 'Nacionalidade em -ol tem feminino.',
        },
        {
          text: 'Estas lecciones son ___.',
          options: ['fácil', 'facilísima', 'fáciles', 'facilísimos'],
          answer: 2,
          why: 'Depois de consoante, o plural ganha -es, nos dois gêneros.',
        },
      ],
    }),
  ],
  questions: [
    {
      ask: 'Explique a diferença entre o superlativo relativo e o absoluto, com dois exemplos de cada.',
      hint: 'Compare “la más rápida del equipo” com “rapidísima”. Em qual das duas há outras pessoas na história?',
    },
    {
      ask: 'Por que o lugar do adjetivo é igual em espanhol e em português, mas diferente em inglês? Dê exemplos.',
      hint: 'Escreva “casa branca” nas três línguas. Depois lembre quais delas são irmãs.',
    },
    {
      ask: 'Escreva todas as formas de “pequeño”, “inteligente” e “portugués”, e diga a regra de cada um.',
      hint: 'Olhe a terminação antes de começar. Um modelo: inglés, inglesa, ingleses, inglesas.',
    },
    {
      ask: 'Escreva cinco comparações em espanhol, usando superioridade, inferioridade e igualdade. Identifique cada uma.',
      hint: 'Compare bichos, frutas ou cidades. Por exemplo: “El mango es más dulce que el limón” (superioridade).',
    },
    {
      ask: 'Escolha três falsos amigos e invente o mal-entendido que cada um causaria.',
      hint: 'Ponha um brasileiro numa loja, pedindo uma camisa roxa. O que o vendedor traz?',
    },
    {
      ask: 'O que é apócope? Quando “bueno” e “grande” encolhem?',
      hint: 'Teste os dois antes de “amigo”, “amiga” e “amigos”. Eles se comportam do mesmo jeito?',
    },
    {
      ask: 'Escreva cinco frases em espanhol sobre uma festa, um prato ou um artista hispânico. Use três adjetivos e um comparativo ou superlativo.',
      hint: 'Um começo possível: “El ceviche es un plato peruano. Es fresquísimo”. No fim, ligue cada adjetivo ao seu substantivo e confira.',
    },
  ],
  curiosities: ['Em espanhol, quem é rubio é loiro. O ruivo é pelirrojo, o de pelo vermelho.'],
  quiz: {
    id: 'quizT8',
    key: 'CADBEDABCE',
    questions: [
      {
        q: 'O lugar do adjetivo pode mudar o sentido. Qual expressão fala de um vizinho que tem pouco dinheiro?',
        right: [
          'un vecino pobre',
          'Depois do substantivo, seu lugar habitual, “pobre” é sem dinheiro.',
        ],
        wrong: [
          ['un pobre vecino', 'Antes do nome, quer dizer coitado.'],
          ['un nuevo vecino', 'É mais um, que acabou de se mudar.'],
          ['un vecino grande', 'Fala do tamanho dele.'],
          ['un gran vecino', 'Esse é um vizinho admirável.'],
        ],
      },
      {
        q: 'Complete: “Mis primas y mi tío son ___”.',
        right: ['peruanos', 'Grupo misto leva o adjetivo ao masculino plural.'],
        wrong: [
          ['peruanas', 'Valeria se fossem só as primas.'],
          ['peruano', 'Concordaria apenas com o tio.'],
          ['peruana', 'É a forma para uma mulher só.'],
          ['peruanísimas', 'O superlativo também teria de ir para o masculino.'],
        ],
      },
      {
        q: 'Lia mede 1,85 m. Você quer dizer “altísima” com duas palavras, sem compará-la com ninguém: “Lia es ___ alta”.',
        right: ['muy', 'Assim como -ísima, forma o superlativo absoluto.'],
        wrong: [
          ['tan', 'É a palavra da igualdade: “tan alta como Eva”.'],
          ['tanto', 'Acompanha substantivo: “tanto calor”.'],
          ['más', 'Compara com alguém: “más alta que yo”.'],
          ['menos', 'Faz a comparação de inferioridade.'],
        ],
      },
      {
        q: 'Sofia imita os artistas da TV e faz a turma inteira rir. Uma colega boliviana elogia esse talento: “¡Qué chica tan ___!”.',
        right: ['graciosa', 'É assim que se chama uma pessoa engraçada.'],
        wrong: [
          ['embarazada', 'Quer dizer grávida.'],
          ['exquisita', 'Elogia o que é delicioso ou refinado.'],
          ['avergonzada', 'Essa é quem está com vergonha.'],
          ['rara', 'Significa estranha, e não seria elogio.'],
        ],
      },
      {
        q: 'O rio Acre tem pouco mais de mil quilômetros; o Purus, mais de três mil. Complete: “El río Acre es ___ que el Purús”.',
        right: ['menos largo', '“Largo” é comprido, e o Acre perde nessa comparação.'],
        wrong: [
          ['más largo', 'A frase ficaria certa com os rios trocados.'],
          ['tan largo', 'Pediria “como” e dois rios do mesmo comprimento.'],
          ['el más largo', 'O superlativo relativo destaca um dentro do grupo, com “de”.'],
          ['larguísimo', 'Só intensifica: não se liga a “que”.'],
        ],
      },
      {
        q: 'Você escreveu “Fue un buen viaje” e resolveu trocar a viagem por uma festa. Complete: “Fue una ___ fiesta”.',
        right: ['buena', 'Antes de feminino, esse adjetivo não encolhe.'],
        wrong: [
          ['buen', 'A apócope só acontece antes de masculino singular.'],
          ['bueno', 'É o masculino que vem depois do nome: “un viaje bueno”.'],
          ['buenas', 'Acompanharia “fiestas”, no plural.'],
          ['buenos', 'Serviria para “viajes”.'],
        ],
      },
      {
        q: 'A sopa de Marta é boa, mas a da avó ganha dela. Complete: “La sopa de la abuela es ___ que la de Marta”.',
        right: ['mejor', 'É o comparativo de “bueno”.'],
        wrong: [
          ['peor', 'Vem de “malo”: a avó perderia.'],
          ['mayor', 'Fala de tamanho ou de idade.'],
          ['menor', 'É o comparativo de “pequeño”.'],
          ['menos', 'Vem de “poco”, e pediria um adjetivo.'],
        ],
      },
      {
        q: 'Qual destes adjetivos troca uma letra por “qu” ao receber -ísimo?',
        right: ['fresco', 'O final -co vira -quísimo: fresquísimo.'],
        wrong: [
          ['amargo', 'Ele ganha “gu”: amarguísimo.'],
          ['feliz', 'O z vira c: felicísimo.'],
          ['dulce', 'O c já tem som de s e fica: dulcísimo.'],
          ['ancho', 'Só perde o o: anchísimo.'],
        ],
      },
      {
        q: 'Um aluno escreveu: “Mi hermano es más alto que mí”. Que parte da comparação ele precisa corrigir?',
        right: ['O pronome do final', 'Depois de “que” se usa “yo”: más alto que yo.'],
        wrong: [
          ['A palavra de ligação', '“Que” é a ligação certa para “más”.'],
          ['O gênero do adjetivo', '“Alto” concorda com “hermano”.'],
          ['O acento do advérbio', '“Más” leva acento mesmo.'],
          ['A escolha do verbo', 'Altura se diz com “ser”.'],
        ],
      },
      {
        q: 'Você vai trocar “el chico” por “los chicos” numa frase. Qual destes adjetivos só precisa ganhar um -s?',
        right: ['alegre', 'Termina em vogal, e o plural é “alegres”.'],
        wrong: [
          ['francés', 'Ganha -es e perde o acento: “franceses”.'],
          ['joven', 'Recebe -es e um acento: “jóvenes”.'],
          ['feliz', 'O z vira c antes do -es: “felices”.'],
          ['español', 'Depois de consoante entra -es: “españoles”.'],
        ],
      },
    ],
  },
});
