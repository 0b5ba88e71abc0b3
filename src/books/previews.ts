// The language books that are not written yet, and the games that their pages show until then.
import { lookOf, round } from '#book/write.ts';

/**
 * Each round takes the foreign sentence, its translation, a string of spare words and an
 * explanation. The three spare words are separated by spaces, and none of them occurs in the right
 * translation: for 'Olá, eu me chamo Ana.' they are sou, você and nome. Keep that so a decoy
 * cannot be a needed word. The last example of each explanation repeats the sentence of the round.
 * The subtitle says five rounds in words, so it must follow the length of the list. Under memory,
 * as const types each pair as a fixed two-item tuple and not as a loose string array.
 */
const spanish = {
  lead: 'Este shell já mostra o método interativo padrão: montagem da tradução, explicação curta e memória de vocabulário.',
  builder: {
    title: 'Preview Interativo · Espanhol',
    subtitle: 'Cinco rodadas modelo para manter o padrão nos futuros temas.',
    prompt: 'Traduza esta frase:',
    summaryTitle: 'Preview concluído',
    voiceLang: 'es-ES',
    rounds: [
      round('Hola, me llamo Ana.', 'Olá, eu me chamo Ana.', 'sou você nome', {
        label: 'me llamo',
        title: 'Dizer o nome',
        text: 'O verbo é llamarse, e o me vem antes dele.',
        examples: ['Me llamo Luis.', 'Hola, me llamo Ana.'],
      }),
      round('Estudio por la mañana.', 'Estudo de manhã.', 'noite amanhã estuda', {
        label: 'por la mañana',
        title: 'Partes do dia',
        text: 'Com o artigo, mañana é a manhã; sem ele, é o dia seguinte.',
        examples: ['Trabajo por la tarde.', 'Estudio por la mañana.'],
      }),
      round('Me gusta mucho la música.', 'Eu gosto muito de música.', 'dança pouco gosta', {
        label: 'me gusta',
        title: 'Gostar de algo',
        text: 'Em espanhol, é a música que me agrada, sem preposição.',
        examples: ['Me gusta el café.', 'Me gusta mucho la música.'],
      }),
      round('Voy a pagar con tarjeta.', 'Vou pagar com cartão.', 'dinheiro sem pagou', {
        label: 'voy a pagar',
        title: 'O que se vai fazer',
        text: 'Entre ir e o outro verbo há sempre um a.',
        examples: ['Voy a estudiar.', 'Voy a pagar con tarjeta.'],
      }),
      round('Mi familia vive aquí.', 'Minha família mora aqui.', 'meu ali moram', {
        label: 'mi familia',
        title: 'De quem é',
        text: 'Mi serve para o masculino e para o feminino.',
        examples: ['Mi hermano vive lejos.', 'Mi familia vive aquí.'],
      }),
    ],
  },
  memory: {
    title: 'Memória Rápida · Espanhol',
    subtitle: 'Associe palavra e tradução.',
    pairs: [
      ['ciudad', 'cidade'],
      ['hermano', 'irmão'],
      ['ventana', 'janela'],
      ['calle', 'rua'],
      ['silla', 'cadeira'],
      ['lluvia', 'chuva'],
    ] as const,
  },
};

const english = {
  lead: 'Este shell já mostra o método interativo padrão: tradução por ordem correta, explicação curta e revisão de vocabulário.',
  builder: {
    title: 'Preview Interativo · Inglês',
    subtitle: 'Cinco rodadas modelo para servir de base aos futuros temas.',
    prompt: 'Traduza esta frase:',
    summaryTitle: 'Preview concluído',
    voiceLang: 'en-US',
    rounds: [
      round('My name is Ana.', 'Meu nome é Ana.', 'seu sou chamo', {
        label: 'my name is',
        title: 'Dizer o nome',
        text: 'O my não muda: vale para meu e para minha.',
        examples: ['My name is Luis.', 'My name is Ana.'],
      }),
      round('The food is spicy enough.', 'A comida tem a pimenta certa.', 'o sal pouca', {
        label: 'enough',
        title: 'Na medida',
        text: 'Enough vem depois do adjetivo, ao contrário do nosso bastante.',
        examples: ['The room is big enough.', 'The food is spicy enough.'],
      }),
      round(
        'I study English every day.',
        'Eu estudo inglês todos os dias.',
        'estuda dia espanhol',
        {
          label: 'every day',
          title: 'Todo dia',
          text: 'Every pede o singular: day, sem s.',
          examples: ['I read every day.', 'I study English every day.'],
        },
      ),
      round("I'll pay by card.", 'Vou pagar com cartão.', 'dinheiro sem pagou', {
        label: 'by card',
        title: 'Jeitos de pagar',
        text: 'Com cartão é by card; com dinheiro vivo, in cash.',
        examples: ['She pays by card.', "I'll pay by card."],
      }),
      round('She is very friendly.', 'Ela é muito simpática.', 'ele amiga está', {
        label: 'friendly',
        title: 'Um adjetivo em -ly',
        text: 'Friendly termina em -ly e mesmo assim descreve uma pessoa.',
        examples: ['My neighbor is friendly.', 'She is very friendly.'],
      }),
    ],
  },
  memory: {
    title: 'Memória Rápida · Inglês',
    subtitle: 'Associe termo e tradução.',
    pairs: [
      ['window', 'janela'],
      ['rain', 'chuva'],
      ['library', 'biblioteca'],
      ['street', 'rua'],
      ['chair', 'cadeira'],
      ['goodbye', 'até logo'],
    ] as const,
  },
};

/**
 * The keys do double duty: they are the only subjects that the table below accepts, through keyof
 * typeof, and they become a segment of the address. That is why ingles is written without its
 * accent while the title shown to pupils keeps it. Renaming a key changes the address of every
 * preview of that subject.
 */
const subjects = {
  espanhol: { title: 'Espanhol', look: lookOf('spanish', 'sun'), games: spanish },
  ingles: { title: 'Inglês', look: lookOf('english', 'stars'), games: english },
};

/**
 * Maps the group segment of an address to the name shown to readers. The string index type accepts
 * any key, so the compiler does not notice a group that has no entry, and the template below would
 * print the word undefined in the place. Add the entry here before using a new group in the table.
 */
const classes: Record<string, string> = {
  '8-9': '8º e 9º anos',
  'em-1': '1ª série',
  'em-2-3': '2ª e 3ª séries',
};

/**
 * One row for each group and subject, with the bimesters that still get a preview. The six rows
 * hold 1, 2, 4, 3, 2 and 4 numbers, so they stand for 16 previews. When a book is written, take
 * its number out of the row so that the address no longer yields a preview. The subject is checked
 * by the compiler, while the group is a plain string that must match a key of classes.
 */
const unwritten: readonly [group: string, subject: keyof typeof subjects, bimesters: number[]][] = [
  ['8-9', 'espanhol', [4]],
  ['em-1', 'espanhol', [3, 4]],
  ['em-2-3', 'espanhol', [1, 2, 3, 4]],
  ['8-9', 'ingles', [2, 3, 4]],
  ['em-1', 'ingles', [3, 4]],
  ['em-2-3', 'ingles', [1, 2, 3, 4]],
];

/**
 * Each row yields one entry per bimester, and flatMap joins them into a single flat list in table
 * order. The row em-1, espanhol, [3, 4] gives sorandel-2/em-1/espanhol/3-bimestre and the same
 * with 4, placed as '1ª série · 3º bimestre' and '1ª série · 4º bimestre'. An empty bimester list
 * would add nothing. The spread copies only the top level, so all previews of a subject share the
 * same look and games objects, and a change made to one would show in the rest. It also comes
 * last, so a field named address or place in subjects would override the computed one.
 */
export const previews = unwritten.flatMap(([group, subject, bimesters]) =>
  bimesters.map((bimester) => ({
    address: `sorandel-2/${group}/${subject}/${bimester}-bimestre`,
    place: `${classes[group]} · ${bimester}º bimestre`,
    ...subjects[subject],
  })),
);
