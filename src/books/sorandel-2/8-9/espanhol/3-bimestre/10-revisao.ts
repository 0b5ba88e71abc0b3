/*
 * Builds and default-exports one topic as a single nested value, evaluated when the module loads:
 * helpers from the two imports are called inline, and their results sit inside the object passed
 * to `topic`. The reading leads from a letter to nine self-check prompts and a saved-results
 * panel; a block of exercises, open questions and a quiz follow. The parts lean on each other
 * through plain text and ids: the prose counts the topics the letter's cards cite, the first open
 * question names the ones left out, and `'t10'` is repeated in the topic, its exercise helpers,
 * `quiz-t10` and `t10-text`.
 */
import { accordion, callout, heading, savedResults, source, topic } from '#book/write.ts';
import { card, interactive, listening, pairs, reflection, statements } from './pieces.ts';

/**
 * Several parts must change together. The letter's six cards cite Tópicos 1, 3, 5, 6, 7 and 8, so
 * citing Tópico 4 would falsify both “Faltam três” and the first question's “2, 4 e 9”. `key` has
 * twenty letters from A to E, four of each, beside twenty questions with one `right` and four
 * `wrong` answers, so adding a question breaks that match. In each `listening` entry, the first of
 * the three sentences fits the Portuguese clue: “misma edad” goes with “mesma época”. Accordion
 * titles like `'1 · …'` are not integer keys, so they keep their written order.
 */
export default topic({
  id: 't10',
  title: 'Revisão geral',
  reading: [
    'Na folha 96, o caderno acabou. Wayra escreveu nas margens, depois na contracapa e, por fim, num guardanapo colado com fita. É a última carta de Iñapari para Assis Brasil, e quase tudo o que você estudou passou por ela.',
    callout(
      'Guardanapo, frente e verso',
      `Amigos: ${card('el cuaderno pesa lo mismo que el primer día.', 'o caderno pesa o mesmo que no primeiro dia.', 'Tópico 1: lo mismo que aproxima duas coisas.')} Pero ya no cierra.`,
      `Está lleno de barro, de sellos y de chicha. ${card('Está feo, y es precioso.', 'Está feio, e é lindo.', 'Tópico 3: estar mostra como ele anda; ser, o que ele é para ela.')}`,
      `El viernes cruzo el puente y se lo entrego a Justino. ${card('Lo vamos a guardar en la biblioteca.', 'Vamos guardá-lo na biblioteca.', 'Tópico 5: ir a mostra um plano já combinado.')}`,
      `¿Y después? ${card('Cuando terminemos la escuela, lo abriremos.', 'Quando terminarmos a escola, nós o abriremos.', 'Tópico 6: depois de cuando, o futuro vira subjuntivo.')}`,
      `Mi tío, que es uruguayo, leyó la página doce y dijo: ${card('«Vos escribís mejor que yo».', '“Você escreve melhor que eu.”', 'Tópico 7: vos escribís é como se fala em Montevidéu.')}`,
      `No sé si es verdad. ${card('Todavía tengo tinta en los dedos.', 'Ainda tenho tinta nos dedos.', 'Tópico 8: todavía é ainda, e não todavia.')} Un abrazo de Wayra.`,
    ),
    source('Carta escrita para este livro.'),
    'Seis frases pontilhadas, seis tópicos. Faltam três: os comparativos do campo e da cidade, os conectores e a apresentação oral. O guardanapo era pequeno. Nas atividades, você completa.',
    heading('Uma pergunta para cada tópico'),
    'Tente responder antes de abrir. Se travou em alguma, já sabe por onde recomeçar.',
    accordion({
      '1 · De que tamanho é a minha comparação?': [
        'Do tamanho do que eu vi ou contei. Uma pessoa não é uma cidade, e uma cidade não é um país.',
      ],
      '2 · Melhor em quê?': [
        'Toda disputa tem um critério. *El más barato* e *el más cercano* podem ser dois lugares.',
      ],
      '3 · Há, fica, é ou acontece?': [
        '*Hay* um ginásio. Ele *está* no fim da rua. *Es* azul. E o jogo *es* ali.',
      ],
      '4 · O que vem depois do “pero”?': [
        'A parte que pesa mais. *Está lejos, pero es barato* quer ir; *es barato, pero está lejos* quer ficar.',
      ],
      '5 · É plano, previsão, promessa ou palpite?': [
        'Olhe quem fala e o que já está decidido. *Serán las ocho* nem fala do futuro: é um palpite sobre agora.',
      ],
      '6 · O que precisa acontecer antes?': [
        'Um projeto é uma fila de passos. *Antes de* e *después de* arrumam a fila.',
      ],
      '7 · De onde vem esse jeito de falar?': [
        'De algum lugar, como todos. Ninguém fala espanhol sem sotaque.',
      ],
      '8 · Essa palavra é minha amiga?': [
        'Se a tradução deu uma cena estranha, desconfie. Se deu uma cena normal, desconfie também.',
      ],
      '9 · O que o público está fazendo agora?': [
        'Rindo, pensando, procurando a cadeira? A pausa é o lugar em que ele alcança você.',
      ],
    }),
    heading('Os seus nove quizzes'),
    savedResults('panel', ['🤝', '⚖️', '🏘️', '💬', '🔮', '🎯', '🗣️', '🎭', '🎤']),
  ],
  parts: [
    interactive(
      't10',
      pairs(
        't10',
        {
          'mientras que': 'ao passo que',
          'el doble': 'duas vezes a quantidade',
          'está listo': 'está pronto',
          'no obstante': 'no entanto',
          habrá: 'haverá',
          'cuando termine': 'quando terminar',
          'vos sos (Uruguay)': 'tú eres',
          todavía: 'ainda',
        },
        'Cada expressão com o seu sentido. Um dos pares fica todo em espanhol.',
      ),
      statements(
        't10',
        [
          '“A diferencia de” separa dos cosas.',
          true,
          'Tópico 1: apresenta aquilo que é de outro jeito.',
        ],
        [
          'Se dice “mucho peor”, y no “muy peor”.',
          true,
          'Tópico 2: antes de um comparativo vai “mucho”.',
        ],
        [
          'El concierto “es” en el parque, y el parque “está” en el centro.',
          true,
          'Tópico 3: o que acontece vai com *ser*; o que fica, com *estar*.',
        ],
        [
          '“No obstante” presenta la consecuencia de algo.',
          false,
          'Tópico 4: ele opõe. Para a consequência há “por lo tanto”.',
        ],
        ['“Tendré” es una forma de “tener”.', true, 'Tópico 5: o futuro dele é irregular.'],
        [
          'Se dice “cuando volveré, te llamo”.',
          false,
          'Tópico 6: depois de “cuando”, o que ainda não aconteceu pede “vuelva”.',
        ],
        [
          'El “vos” se usa en más de un país.',
          true,
          'Tópico 7: na Argentina, no Uruguai, em boa parte da América Central e em outros lugares.',
        ],
        [
          'El “cuello” es un animal de orejas largas.',
          false,
          'Tópico 8: *cuello* é pescoço. O de orelhas compridas é o *conejo*.',
        ],
      ),
      listening(
        't10',
        [
          'Ariel mostra duas pontes.',
          [
            'Los dos puentes tienen la misma edad.',
            'Los dos puentes tienen la misma altura.',
            'Los dos puertos tienen la misma edad.',
          ],
          'As duas pontes são da mesma época.',
          '*Puentes* são pontes; *puertos*, portos.',
        ],
        [
          'Luzmila se despede no cais.',
          [
            'Cuando llegue el barco, te llamaré.',
            'Cuando llegó el barco, te llamé.',
            'Cuando llega el barco, te llamo.',
          ],
          'O barco ainda vai chegar, e a ligação também.',
          '*Llegue* e *llamaré* olham para a frente.',
        ],
        [
          'Um tio uruguaio ajuda num ensaio.',
          [
            'Vos tenés que hablar más despacio.',
            'Tú tienes que hablar más despacio.',
            'Vos tenés que hablar más fuerte.',
          ],
          'Ele pede, com *vos*, mais calma na fala.',
          '*Despacio* é devagar; *fuerte*, aqui, é alto.',
        ],
        [
          'Efraín conta o que achou na praça.',
          [
            'No había nadie, pero había música.',
            'No había nada, pero había música.',
            'No habrá nadie, pero habrá música.',
          ],
          'A praça estava sem gente, e alguma coisa tocava.',
          '*Nadie* é ninguém; *nada*, coisa nenhuma.',
        ],
      ),
      reflection(
        't10',
        'Que página do seu próprio caderno deste bimestre você mostraria a alguém? Por quê?',
        'A do mapa torto, porque foi nela que eu entendi…',
      ),
    ),
  ],
  questions: [
    {
      ask: 'A carta de Wayra não usa os tópicos 2, 4 e 9. Escreva em espanhol uma frase de cada um deles e diga onde a encaixaria.',
      hint: 'Para o Tópico 3, por exemplo, caberia “Hay una flor seca en la página veinte”, logo depois do barro. Releia as tabelas dos três tópicos e escolha uma expressão em cada.',
      see: 't10-text',
    },
    {
      ask: 'Compare o primeiro dia de um caderno com o último, em quatro frases de espanhol.',
      hint: 'Com um par de sapatos: “Son los mismos, pero cada vez están más blandos”. As expressões estão nos Tópicos 1 e 2. Troque o verbo, e terá também o Tópico 3.',
      see: 't2-balanca',
    },
    {
      ask: 'Guardar o caderno numa caixa ou deixá-lo na biblioteca, onde qualquer um o lê? Defenda um lado e conceda um ponto ao outro.',
      hint: 'No Tópico 4, quem concede fica mais forte. Numa briga sobre cortar uma árvore, daria para começar assim: “Es verdad que tapa la luz. No obstante…”.',
      see: 't4-ceder',
    },
    {
      ask: 'Escreva em espanhol, em oito linhas, à turma que vai ganhar um caderno novo no ano que vem. Faça uma promessa, uma previsão e um plano.',
      hint: 'Os Tópicos 5 e 6 têm as formas. Para um cachorro que acaba de chegar: “Voy a comprarte un plato. Crecerás. Nunca te dejaré solo en Navidad”. Qual é qual?',
      see: 't5-intencoes',
    },
    {
      ask: 'Alguém riscou “vos escribís” na página doce e anotou “errado”. Escreva a resposta que vai ao lado do risco.',
      hint: 'Imagine que riscassem “tu vais” na carta de uma gaúcha ou de uma paraense. O Tópico 7 tem os países. Responda sem chamar ninguém de ignorante.',
      see: 't7-vos',
    },
    {
      ask: 'Monte uma página de avisos com cinco palavras que enganam. Cada uma ganha uma cena de duas linhas em que o engano aparece.',
      hint: 'Volte ao Tópico 8 e aos seus cadernos antigos. Com “vaso”: o garçom traz água, e a moça procura as flores. O sentido certo vem só no fim da cena.',
      see: 't8-alarme',
    },
    {
      ask: 'Transforme uma das respostas anteriores numa fala de um minuto. Marque no papel onde vai parar, olhar e falar mais baixo.',
      hint: 'O Tópico 9 tem um modelo e uma lista para conferir. Leia a primeira frase em voz alta e conte até dois em silêncio. Pareceu muito? Para quem ouve, é pouco.',
      see: 't9-partitura',
    },
  ],
  quiz: {
    id: 'quiz-t10',
    key: 'CADBEBDCAECDBAEDCBAE',
    questions: [
      {
        text: [
          'Las dos fotos son del mismo puente. En ambas son las cuatro, y en ambas estamos Ariel, Orfila y yo, con los zapatos del domingo. La primera se parece a una postal. En la segunda, todos miramos hacia arriba, y mi sombrero ya va por la mitad del río.',
          source('Legenda escrita para este livro.'),
        ],
        q: 'O que mudou de uma foto para a outra?',
        right: ['o clima', 'Tópico 1: quase tudo é “mismo” e “ambas”. Só o vento chegou depois.'],
        wrong: [
          ['o lugar', 'É a mesma ponte nas duas.'],
          ['a hora', '“En ambas son las cuatro.”'],
          ['as pessoas', 'São os três de sempre.'],
          ['os sapatos', 'Continuam sendo os de domingo. Quem se foi é o chapéu.'],
        ],
      },
      {
        text: [
          '«En Iñapari nadie come pescado», escribió Silvestre en la página treinta. Se lo había preguntado a su madre, a su abuelo y a sus dos hermanos, durante la cena. Detrás de la pared, los vecinos freían algo que olía muy bien. Un gato esperaba en la ventana.',
          source('Relato escrito para este livro.'),
        ],
        q: 'Que frase Silvestre podia escrever com o que sabia?',
        right: ['En mi casa nadie come pescado.', 'Tópico 1: ele ouviu a casa dele, e só.'],
        wrong: [
          ['En Perú nadie come pescado.', 'Aumentou o exagero: da cidade para o país.'],
          [
            'En Iñapari pocos comen pescado.',
            'Parece modesta, mas ele ouviu quatro pessoas na cidade.',
          ],
          ['En mi calle nadie come pescado.', 'O gato da janela discorda.'],
          ['En mi clase casi todos comen pescado.', 'Da turma ele não perguntou a ninguém.'],
        ],
      },
      {
        text: [
          'Orfila hizo el pan más grande. El de Luzmila costaba la mitad que los otros. El de Ariel salió el primero del horno, y el de Maribel parecía una flor. El jurado eran los niños de la primera fila. Cerraron los ojos, masticaron y le dieron la medalla a Efraín.',
          source('Notícia escrita para este livro.'),
        ],
        q: 'Com que critério o júri escolheu o pão?',
        right: ['o sabor', 'Tópico 2: de olhos fechados e mastigando, não se julga outra coisa.'],
        wrong: [
          ['o tamanho', 'Com ele, ganharia Orfila.'],
          ['o preço', 'O mais barato era o de Luzmila.'],
          ['a rapidez', 'Ariel terminou antes de todos.'],
          ['a beleza', 'O pão de Maribel parecia uma flor, mas o júri fechou os olhos.'],
        ],
      },
      {
        q: 'Complete: “A los ochenta años, mi abuela trabaja ___ yo”.',
        right: ['tanto como', 'Tópico 2: iguala duas ações.'],
        wrong: [
          ['más de', 'Vem antes de números: “más de ocho horas”.'],
          ['tan como', 'Entre “tan” e “como” falta um adjetivo.'],
          ['mucho más', 'Para comparar com “yo”, faltaria o “que”.'],
          ['el doble de', 'Pede um substantivo: “el doble de trabajo”.'],
        ],
      },
      {
        text: [
          'Vecinos: la reunión no es en la escuela, que está cerrada, ni en el parque, que está mojado. La iglesia está libre, pero el cura está dormido. Es donde siempre hay sillas, espejos y noticias. Si alguien necesita un corte, que llegue antes.',
          source('Aviso escrito para este livro.'),
        ],
        q: 'Onde vai ser a reunião?',
        right: ['na barbearia', 'Tópico 3: o lugar se descobre pelo que há nele.'],
        wrong: [
          ['na escola', 'Está fechada.'],
          ['no parque', 'Está molhado.'],
          ['na igreja', 'Está livre, e nem assim foi escolhida: o padre dorme.'],
          ['no restaurante', 'Tem cadeiras e notícias. Espelho e corte, não.'],
        ],
      },
      {
        q: 'Complete: “Si la miel está ___, llegan las hormigas”.',
        right: ['abierta', 'Tópico 3: mel é feminino em espanhol.'],
        wrong: [
          ['abierto', 'Concordaria com o nosso “o mel”.'],
          ['abiertos', 'Nem masculino nem plural.'],
          ['abiertas', 'As formigas são muitas, mas quem está aberto é o mel.'],
          ['abrir', 'Depois de “está” não vai o infinitivo.'],
        ],
      },
      {
        text: [
          'En la ciudad hay hospital, universidad y trabajo. Es verdad, además, que allí vive mi hermana, y la extraño. No obstante, yo afino pianos. Aquí, a las seis, oigo caer una hoja; allí no oigo ni el piano. Por lo tanto, me quedo.',
          source('Carta escrita para este livro.'),
        ],
        q: 'O que decide a escolha de quem escreve?',
        right: ['o silêncio', 'Tópico 4: depois de “no obstante” vem a razão que pesa mais.'],
        wrong: [
          ['o trabalho', 'Há mais na cidade, e ele admite.'],
          ['o estudo', 'A universidade está do lado que perdeu.'],
          ['a família', 'A saudade da irmã é real, e vem antes do “no obstante”.'],
          ['a saúde', 'O hospital fica na cidade. Ele, no campo.'],
        ],
      },
      {
        q: 'Complete: “Fuimos a la feria ___ la lluvia, y volvimos mojados y felices”.',
        right: ['a pesar de', 'Tópico 4: a chuva atrapalhava, e eles foram.'],
        wrong: [
          ['además', 'Soma ideias, e a chuva não é mais um passeio.'],
          ['porque', 'Pede uma frase com verbo: “porque llovía”.'],
          ['por ejemplo', 'A chuva não é um tipo de feira.'],
          ['por lo tanto', 'Apresentaria o resultado: “por lo tanto, nos mojamos”.'],
        ],
      },
      {
        text: [
          'Mamá: sé que estás mirando el río. Sí, la bicicleta está ahí. No volveré a cruzar el puente con los ojos cerrados. Lavaré los platos hasta diciembre, y los de la abuela también. Teófilo dice que el lunes bajará el agua.',
          source('Bilhete escrito para este livro.'),
        ],
        q: 'Nesse bilhete, “lavaré los platos” é',
        right: ['uma promessa', 'Tópico 5: quem fez a arte se compromete com quem ficou brava.'],
        wrong: [
          ['uma previsão', 'Prever é o que Teófilo faz com a água do rio.'],
          ['um palpite', 'Ele não adivinha o que vai acontecer com a louça.'],
          ['um convite', 'Ninguém é chamado para a pia.'],
          ['uma ordem', 'A mãe ainda não mandou nada. Ele se adiantou.'],
        ],
      },
      {
        q: 'Complete: “Dentro de diez años, aquí ___ otro puente”.',
        right: ['habrá', 'Tópico 5: é o futuro de “hay”.'],
        wrong: [
          ['hubo', 'Fala de algo que já aconteceu.'],
          ['había', 'Descreve como era antes.'],
          ['haya', 'Precisaria de algo como “espero que”.'],
          ['tendrá', 'Em espanhol, “ter” não serve para dizer que algo existe.'],
        ],
      },
      {
        text: [
          'Cuando tenga la lancha, llevaré turistas por el río. Compraré la lancha después de vender dos años de miel. Para vender miel hacen falta abejas, claro. Y antes de traer las abejas, tengo que sembrar flores.',
          source('Plano de Domitila, escrito para este livro.'),
        ],
        q: 'Qual é o primeiro passo do plano de Domitila?',
        right: ['plantar flores', 'Tópico 6: ela conta de trás para a frente.'],
        wrong: [
          ['trazer as abelhas', 'Elas chegam depois das flores.'],
          ['vender o mel', 'Sem abelhas, não há o que vender.'],
          ['comprar a lancha', 'Vem depois de dois anos de vendas.'],
          ['levar turistas', 'É a primeira frase e o último passo.'],
        ],
      },
      {
        q: 'Complete: “Cuando ___ el curso, buscaré un taller”.',
        right: ['termine', 'Tópico 6: o curso ainda não acabou, e “cuando” pede o subjuntivo.'],
        wrong: [
          ['terminaré', 'O futuro fica na outra metade: “buscaré”.'],
          ['terminar', 'Parece o nosso “quando eu terminar”.'],
          ['terminé', 'Conta um curso que já acabou.'],
          ['terminaba', 'Descreve o passado, e a busca ainda vai começar.'],
        ],
      },
      {
        text: [
          'Che, ¿vos sabés a qué hora es el partido? Si venís en ómnibus, bajate en la rambla y caminá dos cuadras. Traé el mate, que acá el agua ya está caliente. Y no corras: el que hace el gol siempre llega tarde.',
          source('Mensagem escrita para este livro.'),
        ],
        q: 'Pelo jeito de escrever, onde deve morar o autor?',
        right: ['em Montevidéu', 'Tópico 7: “vos sabés”, “venís” e “traé” são do Rio da Prata.'],
        wrong: [
          ['em Madri', 'Lá seria “tú sabes” e “trae”.'],
          ['em Lima', 'No Peru se usa “tú sabes”, e o ônibus tem outros nomes.'],
          ['na Cidade do México', 'Lá o ônibus é “camión”, e o amigo, “tú”.'],
          ['em Havana', 'Em Cuba o ônibus é “guagua”, e o comum é dizer “tú”.'],
        ],
      },
      {
        q: 'Em qual destas cidades é comum que “casa” e “caza” soem diferentes?',
        right: [
          'Burgos, na Espanha',
          'Tópico 7: no centro e no norte da Espanha se distinguem o s e o z.',
        ],
        wrong: [
          ['Las Palmas, na Espanha', 'Nas Canárias há “seseo”: as duas soam igual.'],
          ['Buenos Aires, na Argentina', 'O “seseo” vale para a América inteira.'],
          ['Cusco, no Peru', 'Ali também s e z têm um som só.'],
          ['Havana, em Cuba', 'O s final pode virar sopro, mas z e s continuam iguais.'],
        ],
      },
      {
        text: [
          'Señores del estudio: no pido más dinero ni menos horas. La pescadora de la película nació en Cartagena, y ustedes la hacen hablar como una reina de Madrid. Puedo hablar como en mi barrio de Lima, o como nadie, si prefieren. A ella no le sirve. Denme una semana en el puerto.',
          source('Carta de uma dubladora, escrita para este livro.'),
        ],
        q: 'Para a dubladora, o sotaque deve ser o',
        right: ['da personagem', 'Tópico 7: ela quer ir ao porto ouvir como se fala lá.'],
        wrong: [
          ['da atriz', 'O dela é o de Lima, e ela mesma o dispensa.'],
          ['do público', 'Não se diz quem vai assistir.'],
          ['do estúdio', 'O estúdio escolheu Madri, e é disso que ela reclama.'],
          ['de nenhum lugar', '“Como nadie” ela também sabe fazer. Só que não serve.'],
        ],
      },
      {
        text: [
          'Luzmila llegó sin llave y me gritó desde la calle: «¡Tírala por la ventana!». Yo, que soy de Assis Brasil, la busqué en la ventana para quitarla de ahí. No estaba. Tampoco en la mesa. La tenía yo en el bolsillo, y Luzmila seguía abajo, con las manos abiertas.',
          source('Relato de Justino, escrito para este livro.'),
        ],
        q: 'O que Luzmila queria que Justino fizesse com a chave?',
        right: ['jogar para a rua', 'Tópico 8: “tirar” é jogar. As mãos abertas esperavam um voo.'],
        wrong: [
          ['tirar da janela', 'Foi o que ele entendeu. Para isso ela diria “quítala”.'],
          ['procurar na mesa', 'Foi ideia dele, quando não a achou na janela.'],
          ['guardar no bolso', 'Ela já estava lá, e Luzmila continuava na rua.'],
          ['levar até a porta', 'Daria no mesmo, mas o pedido falava da janela.'],
        ],
      },
      {
        q: 'Na porta do posto, um papel diz: “El médico todavía no ha llegado”. O que se fica sabendo?',
        right: ['Ele ainda está por chegar.', 'Tópico 8: “todavía” é ainda.'],
        wrong: [
          ['Ele já veio e foi embora.', 'Seria “ya se ha ido”.'],
          ['Ele não vem mais hoje.', 'Seria “hoy ya no viene”.'],
          ['Ele talvez nem venha.', 'Dúvida se diz com “quizás” ou “tal vez”.'],
          ['Ele chegou, mas não atende.', 'É o que se entende lendo “todavía” como “porém”.'],
        ],
      },
      {
        text: [
          'Anahí: la carpeta azul está en el suelo, al lado de la ventana. Es vieja y tiene una mancha de café. Por favor, súbela a la mesa antes de barrer, que ayer volaron tres recibos y uno llegó hasta la plaza.',
          source('Bilhete escrito para este livro.'),
        ],
        q: 'Que palavra do bilhete mostra que “carpeta” não é um tapete?',
        right: ['recibos', 'Tópico 8: uma pasta guarda papéis, e deles voaram três.'],
        wrong: [
          ['suelo', 'É onde um tapete ficaria. A palavra até ajuda o engano.'],
          ['mancha', 'Tapetes e pastas se mancham de café.'],
          ['barrer', 'Antes de varrer também se tira o tapete.'],
          ['vieja', 'Serve para os dois.'],
        ],
      },
      {
        text: [
          'He dicho que en mi comunidad nadie come solo. El martes, Marlene hizo sopa para cuatro, y éramos nueve. Nadie preguntó nada. Uno cortó el pan más fino, otra trajo agua, y la sopa alcanzó.',
          source('Trecho de uma apresentação oral, escrito para este livro.'),
        ],
        q: 'Nesse trecho, quem fala está',
        right: ['dando um exemplo', 'Tópico 9: a terça-feira da sopa prova a frase do começo.'],
        wrong: [
          ['saudando o público', 'A saudação já ficou para trás: “he dicho”.'],
          ['anunciando o assunto', 'O assunto já foi anunciado. Agora ele ganha uma cena.'],
          ['mudando de assunto', 'A sopa continua a falar de comer junto.'],
          ['encerrando a fala', 'Não há despedida nem conclusão.'],
        ],
      },
      {
        text: [
          'Maribel: se te oyó hasta en la última fila, nos miraste a todos y el cuento del pescador fue estupendo. Cuando el público empezó a reír, tú ya estabas en el río. Cuando llegamos al río, tú ya te habías sentado.',
          source('Bilhete de uma professora, escrito para este livro.'),
        ],
        q: 'O que faltou à apresentação de Maribel?',
        right: ['pausa', 'Tópico 9: o público ria, e ela já estava adiante.'],
        wrong: [
          ['volume', 'Ouviu-se até na última fila.'],
          ['olhar', 'Ela olhou para todos.'],
          ['exemplo', 'O conto do pescador foi ótimo.'],
          ['ordem', 'Pescador, rio, fim. A ordem está boa: depressa é que foi.'],
        ],
      },
    ],
  },
});
