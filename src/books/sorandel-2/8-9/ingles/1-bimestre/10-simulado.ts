import { source, table, type Quiz } from '#book/write.ts';

/** Twenty new questions on the nine topics, in their order. */
export const mockExam: Quiz = {
  id: 't10-quiz-wrap',
  questions: [
    {
      text: [
        'It is eight o’clock at the market in Maputo. Fátima speaks Changana at home, and she [[sells|vende]] fish. Abdul speaks Makhuwa, and he sells ice. All day long they tell each other bad jokes in Portuguese. Two tourists from London laugh in English at a hat. A radio sings in Swahili, and nobody listens.',
        source('Cena escrita para este livro.'),
      ],
      q: 'Que língua faz o papel de língua franca entre os vendedores desse mercado?',
      right: [
        'O português',
        'Cada um tem a sua língua em casa. As piadas atravessam da banca do peixe à do gelo em português.',
      ],
      wrong: [
        ['O inglês', 'Aqui ele é a língua de casa dos dois turistas, que não precisam de ponte.'],
        ['O suaíli', 'Une muita gente no leste da África. Nesse mercado, só canta no rádio.'],
        ['O changana', 'É a língua de Fátima, e Abdul não a fala em casa.'],
        ['O macua', 'É a de Abdul. Falta Fátima.'],
      ],
    },
    {
      text: [
        'How many people on our island speak these languages?',
        table(
          ['Language', 'They speak it at home', 'They learned it later'],
          ['English', '200', '500'],
          ['Spanish', '450', '50'],
          ['French', '100', '300'],
          ['Hindi', '300', '150'],
          ['Arabic', '350', '400'],
        ),
        source('Ilha inventada para este livro.'),
      ],
      q: 'Somando nativos e não nativos, que língua tem mais falantes na ilha?',
      right: ['O árabe', 'São 750: não vence em nenhuma das colunas, e vence na soma.'],
      wrong: [
        ['O inglês', 'É o mais aprendido depois. Com os de casa, chega a 700.'],
        ['O espanhol', 'Ganha entre os nativos e quase para por aí: 500.'],
        ['O francês', 'Soma 400, a menor conta da ilha.'],
        ['O híndi', 'Soma 450.'],
      ],
    },
    {
      text: [
        'Georgetown, 1920. My street has the name of an English queen. On the wall of our classroom there is a big pink map. Our book says: “In December, we play in the [[snow|neve]].” I look out of the window. It is hot, like every day. At noon I buy a pencil, and there is a king on my [[coin|moeda]]. Then I eat my [[cassava|mandioca]] bread and feel better.',
        source('Diário inventado para este livro.'),
      ],
      q: 'Por volta de 1920, o Império Britânico entrava até na sala de aula. O que, no dia dessa menina, não veio dele?',
      right: [
        'O lanche',
        'O pão de mandioca é dos povos indígenas da região, bem anterior aos ingleses.',
      ],
      wrong: [
        ['O livro', 'Ele conta o dezembro da Inglaterra a quem está no calor.'],
        ['A moeda', 'O rei na moeda é o do império.'],
        ['O mapa', 'O cor-de-rosa era a cor com que se pintavam as terras britânicas.'],
        ['O nome da rua', 'A homenagem é a uma rainha inglesa.'],
      ],
    },
    {
      text: [
        'We have a new [[flag|bandeira]]! The judge reads the law in our old language now. My schoolbooks speak it, too, and the [[priest|padre]] is learning to [[pray|rezar]] again. At the market, mangoes have their old name again. Then it is night, and the dog is afraid of the fireworks. My grandmother sings him the only song that he likes. It is about London.',
        source('Relato de um país inventado para este livro.'),
      ],
      q: 'Muitos países independentes conservaram o inglês. Neste, onde ele ficou?',
      right: ['Em casa', 'A canção da avó é sobre Londres, e o cachorro não aceita outra.'],
      wrong: [
        ['Na lei', 'O juiz já lê na língua antiga do país. Em muitos lugares foi o contrário.'],
        ['Na escola', 'Os livros também passaram para a língua antiga.'],
        ['Na igreja', 'O padre está reaprendendo a rezar.'],
        ['Na feira', 'As mangas recuperaram o nome.'],
      ],
    },
    {
      text: [
        'Dear Dr. Virtanen, the [[ants|formigas]] in my garden in Acre walk up the tree two days before the rain. I have ten years of numbers in a [[drawer|gaveta]]. You have ants in Finland, and a drawer, too. My boss likes my work, and my mother says that it is perfect. But two days in Acre: how many in Finland?',
        source('E-mail escrito para este livro.'),
      ],
      q: 'Com que finalidade a pesquisadora escreve em inglês a um colega distante?',
      right: [
        'Comparar resultados',
        'Duas gavetas de números, dois países, uma pergunta. Sem língua em comum, elas ficariam fechadas.',
      ],
      wrong: [
        ['Receber críticas', 'Elogios ela já tem, mas não pede que ele julgue o trabalho.'],
        ['Conseguir emprego', 'Ela tem um, e o chefe gosta do que ela faz.'],
        ['Vender uma descoberta', 'Não há preço na mensagem, só uma pergunta.'],
        ['Convidar para uma visita', 'A distância interessa por causa das formigas.'],
      ],
    },
    {
      text: [
        'Dear reader in Ghana, our [[journal|revista científica]] is three people and a cat. The abstracts are in English, as you know. The [[papers|artigos]] are in Portuguese, because our neighbors read them. There is a fish on every [[cover|capa]], and it speaks all languages. But you are right: you see “Piracema” at the top of a paper, and you think of a pizza. From June on, you can read there that it is about fish.',
        source('Carta de uma revista inventada para este livro.'),
      ],
      q: 'O que essa revista brasileira passará a publicar também em inglês?',
      right: [
        'O título',
        '“Piracema” é o nome que vem em cima do artigo, e que fazia o leitor de Gana pensar em pizza.',
      ],
      wrong: [
        ['O resumo', 'Ele já sai em inglês. É o que muitas revistas do Brasil pedem.'],
        ['O artigo', 'Continua em português, para os vizinhos.'],
        ['A legenda', 'Há peixes para ver, mas a carta não fala do texto das figuras.'],
        ['A capa', 'O peixe da capa dispensa tradução.'],
      ],
    },
    {
      text: [
        'It is August 11 in the Bronx, the birthday of hip-hop. Niamh paints a big ear on a wall. Fintan has two records, and his hands never sleep. Marva is on the floor, and her feet are in the air. Siti has the microphone: “One, two. One, two.” She gives it to Winston. He needs a word that ends like “mother.” “Brother!” he says, just in time.',
        source('Cena escrita para este livro.'),
      ],
      q: 'O hip-hop nasceu reunindo várias artes. Quem é o MC dessa festa?',
      right: ['Winston', 'MC é quem rima, e ele achou “brother” a tempo.'],
      wrong: [
        ['Niamh', 'Ela pinta o muro: faz grafite.'],
        ['Fintan', 'Os dois discos são do DJ.'],
        ['Marva', 'De pés para o alto, ela dança breaking.'],
        ['Siti', 'Ela testa o microfone e o entrega a quem vai rimar.'],
      ],
    },
    {
      text: [
        '**Meeting, Tuesday.** Reggae is on the UNESCO list, and our drummer is on the bus: he has a job in a shoe factory now. Twenty children want to learn from him. The radio has all his old songs. We play every Sunday, but you can’t eat a Sunday. We vote. From July on, the drum can buy bread for its drummer.',
        source('Ata escrita para este livro.'),
      ],
      q: 'Um patrimônio imaterial só vive enquanto alguém o pratica. O que essa vila decidiu fazer por ele?',
      right: ['Pagar o músico', 'Se o tambor der o pão, ele não precisa ir embora para a fábrica.'],
      wrong: [
        ['Ensinar as crianças', 'Elas já querem aprender. Falta o professor, que está no ônibus.'],
        ['Gravar as canções', 'Isso o rádio já tem.'],
        ['Tocar aos domingos', 'Já se toca, e o domingo não enche a panela.'],
        ['Abrir um museu', 'Guardaria o tambor, e não a batida.'],
      ],
    },
    {
      text: [
        '**HALLOWEEN IN FIVE LINES**',
        'It is on October 31.',
        'Its name comes from “All Hallows’ Eve.”',
        'In Ireland, the first [[scary|assustadoras]] faces were [[turnips|nabos]].',
        'The pumpkin came later, in Australia.',
        'Children say “trick or treat” at the door.',
        source('Folheto inventado para este livro, com um erro.'),
      ],
      q: 'Que informação do folheto está errada?',
      right: [
        'O país da abóbora',
        'Foi nos Estados Unidos que os irlandeses a puseram no lugar do nabo.',
      ],
      wrong: [
        ['O dia da festa', 'O folheto acerta: é 31 de outubro, véspera de Todos os Santos.'],
        ['A origem do nome', '“Hallows” são os santos, e “eve” é véspera.'],
        ['O primeiro legume', 'Antes da abóbora, recortavam-se nabos na Irlanda.'],
        ['A frase das crianças', 'Ela está certa, e quer dizer “travessura ou gostosura”.'],
      ],
    },
    {
      text: [
        '**Museum A:** It is 1621. In Plymouth, the English settlers have a good harvest and make a feast. Ninety Wampanoag men eat with them. Fifty years later, there is a war.',
        '**Museum B:** In 1631, in Plymouth, two peoples sit at one table, because there is corn for everybody. Their children fight each other.',
        source('Painéis inventados para este livro.'),
      ],
      q: 'Os dois museus contam a origem do Thanksgiving. Em que ponto discordam?',
      right: ['Na data', 'São dez anos de diferença, e o painel A é que está certo: 1621.'],
      wrong: [
        ['No lugar', 'Plymouth aparece nos dois.'],
        ['No motivo', '“A good harvest” e “corn for everybody” contam a mesma fartura.'],
        ['Nos convidados', 'Os dois povos do painel B são os colonos e os Wampanoag.'],
        ['No que veio depois', 'A guerra do primeiro é a briga dos filhos, no segundo.'],
      ],
    },
    {
      text: [
        'Dear neighbors, come to our garden on Saturday night! There is a [[grave|túmulo]] with your name on it. It is made of paper. Bring a flower for my dead uncle. He is sitting behind the tree, and he loves candy. We light the candles at six. Please be home before nine, because my uncle has to work on Sunday.',
        source('Convite escrito para este livro.'),
      ],
      q: 'Para que festa é esse convite?',
      right: [
        'Halloween',
        'Tudo é de brincadeira, até o morto. O tio que come balas trabalha no domingo.',
      ],
      wrong: [
        [
          'All Souls’ Day',
          'Flor, vela e túmulo são de Finados. Nesse dia, porém, a saudade é de verdade.',
        ],
        ['Bonfire Night', 'Haveria uma fogueira e um boneco em cima dela.'],
        ['Thanksgiving', 'É numa quinta-feira, em volta de uma mesa.'],
        ['St. Patrick’s Day', 'É de dia, com desfile e muito verde.'],
      ],
    },
    {
      text: [
        'June 23, on a [[hill|morro]] in Cornwall. The first fire is on the next hill, so we start ours. My father brings an old chair. “Not my chair!” says my mother. We don’t cook, because the cook has a [[cold|resfriado]]. Then four men bring John. He is made of wood, and he is three hundred years old. Tomorrow is his day. We sing, and the fire is his candle.',
        source('Relato inventado para este livro.'),
      ],
      q: 'Há fogueiras parecidas com as nossas em outras terras. Para que se acende a desse relato?',
      right: [
        'Festejar um santo',
        'John é São João, em madeira. O dia dele é 24 de junho, lá e aqui.',
      ],
      wrong: [
        ['Avisar os vizinhos', 'O morro ao lado acendeu primeiro. Ninguém precisava de aviso.'],
        ['Queimar coisas velhas', 'O pai até trouxe uma cadeira, e a mãe a salvou.'],
        ['Preparar a comida', 'O cozinheiro está resfriado.'],
        ['Espantar o frio', 'Na Inglaterra, o verão acabou de começar.'],
      ],
    },
    {
      text: [
        'Hello, Siti! My phone writes without [[commas|vírgulas]] today. This is on my table: yellow box red bag white hat green shoe blue [[fan|leque]]. The hat is for you, because it is raining. Farah',
        source('Mensagem escrita para este livro.'),
      ],
      q: 'De que cor é o chapéu?',
      right: ['Branco', 'O adjetivo vem antes: “white hat”.'],
      wrong: [
        ['Verde', 'É a cor que vem depois de “hat”, como seria em português. Ela é do sapato.'],
        ['Vermelho', 'Vermelha é a bolsa: “red bag”.'],
        ['Amarelo', 'A lista começa pela cor da caixa.'],
        ['Azul', 'O leque fecha a lista, com a cor na frente.'],
      ],
    },
    {
      text: [
        'It is late, and the station is quiet. Siti has a wet umbrella and an old bag. It is heavy. She is tired. This is her third train today, and the bag doesn’t help.',
        source('Cena escrita para este livro.'),
      ],
      q: 'Depois do verbo “to be”, o adjetivo fala de quem vem antes. Qual deles fala de Siti?',
      right: ['tired', '“She is tired”: “she” é Siti, no terceiro trem do dia.'],
      wrong: [
        ['heavy', '“It” é a bolsa. Uma pessoa seria “she”.'],
        ['wet', 'Está colado no guarda-chuva.'],
        ['old', 'Descreve a bolsa, que vem logo depois.'],
        ['quiet', 'É a estação que está em silêncio.'],
      ],
    },
    {
      text: [
        'Five boats are on the river. The Star is faster than the Queen, and the Queen is faster than the Potato. The Spoon is slower than the Star, but its music is louder. And the Duck? It is older than the others and smaller, too. The Star can see only its back.',
        source('Corrida inventada para este livro.'),
      ],
      q: 'Que barco está na frente?',
      right: ['The Duck', 'Se o Star só vê a traseira dele, é porque vem atrás.'],
      wrong: [
        ['The Star', 'É mais rápido do que quase todos. Falta passar um.'],
        ['The Queen', 'Ganha do Potato e perde para o Star.'],
        ['The Spoon', 'A música é mais alta, e o barco, mais lento.'],
        ['The Potato', 'Até o Queen o deixou para trás.'],
      ],
    },
    {
      text: [
        'There are two buses to the beach. The red bus has soft [[seats|bancos]] and a new [[engine|motor]], and you can always sit. The blue bus is old. Its driver sings, badly. People wait for him in the rain and bring him cake. The blue bus is more … than the red one.',
        source('Texto escrito para este livro.'),
      ],
      q: 'Que adjetivo completa a última frase?',
      right: ['popular', 'Há lugar vazio no vermelho e bolo esperando o azul.'],
      wrong: [
        ['comfortable', 'Os bancos macios são do vermelho.'],
        ['expensive', 'Do preço da passagem não se diz nada.'],
        ['modern', 'O motor novo também é do vermelho.'],
        ['dangerous', 'O motorista canta mal. Se dirige mal, o texto não conta.'],
      ],
    },
    {
      text: [
        'I walk everywhere in Darwin. The market is near my house. The beach is farther than the market, and the museum is farther than the beach. The ice cream at the [[pier|cais]] is better, but the pier is behind my garden. The way to school is the worst: after the museum, I still walk for ten minutes. Kirra',
        source('Mensagem escrita para este livro.'),
      ],
      q: 'O que fica mais longe da casa de Kirra?',
      right: ['A escola', 'Depois do museu, ainda faltam dez minutos de caminhada.'],
      wrong: [
        ['O museu', 'É “farther” do que a praia, e fica no meio do caminho da escola.'],
        ['A praia', 'Passa do mercado, mas não do museu.'],
        ['O mercado', 'Está perto.'],
        ['O cais', 'Fica atrás do jardim. O “better” é do sorvete.'],
      ],
    },
    {
      text: [
        '“My mother’s soup is better than mine,” says Litia, “and she lives in my house. But this week she is tired, and I cook every day. Monday’s soup was only hot water. But look at this one!” She takes a pen and a piece of paper: THE BEST SOUP…',
        source('Cena escrita para este livro.'),
      ],
      q: 'O superlativo precisa de um grupo. Que final deixa o cartaz honesto?',
      right: [
        'of the week',
        'Nesta semana a mãe não cozinhou, e entre as sopas de Litia essa ganha.',
      ],
      wrong: [
        ['in the world', 'A mãe dela também mora no mundo.'],
        ['on the island', 'A sopa da mãe, que é melhor, está na mesma ilha.'],
        ['on our street', 'Já seria mais modesto, mas a mãe mora nessa rua.'],
        ['in my house', 'É justamente ali que a mãe cozinha.'],
      ],
    },
    {
      text: [
        'Semisi has the biggest drum in the village, and it is raining tonight. The church has the tallest door, and the narrowest. The school has the newest door, but nobody has the key. The shop sells [[needles|agulhas]], and its door is not much bigger. The cows go into the garage one by one. But they come into Losana’s kitchen [[side by side|lado a lado]]. Losana is not happy about it.',
        source('Cena escrita para este livro.'),
      ],
      q: 'Para guardar “the biggest drum”, é preciso achar “the widest door”, a porta mais larga. Onde ela fica?',
      right: ['Na cozinha', 'Por onde as vacas passam lado a lado, passa o tambor.'],
      wrong: [
        ['Na igreja', 'A porta dela é a mais alta. É também a mais estreita.'],
        ['Na escola', 'É a mais nova, e está trancada.'],
        ['Na loja', 'A loja vende agulhas, e a porta combina com a mercadoria.'],
        ['Na garagem', 'Ali as vacas entram uma de cada vez.'],
      ],
    },
    {
      text: [
        'Everybody loves the drummer: he is the most popular man in the village. The [[ice|gelo]] is the most expensive thing at the party. The fire is the most beautiful. But it is five o’clock, and we are all on the street with the drum, the ice and the [[wood|lenha]]. An old man with a key comes slowly up the hill. “There!” says Losana. “The most important person of the night!”',
        source('Cena escrita para este livro.'),
      ],
      q: 'Quem é “the most important person” para Losana?',
      right: ['Quem abre o portão', 'Sem a chave dele, a festa inteira fica na rua.'],
      wrong: [
        ['Quem toca o tambor', 'Ele é “the most popular”. Às cinco horas, espera como os outros.'],
        ['Quem traz o gelo', 'O gelo é “the most expensive”, e está derretendo na rua.'],
        [
          'Quem acende o fogo',
          'A fogueira será “the most beautiful”, quando houver onde acendê-la.',
        ],
        ['Quem varre o chão', 'Faz falta em toda festa, mas não está nessa cena.'],
      ],
    },
  ],
};
