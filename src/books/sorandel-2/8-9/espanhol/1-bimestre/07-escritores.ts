/*
 * Builds one Spanish-literature topic for Portuguese-speaking pupils and hands it, as a single
 * object, to `topic`, whose result is the default export. Main reading, two extra parts,
 * activities, open questions, a curiosity and a quiz sit side by side in that object, and the quiz
 * and activities draw on authors and ideas introduced in the readings. Two local helpers turn
 * short argument lists into the items of the author and prize pickers. The whole object is
 * evaluated when the module loads, so both helpers, being `const` arrow functions, must stay above
 * the export that calls them.
 */
import {
  callout,
  cards,
  glossary,
  heading,
  list,
  picker,
  reveal,
  source,
  table,
  topic,
  verse,
  vocabulary,
} from '#book/write.ts';
import { pairs, sentence, statements } from '../course.ts';
import { lab } from './labs.ts';
import { guessing } from './panels.ts';

/**
 * Shapes one author into an item for the `boom` picker. `work` is used twice, in the preview and
 * in the list, so it must read well alone and carry its own year, as in “O jogo da amarelinha
 * (1963)”. The nickname and paragraph arrive as one pair: the nickname becomes the first list
 * line, while the paragraph follows the list as a separate block. An empty nickname is falsy, so
 * the spread adds nothing and the list shrinks from three lines to two instead of showing a bare
 * “Apelido:” label. Quotation marks around a nickname come from the caller.
 */
const novelist = (
  flag: string,
  title: string,
  years: string,
  work: string,
  [nickname, about]: readonly [nickname: string, about: string],
) => ({
  flag,
  title,
  preview: `📚 ${work}`,
  text: [
    list(
      ...(nickname ? [`**Apelido:** ${nickname}`] : []),
      `**Anos:** ${years}`,
      `**Obra principal:** ${work}`,
    ),
    about,
  ],
});
/**
 * Shapes one prize into an item for the `nobel` picker. Here the country string brings its own
 * flag emoji, unlike `novelist`, which takes a separate flag code. `work` is passed without
 * quotation marks because the template adds them, and `reason` continues the text after a colon,
 * so callers start it in lower case and supply the final full stop. For example, '1945', 'Gabriela
 * Mistral' and '🇨🇱 Chile' give the preview “1945 · 🇨🇱 Chile” and the heading “🏆 Gabriela Mistral ·
 * Nobel 1945”. The year is only text, so nothing here sorts by it; the calls are written in date
 * order.
 */
const laureate = (year: string, name: string, country: string, work: string, reason: string) => ({
  emoji: '🏆',
  title: name,
  preview: `${year} · ${country}`,
  heading: `🏆 ${name} · Nobel ${year}`,
  text: [
    list(
      `**País:** ${country}`,
      `**Obra associada:** “${work}”`,
      `**Justificativa da Academia Sueca:** ${reason}`,
    ),
  ],
});

/**
 * Several values must change together. `t7` is repeated in each activity call. The quiz `key` has
 * ten letters for ten questions, drawn from A to E, matching one right and four wrong options per
 * question; adding or dropping a question means editing the key too. In `guessing`, `answer`
 * counts from zero: 2 on the “amarelinha” item selects the third option, Cortázar, so reordering
 * options requires a new index. Each `statements` entry is claim, truth value, explanation. The
 * picker title “Oito dos onze” matches its eight `laureate` calls. Inside texts, `[[term|gloss]]`
 * pairs a Spanish term with its Portuguese explanation.
 */
export default topic({
  id: 't7',
  title: 'Escritores e Patrimônio Hispânico',
  skills: ['c3', 'c7', 'c4'],
  reading: [
    'Um fidalgo lê tantas histórias de cavaleiros que resolve ser um. Vê gigantes no campo, ataca, e é derrubado: eram [[molinos de viento|Moinhos de vento.]]. Até hoje, “lutar contra moinhos” é combater inimigos imaginários, muitas vezes por um belo ideal. A cena está no capítulo VIII da primeira parte: quando achar o livro, repare no que o escudeiro vê.',
    '*Dom Quixote* (1605), de Miguel de Cervantes, é considerado o primeiro romance moderno. Tem um **herói complexo**, louco e sábio ao mesmo tempo; um **narrador duvidoso**, que admite não saber tudo; a **paródia**, que imita os livros de cavalaria para rir deles; o **contraste** entre o sonhador e seu escudeiro prático, Sancho; e a **metaficção**: na segunda parte, os personagens comentam o livro em que aparecem.',
    heading('O dia em que o mundo leu a América'),
    'Nos anos 1960 e 1970, quatro romancistas ganharam leitores em toda parte: García Márquez, Cortázar, Vargas Llosa e Fuentes. Foi o **Boom**. O colombiano recebeu o Nobel de 1982 pelo conjunto de seus romances e contos, em que o fantástico e o real se combinam.',
    'Seu *Cem anos de solidão* começa com um coronel que, muitos anos depois, diante do pelotão de fuzilamento, vai lembrar a tarde em que o pai o levou para conhecer o gelo. Numa frase só há **antecipação** do futuro, **lembrança** do passado, **suspense** e o **estranhamento** de uma coisa comum, vista como maravilha. Se o romance lhe cair nas mãos, procure no primeiro capítulo outras duas: o ímã e a lupa.',
    table(
      ['Gênero', 'O impossível…'],
      ['**Realismo mágico**', 'acontece no nosso mundo, e ninguém estranha'],
      ['**Fantasia**', 'é a regra de um mundo inventado'],
      ['**Terror**', 'invade o nosso mundo e apavora'],
      ['**Ficção científica**', 'é explicado pela ciência'],
      ['**Realismo**', 'não acontece'],
    ),
    callout(
      'La visita',
      'Mi abuela [[murió|Morreu.]] un lunes. El jueves [[volvió|Voltou.]] a buscar sus [[anteojos|Óculos.]]. Mi madre le sirvió café y le preguntó si [[allá|Lá, do outro lado.]] hacía frío. “Un poco”, dijo la abuela, y se llevó también el [[abrigo|Casaco.]]. Desde entonces dejamos la puerta [[sin llave|Destrancada.]].',
    ),
    source('Conto escrito para este livro.'),
    'O que é impossível nesse conto? Que palavras mostram que ninguém se assusta? Diga em que linha da tabela ele entra. Depois mude uma frase, em português mesmo, para que vire terror.',
    'Eram tempos de ditaduras. Havia **censura**, que proibia textos, e muitos autores partiram para o [[exilio|Exílio. Viver fora do país, à força.]]. Uns responderam com a **denúncia** direta; outros com a **alegoria**, contando uma história para falar de outra; outros, com medo, fizeram **autocensura** e cortaram as próprias frases.',
    heading('Dois poetas do Chile'),
    'Gabriela Mistral, professora, foi em 1945 a primeira pessoa da América Latina a ganhar o Nobel de Literatura. Anos antes, emprestava livros a um estudante tímido. Conta-se que, premiada, disse que ele merecia mais do que ela.',
    'O rapaz assinava **Pablo Neruda**, para esconder do pai que fazia versos. Escreveu sobre o amor, a política, a história da América, a natureza e as coisas de todo dia: fez poemas à cebola e às meias. Na *Ode à cebola*, veja com que ele a compara. Ganhou o Nobel em 1971 e morreu doze dias depois do golpe militar de 1973. Sua casa foi saqueada, e o enterro virou um protesto: os ditadores sabiam que um poema pode reunir gente.',
    'Ler esses autores é ler sobre nós. O Brasil também passou por colonização, escravidão, independência e ditadura, e ainda vive a desigualdade.',
    callout(
      'Duas construções',
      'O artigo neutro **lo** transforma um adjetivo em ideia: [[lo fantástico|O fantástico. Aquilo que é fantástico.]]. Antes de substantivo masculino usa-se *el*, nunca *lo*.',
      'Na voz passiva, o particípio concorda com o sujeito: [[La novela fue traducida|O romance foi traduzido.]]; [[Los cuentos fueron traducidos|Os contos foram traduzidos.]].',
    ),
  ],
  parts: [
    {
      title: '✍️ Dois gigantes',
      reading: [
        heading('🇨🇴 Gabriel García Márquez'),
        vocabulary({
          'Nome completo': 'Gabriel José de la Concordia García Márquez.',
          'Nascimento / Morte':
            'Aracataca, Colômbia, 6 de março de 1927. Cidade do México, 17 de abril de 2014.',
          'Nobel de Literatura': '1982, por unir o fantástico e o real ao retratar um continente.',
          Profissões: 'Escritor, jornalista e roteirista.',
          'Obra mais famosa': '*Cem anos de solidão* (1967), traduzido para dezenas de línguas.',
          'Estilo literário':
            'Realismo mágico. Dizia ter aprendido com a avó a contar o incrível de cara séria.',
        }),
        heading('Obras do romancista'),
        cards(
          {
            icon: '📕',
            title: 'Cien años de soledad',
            label: '1967',
            text: 'Sete gerações da família Buendía, no povoado inventado de Macondo.',
          },
          {
            icon: '📗',
            title: 'El amor en los tiempos del cólera',
            label: '1985',
            text: 'Um homem espera mais de cinquenta anos pela mulher que ama. Virou filme.',
          },
          {
            icon: '📘',
            title: 'Crónica de una muerte anunciada',
            label: '1981',
            text: 'A vila inteira sabe que um crime vai acontecer, e ninguém o impede.',
          },
          {
            icon: '📙',
            title: 'El coronel no tiene quien le escriba',
            label: '1961',
            text: 'Há quinze anos, um velho militar vai ao porto esperar a carta da aposentadoria.',
          },
          {
            icon: '📓',
            title: 'El otoño del patriarca',
            label: '1975',
            text: 'Um ditador velhíssimo apodrece sozinho no palácio.',
          },
          {
            icon: '📔',
            title: 'Cien años de soledad, a série',
            label: '2024',
            text: 'Macondo chega às telas, em espanhol, filmada na Colômbia.',
          },
        ),
        heading('🇨🇱 Pablo Neruda'),
        vocabulary({
          'Nome verdadeiro': 'Ricardo Eliécer Neftalí Reyes Basoalto.',
          'Nascimento / Morte':
            'Parral, Chile, 12 de julho de 1904. Santiago, 23 de setembro de 1973.',
          'Nobel de Literatura': '1971, por uma poesia que dá vida aos sonhos de um continente.',
          Pseudônimo: 'Adotado aos 16 anos: o pai, ferroviário, não queria filho poeta.',
          'Obra mais famosa': '*Vinte poemas de amor e uma canção desesperada* (1924).',
          Morte:
            'Tinha câncer, mas há suspeita de envenenamento, que a Justiça chilena passou a investigar.',
        }),
        heading('Obras do poeta'),
        cards(
          {
            icon: '❤️',
            title: 'Veinte poemas de amor',
            label: '1924',
            text: 'Publicado aos 19 anos, é um dos livros de poesia mais lidos da língua.',
          },
          {
            icon: '🌍',
            title: 'Canto general',
            label: '1950',
            text: 'A história da América em versos, dos rios e das pedras às lutas do povo.',
          },
          {
            icon: '🌿',
            title: 'Odas elementales',
            label: '1954',
            text: 'Elogios à cebola, ao tomate, ao pão. Nada é pequeno demais para um poema.',
          },
          {
            icon: '🏔️',
            title: 'Alturas de Macchu Picchu',
            label: '1945',
            text: 'Diante das ruínas, o poeta pergunta por quem carregou as pedras.',
          },
          {
            icon: '🎭',
            title: 'España en el corazón',
            label: '1937',
            text: 'Um grito contra o fascismo, durante a Guerra Civil Espanhola.',
          },
          {
            icon: '📜',
            title: 'Confieso que he vivido',
            label: '1974 (póstumo)',
            text: 'Suas memórias, que saíram depois da morte.',
          },
        ),
      ],
    },
    {
      title: '📚 Estante',
      reading: [
        picker('boom', {
          title: 'Os quatro do Boom',
          items: [
            novelist('co', 'Gabriel García Márquez', '1927-2014', 'Cem anos de solidão (1967)', [
              'Gabo',
              'Sua Macondo, um povoado inventado, virou um retrato da América Latina inteira.',
            ]),
            novelist('ar', 'Julio Cortázar', '1914-1984', 'O jogo da amarelinha (1963)', [
              '“O grande cronópio”',
              'Cronópio é uma criatura que ele inventou. Viveu em Paris, e seu romance pode ser lido em mais de uma ordem.',
            ]),
            novelist('pe', 'Mario Vargas Llosa', '1936-2025', 'A cidade e os cachorros (1963)', [
              '“Varguitas”, na juventude',
              'Escreveu sobre quartéis e ditadores, concorreu à presidência em 1990 e ganhou o Nobel em 2010.',
            ]),
            novelist('mx', 'Carlos Fuentes', '1928-2012', 'A morte de Artemio Cruz (1962)', [
              '',
              'Diplomata e ensaísta, mostrou como os ideais da Revolução Mexicana foram traídos.',
            ]),
          ],
        }),
        reveal('escritores', {
          title: 'Quatro séculos de livros',
          form: 'timeline',
          single: true,
          items: [
            {
              label: '1605 · 🇪🇸 Espanha',
              title: 'Miguel de Cervantes',
              text: 'Sai a primeira parte do *Quixote*. O narrador finge que achou a história nuns papéis velhos.',
            },
            {
              label: '1889 · 🇨🇱 Chile',
              title: 'Gabriela Mistral',
              text: 'Nasce a poeta da infância, da maternidade e da natureza. Morava em Petrópolis, no Brasil, quando soube do Nobel.',
            },
            {
              label: '1899 · 🇦🇷 Argentina',
              title: 'Jorge Luis Borges',
              text: 'Nasce o autor de *Ficções* (1944), contos de labirintos e bibliotecas sem fim. Nunca ganhou o Nobel.',
            },
            {
              label: '1936 · 🇵🇪 Peru',
              title: 'Mario Vargas Llosa',
              text: 'Nasce em Arequipa. Passou a infância na Bolívia e escreveu um romance sobre a nossa Guerra de Canudos.',
            },
            {
              label: '1942 · 🇨🇱 Chile',
              title: 'Isabel Allende',
              text: 'Nasce, no Peru, a chilena que escreveria *A casa dos espíritos* (1982). Parente do presidente deposto em 1973, viveu no exílio.',
            },
            {
              label: '1967 · 🌎 América Latina',
              title: 'O Boom',
              text: 'Com o sucesso de Macondo, editoras do mundo todo passam a procurar romances do continente.',
            },
          ],
        }),
        picker('nobel', {
          title: 'Oito dos onze prêmios Nobel em espanhol',
          items: [
            laureate(
              '1945',
              'Gabriela Mistral',
              '🇨🇱 Chile',
              'Desolación',
              'poesia que nasce de emoções fortes.',
            ),
            laureate(
              '1967',
              'Miguel Ángel Asturias',
              '🇬🇹 Guatemala',
              'El señor presidente',
              'obra com raízes nas tradições indígenas.',
            ),
            laureate(
              '1971',
              'Pablo Neruda',
              '🇨🇱 Chile',
              'Canto general',
              'poesia que dá vida ao destino de um continente.',
            ),
            laureate(
              '1977',
              'Vicente Aleixandre',
              '🇪🇸 Espanha',
              'La destrucción o el amor',
              'versos que renovaram a poesia espanhola.',
            ),
            laureate(
              '1982',
              'Gabriel García Márquez',
              '🇨🇴 Colômbia',
              'Cien años de soledad',
              'romances e contos que unem o fantástico e o real.',
            ),
            laureate(
              '1989',
              'Camilo José Cela',
              '🇪🇸 Espanha',
              'La colmena',
              'prosa intensa, que mostra a fragilidade humana.',
            ),
            laureate(
              '1990',
              'Octavio Paz',
              '🇲🇽 México',
              'El laberinto de la soledad',
              'escrita apaixonada, inteligente e de horizontes largos.',
            ),
            laureate(
              '2010',
              'Mario Vargas Llosa',
              '🇵🇪 Peru',
              'La ciudad y los perros',
              'retrato do poder e de quem resiste a ele.',
            ),
          ],
        }),
        heading('Glossário'),
        glossary({
          'realismo mágico': 'Realismo mágico. O sobrenatural contado como rotina.',
          'boom literario': 'Boom literário. A explosão do romance latino-americano.',
          novela: 'Romance. A novela da TV é *telenovela*.',
          cuento: 'Conto. Uma narrativa curta.',
          poema: 'Poema. Cada linha dele é um *verso*.',
          'Premio Nobel': 'Prêmio Nobel. O de Literatura é entregue na Suécia.',
          metáfora: 'Metáfora. Chama uma coisa pelo nome de outra: “el río es un camino”.',
          exilio: 'Exílio. A vida de quem teve de deixar seu país.',
        }),
      ],
    },
  ],
  activities: [
    lab(
      't7',
      sentence(
        'El novelista colombiano ganó el premio más famoso.',
        'O romancista colombiano ganhou o prêmio mais famoso.',
        'gano, novela, mas, ganhei',
        [
          'Acento',
          '“Ganó” e “gané”',
          'No passado, a força cai no fim: yo gané, él ganó. E “novelista” é quem escreve romances.',
          'Gané un libro. (Ganhei um livro.)',
          'Mistral ganó primero. (Mistral ganhou primeiro.)',
        ],
      ),
      sentence(
        'Neruda escribió poemas de amor llenos de imágenes.',
        'Neruda escreveu poemas de amor cheios de imagens.',
        'escribió, escrevo, cheias, longe',
        [
          'ESCRIBIR',
          '“Escribió” é “escreveu”',
          'Em espanhol, o verbo é com b: escribí, escribiste, escribió.',
          'Escribí una carta. (Escrevi uma carta.)',
          'Escribieron cuentos. (Escreveram contos.)',
        ],
      ),
      sentence(
        'El realismo mágico mezcla lo fantástico con lo cotidiano.',
        'O realismo mágico mistura o fantástico com o cotidiano.',
        'lo, mesa, sem, misturam',
        [
          'LO',
          'O artigo neutro',
          '“Lo” com adjetivo quer dizer “aquilo que é”.',
          'Lo bueno dura poco. (O que é bom dura pouco.)',
          'Lo difícil es empezar. (O difícil é começar.)',
        ],
      ),
      sentence(
        'Don Quijote es la primera novela moderna de Europa.',
        'Dom Quixote é o primeiro romance moderno da Europa.',
        'novela, primeira, moderna, a',
        [
          'Ordinal e gênero',
          '“La primera novela”',
          '“Novela” é feminino e quer dizer romance. Na tradução, tudo passa para o masculino.',
          'Es mi primera novela. (É meu primeiro romance.)',
          'Leí el primer cuento. (Li o primeiro conto.)',
        ],
      ),
      sentence(
        'Los escritores de los años sesenta cambiaron la literatura.',
        'Os escritores dos anos sessenta mudaram a literatura.',
        'setenta, cambiaron, mudarão, escritórios',
        [
          'Décadas',
          '“Los años sesenta”',
          'O número fica no singular. Não confunda sesenta (60) com setenta (70).',
          'Nació en los años ochenta. (Nasceu nos anos oitenta.)',
          'Es música de los noventa. (É música dos anos noventa.)',
        ],
      ),
      sentence(
        'El poeta usó otro nombre para esconder sus versos.',
        'O poeta usou outro nome para esconder seus versos.',
        'por, nombre, suas, homem',
        [
          'PARA e POR',
          'Finalidade e causa',
          '“Para” com infinitivo diz o objetivo. “Por” diz o motivo.',
          'Leo para aprender. (Leio para aprender.)',
          'Calló por miedo. (Calou-se por medo.)',
        ],
      ),
    ),
    pairs(
      't7',
      {
        symbol: '📚',
        instruction: 'Junte cada escritor a uma obra sua.',
        won: { dialog: 'Você conhece os escritores hispânicos! ¡Muy bien!' },
      },
      {
        Cervantes: 'Dom Quixote',
        'García Márquez': 'Cem anos…',
        Neruda: 'Canto geral',
        Cortázar: 'Amarelinha',
        Borges: 'Ficções',
        Mistral: 'Desolación',
        Cela: 'La colmena',
        Fuentes: 'Artemio Cruz',
      },
    ),
    statements(
      't7',
      [
        'O argentino García Márquez ganhou o Nobel por um único romance.',
        false,
        'Ele era colombiano, e o prêmio foi pelo conjunto da obra.',
      ],
      [
        'Neruda trocou de nome para esconder os poemas do pai.',
        true,
        'Ele se chamava Neftalí Reyes.',
      ],
      [
        '*Dom Quixote* é considerado o primeiro romance moderno.',
        true,
        'A primeira parte é de 1605.',
      ],
      [
        'O Boom foi um movimento argentino dos anos 1980 e 1990.',
        false,
        'Há dois erros: foi nos anos 1960 e 1970, e teve autores de vários países.',
      ],
      [
        'O primeiro Nobel de Literatura da América Latina foi de uma mulher.',
        true,
        'Gabriela Mistral o recebeu em 1945.',
      ],
      [
        'A causa da morte de Neruda foi aceita sem discussão.',
        false,
        'A suspeita de envenenamento levou a anos de investigação.',
      ],
    ),
    guessing('t7', 'Você conhece os grandes escritores hispânicos! ¡Muy bien!', {
      title: '🔎 De qual escritor?',
      words: { label: 'Obra {n}:' },
      items: [
        {
          text: '*Cem anos de solidão* (1967), a saga dos Buendía.',
          hint: '💡 Dica: Nobel de 1982.',
          options: ['García Márquez 🇨🇴', 'Fuentes 🇲🇽', 'Cortázar 🇦🇷', 'Vargas Llosa 🇵🇪'],
          answer: 0,
        },
        {
          text: '*Vinte poemas de amor* (1924), versos de juventude.',
          hint: '💡 Dica: usava pseudônimo e também cantou a cebola.',
          options: ['Mistral 🇨🇱', 'Neruda 🇨🇱', 'Paz 🇲🇽', 'Borges 🇦🇷'],
          answer: 1,
        },
        {
          text: '*Dom Quixote* (1605), o cavaleiro e seu escudeiro.',
          hint: '💡 Dica: dá nome a um instituto.',
          options: ['Cervantes 🇪🇸', 'Cela 🇪🇸', 'Aleixandre 🇪🇸', 'Asturias 🇬🇹'],
          answer: 0,
        },
        {
          text: '*O jogo da amarelinha* (1963), para ler aos saltos.',
          hint: '💡 Dica: vivia em Paris.',
          options: ['Borges 🇦🇷', 'Fuentes 🇲🇽', 'Cortázar 🇦🇷', 'Allende 🇨🇱'],
          answer: 2,
        },
        {
          text: '*A casa dos espíritos* (1982), uma família e um golpe.',
          hint: '💡 Dica: conheceu o exílio.',
          options: ['Mistral 🇨🇱', 'Vargas Llosa 🇵🇪', 'Neruda 🇨🇱', 'Allende 🇨🇱'],
          answer: 3,
        },
        {
          text: '*Ficções* (1944), contos de labirintos.',
          hint: '💡 Dica: ficou sem o Nobel.',
          options: ['Paz 🇲🇽', 'Borges 🇦🇷', 'Cortázar 🇦🇷', 'Cela 🇪🇸'],
          answer: 1,
        },
      ],
    }),
  ],
  questions: [
    {
      ask: 'Por que um escritor usaria o sobrenatural para falar de massacres e injustiças reais?',
      hint: 'Pense no que um censor deixa passar. Pense também em fatos tão terríveis que parecem mentira.',
    },
    {
      ask: 'Neruda fez um poema à cebola. O que isso diz sobre a ideia que ele tinha de arte?',
      hint: 'Quem planta e quem come cebola? Experimente elogiar em três linhas um objeto da sua cozinha.',
    },
    {
      ask: 'Quando se diz que alguém “luta contra moinhos de vento”? Já aconteceu com você?',
      hint: 'Lembre uma briga em que o inimigo só existia na sua cabeça. Havia algo de bonito na sua intenção?',
    },
    {
      ask: 'O que um escritor ganha e o que perde ao escrever sobre seu país no exílio?',
      hint: 'Ponha na balança liberdade, saudade e distância dos leitores. A sua cidade parece outra quando você viaja?',
    },
    {
      ask: 'Conta-se que Mistral disse que Neruda merecia o Nobel mais do que ela. Modéstia ou generosidade?',
      hint: 'Modéstia é diminuir-se; generosidade é valorizar o outro. Use o que o texto conta sobre os dois.',
    },
    {
      ask: 'O que torna um livro importante para uma língua inteira?',
      hint: 'Teste cinco critérios no Quixote: novidade, duração, influência, número de leitores e expressões que deixou.',
    },
    {
      ask: 'Se a suspeita sobre a morte de Neruda for verdadeira, o que ela revela sobre o poder da literatura?',
      hint: 'Trate como hipótese. Por que quem tem armas temeria versos? No Brasil, a ditadura censurou canções.',
    },
  ],
  curiosities: [
    'Na hora de mandar Cem anos de solidão à editora, García Márquez só tinha dinheiro para postar metade. Era o que ele mesmo contava.',
  ],
  quiz: {
    id: 'quizT7',
    key: 'BDCDAEABEC',
    questions: [
      {
        text: [
          'Aquel martes llovieron relojes. Doña Aurelia cerró la ventana, porque el ruido no la dejaba oír la radio. En la plaza, un hombre vendía paraguas, como siempre. El cura pidió silencio a los relojes más grandes y siguió con la misa. “Otra vez”, dijo el alcalde, y se quitó uno del sombrero. “Y yo con los zapatos nuevos”.',
          source('Conto escrito para este livro.'),
        ],
        q: 'García Márquez ganhou o Nobel de 1982 por unir o fantástico e o real. Neste conto, feito à maneira dele, os moradores tratam a chuva impossível como',
        right: [
          'um incômodo do dia a dia',
          'Fecham a janela, pedem silêncio, reclamam pelos sapatos: ninguém se espanta.',
        ],
        wrong: [
          [
            'uma boa ocasião para vender',
            'O homem vende guarda-chuvas “como siempre”, com ou sem relógios.',
          ],
          [
            'um aviso do que vai acontecer',
            'Relógios fazem pensar no futuro, mas ninguém ali procura um sinal neles.',
          ],
          [
            'uma visita que pede cortesia',
            'O padre fala com os relógios, só que para mandá-los calar.',
          ],
          [
            'um castigo pelos seus pecados',
            'Há padre e missa, e a missa segue como se nada fosse.',
          ],
        ],
      },
      {
        q: 'Imitando a abertura de Cem anos de solidão, Rita escreve: “Era uma caixa branca que roncava e guardava o inverno lá dentro”. Que recurso ela usou para falar da geladeira?',
        right: ['Estranhamento', 'Uma coisa comum é vista como maravilha, tal qual o gelo.'],
        wrong: [
          ['Antecipação', 'A frase não adianta nada do futuro.'],
          ['Lembrança', 'Nenhum personagem está recordando.'],
          ['Suspense', 'Não há perigo à espera de desfecho.'],
          ['Metaficção', 'O texto não fala de si mesmo.'],
        ],
      },
      {
        text: [
          verse(
            'Botón,',
            'pequeña luna de cuatro agujeros,',
            'te hizo una máquina',
            'y te cosió mi madre',
            'con hilo azul.',
            '',
            'Hoy apareces en el fondo de una caja,',
            'y la camisa que cerrabas',
            'no me cubre ni un brazo.',
            'Dime, botón:',
            '¿quién corre ahora por el patio',
            'con las rodillas sucias?',
          ),
          source('Ode escrita para este livro.'),
        ],
        q: 'Neruda escreveu sobre o amor, a política e também as coisas de todo dia. Nesta ode, feita à maneira dele, um botão leva o poeta a pensar',
        right: [
          'na infância que ficou longe',
          'A camisa já não lhe serve, e ele pergunta pelo menino que corria no pátio.',
        ],
        wrong: [
          [
            'no amor de quem costura',
            'A mãe e a linha azul aparecem com carinho, a caminho da pergunta final.',
          ],
          [
            'no trabalho de quem fabrica',
            'Quem fez o botão foi uma máquina, e o poema logo a deixa.',
          ],
          [
            'na pobreza de quem remenda',
            'A camisa é pequena porque ele cresceu, e não porque falte outra.',
          ],
          ['na beleza do céu à noite', 'A lua é só a imagem do botão, redondo e claro.'],
        ],
      },
      {
        q: 'Um conto começa: “Chamava-se Raimundo, ou talvez Ramiro; quem me contou não tinha certeza”. Que novidade de Dom Quixote aparece aí?',
        right: ['Narrador duvidoso', 'Quem conta admite que pode estar errado.'],
        wrong: [
          ['Herói contraditório', 'Ainda não sabemos nada do caráter dele.'],
          ['Paródia de um gênero', 'O trecho não imita outro tipo de livro para rir dele.'],
          ['Dupla de opostos', 'Raimundo e Ramiro são a mesma pessoa.'],
          ['Livro dentro do livro', 'Ninguém aparece lendo a própria história.'],
        ],
      },
      {
        text: [
          'En el lago de los patos todos cantaban la misma canción. Una rana cantó otra. Los guardias escucharon, tomaron nota y, por la mañana, le llevaron una maleta. “¡Buen viaje!”, dijeron. El periódico escribió que la rana amaba las montañas. Desde entonces, cada noche llega de muy lejos una canción pequeña. Los patos fingen que duermen.',
          source('Fábula escrita para este livro.'),
        ],
        q: 'Sob as ditaduras, muitos autores recorreram à alegoria: contavam uma história para falar de outra. Nesta fábula, o castigo da rã representa',
        right: [
          'a expulsão de quem discorda',
          'A mala e a canção que vem de longe falam do exílio sem dizer a palavra.',
        ],
        wrong: [
          ['a prisão de quem protesta', 'Há guardas, mas o que eles trazem é uma mala.'],
          ['a vigilância sobre as casas', 'Escutar e tomar nota vem antes do castigo.'],
          [
            'a mentira dos jornais oficiais',
            'O jornal inventa uma desculpa para o castigo, depois de cumprido.',
          ],
          ['a queima de livros proibidos', 'A canção proibida continua a soar, do outro lado.'],
        ],
      },
      {
        q: 'Um leitor do Quixote comenta a sua parte preferida. Complete: “Para mí, la gran sorpresa del libro es ___ capítulo de los molinos”.',
        right: ['el', '“Capítulo” é substantivo masculino singular.'],
        wrong: [
          ['lo', 'O neutro vai com adjetivo, como em “lo fantástico”, e não com substantivo.'],
          ['la', 'Acompanha um feminino: “la aventura”.'],
          ['los', 'Pediria o plural, “capítulos”.'],
          ['las', 'Serviria para “las páginas”.'],
        ],
      },
      {
        text: [
          'Querido Ismael: Me dieron el premio y pensé en ti. Tus poemas hacen reír en los días tristes y hablan como la gente del puerto; ojalá los míos pudieran. Pero el jurado no conoce lo más grande. Los sábados dejas tu mesa y escuchas, uno por uno, los versos torcidos de los muchachos. Yo también te llevé los míos. La mitad de esta medalla se escribió allí. Nélida.',
          source('Carta escrita para este livro.'),
        ],
        q: 'Conta-se que Gabriela Mistral, já premiada, disse que Neruda merecia o Nobel mais do que ela. Nesta carta, outra vencedora valoriza um colega. O que ela mais admira nele?',
        right: [
          'A generosidade com quem começa',
          'Ele larga o próprio trabalho para ouvir os versos dos jovens, como ouviu os dela.',
        ],
        wrong: [
          [
            'O humor diante das coisas tristes',
            'Ela o elogia por isso, e em seguida diz que há algo maior.',
          ],
          [
            'O ouvido para a fala do povo',
            'Os poemas falam como a gente do porto, mas o “pero” leva a outra qualidade.',
          ],
          [
            'A paciência de refazer cada verso',
            'Os versos tortos são dos rapazes, e ele os escuta.',
          ],
          ['A modéstia de recusar os prêmios', 'Quem ganhou foi ela; Ismael não recusou nada.'],
        ],
      },
      {
        q: 'Complete a frase sobre García Márquez: “Su novela más famosa ___ a decenas de lenguas”.',
        right: ['fue traducida', '“Novela” é feminino singular, e o particípio concorda.'],
        wrong: [
          ['fue traducido', 'Serviria para “su libro”.'],
          ['fueron traducidas', 'Pede um sujeito como “sus novelas”.'],
          ['fueron traducidos', 'Combina com “sus cuentos”.'],
          ['ha traducido', 'Na voz ativa, o romance é que faria a tradução.'],
        ],
      },
      {
        text: [
          'Los soldados rodeaban la plaza. La vieja maestra abrió un cuaderno y leyó un poema que terminaba así: “Falta una silla en mi mesa”. Nadie gritó. Un hombre dijo en voz baja: “Julián”. Una mujer dijo: “Marta y Tomás”. Después habló otra, y otra, hasta que fue de noche. Al día siguiente, el gobierno prohibió los cuadernos.',
          source('Conto escrito para este livro.'),
        ],
        q: 'Governos autoritários perseguem escritores porque a palavra move as pessoas. Neste conto, o poema leva quem está na praça a',
        right: [
          'lembrar os que desapareceram',
          'Cada nome dito em voz baixa é o de alguém que falta em casa.',
        ],
        wrong: [
          ['exigir a saída dos soldados', 'Os soldados cercam a praça, e ninguém lhes pede nada.'],
          [
            'acolher quem não tem comida',
            'A mesa do poema tem um lugar vazio, e não um prato vazio.',
          ],
          ['homenagear uma professora', 'Ela lê o poema, mas os nomes que se ouvem são outros.'],
          [
            'defender a leitura na escola',
            'Os cadernos são proibidos só no dia seguinte, por causa do que houve ali.',
          ],
        ],
      },
      {
        q: 'Um romance chileno narra a vida de uma estudante presa por militares em 1974. Uma leitora brasileira diz: “Meu avô viveu isso aqui, na mesma época”. Que experiência comum ela reconheceu?',
        right: ['A ditadura', 'Brasil e Chile estavam sob governos militares nos anos 1970.'],
        wrong: [
          ['A colonização', 'Ela terminou no século XIX.'],
          ['A escravidão', 'Foi abolida muito antes de 1974.'],
          ['A independência', 'Os dois países a fizeram no começo do século XIX.'],
          ['A desigualdade', 'É comum aos dois, mas a prisão descrita é política.'],
        ],
      },
    ],
  },
});
