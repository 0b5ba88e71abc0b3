/*
 * Introduces Fernando Pessoa's heteronyms by letting the reader hear four voices before any term
 * is named, then separates heteronym, pseudonym and orthonym. The lesson is a single object passed
 * to topic() at module load, with its result as the default export. The opening poems prepare the
 * definitions, the definitions feed the matching and gap exercises, and the quiz asks the reader
 * to recognise a voice, a false name or a slip in invented texts. It also closes a sequence,
 * pointing back to Temas 11, 12, 13 and 22, so its wording depends on what those topics are
 * numbered.
 */
import { heading, list, source, table, topic, verse } from '#book/write.ts';
import { complete, pairs, reread, statements } from './pieces.ts';

/**
 * The button poems run in the order of the list after them: plain seeing for Caeiro, calm advice
 * for Reis, shouting for Campos. The fourth is left for Pessoa himself, so reordering either side
 * spoils the riddle 'Qual dos botões'. In complete(), 'heterônimo' and 'ortônimo' are each
 * followed by the European spelling. Dates carry answers: Orpheu in 1915 is seven years before
 * 1922, and a keeper dead in 1902 cannot wave at an aeroplane of 1906, which makes 'No quinto'
 * right only while that verse stays fifth. In the five-signature question, the poem must apologise
 * without using the word.
 */
export default topic({
  id: 't24',
  title: 'Quatro poetas num casaco',
  skills: ['EM13LP48'],

  reading: [
    'Quatro homens perderam o mesmo botão. O primeiro olhou:',
    verse('O botão está no chão.', 'É redondo e tem quatro furos.', 'Não quer dizer mais nada.'),
    'O segundo deu um conselho:',
    verse('Fecha com a mão, amiga, o teu casaco.', 'Também a nós, um dia, o fio larga.'),
    'O terceiro gritou:',
    verse('Ó fábrica! Ó mil botões por minuto!', 'Parem as máquinas! Falta um! Falta o meu!'),
    'O quarto ficou pensando:',
    verse(
      'O botão que me caiu',
      'não era o que me faltava.',
      'Quem o procura sentiu',
      'o frio que já lá estava.',
    ),
    source('Poemas escritos para este livro, à moda de quatro poetas.'),
    'Agora repare: havia um casaco só.',

    heading('Heterônimo não é apelido'),
    'Fernando Pessoa (1888–1935) traduzia cartas comerciais em Lisboa. Nas horas livres, era muita gente:',
    list(
      '**Alberto Caeiro** quase não foi à escola e vê cada coisa como ela é.',
      '**Ricardo Reis**, médico, faz versos medidos e serenos. Mudou-se para o Brasil em 1919.',
      '**Álvaro de Campos**, engenheiro, escreve em **verso livre**, e às vezes aos berros.',
    ),
    'Um **pseudônimo** é outro nome para a mesma pessoa. Um **heterônimo** é outro poeta, com biografia, estilo e opiniões. Pessoa fazia até o horóscopo dos seus. Quando assinava com o próprio nome, era o **ortônimo**. Assim saiu *Mensagem* (1934), o único livro de versos em português que publicou em vida.',
    'Qual dos botões você daria a cada um?',

    heading('O navio de volta'),
    'Em 1915, Pessoa e os amigos lançaram a revista *Orpheu*, que escandalizou Lisboa. Um dos diretores do primeiro número era brasileiro: Ronald de Carvalho, o mesmo que, em 1922, leria “Os sapos” no meio da vaia (Tema 12). Dos dois lados do mar, o verso saía da régua. Em Moçambique, décadas depois, Craveirinha o faria dançar (Tema 22).',
    'Aqui se fecha a estante que a chuva abriu no Tema 11. Diante de qualquer página dela, comece por uma pergunta que Pessoa complicou bastante: quem está falando? É a pergunta da **autoria**.',
  ],

  activities: [
    reread(
      't24',
      ['t24', 'Heterônimo não é apelido'],
      ['t13', 'Verso livre'],
      ['t22', 'Uma língua que veio de navio'],
    ),
    statements(
      't24',
      [
        'Um heterônimo pode ter opiniões que o seu criador não tem.',
        true,
        'É para isso que ele serve. Campos e Reis discordavam até por escrito.',
      ],
      [
        'Pessoa assinava como Álvaro de Campos para que não soubessem quem escrevia.',
        false,
        'Para se esconder, bastava um pseudônimo. Ele queria outra voz, e os amigos sabiam de quem era.',
      ],
      [
        '“Mensagem” reúne poemas de Caeiro, Reis e Campos.',
        false,
        'É obra do ortônimo. Na capa está o nome de batismo.',
      ],
      [
        'O Modernismo português nasceu do exemplo da Semana de 1922.',
        false,
        'A revista Orpheu saiu sete anos antes, e com um diretor brasileiro.',
      ],
      [
        'Quando um poema diz “eu”, ficamos sabendo alguma coisa da vida do poeta.',
        false,
        'Ficamos conhecendo quem fala no poema. Pode ser um engenheiro que nunca existiu.',
      ],
    ),
    pairs(
      't24',
      ['Heterônimo', 'Poeta inventado, com vida própria'],
      ['Pseudônimo', 'Outro nome, mesma pessoa'],
      ['Ortônimo', 'Assina como foi batizado'],
      ['Orpheu', 'Revista que escandalizou Lisboa'],
    ),
    complete(
      't24',
      ['Álvaro de Campos é um ___ de Fernando Pessoa.', 'heterônimo', 'heterónimo'],
      ['Nos poemas que assinava com o próprio nome, Pessoa era o ___.', 'ortônimo', 'ortónimo'],
    ),
  ],

  questions: [
    {
      ask: 'Invente um poeta que não se pareça com você. Dê-lhe idade, profissão e uma implicância. Depois deixe que ele escreva quatro versos sobre o seu sapato.',
      hint: 'Argemiro, que é calado, inventou uma leiloeira de oitenta anos que detesta poesia curta. Sobre um guarda-chuva, ela começou: “Quem dá mais por este céu dobrável?”. Faça a ficha primeiro. Ao escrever, pergunte o que essa pessoa veria antes de você.',
    },
    {
      ask: 'Escolha três autores dos Temas 11 a 24. Que pergunta você faria aos três? Qual deles responderia mais depressa?',
      hint: 'Esmeralda perguntaria a Drummond, a Clarice e a García Márquez o que eles tinham comido naquele dia. Acha que Clarice mudaria de assunto. Não é preciso acertar. Apoie a resposta em alguma coisa que você leu neste livro sobre cada um.',
    },
  ],

  quiz: {
    id: 'qzT24',
    label: 'Fernando Pessoa e os heterônimos',
    questions: [
      {
        text: [
          table(
            ['Quem assina', 'O que faz em todo poema'],
            ['Argemiro Sá', 'agradece'],
            ['Zita Garoa', 'faz contas'],
            ['Pascoal Lume', 'dá ordens'],
            ['Lourdes Vau', 'desconfia'],
            ['Ondino Serra', 'pede desculpas'],
          ),
          verse(
            'Três balsas hoje, Juruá,',
            'e nenhuma te pediu licença.',
            'Passei também, de motor ligado,',
            'na hora em que dormias.',
            'Amanhã vou a remo.',
          ),
          source('Poetas e poema inventados.'),
        ],
        q: 'Esmeralda, de Cruzeiro do Sul, criou cinco heterônimos. Qual deles escreveu sobre o rio?',
        right: [
          'Ondino Serra',
          'Ele acordou o Juruá e promete não fazer mais. “Desculpe” é a palavra que falta.',
        ],
        wrong: [
          ['Argemiro Sá', 'Não há presente nenhum a agradecer. Há um sono interrompido.'],
          ['Zita Garoa', 'As balsas são contadas, e a conta para no primeiro verso.'],
          ['Pascoal Lume', 'Quem manda diria ao rio que acordasse.'],
          ['Lourdes Vau', 'Se alguém tem motivos para desconfiar, é o rio.'],
        ],
      },
      {
        text: [
          'Reinaldo é delegado, e não fica bem que um delegado suspire. Por isso, os seus romances de amor são assinados por Estela Marinho. Estela gosta do que ele gosta, teme o que ele teme e tira férias quando ele tira. Uma leitora pediu uma fotografia. Reinaldo mandou a do cachorro.',
          source('Caso inventado.'),
        ],
        q: 'Estela Marinho é',
        right: [
          'um pseudônimo',
          'Mudou o nome, e a pessoa ficou. Estela não tem nem uma opinião só dela.',
        ],
        wrong: [
          [
            'um heterônimo',
            'Faltam-lhe vida e ideias próprias. Umas férias separadas já seriam um começo.',
          ],
          ['um ortônimo', 'Esse assinaria “Reinaldo”, e a delegacia inteira saberia.'],
          ['uma personagem', 'Ela está na capa. Dentro do livro, ninguém a encontra.'],
          ['um apelido', 'Ninguém chama o delegado de Estela. Ainda.'],
        ],
      },
      {
        text: [
          'Caro colega, ri muito com o seu poema do marinheiro, e minha mulher chorou na hora certa. O mar está tão bem pintado que fechei a janela. E daí? Cheguei à última linha tão ignorante como na primeira. São doze estrofes a bordo, e ainda não sei dar um nó.',
          source('Carta de um heterônimo a outro. Os dois, e o autor deles, são inventados.'),
        ],
        q: 'Para o heterônimo que escreve essa carta, um poema deve',
        right: [
          'ensinar',
          'Ele riu, viu o mar e quase se molhou. Queixa-se de não saber dar o nó.',
        ],
        wrong: [
          ['divertir', 'Nisso o marinheiro passou, e com gargalhadas.'],
          ['comover', 'A mulher dele chorou. Não bastou.'],
          ['descrever', 'O mar estava tão bem feito que ele fechou a janela.'],
          ['provocar', 'O poema provocou uma carta inteira, e não era isso que ele queria.'],
        ],
      },
      {
        q: 'Os modernos dos dois lados do mar brincaram com a autoria. Pessoa inventou poetas. E quem fundou uma escola de poesia, para encerrá-la no mesmo prefácio?',
        right: [
          'Mário de Andrade',
          'Foi em “Pauliceia desvairada” (Tema 13). A escola durou algumas páginas.',
        ],
        wrong: [
          [
            'Ronald de Carvalho',
            'Dirigiu uma revista e enfrentou uma vaia. Escolas, deixou aos outros.',
          ],
          ['Manuel Bandeira', 'Ele caçoou dos poetas de régua na mão, sem abrir matrícula.'],
          ['Alberto Caeiro', 'Pessoa o chamava de mestre. Caeiro só quis olhar os seus pastos.'],
          ['José Craveirinha', 'Chegou ao verso livre décadas depois, e de outro porto.'],
        ],
      },
      {
        text: [
          list(
            '**Artigo:** Graciela assina com o nome de solteira.',
            '**Resenha:** o Doutor Traça, de oitenta anos, odeia finais felizes. Quem o escreve é Nuno, de dezessete, que os adora.',
            '**Vlog:** Amina fala de peruca e óculos escuros.',
            '**Poema:** fala uma cadeira. Embaixo, o nome de Lourdes.',
            '**Carta:** Ondino ditou, a neta escreveu, ele assinou.',
          ),
          source('Casos inventados.'),
        ],
        q: 'Em qual desses textos a assinatura é de alguém que não existe?',
        right: ['Na resenha', 'O Doutor Traça tem idade, gosto e inimigos. Só não tem corpo.'],
        wrong: [
          ['No artigo', 'O nome é antigo, e a Graciela é a mesma.'],
          ['No vlog', 'Debaixo da peruca, quem responde pela opinião é Amina.'],
          ['No poema', 'A cadeira fala e não assina. Quem responde por ela é Lourdes.'],
          ['Na carta', 'A letra é da neta. As palavras e a assinatura são do avô.'],
        ],
      },
      {
        text: [
          verse(
            'Acendo a lâmpada. Sobra noite.',
            'O retrato dela cabe no relógio.',
            'Mandou-me um telegrama. Dizia “não”.',
            'O trem da costa apita e não me leva.',
            'Passa um avião. Aceno com o lenço.',
          ),
          source('Poema escrito para este livro.'),
        ],
        q: 'Nuno assinou esse poema como um faroleiro morto em 1902. Em que verso ele se esqueceu de quem estava falando?',
        right: [
          'No quinto',
          'O avião de Santos Dumont só voou em 1906. O lenço acenou para o futuro.',
        ],
        wrong: [
          ['No primeiro', 'Um faroleiro acende a lâmpada todas as noites.'],
          ['No segundo', 'Já havia fotografias, e elas viajavam nas tampas dos relógios.'],
          ['No terceiro', 'O telegrama é do século XIX. O “não” é bem mais antigo.'],
          ['No quarto', 'Os trens já apitavam. Este seguiu sem ele.'],
        ],
      },
      {
        text: [
          table(
            ['No cais de', 'O poema'],
            ['Lisboa', 'A minha mãe lava o prato dele todas as noites. Está limpo.'],
            ['Recife', 'O navio já tem o tamanho de um grão. Ela ainda segura a fita.'],
            ['Maputo', 'Embarcaram às seis. Às sete, a velha varre a areia em volta das pegadas.'],
          ),
          source('Poemas escritos para este livro.'),
        ],
        q: 'São três países e uma língua. Nos três poemas, a voz está ao lado de quem',
        right: [
          'ficou',
          'Uma lava, outra segura, outra varre. Os que viajam nem chegam a aparecer.',
        ],
        wrong: [
          ['partiu', 'É neles que todos pensam. Mas o poema não embarcou.'],
          ['voltou', 'O prato continua à espera.'],
          ['mandou', 'Alguém pode ter dado a ordem. Nenhum dos poemas olha para ele.'],
          ['esqueceu', 'Pegadas que ninguém varre são o contrário disso.'],
        ],
      },
      {
        text: [
          '**Faizal Moura**, 71 anos. Relojoeiro em Lisboa. Saúde de ferro. Solteiro.',
          verse(
            'Setenta e um verões no pulso dos outros.',
            'Subo a ladeira correndo, abro a loja,',
            'acerto a rua.',
            'Às seis, ela bate no vidro com a aliança.',
            'A minha responde.',
          ),
          source('Heterônimo e poema inventados.'),
        ],
        q: 'Um heterônimo precisa combinar com a própria ficha. O que o poema desmente na de Faizal Moura?',
        right: ['O estado civil', 'Há duas alianças conversando pelo vidro.'],
        wrong: [
          ['A idade', 'Setenta e um, nos dois lugares.'],
          ['A profissão', 'Quem vive no pulso dos outros conserta relógios.'],
          ['O lugar onde mora', 'Lisboa tem ladeiras de sobra, e ele sobe uma por dia.'],
          ['A saúde', 'Ele sobe correndo, aos setenta e um.'],
        ],
      },
      {
        q: 'Em vida, Fernando Pessoa publicou um único livro de versos em português com o próprio nome. Qual?',
        right: ['Mensagem', 'Saiu em 1934, um ano antes de ele morrer.'],
        wrong: [
          ['Orpheu', 'É a revista de 1915, feita com os amigos.'],
          ['Ode triunfal', 'É um poema, e quem o assina é Álvaro de Campos.'],
          ['O guardador de rebanhos', 'Esses versos são de Alberto Caeiro, que ficaria ofendido.'],
          ['Livro do desassossego', 'É prosa, e só virou livro em 1982.'],
        ],
      },
      {
        text: [
          verse(
            'Às seis, no porto, o barco ainda não veio.',
            'Sento-me. É bom. O rio passa cheio.',
          ),
          '*Graciela Luz*',
          verse(
            'Porto! Seis horas! E o barco? não veio, não vem,',
            'e o rio cheio, cheio!, e eu sentado, que bom, que bom, que bom!',
          ),
          '*Reinaldo Cais*',
          source('Poemas escritos para este livro.'),
        ],
        q: 'Os dois heterônimos são da mesma autora. O que ela mudou de um para o outro?',
        right: ['O ritmo', 'Os dois esperam e gostam. Um respira; o outro corre sentado.'],
        wrong: [
          ['O assunto', 'É o mesmo barco atrasado.'],
          ['O lugar', 'Continuam no porto, talvez no mesmo banco.'],
          ['A hora', 'São seis para os dois.'],
          ['A opinião', '“É bom”, diz o primeiro. O segundo diz três vezes.'],
        ],
      },
    ],
  },
});
