/*
 * Builds one grammar topic on sound clashes between neighbouring words and exports it as the
 * module's default value. The whole topic is a single literal evaluated on import: the inner
 * helper calls run first, in source order, and their results become entries of the arrays handed
 * to the outer call. Plain strings and helper results sit side by side in the reading, so array
 * order is the order of the lesson: letter, explanation, examples, then the call to read aloud.
 * The true-or-false activity and the open questions draw on terms the reading introduces, so a
 * change to a definition there has to be carried down to them.
 */
import { callout, heading, list, source, table, topic } from '#book/write.ts';
import { statements } from './pieces.ts';

/**
 * The activity id repeats the topic id as a prefix, so a copied topic needs both changed. Table
 * rows match the header by position: phrase, word heard, repair. The middle cell must be audible
 * across a word boundary, and the repair must break that boundary: "por cada" yields "porcada",
 * while "por peixe" no longer does. Each statement is a triple of claim, truth value and
 * explanation; flipping the boolean without rewriting the explanation would make the two
 * contradict each other. The first claim reuses "por cada" from the table with a different noun,
 * because the clash depends on those two words alone.
 */
export default topic({
  id: 't7',
  title: 'Palavras que tropeçam',
  skills: ['EF69LP06'],

  reading: [
    'Querida redação do Ouriço, ontem eu disse ao microfone da escola: “O prêmio é de dez reais por cada peixe.” Metade do pátio ouviu *porcada*. Hoje estou desenhada na lousa, cercada de porquinhos com vara de pescar. Ficou até parecido. Vocês têm remédio?',
    'Petra, do jornal A Catraia, de Santos',
    source('Carta escrita para este livro.'),

    heading('A palavra que ninguém convidou'),
    'Tem nome e tem remédio. Quando o fim de uma palavra encosta no começo da seguinte e nasce uma terceira, isso é uma **cacofonia**. No papel quase não se vê. Em voz alta, ela chega antes do resto da frase.',
    table(
      ['Escreveram', 'Ouviram', 'Um conserto'],
      ['dez reais por cada peixe', 'porcada', 'dez reais por peixe'],
      ['vi ela na ponte', 'viela', 'vi a moça na ponte'],
      ['ela tinha razão', 'latinha', 'ela estava com a razão'],
      ['a boca dela', 'cadela', 'a boca da atriz'],
    ),
    'Troque uma palavra, mude a ordem ou ponha alguma coisa no meio. Serve o que soar melhor.',

    heading('Outros dois degraus'),
    list(
      '**O eco:** “A eleição da direção da associação…” Muitos finais iguais viram sino.',
      '**O trava-língua sem querer:** “O prato de trigo do tigre…” Se a sua boca pediu socorro, a de todos vai pedir.',
    ),
    'Para achar os três, só existe um aparelho: **leia em voz alta**, de preferência para alguém que ria com facilidade.',
    callout(
      'Sotaque não é tropeço',
      'Em Santos, em Rio Branco ou no Recife, cada um fala com a música de casa. Ela não se conserta, porque não está quebrada. Cacofonia acontece com palavras vizinhas, em qualquer sotaque.',
    ),
  ],

  activities: [
    statements(
      't7-vf',
      [
        'Quem lê “um real por cada pipa” em voz alta pode ouvir um bando de porcos.',
        true,
        'O fim de “por” se cola em “cada”, e a porcada atravessa a frase.',
      ],
      [
        'Uma frase com cacofonia tem erro de ortografia.',
        false,
        'Todas as palavras podem estar escritas direitinho. O encontro delas é que soa estranho.',
      ],
      [
        'No alto-falante, repetir a palavra “porta” atrapalha quem ouve.',
        false,
        'No papel, talvez. No ar, a repetição ajuda quem se distraiu por um instante.',
      ],
      [
        'O eco aparece quando palavras próximas terminam com o mesmo som.',
        true,
        'É o caso de “a reunião da comissão sobre a iluminação”.',
      ],
      [
        'Uma frase certa no papel pode precisar de conserto para o rádio.',
        true,
        'O olho separa as palavras pelos espaços em branco. O ouvido não vê espaço nenhum.',
      ],
      [
        'Um poeta pode procurar o eco que uma locutora evita.',
        true,
        'Em um poema, finais iguais fazem música. Em um aviso de perigo, escondem o perigo.',
      ],
    ),
  ],

  questions: [
    {
      ask: 'Escreva uma frase que esconda de propósito uma palavra entre duas outras.',
      hint: 'Comece pela palavra escondida e parta-a ao meio. De “jaquetinha” pode nascer “já que tinha”. Agora invente uma frase comum em que os dois pedaços fiquem lado a lado e leia-a depressa para alguém. Se a pessoa parar no meio e rir, funcionou.',
    },
    {
      ask: 'Procure em um texto seu um eco ou um trava-língua e conserte-o.',
      hint: 'Serve uma redação antiga, um bilhete ou um trabalho de outra matéria. Leia em voz alta e ponha um pontinho onde a boca hesitar. Muitas vezes basta trocar um nome por um verbo: “a realização da limpeza” vira “limpar”. Mostre as duas versões a alguém e pergunte qual corre melhor.',
    },
  ],
});
