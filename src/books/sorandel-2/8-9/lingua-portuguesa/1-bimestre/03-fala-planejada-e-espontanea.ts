/*
 * Builds the lesson that contrasts speech thought out while talking with speech prepared
 * beforehand, and exports the result of topic(). The reading opens with one sample of each kind,
 * then names the marks that tell them apart, and the sorting activity has the student apply those
 * marks to new sentences. Two open questions close the lesson by having the student write a short
 * script and then weigh what planning would take away. Unlike a topic that carries a quiz, this
 * object has no quiz field, so the sorting activity is its only exercise with set answers.
 */
import { figure, heading, topic } from '#book/write.ts';
import { classify } from './pieces.ts';

/**
 * In classify, the nesting is the answer key: a sentence belongs to the zone whose items array
 * contains it, so moving a string between arrays changes the correct answer. Both zones hold four
 * items, and each sentence carries a clue from the reading, such as the self-correction in “Ontem,
 * não, anteontem” or the announced structure in “Vou contar três coisas”. The four-word script
 * 1998, primeiro, cru, troco appears in the reading and again in the first question's hint, and
 * each word comes from the speech quoted above it, so an edit to one place must reach all three.
 * The figure's alt text describes the drawing, including its four signs.
 */
export default topic({
  id: 't3',
  title: 'Fala planejada e fala espontânea',
  skills: ['EF69LP06'],

  reading: [
    '— Então, é… boa noite. Eu vim, quer dizer, a gente veio, porque o pão daqui, né, o pão… minha mãe que diz isso, ele é bom demais. É isso.',
    'Foi assim que Noel falou na festa da padaria, quando o microfone parou na mão dele. Bateram palmas. Depois Vicentina subiu num caixote, com um papelzinho:',
    '— Em 1998, esta padaria vendeu o primeiro pão. Eu sei, porque quem comprou fui eu. Estava cru. Hoje vim buscar o troco.',

    heading('Pensar durante, pensar antes'),
    'Noel fez uma **fala espontânea**: pensou enquanto falava. As marcas estão todas lá. O “é…” segura a vez enquanto a palavra não chega. O “quer dizer” conserta a frase no ar. O “né” pergunta se alguém continua ouvindo. Nada disso é defeito. É como a gente conversa, aqui e em qualquer língua.',
    'Vicentina fez uma **fala planejada**. Escolheu a primeira frase, guardou a surpresa para o fim e levou um **roteiro**, quatro palavras num papel de pão: *1998, primeiro, cru, troco*. Ela não decorou nem leu. Olhava para ele como quem olha uma placa na estrada.',
    figure('03-dois-caminhos.svg', {
      alt: 'Dois caminhos vão da mesma casa à mesma bandeira. O de cima dá voltas, para e volta atrás. O de baixo é reto e tem quatro placas.',
      caption: 'Os dois chegam. O de cima passa por lugares que ninguém esperava.',
    }),

    heading('Qual das duas?'),
    'Depende da hora. Ninguém aguenta um amigo que traz roteiro para a conversa de calçada. Numa apresentação, num debate ou no rádio, quem ouve merece que você tenha pensado antes.',
    'E as duas se misturam. Se faltar luz no meio da apresentação, a fala planejada para. Quem conhece bem o assunto faz uma piada no escuro e segue sem o papel.',
  ],

  activities: [
    classify('t3-falas', {
      title: 'Saiu na hora ou veio pronta?',
      instruction: 'Toque em uma frase. Depois, no grupo dela. No fim, verifique.',
      zones: [
        {
          emoji: '💬',
          label: 'Fala espontânea',
          items: [
            '“Passa o… o coiso, o abridor!”',
            '“Ontem, não, anteontem eu fui lá.”',
            '“Espera, me perdi. Onde eu estava?”',
            '“Sabe o cachorro da Ilda? Pois é, então, ele.”',
          ],
        },
        {
          emoji: '📝',
          label: 'Fala planejada',
          items: [
            '“Vou contar três coisas. A última é a mais estranha.”',
            '“Antes de terminar, volto à pergunta do começo.”',
            '“Passo a palavra à Clarissa, que mediu o muro.”',
            '“Senhoras e senhores, o campeão de pipa do bairro!”',
          ],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escreva um roteiro de quatro palavras para contar como foi o seu dia.',
      hint: 'O de Vicentina poderia ser: 1998, primeiro, cru, troco. Cada palavra puxa uma frase inteira. Escolha as suas e conte o dia a alguém olhando apenas para elas. Se uma palavra não puxar nada, troque-a por outra mais concreta: um objeto funciona melhor que uma ideia.',
    },
    {
      ask: 'O que se perderia se todas as nossas conversas fossem planejadas?',
      hint: 'Lembre uma boa conversa em uma fila, no barco ou na cozinha. Em que momento ela mudou de assunto sem avisar? Alguém se enganou e todos riram? Agora imagine as mesmas pessoas com um roteiro na mão. O que teria ficado de fora?',
    },
  ],
});
