// The review panels of the Spanish books: one card, seven subjects. Books ask for them by name.
import { lands } from '../props/lands.ts';
import { colour, mix } from '../toolkit/palette.ts';

/**
 * Draws seven teaching cards as SVG text, 1200 by 760. A function for each subject returns only
 * the inner body, built from the small helpers text, box and line; card wraps it in the coloured
 * edge, the pale sheet, the title and the subtitle. The bodies are drawn once, when the module
 * loads, and an entry of panels is a function that joins the finished strings. The colours below
 * serve both as paint and as keys into tints.
 */
const ink = colour('ink-900');
const red = colour('wax-500');
const blue = colour('blue-600');
const amber = colour('gold-600');
/**
 * A plain hex value, unlike the palette names resolved above; mix is given it directly.
 */
const lilac = '#6f5a94';

/** What fills a box of each colour. */
const tints: Record<string, string> = {
  [red]: mix('wax-400', '#ffffff', 0.82),
  [blue]: mix('blue-400', '#ffffff', 0.74),
  [amber]: mix('gold-300', '#ffffff', 0.68),
  [lilac]: mix(lilac, '#ffffff', 0.84),
};

/**
 * Only the size is required; text fills in weight 600, the ink colour and a centred anchor.
 */
interface Lettering {
  size: number;
  weight?: number;
  fill?: string;
  anchor?: 'start' | 'middle';
}

/**
 * The y is the baseline, not the top, so callers add most of a line's height to the top of a box.
 * The words go into the markup as they are and must already be valid SVG text. A start anchor
 * writes no attribute, because that is SVG's default.
 */
const text = (
  x: number,
  y: number,
  words: string,
  { size, weight = 600, fill = ink, anchor = 'middle' }: Lettering,
) =>
  `<text x="${x}" y="${y}" font-size="${size}" font-weight="${weight}" fill="${fill}"${
    anchor === 'middle' ? ' text-anchor="middle"' : ''
  }>${words}</text>`;

/**
 * The paint must be one of the four keys of tints, written exactly alike. Another colour would
 * find no entry and put the word undefined into the fill.
 */
const box = (x: number, y: number, width: number, height: number, paint: string, round = 14) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${round}" fill="${tints[paint]}" stroke="${paint}" stroke-width="2"/>`;

const line = (d: string, paint: string, width: number) =>
  `<path d="${d}" fill="none" stroke="${paint}" stroke-width="${width}" stroke-linecap="round"/>`;

/**
 * Returns a function, but the body arrives as a finished string. The pale sheet covers 28 to 1172
 * across and 28 to 732 down, and the subtitle's baseline is at 154, so a body has the room between
 * that and the sheet's lower edge.
 */
const card = (title: string, subtitle: string, from: string, to: string, body: string) => () =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="1200" height="760" viewBox="0 0 1200 760" role="img" aria-label="${title}" font-family="Segoe UI, Arial, sans-serif">` +
  `<defs><linearGradient id="edge" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs>` +
  '<rect width="1200" height="760" rx="40" fill="url(#edge)"/>' +
  '<rect x="28" y="28" width="1144" height="704" rx="30" fill="#fff" fill-opacity=".92"/>' +
  text(70, 110, title, { size: 46, weight: 800, fill: '#4a1711', anchor: 'start' }) +
  text(70, 154, subtitle, { size: 24, fill: '#7a4a3d', anchor: 'start' }) +
  `${body}</svg>\n`;

function hispanophoneWorld() {
  // Holds the label's lines, the land's outline, the paint shared by both, and the label's x, y,
  // width and height. The height follows the number of lines: 52 for one, and 32 more, 84, for
  // two.
  const regions: [string[], string, string, [number, number, number, number]][] = [
    [['España'], lands.spain, red, [574, 192, 142, 52]],
    [['México y', 'Centroamérica'], lands.mexico, colour('green-600'), [82, 326, 224, 84]],
    [['El Caribe'], lands.caribbean, lilac, [512, 276, 160, 52]],
    [['Los Andes'], lands.andes, amber, [246, 438, 170, 52]],
    [['El Cono Sur'], lands.south, blue, [584, 536, 190, 52]],
    [['Guinea', 'Ecuatorial'], lands.guinea, colour('wood-600'), [650, 396, 166, 84]],
  ];
  // The white line beneath is 4 wider, which leaves an edge of 2 on both sides where a way crosses
  // land of a similar colour.
  const way = (d: string, paint: string) => line(d, '#fff', 10) + line(d, paint, 6);
  // The outlines of the lands are clipped to the rounded sea. The dot, the ways and the labels
  // come after the clipped group, so they lie on top and are not cut. The dot has the paint of the
  // Guinea label and marks its place.
  return (
    '<clipPath id="sea"><rect x="70" y="178" width="1060" height="450" rx="20"/></clipPath>' +
    `<g clip-path="url(#sea)"><rect x="70" y="178" width="1060" height="450" fill="${tints[blue]}"/>` +
    `<path d="${lands.others}" fill="${colour('parchment-100')}"/>` +
    regions.map(([, land, paint]) => `<path d="${land}" fill="${paint}"/>`).join('') +
    `</g><circle cx="828" cy="377" r="8" fill="${colour('wood-600')}" stroke="#fff" stroke-width="3"/>` +
    way('M640 244Q640 262 612 276', blue) +
    way('M512 306C450 322 400 376 306 368', colour('torch-400')) +
    way('M560 328C548 400 480 446 416 460', colour('torch-400')) +
    regions
      .map(
        ([names, , paint, [x, y, width, height]]) =>
          `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="26" fill="${paint}" stroke="#fff" stroke-width="3"/>` +
          names
            .map((name, row) =>
              text(x + width / 2, y + 35 + 32 * row, name, { size: 27, fill: '#fff' }),
            )
            .join(''),
      )
      .join('') +
    `<text x="70" y="690" font-size="28" font-weight="600" fill="${ink}"><tspan font-weight="800" fill="${red}">Dica:</tspan> a maioria dos falantes de espanhol vive na América Latina.</text>`
  );
}

function alphabet() {
  // Entries are parted by bars, and the first space in an entry parts the letter from its name;
  // later spaces belong to the name. A name therefore must not contain a bar.
  const letters =
    'A a|B be|C ce|CH che|D de|E e|F efe|G ge|H hache|I i|J jota|K ka|L ele|LL elle|M eme|N ene|Ñ eñe, N com til|O o|P pe|Q cu|R erre|RR erre doble|S ese|T te|U u|V uve|W uve doble|X equis|Y ye|Z zeta';
  return (
    letters
      .split('|')
      .map((entry, place) => {
        // For the entry of Ñ this gives the letter Ñ and three further words, which join puts
        // together again below.
        const [letter, ...name] = entry.split(' ');
        // Five columns, filled row by row. H has place 8, so column 3 and row 1: x is 706 and y is
        // 282. The 30 entries end at y 680, just above the strip at 690; one more would start a
        // seventh row at 702 and run into it.
        const x = 82 + 208 * (place % 5);
        const y = 198 + 84 * Math.floor(place / 5);
        // These four are the ones the card's subtitle promises to highlight, so the two lists must
        // change together.
        const stands = ['CH', 'LL', 'Ñ', 'RR'].includes(letter!);
        return (
          box(x, y, 176, 62, stands ? red : amber, 12) +
          text(x + 14, y + 31, letter!, { size: 30, weight: 800, anchor: 'start' }) +
          text(x + 14, y + 53, name.join(' '), { size: 20, anchor: 'start' })
        );
      })
      .join('') +
    box(82, 690, 1008, 36, blue, 10) +
    text(
      586,
      716,
      'O H não tem som · J soa forte, e G também antes de E e I · RR vibra bem forte',
      {
        size: 24,
        fill: blue,
      },
    )
  );
}

function calendar() {
  const days = ['lunes', 'martes', 'miércoles', 'jueves', 'viernes', 'sábado', 'domingo'];
  const months =
    'enero febrero marzo abril mayo junio julio agosto septiembre octubre noviembre diciembre';
  return (
    days
      .map((day, place) => {
        // Places 0 to 4 are the working days; 5 and 6, the weekend, turn red. The last box ends at
        // 70 + 900 + 126 = 1096.
        const x = 70 + 150 * place;
        return box(x, 210, 126, 58, place < 5 ? amber : red) + text(x + 63, 247, day, { size: 23 });
      })
      .join('') +
    months
      .split(' ')
      .map((month, place) => {
        // Four months to a row. Agosto has place 7, so column 3 and row 1, which puts it at x 850
        // and y 438, in the blue middle row. The third row ends at 618, clear of the model date at
        // 638.
        const x = 70 + 260 * (place % 4);
        const row = Math.floor(place / 4);
        return (
          box(x, 330 + 108 * row, 220, 72, row === 1 ? blue : lilac) +
          text(x + 110, 376 + 108 * row, month, { size: 30 })
        );
      })
      .join('') +
    `<rect x="450" y="638" width="620" height="80" rx="14" fill="#fff" stroke="${red}" stroke-width="3"/>` +
    text(760, 668, 'Modelo', { size: 23, weight: 800, fill: red }) +
    text(760, 702, 'martes, cuatro de agosto de dos mil veintiséis', { size: 26 })
  );
}

function serEstar() {
  // Draws one verb's half. Rows are 62 apart from y 320, so the fifth ends at 610, inside the
  // board's lower edge at 640; a sixth would stick out. Use and example share one text element,
  // which centres them as a single line despite their two weights.
  const board = (x: number, verb: string, paint: string, uses: [string, string][]) =>
    box(x, 210, 470, 430, paint, 24) +
    text(x + 235, 286, verb, { size: 52, weight: 800, fill: paint }) +
    uses
      .map(
        ([use, example], row) =>
          `<rect x="${x + 40}" y="${320 + 62 * row}" width="390" height="42" rx="10" fill="#fff"/>` +
          `<text x="${x + 235}" y="${349 + 62 * row}" font-size="23" text-anchor="middle" fill="${ink}"><tspan font-weight="700">${use}:</tspan> ${example}</text>`,
      )
      .join('');
  // The boards span 70 to 540 and 660 to 1130, evenly placed about the middle at 600, where the
  // question below is centred.
  return (
    board(70, 'SER', red, [
      ['identidad', 'soy Ana'],
      ['origen', 'soy de Brasil'],
      ['profesión', 'es médica'],
      ['hora y fecha', 'son las dos'],
      ['característica', 'es alto'],
    ]) +
    board(660, 'ESTAR', blue, [
      ['lugar', 'está en casa'],
      ['emoción', 'estoy feliz'],
      ['salud', 'está enfermo'],
      ['resultado', 'está roto'],
      ['acción en curso', 'estoy leyendo'],
    ]) +
    text(600, 694, 'Isso define o que a coisa é ou conta como ela está agora?', { size: 30 })
  );
}

function agreement() {
  // The paint follows the gender, blue for masculine and red for feminine, so that singular and
  // plural of one gender match.
  const forms: [string, string, string, string][] = [
    ['rojo', 'masculino', 'singular', blue],
    ['roja', 'feminino', 'singular', red],
    ['rojos', 'masculino', 'plural', blue],
    ['rojas', 'feminino', 'plural', red],
  ];
  return (
    forms
      .map(([form, gender, number, paint], place) => {
        // Four boxes of 210 with gaps of 60 run from 90 to 1110, which leaves equal margins.
        const x = 90 + 270 * place;
        return (
          box(x, 220, 210, 180, paint, 20) +
          text(x + 105, 300, form, { size: 58, weight: 800, fill: paint }) +
          text(x + 105, 345, gender, { size: 27 }) +
          text(x + 105, 377, number, { size: 27 })
        );
      })
      .join('') +
    box(120, 470, 960, 120, amber, 20) +
    text(600, 517, 'Alguns adjetivos não mudam no feminino:', { size: 28 }) +
    text(600, 565, 'inteligente | feliz | fácil | azul', { size: 36, weight: 800, fill: amber })
  );
}

function familyTree() {
  // Centre of the circle, the lines of its label, and the paint, which must have an entry in
  // tints.
  const people: [number, number, string[], string][] = [
    [260, 220, ['abuelos'], red],
    [940, 220, ['abuelos'], red],
    [600, 430, ['padre/', 'madre'], amber],
    [940, 430, ['tío/', 'tía'], amber],
    [430, 610, ['hijo/', 'hija'], blue],
    [770, 610, ['hermano/', 'hermana'], blue],
  ];
  // The lines come first so that the circles cover their ends. One upright runs from the middle of
  // the grandparents' bar through the parents to the children's bar, the other from the right-hand
  // grandparents to uncle and aunt. Moving a person means moving the matching line too. Labels are
  // centred by their count of lines: one sits at y + 7, two at y - 5 and y + 19.
  return (
    line('M600 220V610M940 220V430', colour('wood-500'), 5) +
    line('M260 220H940', red, 14) +
    line('M430 610H770', blue, 14) +
    people
      .map(
        ([x, y, names, paint]) =>
          `<circle cx="${x}" cy="${y}" r="56" fill="${tints[paint]}" stroke="${paint}" stroke-width="4"/>` +
          names
            .map((name, row) =>
              text(x, y + 7 + 24 * row - 12 * (names.length - 1), name, { size: 20, weight: 700 }),
            )
            .join(''),
      )
      .join('') +
    box(70, 680, 1060, 42, blue, 12) +
    text(600, 710, 'mi, mis · tu, tus · su, sus · nuestro, nuestra', { size: 27, fill: blue })
  );
}

function routine() {
  // The x places are set by hand and are not to scale: 45 minutes take 200 units, and the nearly
  // six hours after them take 220.
  const steps: [number, string, string, string][] = [
    [180, '6:30', 'me levanto', colour('torch-400')],
    [380, '7:15', 'voy a la escuela', colour('gold-500')],
    [600, '13:00', 'almuerzo', colour('green-600')],
    [820, '19:30', 'estudio', blue],
    [1020, '22:30', 'me acuesto', lilac],
  ];
  return (
    line('M150 390H1050', colour('gold-300'), 18) +
    steps
      .map(([x, time, what, paint]) => {
        // The step at 600 has its card above the line, from 230 to 318; the others hang below from
        // 470. The number 600 is also the key for this choice and for the connector, so moving the
        // midday step means changing it in those places as well.
        const y = x === 600 ? 230 : 470;
        return (
          line(x === 600 ? 'M600 318V390' : `M${x} 390V470`, paint, 4) +
          `<circle cx="${x}" cy="390" r="28" fill="${paint}" stroke="#fff" stroke-width="4"/>` +
          `<rect x="${x - 88}" y="${y}" width="176" height="88" rx="14" fill="#fff" stroke="${paint}" stroke-width="3"/>` +
          text(x, y + 40, time, { size: 32, weight: 800 }) +
          text(x, y + 71, what, { size: 20 })
        );
      })
      .join('') +
    text(280, 660, 'por la mañana', { size: 34 }) +
    text(600, 660, 'por la tarde', { size: 34 }) +
    text(920, 660, 'por la noche', { size: 34 })
  );
}

/**
 * The keys are what callers look a panel up by, so renaming one breaks its users. Calling an entry
 * again returns the same text, since nothing in it depends on the call.
 */
export const panels: Record<string, () => string> = {
  'hispanophone-world': card(
    'Mundo hispanohablante',
    'Onde ficam os principais países e regiões em que o espanhol é língua oficial',
    '#ffd166',
    '#f97316',
    hispanophoneWorld(),
  ),
  'abecedario-panel': card(
    'Abecedario español',
    'Em destaque, os sons que pedem atenção dos brasileiros: Ñ, CH, LL e RR',
    '#fde68a',
    '#fb7185',
    alphabet(),
  ),
  'calendar-review': card(
    'Calendario en español',
    'Dias, meses e o jeito de escrever a data, para uma revisão rápida',
    '#ffe082',
    '#ff6b6b',
    calendar(),
  ),
  'ser-estar-board': card(
    'SER x ESTAR',
    'O contraste mais importante do bimestre em um só painel',
    '#ffd166',
    '#60a5fa',
    serEstar(),
  ),
  'adjective-agreement': card(
    'Concordancia de adjetivos',
    'O adjetivo concorda com o substantivo em gênero e número',
    '#ffedd5',
    '#fca5a5',
    agreement(),
  ),
  'family-tree': card(
    'La familia y los posesivos',
    'As palavras da família e os possessivos para dizer de quem é',
    '#ffd1dc',
    '#93c5fd',
    familyTree(),
  ),
  'routine-timeline': card(
    'Mi rutina diaria',
    'Uma linha do tempo com verbos, horas e partes do dia',
    '#fde68a',
    '#c4b5fd',
    routine(),
  ),
};
