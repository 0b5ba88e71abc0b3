import { callout, glossary, heading, table, topic, vocabulary } from '#book/write.ts';
import { lab, pairs, sentence, statements } from '../course.ts';
import { guessing, panel } from './panels.ts';

export default topic({
  id: 't7',
  title: 'Escritores e Patrimônio Hispânico',
  skills: ['c3', 'c7', 'c4'],
  reading: [
    'Um fidalgo lê tantas histórias de cavaleiros que resolve ser um. Vê gigantes no campo, ataca, e é derrubado: eram [[molinos de viento|Moinhos de vento.]]. Até hoje, “lutar contra moinhos” é combater inimigos imaginários, muitas vezes por um belo ideal.',
    '*Dom Quixote* (1605), de Miguel de Cervantes, é considerado o primeiro romance moderno. Tem um **herói complexo**, louco e sábio ao mesmo tempo; um **narrador duvidoso**, que admite não saber tudo; a **paródia**, que imita os livros de cavalaria para rir deles; o **contraste** entre o sonhador e seu escudeiro prático, Sancho; e a **metaficção**: na segunda parte, os personagens comentam o livro em que aparecem.',
    heading('O dia em que o mundo leu a América'),
    'Nos anos 1960 e 1970, quatro romancistas ganharam leitores em toda parte: García Márquez, Cortázar, Vargas Llosa e Fuentes. Foi o **Boom**. O colombiano recebeu o Nobel de 1982 pelo conjunto de seus romances e contos, em que o fantástico e o real se combinam.',
    'Seu *Cem anos de solidão* começa com um coronel que, muitos anos depois, diante do pelotão de fuzilamento, vai lembrar a tarde em que o pai o levou para conhecer o gelo. Numa frase só há **antecipação** do futuro, **lembrança** do passado, **suspense** e o **estranhamento** de uma coisa comum, vista como maravilha.',
    table(
      ['Gênero', 'O impossível…'],
      ['**Realismo mágico**', 'acontece no nosso mundo, e ninguém estranha'],
      ['**Fantasia**', 'é a regra de um mundo inventado'],
      ['**Terror**', 'invade o nosso mundo e apavora'],
      ['**Ficção científica**', 'é explicado pela ciência'],
      ['**Realismo**', 'não acontece'],
    ),
    'Eram tempos de ditaduras. Havia **censura**, que proibia textos, e muitos autores partiram para o [[exilio|Exílio. Viver fora do país, à força.]]. Uns responderam com a **denúncia** direta; outros com a **alegoria**, contando uma história para falar de outra; outros, com medo, fizeram **autocensura** e cortaram as próprias frases.',
    heading('Dois poetas do Chile'),
    'Gabriela Mistral, professora, foi em 1945 a primeira pessoa da América Latina a ganhar o Nobel de Literatura. Anos antes, emprestava livros a um estudante tímido. Conta-se que, premiada, disse que ele merecia mais do que ela.',
    'O rapaz assinava **Pablo Neruda**, para esconder do pai que fazia versos. Escreveu sobre o amor, a política, a história da América, a natureza e as coisas de todo dia: fez poemas à cebola e às meias. Ganhou o Nobel em 1971 e morreu doze dias depois do golpe militar de 1973. Sua casa foi saqueada, e o enterro virou um protesto: os ditadores sabiam que um poema pode reunir gente.',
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
        panel('obras-romancista', 'Obras do romancista', [
          [
            '📕 Cien años de soledad',
            '1967',
            'Sete gerações da família Buendía, no povoado inventado de Macondo.',
          ],
          [
            '📗 El amor en los tiempos del cólera',
            '1985',
            'Um homem espera mais de cinquenta anos pela mulher que ama. Virou filme.',
          ],
          [
            '📘 Crónica de una muerte anunciada',
            '1981',
            'A vila inteira sabe que um crime vai acontecer, e ninguém o impede.',
          ],
          [
            '📙 El coronel no tiene quien le escriba',
            '1961',
            'Há quinze anos, um velho militar vai ao porto esperar a carta da aposentadoria.',
          ],
          [
            '📓 El otoño del patriarca',
            '1975',
            'Um ditador velhíssimo apodrece sozinho no palácio.',
          ],
          [
            '📔 Cien años de soledad, a série',
            '2024',
            'Macondo chega às telas, em espanhol, filmada na Colômbia.',
          ],
        ]),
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
        panel('obras-poeta', 'Obras do poeta', [
          [
            '❤️ Veinte poemas de amor',
            '1924',
            'Publicado aos 19 anos, é um dos livros de poesia mais lidos da língua.',
          ],
          [
            '🌍 Canto general',
            '1950',
            'A história da América em versos, dos rios e das pedras às lutas do povo.',
          ],
          [
            '🌿 Odas elementales',
            '1954',
            'Elogios à cebola, ao tomate, ao pão. Nada é pequeno demais para um poema.',
          ],
          [
            '🏔️ Alturas de Macchu Picchu',
            '1945',
            'Diante das ruínas, o poeta pergunta por quem carregou as pedras.',
          ],
          [
            '🎭 España en el corazón',
            '1937',
            'Um grito contra o fascismo, durante a Guerra Civil Espanhola.',
          ],
          [
            '📜 Confieso que he vivido',
            '1974 (póstumo)',
            'Suas memórias, que saíram depois da morte.',
          ],
        ]),
      ],
    },
    {
      title: '📚 Estante',
      reading: [
        panel('boom', 'Os quatro do Boom', [
          [
            '🇨🇴 Gabriel García Márquez',
            '1927-2014',
            '📚 *Cem anos de solidão* (1967)',
            'Para os amigos, Gabo. Sua Macondo virou um retrato da América Latina inteira.',
          ],
          [
            '🇦🇷 Julio Cortázar',
            '1914-1984',
            '📚 *O jogo da amarelinha* (1963)',
            'O “grande cronópio”, nome de uma criatura que inventou, viveu em Paris. Seu romance pode ser lido em mais de uma ordem.',
          ],
          [
            '🇵🇪 Mario Vargas Llosa',
            '1936-2025',
            '📚 *A cidade e os cachorros* (1963)',
            'Varguitas, na juventude. Escreveu sobre quartéis e ditadores, concorreu à presidência em 1990 e ganhou o Nobel em 2010.',
          ],
          [
            '🇲🇽 Carlos Fuentes',
            '1928-2012',
            '📚 *A morte de Artemio Cruz* (1962)',
            'Diplomata e ensaísta, mostrou como os ideais da Revolução Mexicana foram traídos.',
          ],
        ]),
        panel('escritores', 'Quatro séculos de livros', [
          [
            'Miguel de Cervantes',
            '1605 · 🇪🇸 Espanha',
            'Sai a primeira parte do *Quixote*. O narrador finge que achou a história nuns papéis velhos.',
          ],
          [
            'Gabriela Mistral',
            '1889 · 🇨🇱 Chile',
            'Nasce a poeta da infância, da maternidade e da natureza. Morava em Petrópolis, no Brasil, quando soube do Nobel.',
          ],
          [
            'Jorge Luis Borges',
            '1899 · 🇦🇷 Argentina',
            'Nasce o autor de *Ficções* (1944), contos de labirintos e bibliotecas sem fim. Nunca ganhou o Nobel.',
          ],
          [
            'Mario Vargas Llosa',
            '1936 · 🇵🇪 Peru',
            'Nasce em Arequipa. Passou a infância na Bolívia e escreveu um romance sobre a nossa Guerra de Canudos.',
          ],
          [
            'Isabel Allende',
            '1942 · 🇨🇱 Chile',
            'Nasce, no Peru, a chilena que escreveria *A casa dos espíritos* (1982). Parente do presidente deposto em 1973, viveu no exílio.',
          ],
          [
            'O Boom',
            '1967 · 🌎 América Latina',
            'Com o sucesso de Macondo, editoras do mundo todo passam a procurar romances do continente.',
          ],
        ]),
        panel('nobel', 'Oito dos onze prêmios Nobel em espanhol', [
          [
            'Gabriela Mistral',
            '🏆 1945 · 🇨🇱 Chile',
            '*Desolación*. Premiada pela força dos sentimentos em sua poesia.',
          ],
          [
            'Miguel Ángel Asturias',
            '🏆 1967 · 🇬🇹 Guatemala',
            '*El señor presidente*. Sua obra tem raízes nas tradições indígenas.',
          ],
          ['Pablo Neruda', '🏆 1971 · 🇨🇱 Chile', '*Canto general*. Deu voz ao destino da América.'],
          [
            'Vicente Aleixandre',
            '🏆 1977 · 🇪🇸 Espanha',
            '*La destrucción o el amor*. Renovou a poesia espanhola.',
          ],
          [
            'Gabriel García Márquez',
            '🏆 1982 · 🇨🇴 Colômbia',
            '*Cien años de soledad*. O prêmio foi pela obra toda.',
          ],
          [
            'Camilo José Cela',
            '🏆 1989 · 🇪🇸 Espanha',
            '*La colmena*. Mostrou a fragilidade humana numa prosa intensa.',
          ],
          [
            'Octavio Paz',
            '🏆 1990 · 🇲🇽 México',
            '*El laberinto de la soledad*. Uniu paixão e inteligência em poemas e ensaios.',
          ],
          [
            'Mario Vargas Llosa',
            '🏆 2010 · 🇵🇪 Peru',
            '*La ciudad y los perros*. Retratou o poder e quem resiste a ele.',
          ],
        ]),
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
        q: 'Nina escreve um romance e avisa ao leitor: “Siga os capítulos na ordem ou vá pulando, conforme a tabela”. Em que escritor ela se inspirou?',
        right: ['Julio Cortázar', 'O jogo da amarelinha pode ser lido em mais de uma ordem.'],
        wrong: [
          ['García Márquez', 'Sua marca é contar o impossível como coisa comum.'],
          ['Vargas Llosa', 'Ficou conhecido pelos romances sobre quartéis e ditadores.'],
          ['Carlos Fuentes', 'Seu grande tema foi a Revolução Mexicana traída.'],
          ['Miguel de Cervantes', 'No Quixote, os capítulos se leem um depois do outro.'],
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
        q: 'Neruda escreveu sobre muitos temas. Um aluno o imita: “Ó rio barrento, que engordas com a chuva e emagreces ao sol”. Qual deles escolheu?',
        right: ['A natureza', 'Os versos cantam o rio, a chuva e o sol.'],
        wrong: [
          ['O amor', 'Não há pessoa amada nos versos.'],
          ['A política', 'Eles não defendem causa nenhuma.'],
          ['A história', 'Faltam povos e fatos do passado, como os do Canto general.'],
          ['Os objetos de casa', 'Seria o caso de um poema ao chinelo ou às meias.'],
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
        q: 'Ameaçada pela ditadura do seu país, uma autora passa dez anos no México. Lá, assina o próprio nome e publica só lembranças de infância, como sempre quis. Que palavra resume a situação dela?',
        right: ['Exílio', 'Ela teve de viver fora do seu país.'],
        wrong: [
          ['Alegoria', 'Seria contar uma história para falar de outra.'],
          ['Denúncia', 'Os livros dela não acusam o governo.'],
          ['Autocensura', 'Ela não cortou nada por medo: escreveu o que queria.'],
          ['Pseudônimo', 'É um nome inventado, e ela usa o verdadeiro.'],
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
        q: 'Uma turma estudou a Guerra de Canudos e descobriu que ela virou romance em espanhol, escrito por alguém que ganharia o Nobel. Que nome deve procurar na biblioteca?',
        right: [
          'Vargas Llosa',
          'O peruano, premiado em 2010, escreveu sobre essa guerra brasileira.',
        ],
        wrong: [
          ['Gabriela Mistral', 'Morou no Brasil, mas sua obra é de poesia.'],
          ['Isabel Allende', 'Seu romance mais famoso trata de uma família e de um golpe.'],
          ['Pablo Neruda', 'Contou a história da América em versos.'],
          ['García Márquez', 'Sua saga mais conhecida se passa em Macondo.'],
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
        q: 'Para um debate sobre ditaduras, a turma quer um romance que mostre a decadência de quem manda há tempo demais. Qual livro de García Márquez serve?',
        right: ['El otoño del patriarca', 'Nele, um ditador velhíssimo definha no palácio.'],
        wrong: [
          ['Cien años de soledad', 'Acompanha as gerações de uma família.'],
          [
            'El coronel no tiene quien le escriba',
            'Esse militar não manda em nada: espera a aposentadoria.',
          ],
          ['Crónica de una muerte anunciada', 'Trata de um crime que ninguém impede.'],
          ['El amor en los tiempos del cólera', 'A longa espera ali é a de um apaixonado.'],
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
