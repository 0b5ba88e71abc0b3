/*
 * Assembles a lesson on the Spanish future and exports the result of topic, with all nested helper
 * calls evaluated first, at module load. A buried letter supplies one sentence for each of four
 * intentions (plan, prediction, promise, guess), and the table after it sorts those sentences. The
 * same four labels then carry the exercises, the open questions and much of the quiz, so rewording
 * the letter means checking the table and whatever quotes it. Irregular verbs follow a second
 * thread, the small cabin that drops a letter, which the figure, the list and the explanation for
 * podré share.
 */
import { callout, figure, heading, list, source, table, topic } from '#book/write.ts';
import { build, builder, card, fill, interactive, listening, reflection } from './pieces.ts';

/**
 * The story's numbers depend on each other: Violeta is thirteen in 1996, so thirty years of delay
 * makes her 43, which fits "já passou dos quarenta"; move the year, the age or the delay together.
 * In fill and listening, the first option is the one its explanation supports, as with habrá
 * before habrán and hubo, so keep it first when editing. The third argument of card is optional,
 * as the Devolveré card shows. Ten key letters go with ten quiz questions of five options each.
 * Some answers need the whole text: Friday suits the boat only because it reverses Thursday's rain
 * and three-metre waves.
 */
export default topic({
  id: 't5',
  title: 'O que será, o que vai ser',
  skills: ['EF08LI14'],
  reading: [
    'A pá bateu numa lata de biscoitos. Foi no pátio de uma escola de Valparaíso, porto do Chile, cidade de morros e escadas. Na lata havia um livro de piratas, uma passagem de bondinho e uma carta de 1996.',
    callout(
      'Para quien abra la caja',
      `Hola. Me llamo Violeta y tengo trece años. ${card('Mañana vamos a enterrar esta caja.', 'Amanhã vamos enterrar esta caixa.', 'Depois de vamos não pode faltar o a.')} La profesora ya trajo la pala. ¿Y tú, quién eres? ${card('Tendrás mi edad.', 'Você deve ter a minha idade.', 'Ela não sabe: está adivinhando.')}`,
      `Te cuento cómo es tu mundo. ${card('Nadie subirá escaleras.', 'Ninguém vai subir escadas.', 'Subir fica inteiro e ganha um á.')} Yo subo doscientas cada día. ${card('Habrá un ascensor en cada puerta.', 'Haverá um elevador em cada porta.', 'Habrá é o futuro de hay.')} El mío, rojo, por favor.`,
      `Una cosa más, y es en serio. ${card('Devolveré a la biblioteca el libro de los piratas.', 'Vou devolver à biblioteca o livro dos piratas.')} Palabra de Violeta.`,
    ),
    'O livro, como se viu, foi enterrado com a carta. A biblioteca procurou a leitora, que já passou dos quarenta, e escreveu:',
    callout(
      'Señora Violeta',
      `Gracias por el libro. Llega un poco tarde, pero sin una mancha. ${card('Podrá llevarse otro cuando quiera.', 'A senhora poderá levar outro quando quiser.', 'Podrá vem de poder.')}`,
    ),
    source('Cartas escritas para este livro.'),
    heading('O mesmo verbo, quatro intenções', 't5-intencoes'),
    table(
      ['A frase é…', 'Como se descobre', 'Na carta'],
      ['um **plano**', 'Já foi combinado.', '*Vamos a enterrar…*'],
      ['uma **previsão**', 'É só o que se espera.', '*Nadie subirá…*'],
      ['uma **promessa**', 'Quem fala se compromete.', '*Devolveré…*'],
      ['um **palpite**', 'Fala de agora, sem certeza.', '*Tendrás mi edad.*'],
    ),
    '***Ir a* + infinitivo** combina com o que já está em marcha: a pá tinha chegado. Na conversa, ele também prevê: [[Va a llover.|Vai chover.]] O palpite sobre o presente é que costuma pedir o **futuro simples**. Tocam a campainha: [[¿Quién será?|Quem será?]] O relógio parou: [[Serán las ocho.|Devem ser oito horas.]]',
    heading('Quem não coube no ascensor'),
    'O futuro simples leva o verbo inteiro e põe o final depois: *subir**é**, subir**ás**, subir**á**, subir**emos**, subir**án***. Na Espanha há também *subir**éis***, para *vosotros*. Os finais são sempre esses. Em alguns verbos, porém, a cabine é pequena, e alguém tem de descer.',
    figure('05-ascensor.svg', {
      alt: 'Três cabines sobem um morro. De poder sai a letra e, e fica podré. De tener sai o e, entra um d, e fica tendré. De hacer saem c e e, e fica haré.',
      caption: 'Os *ascensores* de Valparaíso são bondinhos que sobem o morro.',
    }),
    list(
      'Como *podré*: *querré, sabré, habrá*.',
      'Como *tendré*, com um **d** que entrou sem passagem: *saldré, vendré, pondré*.',
      'Como *haré*, mais curto: *diré*.',
    ),
    heading('Uma previsão olha para trás', 't5-previsao'),
    'Violeta errou o mundo e acertou as próprias pernas. Quem imagina um futuro sem escadas está cansado de escadas. Toda previsão antiga conta um pouco do dia em que foi feita.',
    'E há previsões que não falham nunca. Desmonte estas:',
    callout(
      'Horóscopo del lunes',
      '**Aries:** saldrás por una puerta y volverás a entrar.',
      '**Géminis:** te harán una pregunta. Sabrás la respuesta cinco minutos después.',
      '**Libra:** querrás un dulce. No dirás que no.',
    ),
    source('Horóscopo de brincadeira, escrito para este livro.'),
    'Troque os signos de lugar, e nada muda: serve para qualquer um. Uma previsão que vale a pena se arrisca. Ela diz o quê, onde e quando, e pode sair errada.',
  ],
  parts: [
    interactive(
      't5',
      builder(
        't5',
        build(
          'Os vizinhos vão pintar a escada vermelha.',
          'Los vecinos van a pintar la escalera roja.',
          'rojo, vamos, de',
          [
            'Plano',
            'ir a + infinitivo',
            'Entre “ir” e o outro verbo vai um “a”, que em português não existe.',
            'Vamos a cantar.',
            '¿Vas a venir el martes?',
          ],
        ),
        build(
          'Em agosto haverá uma feira flutuante.',
          'En agosto habrá una feria flotante.',
          'habrán, tendrá, un',
          [
            'Previsão',
            'habrá',
            'É o futuro de “hay”, com uma forma só. “Tener” não diz que algo existe.',
            'Habrá mucha gente.',
            'No habrá clases.',
          ],
        ),
        build('Minhas irmãs virão de barco.', 'Mis hermanas vendrán en barco.', 'vendrá, de, con', [
          'Futuro irregular',
          'venir → vendr-',
          'Sai o “i” e entra um “d”. E em espanhol se viaja “en” alguma coisa.',
          'Vendré en tren.',
          'Saldremos en bicicleta.',
        ]),
        build(
          'O carteiro deve estar perdido na neblina.',
          'El cartero estará perdido en la niebla.',
          'será, perdida, el',
          [
            'Palpite',
            'futuro simples, sobre agora',
            'Ninguém viu o carteiro. O futuro mostra que a frase é uma suposição.',
            'Estarán dormidos.',
            'Tendrá unos treinta años.',
          ],
        ),
      ),
      fill(
        't5',
        [
          'En 2050 ___ más abuelos que nietos.',
          ['habrá', 'habrán', 'hubo'],
          'Como “hay”, “habrá” não muda no plural.',
        ],
        [
          'No tengo reloj. ___ las ocho, porque ya abrió la panadería.',
          ['Serán', 'Será', 'Fueron'],
          'É um palpite sobre agora, e as horas, a partir das duas, vão no plural.',
        ],
        [
          'Te lo juro, Lisandro: mañana te ___ la verdad.',
          ['diré', 'deciré', 'dije'],
          '“Decir” encurta antes de receber o final.',
        ],
        [
          'Las nubes ya tapan el puerto: ___ a llover.',
          ['va', 'van', 'fue'],
          'Quem chove? Ninguém, nem com tanta nuvem na frase. O verbo fica no singular.',
        ],
        [
          'El domingo no trabajo. ¡Por fin ___ dormir!',
          ['podré', 'poderé', 'pude'],
          'O “e” de “poder” não coube na cabine.',
        ],
      ),
      listening(
        't5',
        [
          'Rocío informa os passageiros no cais.',
          [
            'El barco saldrá a las nueve.',
            'El barco salió a las nueve.',
            'El barco saldrá a las once.',
          ],
          'O barco ainda vai partir, às nove.',
          '*Saldrá* olha para a frente; *salió*, para trás.',
        ],
        [
          'Eliseo ouve passos na escada.',
          [
            'Será mi hermano, que siempre llega tarde.',
            'Era mi hermano, que siempre llegaba tarde.',
            'Será mi hermana, que siempre llega tarde.',
          ],
          'Ele imagina que é o irmão, mas não viu ninguém.',
          '*Será*, aqui, é um palpite; *era* já saberia a resposta.',
        ],
        [
          'Paloma combina o passeio de sábado.',
          [
            'Vamos a subir el cerro a pie.',
            'Van a subir el cerro a pie.',
            'Vamos a subir el cerro en tren.',
          ],
          'Ela e os amigos vão caminhar até o alto do morro.',
          '*Vamos* inclui quem fala; *van* deixa Paloma em casa.',
        ],
      ),
      reflection(
        't5',
        'Que coisa pequena do seu dia ainda vai ser igual daqui a dez anos?',
        'O galo do vizinho vai cantar antes da hora, e eu vou…',
      ),
    ),
  ],
  questions: [
    {
      ask: 'Escreva em espanhol, em seis linhas, a carta de outra pessoa para a mesma lata. Faça um plano, uma previsão e um palpite sobre quem vai abri-la.',
      hint: 'Um marinheiro escreveria: “Mañana vamos a pasar el cabo. El viento no parará. Tú estarás en una cama seca”. Qual frase é qual? Invente primeiro quem escreve, e de que essa pessoa está cansada.',
      see: 't5-intencoes',
    },
    {
      ask: 'Escreva em espanhol o horóscopo de três objetos da sala. Nenhuma previsão pode falhar.',
      hint: 'Para o giz: “Adelgazarás, y nadie te dará las gracias”. Pense no que acontece ao objeto todos os dias e conte com voz de destino.',
      see: 't5-previsao',
    },
    {
      ask: 'Uma chapa do grêmio promete: “Melhoraremos o recreio”. Que três perguntas transformam essa frase numa promessa que se possa cobrar?',
      hint: 'Alguém prometeu “cuidar do telhado”. Qual telhado? Até que mês? Quem compra as telhas? Depois das perguntas, reescreva a promessa e veja se a chapa ainda a assinaria.',
      see: 't5-intencoes',
    },
    {
      ask: 'Ache uma previsão antiga sobre os nossos dias, num livro, num filme ou na lembrança de alguém. O que ela conta de quem a fez?',
      hint: 'Num desenho de outra época, um robô de avental serve o café. O desenhista trocou a cozinheira e deixou o patrão sentado. Procure assim: o que a pessoa mudou, e o que nem lhe ocorreu mudar?',
      see: 't5-previsao',
    },
    {
      ask: 'Tocam a campainha, e na porta há só uma luva molhada. Dê quatro palpites em espanhol, do mais simples ao mais estranho.',
      hint: 'Com um sapato em cima do telhado: “Será de un gato elegante”. Use “será”, “estará”, “tendrá” ou “habrá”, e dê a cada palpite uma pista.',
      see: 't5-intencoes',
    },
    {
      ask: 'A biblioteca perdoou trinta anos de atraso. Foi justo? Defenda o perdão ou a multa.',
      hint: 'Um vizinho devolveu a escada um ano depois, com um bolo. Quem precisou dela nesse tempo? E o que faria o próximo vizinho, ao saber do bolo? Responda também a quem discorda de você.',
      see: 't5-text',
    },
    {
      ask: 'Que objeto de hoje você enterraria para que, em trinta anos, alguém entenda um dia comum numa escola? Por que esse, e não um mais bonito?',
      hint: 'Violeta pôs uma passagem, e por ela se sabe como se subia o morro. Um lápis mordido conta mais que uma medalha? Imagine a pessoa com o objeto na mão: que pergunta ela faria?',
      see: 't5-text',
    },
  ],
  quiz: {
    id: 'quiz-t5',
    label: 'O futuro',
    key: 'CEBDABDACE',
    questions: [
      {
        text: [
          'Hola, hermano. En el barco son las tres, y el mar está gris. En Valparaíso serán las once. El gato estará en mi cama, como siempre que no estoy. El viernes vamos a entrar en Lisboa. Cierra mi ventana y no leas mis cuadernos. Te llevaré algo que flote.',
          source('Mensagem escrita para este livro.'),
        ],
        q: 'Nessa mensagem, “el gato estará en mi cama” é',
        right: ['um palpite', 'Ela está longe e imagina o que acontece em casa agora mesmo.'],
        wrong: [
          ['um plano', 'Combinada está a chegada a Lisboa, na sexta.'],
          ['uma previsão', 'O verbo está no futuro, mas a cena é deste momento.'],
          ['uma promessa', 'O que ela promete é um presente que flutue.'],
          ['uma ordem', 'As ordens são para o irmão: fechar a janela e não ler.'],
        ],
      },
      {
        q: 'Complete: “El puerto está cerrado hasta el lunes. El capitán ___ que esperar”.',
        right: ['tendrá', 'Em “tener”, o “e” sai e um “d” entra.'],
        wrong: [
          ['tuvo', 'Conta uma espera que já acabou.'],
          ['tenía', 'Descreve o passado, e o porto continua fechado.'],
          ['tenerá', 'Seria assim, se “tener” fosse regular.'],
          ['tenga', 'Precisaria de algo antes, como “quizás” ou “espero que”.'],
        ],
      },
      {
        text: [
          'LISTA AZUL. Habrá una rampa en la entrada. Haremos un torneo cada mes. La biblioteca abrirá los sábados. El viernes vamos a cambiar el timbre por una canción: el [[parlante|alto-falante]] ya está en la pared. Y los baños, lo juramos, olerán a limón.',
          source('Cartaz escrito para este livro.'),
        ],
        q: 'Que item dessa lista já é um plano em andamento?',
        right: ['a campainha', 'Há dia marcado, e o alto-falante já foi instalado.'],
        wrong: [
          ['a rampa', '“Habrá” não diz quando nem quem a faz.'],
          ['o torneio', 'É todo mês, a partir de um mês que ninguém marcou.'],
          ['a biblioteca', 'O sábado é o dia de abrir, mas não se sabe de que sábado se trata.'],
          ['os banheiros', 'Juraram. É promessa, e das perfumadas.'],
        ],
      },
      {
        text: [
          '**TAURO.** Ayer acertamos, y hoy también acertaremos. Antes de la noche abrirás una puerta. Mejor dicho, dos. Alguien dirá tu nombre, y alguien no lo sabrá. Querrás sentarte.',
          source('Horóscopo de brincadeira, escrito para este livro.'),
        ],
        q: 'Essa previsão nunca falha porque',
        right: [
          'serve a qualquer um',
          'Portas, nomes e cadeiras aparecem no dia de todos os signos.',
        ],
        wrong: [
          ['fala do que já passou', 'Só a primeira frase fala de ontem, para se gabar.'],
          ['copia a do dia anterior', 'Da previsão de ontem só se sabe que acertou.'],
          ['deixa a data em aberto', 'Há um prazo: antes da noite.'],
          [
            'se corrige no fim',
            'A segunda porta é correção, e vem no meio. Com uma só, também acertaria.',
          ],
        ],
      },
      {
        text: [
          '—Se paró el ascensor. Será el viento —dice Fermín.',
          '—Van a mandar a una mecánica. Ya hablé con ella —dice Rocío.',
          '—Abuela, no te soltaré la mano —dice Eliseo.',
          '—Llegaremos tarde, como a todas las bodas —dice Magaly.',
          '—¿Habrá pan ahí abajo? —dice Ulises.',
          source('Conversa escrita para este livro.'),
        ],
        q: 'Quem faz uma promessa?',
        right: ['Eliseo', 'Ele se compromete com a avó, e depende só dele cumprir.'],
        wrong: [
          ['Fermín', 'Adivinha a causa: é um palpite.'],
          ['Rocío', 'Conta um plano já combinado, e de outra pessoa.'],
          ['Magaly', 'Prevê o atraso. Ninguém promete chegar tarde.'],
          ['Ulises', 'Pergunta e imagina, com fome.'],
        ],
      },
      {
        text: [
          'El lunes habrá niebla y no saldrá ningún barco. El martes el viento vendrá del norte y se llevará los sombreros. El miércoles el mar estará como un plato, pero el [[muelle|cais]] estará cerrado. El jueves lloverá sobre olas de tres metros. El viernes, todo lo contrario del jueves.',
          source('Boletim escrito para este livro.'),
        ],
        q: 'Segundo a previsão, qual é o melhor dia para um passeio de barco?',
        right: ['sexta-feira', 'O contrário da quinta é céu limpo e mar calmo.'],
        wrong: [
          ['segunda-feira', 'Com neblina, os barcos ficam no porto.'],
          ['terça-feira', 'Quem levar chapéu volta sem ele.'],
          ['quarta-feira', 'O mar ajuda, mas não há por onde embarcar.'],
          ['quinta-feira', 'Chuva e ondas de três metros.'],
        ],
      },
      {
        q: 'Complete: “La gente del cerro ___ a la fiesta con sus propias sillas”.',
        right: ['vendrá', '“La gente” é muita, e o verbo fica no singular.'],
        wrong: [
          ['vendrán', 'As cadeiras são várias, mas quem vem é “la gente”.'],
          ['vendremos', 'Seria para “la gente y yo”.'],
          ['vendrás', 'É a forma de “tú”.'],
          ['vendré', 'É a forma de “yo”.'],
        ],
      },
      {
        text: [
          'Así será el año 2000. Las cartas de mi padre, que navega, llegarán el mismo día. El pan saldrá del horno justo cuando yo entre en la tienda. En el ascensor no habrá fila, ni los domingos. Y el domingo, por fin, vendrá después del martes.',
          source('Carta de Lisandro, de 1975, escrita para este livro.'),
        ],
        q: 'Pelas previsões de Lisandro, o que mais o incomodava em 1975?',
        right: ['a espera', 'Carta, pão, fila, domingo: ele queria que tudo chegasse antes.'],
        wrong: [
          ['a saudade', 'O pai está longe, mas ele não prevê a volta: prevê cartas rápidas.'],
          ['a fome', 'O pão existe. Demora é a fornada.'],
          ['a ladeira', 'O ascensor já sobe o morro. Falta acabar com a fila.'],
          [
            'a escola',
            'Um domingo mais cedo seria bom por isso, mas as outras frases são de outra coisa.',
          ],
        ],
      },
      {
        q: 'Magaly comprou a passagem e está fechando a mala. O que ela diz à vizinha?',
        right: ['El lunes voy a viajar.', 'O plano está pronto, e “voy a” combina com ele.'],
        wrong: [
          ['Algún día viajaré.', 'Serve para um sonho, ainda sem passagem.'],
          ['Estarán de viaje.', 'É um palpite sobre outras pessoas.'],
          ['¿Viajaré en invierno?', 'Quem fecha a mala já não tem essa dúvida.'],
          ['Viajarás el lunes.', 'Mandaria a vizinha no lugar dela.'],
        ],
      },
      {
        text: [
          '**Marzo.** Aprenderé a nadar, pintaré la puerta de verde, llamaré a mi tía los domingos, te devolveré la bicicleta y plantaré un limonero. Griselda.',
          '**Diciembre.** Hola, Griselda. Toqué a tu puerta verde, y nada. Tu tía, que habla contigo cada domingo, me dijo que a esa hora estás en la piscina. Te esperé junto al limonero, que ya me llega a la rodilla. Después volví a pie, como siempre.',
          source('Bilhetes escritos para este livro.'),
        ],
        q: 'Que promessa Griselda ainda não cumpriu?',
        right: ['devolver a bicicleta', 'Quem escreve em dezembro continua voltando a pé.'],
        wrong: [
          ['aprender a nadar', 'A essa hora ela está na piscina.'],
          ['pintar a porta', 'A porta já é verde.'],
          ['ligar para a tia', 'As duas se falam todo domingo.'],
          ['plantar um limoeiro', 'Ele já chega ao joelho da visita.'],
        ],
      },
    ],
  },
});
