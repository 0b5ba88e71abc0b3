/*
 * Creates a lesson that joins two books about uprooting, one a historical novel and the other a
 * work of mixed forms. Each book gets its own section, and the table afterwards gathers both by
 * what was taken away and how the writing gives it back. Between them runs the idea that official
 * papers record little, which the torn sheet in the picture shows and the invented receipt at the
 * end hands to the reader as an exercise. The questions continue from that receipt, from the
 * first-person voice and from the mixed genre.
 */
import { callout, figure, heading, source, table, topic } from '#book/write.ts';

/**
 * The receipt is written to support a count: the reading promises at least three things it
 * guarantees, such as a woman's left shoe repaired, payment in eggs and the date of June 1941. The
 * first question repeats the shoe and the year, so a change to the callout has to be made there
 * too. Its source line calls the document invented, which keeps it apart from the historical
 * papers discussed earlier. The picture's caption says "À esquerda", so the surviving half, with
 * the girl's age and health, must stay on the left. The table comes after both sections because
 * its rows draw on both books.
 */
export default topic({
  id: 't15',
  title: 'Duas travessias',
  skills: ['EM13LP52'],

  reading: [
    'Antes de pisar na Bahia, cada cativo receberia um batismo e outro nome. A menina que espera no barco já tem o seu. Chama-se Kehinde, como se chama, entre os iorubás, o segundo gêmeo a nascer. Ela pula no mar.',
    'Em terra, vão tratá-la por Luísa. Mas é Kehinde quem conta as mais de novecentas páginas de *Um defeito de cor* (2006), de Ana Maria Gonçalves. Já velha e cega, ela fala ao filho que lhe tiraram.',

    heading('O que o papel não anotou'),
    figure('15-papel.svg', {
      alt: 'Uma folha antiga rasgada ao meio. Na metade que sobrou se lê: menina, oito anos, sadia. A metade que falta foi refeita em cores, com linha tracejada: duas meninas de mãos dadas, uma árvore, uma casa e o sol.',
      caption: 'À esquerda, o que o comprador quis saber.',
    }),
    'De milhões de pessoas escravizadas, restaram sobretudo papéis escritos por outros: listas, recibos, anúncios de fuga. O **romance histórico** trabalha ao lado deles. Pesquisa as ruas, as leis, a Revolta dos Malês, que sacudiu Salvador em 1835. E inventa o que nenhum escrivão perguntou.',
    'O título também saiu de um papel. No Brasil colonial, quem descendia de africanos precisava pedir dispensa do “defeito de cor” para ser padre, por exemplo.',

    heading('Cartas ditadas'),
    'A outra travessia foi por terra. A família de Eliane Potiguara deixou a Paraíba, ameaçada, e acabou no Rio de Janeiro. Ali a avó, que não escrevia, ditava cartas para a neta. A **memória** passou de uma boca para uma mão.',
    'Em *Metade cara, metade máscara* (2004), Eliane dá **testemunho**, conta o que ela e os seus viveram. Também argumenta, como num ensaio. E faz poemas, em que o casal Cunhataí e Jurupiranga, separado pela colonização, se procura através dos séculos. Um livro que mistura assim as formas é de **gênero híbrido**.',
    table(
      ['O que foi arrancado', 'Como o livro devolve'],
      ['Um nome', 'Kehinde o diz, do começo ao fim.'],
      ['Uma terra', 'Eliane conta de onde os seus saíram, e por quê.'],
      ['Uma conversa', 'A mãe fala ao filho. Cunhataí chama Jurupiranga.'],
    ),

    callout('Recibo', 'Conserto de um sapato de mulher, o esquerdo. Pago em ovos. Junho de 1941.'),
    source('Documento inventado para este livro.'),
    'Experimente você. Quem era ela? Há pelo menos três coisas que o recibo garante, e uma vida inteira que ele não menciona.',
  ],

  questions: [
    {
      ask: 'Conte, em cinco linhas, quem era a dona do sapato de 1941. Sublinhe o que você inventou.',
      hint: 'De um bilhete de trem com data e um furo, alguém começou pelo furo: quem picotou olhou para o rosto dela? Parta do que o papel garante. Depois preencha, com cuidado para que a invenção não o contradiga.',
    },
    {
      ask: 'Que diferença faz que a história de Kehinde seja contada por ela, e não por um narrador de fora?',
      hint: 'Compare “uma menina quebrou o jarro” com “eu quebrei o jarro”. O jarro é igual. Em qual das frases cabe uma desculpa, ou um orgulho? Leve a pergunta para quem, nos papéis antigos, não dizia “eu”.',
    },
    {
      ask: 'Que pessoa ou lugar da sua região pediria um livro de gênero híbrido? Que parte ficaria em cada forma?',
      hint: 'Para contar a vida de um violeiro, uma turma usou uma canção, um mapa e a lista das cordas que ele arrebentou. Pergunte a cada pedaço da história: isto se canta, se explica ou se testemunha?',
    },
  ],
});
