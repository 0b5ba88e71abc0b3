/*
 * Builds one textbook topic, on mediation, as a single object literal passed to topic() and
 * exported as the default. The helper calls nested in it are arguments, so they run while the
 * module loads and finish before topic() is entered; an exception in one of them would stop the
 * import. The reading supplies the vocabulary and the procedure, and the activities and the
 * question then draw on them, so a change in the reading can leave an exercise without its basis.
 * No state is kept between the calls; the literal 'c04' is what the topic and its two activities
 * have in common.
 */
import { callout, figure, heading, order, table, topic } from '#book/write.ts';
import { opinion } from './missions.ts';

/**
 * The id is typed out again in the order and opinion calls, and nothing here ties the copies
 * together, so renaming it means changing all three. The items of order are stored in their solved
 * sequence, which follows the paragraph on what the mediator does: agree the rules, hear the
 * sides, sum up the interests, ask for ideas, write the agreement, check a week later. Changing a
 * step there means changing the item at the same position. In table the first array is the heading
 * row, and each row after it has two cells to match. The opinion options carry no mark of a right
 * answer.
 */
export default topic({
  id: 'c04',
  title: 'Mediação: a terceira cadeira',
  skills: ['CHSOA2C2', 'CHSOA2C3'],
  reading: [
    'Dois irmãos querem o último cupuaçu. A mãe parte a fruta ao meio e dá o caso por encerrado. Ele faz suco com a polpa e joga fora as sementes. Ela separa as sementes para plantar e deixa a polpa estragar. Cada um podia ter ficado com tudo o que queria, se alguém tivesse perguntado: “Para quê?”',
    'O que a pessoa exige é a sua **posição**: “quero a fruta”. O motivo é o seu **interesse**: o suco, as mudas. Posições batem de frente; interesses muitas vezes cabem juntos. Encontrá-los é o trabalho da **mediação**, em que uma terceira pessoa ajuda as partes a construir o próprio acordo.',
    figure('04-cupuacu.svg', {
      alt: 'De um cupuaçu saem duas setas: uma para um copo de suco, outra para uma muda.',
      caption: 'Uma só posição, dois interesses.',
    }),
    table(
      ['Caminho', 'Quem encontra a saída'],
      ['Negociação', 'As partes, sozinhas.'],
      ['Mediação', 'As partes, com alguém que conduz a conversa.'],
      ['Conciliação', 'As partes, com alguém que pode sugerir soluções.'],
      ['Arbitragem', 'Um árbitro que elas escolheram.'],
      ['Processo judicial', 'Um juiz, que aplica a lei.'],
    ),
    heading('Como se faz'),
    'O mediador é **imparcial**: não torce. A conversa é **voluntária** e **confidencial**: ninguém é obrigado a ficar, e o que se diz ali não vira assunto no corredor. No Brasil, a mediação tem lei própria desde 2015.',
    'Ele começa combinando as regras. Ouve um lado e depois o outro, pelo mesmo tempo. Resume os interesses de cada um, sem as ofensas. Pede muitas ideias de solução antes de julgar qualquer uma. Ajuda a escrever o acordo, com quem faz o quê e até quando. Por fim, marca um dia para ver se funcionou.',
    'Quando alguém já causou um dano, pode-se recorrer à **justiça restaurativa**. Quem causou, quem sofreu e a comunidade sentam em círculo para decidir como reparar. O aluno que riscou a parede escuta a servente que passou a tarde esfregando, e assume o conserto.',
    callout(
      'Quando não serve',
      'A mediação exige que os dois possam dizer “não” sem medo. Diante de perseguição repetida, racismo ou violência em casa, primeiro se protege a vítima e se avisa quem tem o dever de agir.',
    ),
  ],
  activities: [
    order('c04', {
      title: 'Conduza a mediação',
      instruction: 'Ponha as falas da mediadora na ordem em que ela as diria.',
      items: [
        '“Aqui cada um fala na sua vez. Combinado?”',
        '“Conte o que aconteceu.”',
        '“Entendi: você precisa de silêncio, e você, de ensaiar.”',
        '“Que saídas vocês imaginam?”',
        '“Vou anotar o que vocês escolheram.”',
        '“Já faz uma semana. O acordo deu certo?”',
      ],
    }),
    opinion(
      'c04',
      'Quem você aceitaria como mediador de um conflito seu?',
      'Um colega treinado',
      'Uma professora',
      'Uma pessoa mais velha da comunidade',
      'Alguém que não conhece ninguém',
    ),
  ],
  questions: [
    {
      ask: 'Em trio, encenem uma mediação: duas turmas querem a quadra na sexta à tarde. Escrevam o acordo.',
      hint: 'Cada lado inventa em segredo o seu motivo. O mediador precisa descobri-lo com perguntas.',
    },
  ],
  curiosities: [
    'A Constituição de 1824 já mandava tentar a reconciliação antes de começar um processo na Justiça.',
    'A justiça restaurativa aprendeu muito com os maoris, da Nova Zelândia, e com povos indígenas do Canadá.',
    'Truque antigo para repartir um bolo sem briga: um corta, e o outro escolhe o pedaço primeiro.',
  ],
});
