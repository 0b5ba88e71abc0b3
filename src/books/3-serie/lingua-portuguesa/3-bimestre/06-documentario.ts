/*
 * Sets out a lesson on filming real people, first in documentary and then in television news. The
 * reading goes from a film that was interrupted and later resumed, to the rules and consent behind
 * a testimony, to a short news report taken apart in a table. After the table, a list proposes
 * changes to who gets to speak, so the report works as raw material and not just as an example.
 * The questions put the reader in the director's place, first inventing a rule and then facing an
 * interviewee who changes her mind.
 */
import { heading, list, source, table, topic } from '#book/write.ts';

/**
 * The years in the opening have to agree: filming stopped in 1964, the return came seventeen years
 * later, in 1981, and the film was finished in 1984. The report table is meant to be read from top
 * to bottom, with a left column naming the piece and who carries it, and a right column giving
 * what goes on air. The text says the seamstress had one sentence, which holds because she has a
 * single row. The list after it refers back by name to the voice-over, the interviews and her
 * whistling, so renaming or dropping those rows would leave its suggestions without an object.
 */
export default topic({
  id: 't6',
  title: 'Gente de verdade na tela',
  skills: ['EM13LP13'],

  reading: [
    'Em 1964, Eduardo Coutinho filmava em Pernambuco a história de João Pedro Teixeira, um líder camponês assassinado dois anos antes. Os atores eram lavradores. A viúva, Elizabeth Teixeira, fazia o papel dela mesma. Veio o golpe militar. Soldados invadiram o lugar, prenderam gente, e a equipe se espalhou.',
    'Dezessete anos mais tarde, Coutinho voltou com um projetor. Mostrou aos lavradores aquelas imagens interrompidas e perguntou o que havia acontecido com cada um. Encontrou Elizabeth em outro estado, com outro nome, longe de quase todos os filhos. *Cabra marcado para morrer* ficou pronto em 1984. Tinha começado como ficção e virou **documentário**.',

    heading('Uma regra para ouvir'),
    'O que segura um filme assim é o **depoimento**: alguém conta a própria vida diante da câmera. Para que ele aconteça, muitos diretores criam um **dispositivo**, uma regra do jogo. Em *Edifício Master* (2002), do mesmo Coutinho, ela é simples: um prédio de Copacabana, e só quem mora nele. Dentro de uma regra tão estreita couberam amores, dívidas e uma versão inesquecível de “My way”.',
    'Depoimento não é água de torneira. Quem fala tem o direito de saber para que serve o filme e de dizer não. Esse acordo se escreve e se assina: é a **autorização de imagem**. Para menores de idade, quem assina é o responsável.',

    heading('Três minutos no telejornal'),
    'A reportagem de televisão tem menos tempo e peças com nome certo. Leia esta de cima para baixo e tape uma peça de cada vez.',
    table(
      ['Peça', 'O que vai ao ar'],
      [
        '**Cabeça** (apresentadora, no estúdio)',
        'Um concurso de assobio parou um bairro de Goiânia.',
      ],
      [
        '**Off** (voz da repórter; vê-se a fila)',
        'Eram quarenta candidatos. O mais novo ainda não tinha os dentes da frente.',
      ],
      [
        '**Sonora** (Cláudia, costureira)',
        'Eu assobio porque a máquina canta mais alto do que eu.',
      ],
      [
        '**Passagem** (a repórter, no local)',
        'Aqui, onde estou, uma jurada pediu silêncio. Os passarinhos não obedeceram.',
      ],
    ),
    source('Reportagem escrita para este livro.'),
    'Quem contou o concurso? A repórter, quase sempre. Cláudia teve uma frase. Faça agora três trocas de voz:',
    list(
      'Tire o off e ponha só sonoras. O público terá de juntar os pedaços.',
      'Dê a última palavra ao vizinho que queria dormir. A festa vira problema.',
      'Deixe Cláudia assobiar um minuto inteiro. Talvez não falte mais nada.',
    ),
  ],

  questions: [
    {
      ask: 'Invente um dispositivo para um documentário na sua rua: uma regra que qualquer pessoa entenda em uma frase.',
      hint: 'Boas regras cortam muito. “Só quem acorda antes das cinco” é uma. “Todo mundo que já consertou alguma coisa minha” é outra. Teste a sua: ela traz alguém que nunca costuma ser ouvido?',
    },
    {
      ask: 'Depois de gravar, uma entrevistada pede que a parte mais emocionante seja retirada. O que você faz, e por quê?',
      hint: 'Ponha duas cadeiras diante de você. Numa está o público, que ganharia com aquela cena. Na outra está ela, que vai continuar morando ali. O que cada um perde?',
    },
  ],
});
