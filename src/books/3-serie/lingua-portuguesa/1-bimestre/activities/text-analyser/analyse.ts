// Whole words only: "está" is no "tá".
const formal = ['portanto', 'assim', 'desta forma', 'ademais', 'outrossim', 'conforme'];
const informal = ['né', 'tá', 'cara', 'mano', 'vc', 'pq'];
/**
 * Three or more k, or "rs" repeated, and nothing else in the word: "kk" does not count.
 */
const laughter = /^(k{3,}|(rs)+)$/;

/** What can be counted in a text, in the words of the page. */
export function analyse(text: string): string[] {
  // Runs of letters and digits, accents included, so punctuation falls away. The fallback covers a
  // text with none, where match gives null.
  const words = text.toLowerCase().match(/[\p{L}\p{N}]+/gu) ?? [];
  // Spaces around both sides force whole words and still allow marks of two words: "Desta  forma,"
  // becomes " desta forma ".
  const has = (marks: string[]) =>
    marks.some((mark) => ` ${words.join(' ')} `.includes(` ${mark} `));
  const isFormal = has(formal);
  const isInformal = has(informal) || words.some((word) => laughter.test(word));
  const hasNumbers = /\d/.test(text);
  // Splits on white space only, so a hyphenated word counts once here but is two in the list
  // above.
  const count = text.split(/\s+/).filter(Boolean).length;

  // The first four entries are present for any text, in this order. The last chip depends on slang
  // alone, so a text labelled formal can carry it too.
  return [
    isFormal ? '📰 Registro formal' : isInformal ? '💬 Registro informal' : '📄 Registro neutro',
    text.length < 100
      ? '📱 Possível texto de rede social ou mensagem curta'
      : text.length < 300
        ? '🗞️ Possível notícia ou artigo de opinião'
        : '📚 Possível texto dissertativo ou artigo extenso',
    text.includes('?')
      ? '❓ Questionamento / reflexão'
      : text.includes('!')
        ? '📣 Apelo emocional / convocação'
        : hasNumbers
          ? '📊 Informativo com dados'
          : '💬 Narração ou descrição',
    `📝 ${count} ${count === 1 ? 'palavra' : 'palavras'}`,
    ...(hasNumbers ? ['📊 Contém dados numéricos'] : []),
    ...(isInformal ? ['👥 Linguagem próxima ao leitor'] : []),
  ];
}
