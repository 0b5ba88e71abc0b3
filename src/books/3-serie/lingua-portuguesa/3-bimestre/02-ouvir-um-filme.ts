/*
 * Assembles a lesson on what a soundtrack does to an image, then tests it with a sorting exercise.
 * The reading moves from an anecdote about a man who listens with his eyes closed, to a table
 * where one silent scene changes meaning with its sound, to the question of whether the characters
 * hear that sound too. The sortZones call turns that last distinction into practice, so it relies
 * on the reading having defined it. Its result goes into activities, apart from reading, and the
 * open questions form a third group.
 */
import { callout, heading, sortZones, source, table, topic } from '#book/write.ts';

/**
 * The first argument of sortZones repeats the topic id, so a change to one calls for the same
 * change to the other. The answer key is the nesting: an item belongs to the zone whose items
 * array holds it, and moving a string moves its correct answer. The barrel organo sits with the
 * characters because the girl stops walking, which shows she hears it; the violins in the desert
 * have no player in the scene. In the reading, the bolero row of the table has to survive edits,
 * since the next paragraph takes up that bolero to separate diegetic from non-diegetic sound.
 */
export default topic({
  id: 't2',
  title: 'Ouvir um filme',
  skills: ['EM13LP13'],

  reading: [
    'No décimo minuto, seu Bonifácio fecha os olhos. Todo mundo pensa que ele dorme.',
    'Na sexta passada, o filme tinha um marido muito calmo. “Não estou preocupado”, dizia ele, com a xícara na mão. O cineclube acreditou até o fim, ou até onde o lençol deixou. Seu Bonifácio, não. “Ele mente desde o café”, avisou na saída. “A xícara batia no pires.”',
    'Quem viu o filme perdeu a xícara. Quem ouviu não perdeu.',

    heading('A mesma carta, quatro vezes'),
    'A **trilha sonora** de um filme não é só a música. São também as vozes, os ruídos e o **silêncio**. Imagine a imagem mais simples: uma mulher abre uma carta e lê. Agora mude o que se ouve.',
    table(
      ['O que se ouve', 'O que se pensa'],
      ['Crianças brincando na rua', 'A vida vai continuar sem saber da carta.'],
      ['Uma panela de pressão que chia cada vez mais alto', 'Alguma coisa está para estourar.'],
      ['Nada, nem a respiração dela', 'O mundo parou.'],
      ['Um bolero', 'É uma carta de amor. Talvez antiga.'],
    ),
    source('Cena escrita para este livro.'),
    'O bolero merece uma pergunta: de onde ele vem? Se há um rádio na cozinha, a mulher também o escuta, e o som é **diegético**, quer dizer, pertence ao mundo da história. Se não há rádio nenhum e a orquestra toca só para nós, ele é **não diegético**. Um filme pode passar de um lado para o outro. A mulher desliga o rádio, e a música continua. Nesse instante saímos da cozinha e entramos na cabeça dela.',

    heading('Da garganta à porta'),
    'Duas pessoas cantam a mesma nota, e você sabe qual delas é a sua tia. Essa cor própria de cada som é o **timbre**. Portas também têm o seu: a do hospital suspira, a do porão range.',
    'E há a hora certa. Quando o barulho e a imagem chegam juntos, temos **sincronia**. Às vezes o som se adianta de propósito: ainda vemos a festa, e já se ouve a sirene. Quem está na festa não sabe de nada.',
    callout(
      'Um minuto de cinema',
      'Feche os olhos e conte os sons do lugar onde você está. De todos eles, guarde um. Que filme começaria com ele?',
    ),
    'Se puder, procure *O som ao redor* (2012), de Kleber Mendonça Filho. Numa rua do Recife, quase tudo o que inquieta se ouve antes de se ver.',
  ],

  activities: [
    sortZones('t2', {
      title: 'Quem mais está ouvindo?',
      instruction: 'Toque num som. Depois, em quem o escuta.',
      zones: [
        {
          emoji: '🎭',
          label: 'As personagens também',
          items: [
            'Um realejo na praça, e a menina para de andar',
            'O telefone que ninguém quer atender',
            'A banda do casamento, desafinada',
          ],
        },
        {
          emoji: '🍿',
          label: 'Só o público',
          items: [
            'Violinos no meio do deserto',
            'Um tambor que acelera enquanto o ladrão anda na ponta dos pés',
            'A voz de quem conta a história, trinta anos depois',
          ],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Pense numa cena de despedida. Que som você poria nela para que ninguém chorasse?',
      hint: 'O contrário do esperado costuma funcionar. Num enterro de filme, um sorveteiro que passa buzinando muda tudo. Liste três sons do lugar da sua cena e experimente o menos triste.',
    },
    {
      ask: 'Por que um diretor deixaria sem música justamente o momento mais importante do filme?',
      hint: 'Lembre o que acontece numa sala barulhenta quando todos se calam de repente. Para onde as pessoas olham? Que trabalho passa a ser delas?',
    },
  ],
});
