/*
 * Assembles a lesson on word origins, in which a shopping list of borrowed words leads to the
 * ideas of loan, adaptation, place name and folk etymology. Reading blocks and the matching
 * activity are evaluated before topic() gets them, and the result is the module's only export. The
 * reading acts as the reference for what follows: the six words to be matched all appear in it,
 * and the wrong answers of the last quiz question reuse its Arabic, French and Kimbundu examples.
 * Removing a word from the prose can therefore leave an exercise asking for something the reader
 * has not met.
 */
import { callout, heading, match, source, table, topic } from '#book/write.ts';

/**
 * Each entry in pairs joins a word to its own encounter, so the array holds the solution: “jacaré”
 * goes with the Tupi scene. Keep the scenes distinct, since two that suited one word would make
 * the match ambiguous. Quiz passages are built so that each wrong answer has a detail to refute
 * it. In the florist's notes, “bouquet” stands in 1911 and 1958 and “buquê” in 2015, so spelling
 * changes, while “um” in all three rows excludes gender. In the soap-hill case, the deed must stay
 * older than the first soap factory, or the guide's story would no longer be contradicted.
 */
export default topic({
  id: 'c10',
  title: 'De onde vêm as nossas palavras',
  skills: ['EM13LP10'],

  reading: [
    'Celestino foi à venda da esquina com uma lista: paçoca, fubá, açúcar, chá, tomate, macarrão, purê, bife. Voltou em dez minutos. As palavras da lista tinham levado séculos para chegar.',
    table(
      ['Na lista', 'Veio do'],
      ['paçoca', 'tupi, falado no litoral em 1500'],
      ['fubá', 'quimbundo, de Angola'],
      ['açúcar', 'árabe, que já o trazia da Ásia'],
      ['chá', 'chinês'],
      ['tomate', 'náuatle, do México, pelo espanhol'],
      ['macarrão', 'italiano'],
      ['purê', 'francês'],
      ['bife', 'inglês'],
    ),
    'A história de uma palavra é a sua **etimologia**. Se ela passou de uma língua a outra, temos um **empréstimo**, desses que ninguém pensa em devolver.',

    heading('A palavra lembra o encontro'),
    'Repare no assunto. Dos tupis, o português aprendeu o nome de bichos e plantas que nunca tinha visto: *jacaré, caju, capim*. Dos árabes, que governaram por séculos o sul do que hoje é Portugal, ficaram *azeite, armazém, alfaiate*. A Itália mandou música: *soprano, piano*. A Inglaterra, jogo: *gol, time, pênalti*.',
    'Nem todo encontro foi um convite. *Caçula*, *cochilar* e *xingar* são do quimbundo. *Acarajé* é do iorubá, falado na Nigéria e no Benim. Quem trouxe essas palavras foi arrancado da África e escravizado aqui, e ainda assim mudou a língua de quem o prendia.',

    heading('Bagagem trocada'),
    'Na viagem, a palavra muda de roupa: *beef* virou *bife*, *bouquet* virou *buquê*. Isso é **aportuguesamento**. Pode mudar também de sentido. *Açougue* vem do nome árabe do mercado, com tudo o que houvesse nele. Ficou a carne.',

    heading('Nomes no mapa'),
    'O nome de um lugar é um **topônimo**, e costuma guardar o que alguém viu ou quis lembrar. Penedo é um rochedo. Diamantina fala por si. Sena Madureira foi um militar. *Iguaçu* quer dizer “água grande” em guarani, e quem já esteve diante das cataratas acha pouco.',

    heading('Boa demais para ser verdade'),
    'Contam que *forró* nasceu do inglês *for all*, “para todos”, num baile de soldados americanos em Natal, durante a Segunda Guerra. Acontece que, em 1912, o Rio já aplaudia uma peça chamada *Forrobodó*, com música de Chiquinha Gonzaga. É dessa palavra que os dicionários tiram a nossa. Uma origem que pegou porque soa bem é uma **etimologia popular**.',
    callout(
      'Aposte antes',
      'Escolha três coisas da cozinha e diga de que língua vem o nome de cada uma. Depois confira num dicionário da escola. Quantos continentes cabem no seu armário?',
    ),
  ],

  activities: [
    match('c10', {
      title: 'Que encontro trouxe a palavra?',
      instruction: 'Toque numa palavra. Depois, no encontro que ela lembra.',
      pairs: [
        ['jacaré', 'Tupis mostram o rio a quem acabou de desembarcar'],
        ['azeite', 'Árabes governam o sul da terra dos portugueses'],
        ['caçula', 'Angolanos, trazidos à força, criam filhos no Brasil'],
        ['soprano', 'Companhias italianas enchem os teatros'],
        ['buquê', 'A moda de Paris chega às floristas'],
        ['pênalti', 'Ingleses desembarcam com uma bola e um apito'],
      ],
    }),
  ],

  questions: [
    {
      ask: 'Invente uma etimologia popular para o nome de um lugar que você conhece. Depois, diga que documento a desmentiria.',
      hint: 'De Penedo, um gaiato contaria que um pintor machucou a mão e todos tiveram “pena do dedo”. Soa bem, e basta um mapa mais antigo do que o pintor para acabar com a graça. Procure no nome do seu lugar um pedaço que pareça outra palavra. Quem estava lá, e o que gritou?',
    },
    {
      ask: 'Daqui a trezentos anos, uma língua distante terá três palavras vindas da sua cidade. Quais, e o que elas contarão do encontro?',
      hint: 'Só viaja a palavra de uma coisa que o outro não tinha, ou que passou a querer. Um povo que recebesse de nós “rede” e “cochilo” talvez fosse um povo cansado. Pense primeiro no visitante: ele veio comprar, dançar, estudar? O assunto da visita escolhe as palavras.',
    },
  ],

  quiz: {
    id: 'quiz-c10-1',
    questions: [
      {
        text: [
          'Os portugueses chegaram à ilha de Taúna com canhões, um padre e dinheiro para comprar pimenta. Ficaram duzentos anos. Hoje, os ilhéus brigam, rezam e contam moedas com as palavras dos avós. Mas dizem *taxu*, *kolé* e *refoga*, e nenhuma avó levanta uma tampa sem falar um pouco de português.',
          source('Relato sobre uma ilha inventada, escrito para este livro.'),
        ],
        q: 'Os empréstimos mostram que os dois povos se misturaram sobretudo',
        right: ['na cozinha', 'Tacho, colher, refogar: foi em volta do fogo que um ouviu o outro.'],
        wrong: [
          ['na guerra', 'Os canhões vieram, e as palavras de briga continuaram as da ilha.'],
          ['na igreja', 'Também veio um padre. As rezas, porém, são na língua dos avós.'],
          ['no mercado', 'A pimenta explica a viagem. As moedas se contam com palavras da ilha.'],
        ],
      },
      {
        text: [
          'Em quimbundo, *kitanda* era a feira inteira: peixe, pano, galinha e notícia. A quitanda da minha rua vende fruta e verdura. Começou numa porta e hoje tem três. Continua na mesma esquina, com o mesmo dono, que não sabe de notícia nenhuma.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'Da feira de Angola à loja dessa rua, o sentido da palavra',
        right: ['restringiu-se', 'De tudo o que havia na feira, restaram a fruta e a verdura.'],
        wrong: [
          ['ampliou-se', 'Quem cresceu, de uma porta para três, foi a loja.'],
          ['inverteu-se', 'Continua a ser um lugar de vender comida. Não virou o contrário.'],
          ['conservou-se', 'Conservaram-se a esquina e o dono.'],
        ],
      },
      {
        text: [
          'Na Ladeira do Sabão, o guia conta que um vendedor escorregou e a rua espumou por três dias. Os turistas adoram. No arquivo, Laurinda achou uma escritura cem anos mais velha do que a primeira saboaria: “ladeira de Sabas João”, o dono do terreno. O guia agradeceu e continuou com a espuma.',
          source('Caso inventado para este livro.'),
        ],
        q: 'O que o guia apresenta aos turistas é',
        right: [
          'uma etimologia popular',
          'A história soa bem e explica o nome, mas o documento aponta outra origem.',
        ],
        wrong: [
          [
            'um topônimo',
            'Topônimo é o nome “Ladeira do Sabão”. O guia apresenta uma explicação para ele.',
          ],
          ['um empréstimo', 'Nenhuma palavra veio ali de outra língua.'],
          [
            'um aportuguesamento',
            '“Sabas João” encolheu até virar “Sabão”, mas já era português, e disso o guia não fala.',
          ],
        ],
      },
      {
        text: [
          table(
            ['Ano', 'Nota de uma florista'],
            ['1911', 'Um *bouquet* de rosas, para a noiva. Entregar na igreja.'],
            ['1958', 'Um *bouquet* de cravos, para o goleiro. Entregar no hospital.'],
            ['2015', 'Um buquê de girassóis, para a noiva do goleiro. Ela vem buscar.'],
          ),
          source('Notas inventadas para este livro.'),
        ],
        q: 'Nessas notas, o que mudou na palavra vinda do francês foi',
        right: ['a grafia', 'A palavra se aportuguesou: passou a ser escrita como soa aqui.'],
        wrong: [
          [
            'o sentido',
            'Mudaram as flores, os donos e o motivo. A palavra ainda nomeia um maço de flores.',
          ],
          ['o gênero', 'É “um” nas três notas.'],
          ['a origem', 'Essa já estava decidida antes da primeira florista.'],
        ],
      },
      {
        q: 'Muitos termos de música usados em português, como “soprano” e “piano”, são empréstimos do',
        right: ['italiano', 'Da Itália vieram a ópera e boa parte do vocabulário dos músicos.'],
        wrong: [
          ['árabe', 'Dele vieram “azeite”, “armazém” e “alfaiate”.'],
          ['francês', 'Dele recebemos “purê” e “buquê”, entre muitos outros.'],
          ['quimbundo', 'Dele são “fubá”, “caçula” e “cochilar”.'],
        ],
      },
    ],
  },

  curiosities: [
    '“Chá” e o inglês “tea” vieram da China, de dois jeitos de dizer a mesma folha. Cada freguês levou o nome do porto em que comprava. 🍵',
    '“Tatuagem” vem da Polinésia. A palavra “tatau” atravessou o oceano com os marinheiros, e alguns já a traziam desenhada no braço. 🌺',
    'Quando o dicionário põe “orig. obsc.” ao lado de uma palavra, quer dizer que a origem é obscura. É o jeito elegante de dar de ombros. 🤷',
  ],
});
