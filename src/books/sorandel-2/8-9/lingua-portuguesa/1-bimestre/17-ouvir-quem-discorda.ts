/*
 * Puts together the lesson on disagreement, moving from a quarrel that is only a matter of
 * viewpoint to one that is real, and then to a way of handling it. The reading defines divergence,
 * polarization, listening and paraphrase in that order, each leaning on the scene before it. The
 * dialogue activity then replays the paraphrase technique on a new subject, and the open questions
 * ask the pupil to try it with someone and to redraw a quarrel from above. Topic 16's quiz also
 * uses paraphrase and polarization, so a change to either definition here should be checked
 * against its explanations.
 */
import { callout, figure, heading, list, topic } from '#book/write.ts';
import { dialogue } from './pieces.ts';

/**
 * The three paraphrases in the list must keep their order, because the replies climb from no, to
 * almost, to yes, and the next paragraph starts from that final 'isso'. The dialogue call takes an
 * id, a title and then eight speeches as separate arguments, alternating between the two speakers.
 * Its turning point is the seventh speech, where the guess is confirmed; only the eighth offers a
 * proposal, which keeps the lesson's rule of understanding before answering. A speech inserted
 * alone would break the alternation, so add them in pairs. The figure's alt text must keep both
 * people pointing the same way, since the paragraph below explains that.
 */
export default topic({
  id: 't17',
  title: 'Ouvir quem discorda',
  skills: ['EF89LP03'],

  reading: [
    '— Para a frente!',
    '— Para trás!',
    '— Para a frente, já disse!',
    'Era o sofá do cinema de rua, no bairro Mocinha Magalhães. Jordana segurava uma ponta, Luciano segurava a outra, e o sofá não saía do lugar. Da janela de cima, Inaê comia uma banana e via tudo.',
    figure('17-sofa.svg', {
      alt: 'Uma rua vista de cima. Um sofá comprido está no meio, com uma pessoa em cada ponta, de frente uma para a outra. As duas apontam para o mesmo lado, onde há uma árvore.',
      caption: 'A mesma briga, vista da janela. Para onde cada um quer ir?',
    }),
    'O “para a frente” de um era o “para trás” do outro. Os dois queriam a sombra.',

    heading('Quando é diferente mesmo'),
    'Nem toda briga some quando se olha de cima. Debaixo da árvore começou outra: o filme seria às seis ou às oito? Agora havia uma **divergência**, que é pensar diferente sobre a mesma coisa. Acontece em toda rua com mais de um morador.',
    'O perigo vem depois. A rua se parte em duas metades, cada metade só conversa consigo mesma, e o horário do filme vira “nós” contra “eles”. Isso é **polarização**.',

    heading('A palavra que abre a porta'),
    'Luciano tentou a **escuta**: ouvir para entender, antes de preparar a resposta. E conferiu com uma **paráfrase**, que é dizer a ideia do outro com palavras suas.',
    list(
      '“Você quer às oito porque acorda tarde.” *Não.*',
      '“Porque às seis ainda está claro?” *Quase.*',
      '“Porque às seis os feirantes estão trabalhando, e você quer que eles vejam o filme.” *Isso!*',
    ),
    'Só depois do “isso” ele disse o que pensava: às oito, as crianças já dormem. Continuaram discordando, mas agora da mesma coisa.',
    callout(
      'Ouvir tem porta de saída',
      'Uma ofensa não é uma opinião. Se a conversa ataca o seu corpo, a sua cor, a sua fé ou a sua família, você não precisa rebater nem repetir nada. Saia, e conte a um adulto de confiança.',
    ),
  ],

  activities: [
    dialogue(
      't17-isso',
      '👂 Do palpite ao “isso”',
      'Jordana: “Não quero pipoca no cinema de rua.”',
      'Luciano: “Já sei: você não gosta de pipoca.”',
      'Jordana: “Gosto muito. Não é o gosto.”',
      'Luciano: “Então é o barulho de mastigar?”',
      'Jordana: “Também não. É o que fica no chão depois.”',
      'Luciano: “Você não quer varrer a rua à meia-noite.”',
      'Jordana: “Isso!”',
      'Luciano: “Agora entendi. E se cada um levasse a sua vassoura?”',
    ),
  ],

  questions: [
    {
      ask: 'Peça a alguém uma opinião diferente da sua e repita-a até ouvir “é isso”.',
      hint: 'Comece por um assunto leve, como a melhor hora do banho ou o jeito certo de comer um pastel. Use palavras suas, porque copiar a frase não mostra que você entendeu. Anote quantas tentativas foram precisas. O que faltava na primeira?',
    },
    {
      ask: 'Que briga pequena pareceria outra se fosse vista de cima?',
      hint: 'Duas pessoas puxam a mesma cortina: uma quer luz para ler, a outra quer sombra para a planta. Desenhe a sua cena como a veria um passarinho, com uma seta para o que cada pessoa procura. As setas se chocam mesmo? Se for uma lembrança, troque os nomes.',
    },
  ],
});
