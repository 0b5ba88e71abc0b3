/*
 * Builds the eighth topic of the book, on English connectives, and hands it to book.ts, where it
 * closes section b4. The reading is one ordered array: plain strings are paragraphs, helper calls
 * make the other blocks, and the story of two rival blackboards runs from Monday to Saturday in
 * that order. The activities then practise the words and rules of the reading, and the questions
 * ask for writing, with hints that work through a neighbouring case rather than give the answer.
 * The 8 passed to the wall and the activities matches the id t8, so they change together.
 */
import { callout, heading, list, source, table, topic } from '#book/write.ts';
import { classify, pairs, sentences, statements, wall } from './pieces.ts';

/**
 * The order of the callouts carries the lesson. Monday states the same two facts twice: small but
 * fresh invites, fresh but small sends you across the road, because but gives weight to what
 * follows. Bronwen's paragraph takes because, so, yet and on the other hand in the order
 * Thursday's board uses them, so a change to that board must be carried into it. In sentences the
 * third string is a word missing from the English answer: because would make the bakery small from
 * pride. In classify the second string repeats an option exactly, so rename both together.
 */
export default topic({
  id: 't8',
  title: 'Conectivos que vendem',
  skills: ['EF09LI14'],
  reading: [
    callout(
      'Monday',
      '**Dilys:** Our tea room is small, but the cakes are fresh.',
      '**Gethin:** Her cakes are fresh, but the tea room is small.',
    ),
    'São dois quadros-negros, um de cada lado de uma rua de Cardiff, no País de Gales. A rua é tão estreita que se lê o do vizinho sem largar a xícara. Dilys escreve às oito. Gethin responde às oito e cinco.',
    'Os dois contam os mesmos fatos. Um quadro convida você a entrar. O outro, a atravessar a rua.',

    heading('O but é uma balança torta'),
    'Você conhece os conectivos do bimestre passado. Num anúncio, eles também decidem o que pesa. O *but* pende para a direita: o que vem depois dele fica na cabeça de quem lê. Antes dele, Dilys admite um defeito pequeno. Isso se chama **concessão**, e funciona, porque quem confessa uma coisa parece honesto no resto.',
    'Na terça, Gethin trocou de ferramenta:',
    callout(
      'Tuesday',
      '**Gethin:** Although my chairs are old, nobody wants to leave them.',
      '**Dilys:** That is because of the [[nails|pregos]].',
    ),
    '*Although*, embora, já avisa: a metade que vem comigo pesa menos. Pode abrir a frase ou esperar no meio, e continua segurando a parte fraca. Quanto aos pregos, Gethin passou a tarde de martelo na mão.',

    heading('Cada um na sua cadeira'),
    table(
      ['Serviço', 'Conectivos'],
      ['**Somar**', '[[and|e]], [[also|também]], [[in addition|além disso]]'],
      ['**Dar a causa**', '[[because|porque]], [[because of|por causa de]]'],
      ['**Dar o resultado**', '[[so|então, por isso]]'],
      [
        '**Contrastar**',
        '[[but|mas]], [[yet|mas, ainda assim]], [[although|embora]], [[however|no entanto]], [[on the other hand|por outro lado]]',
      ],
    ),
    'Eles não se sentam todos do mesmo jeito:',
    list(
      '*but, yet* e *so* ligam duas frases, com uma vírgula antes;',
      '*however* costuma abrir uma frase nova, com a vírgula depois;',
      '*because* pede uma frase, com verbo; *because of*, só a coisa: *because of the nails*.',
    ),

    heading('Ler de placa em placa'),
    callout(
      'Thursday',
      '**Gethin:** We open at eight because you do. We have soup, and we also have yesterday’s newspaper, so stay as long as you like. The tea is cheap, yet it tastes of tea. On the other hand, Dilys has a piano.',
    ),
    source('Quadros inventados para este livro.'),
    'Bronwen toma chá dos dois lados, e lê depressa. Num texto comprido, ela salta de conectivo em conectivo, como quem anda de moto e só olha as placas. *Because*: lá vem um motivo. *So*: lá vem o que fazer. No *yet* e no *on the other hand* ela freia, porque ali o texto muda de lado.',
    'Na quinta, freou e leu duas vezes. O que fazia um elogio a Dilys no quadro de Gethin?',
    'No sábado, as duas portas estavam fechadas.',
    callout(
      'Saturday',
      '**Dilys:** Closed because of a wedding.',
      '**Gethin:** Also closed. Same wedding.',
    ),
    wall(
      8,
      'Um conectivo sozinho, pendurado no fim do muro. Mas ele já conta alguma coisa. *And* põe lado a lado pesos iguais: se antes há um verbo que convida, depois deve vir outro. A lista ganhou *dance, swim* e *sing*. Em *buy* ninguém apostou, porque o rio não vende nada.',
    ),
  ],

  activities: [
    pairs(8, {
      although: 'embora',
      however: 'no entanto',
      also: 'também',
      'because of': 'por causa de',
      wedding: 'casamento',
      nail: 'prego',
    }),
    sentences(
      8,
      [
        '“Pequena, mas orgulhosa.” (placa de uma padaria)',
        'Small but proud.',
        'because',
        'O defeito vem primeiro, e o leitor vai embora com “proud”. Com “because”, ela seria pequena de tanto orgulho.',
      ],
      [
        'Os bolos dela são caros, mas têm um gosto maravilhoso.',
        'Her cakes are expensive, but they taste wonderful.',
        'so',
        'O preço e o gosto puxam para lados contrários. “So” diria que um é o resultado do outro.',
      ],
    ),
    statements(
      8,
      [
        '“Slow but careful” e “careful but slow” elogiam a mesma pessoa do mesmo jeito.',
        false,
        'Os fatos são iguais. A primeira termina no cuidado, e a segunda, no relógio.',
      ],
      [
        'Admitir um defeito pode ajudar a vender.',
        true,
        'É a concessão. O leitor pensa: se contou isso, o resto também é verdade.',
      ],
      [
        '“Because of” vem antes de uma coisa, sem verbo: “because of the rain”.',
        true,
        'Com verbo, seria “because”: because it is raining.',
      ],
      [
        'O “although” destaca a metade da frase que vem com ele.',
        false,
        'Ele a diminui. Em “although the room is cold, the soup is hot”, quem manda é a sopa.',
      ],
    ),
    classify(
      8,
      {
        title: '⚖️ Soma ou vira?',
        instruction: 'Que relação o conectivo cria em cada anúncio?',
        options: ['Adição/Causa', 'Contraste'],
      },
      [
        'We repair clocks, and we also wake people up.',
        'Adição/Causa',
        'Um serviço se soma ao outro: and, also.',
      ],
      [
        'The road is long. However, the view is wonderful.',
        'Contraste',
        '“However” vira a frase para o lado bom: a vista.',
      ],
      [
        'Although our dog is big, he is afraid of cats.',
        'Contraste',
        'De um cachorro grande se espera coragem. “Although” avisa que não será assim.',
      ],
      [
        'Closed today because the cook is in love.',
        'Adição/Causa',
        '“Because” traz o motivo da porta fechada.',
      ],
      [
        'Our boats are slow, but they always come back.',
        'Contraste',
        'A lentidão pesa contra, e a volta, a favor. O “but” fica do lado da volta.',
      ],
      [
        'Free bread because of the new oven.',
        'Adição/Causa',
        'O forno novo é a causa do pão de graça.',
      ],
    ),
  ],

  questions: [
    {
      ask: 'Uma barbearia corta mal e conta ótimas histórias. Escreva em inglês o quadro dela e o da barbearia em frente, com os mesmos dois fatos.',
      hint: 'Um barco lento com comida boa seria, para o dono, “Slow, but lunch is wonderful”. Para o concorrente: “Lunch is wonderful, but you will also need dinner.” Troque as metades de lugar e veja quem sai ganhando.',
    },
    {
      ask: 'Dilys admitiu que a casa de chá era pequena. Que defeito ela não deveria admitir num quadro, nem com o melhor “but” do mundo? Explique.',
      hint: 'Um hotel pode dizer “As escadas rangem, mas a vista é linda”. E se disser “A escada está solta, mas a vista é linda”? Há defeitos que dão charme e defeitos que pedem conserto. Onde fica a fronteira entre os dois?',
    },
    {
      ask: 'Escreva em inglês os quadros de sexta-feira, o dia que falta na história de Dilys e Gethin. Use dois conectivos.',
      hint: 'Para dois pescadores brigados, o dia que faltava poderia ser: “I have no boat, so I am staying home.” E o outro: “I have a boat, and also a second seat.” Nenhum dos dois diz tudo. O leitor junta as pontas.',
    },
  ],
});
