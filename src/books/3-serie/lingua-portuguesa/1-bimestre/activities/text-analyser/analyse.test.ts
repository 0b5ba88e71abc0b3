/*
 * Pins down the labels that the analysis gives: register, probable medium, word count and extras.
 * The cases sit on the edges of its rules.
 */
import { expect, it } from 'vitest';
import { analyse } from './analyse.ts';

// The third column only explains the case in the test's name; the callback ignores it.
it.each([
  ['O rio está cheio', '📄 Registro neutro', 'finds no slang inside "está"'],
  ['Tá chovendo, né?', '💬 Registro informal', 'finds slang beside a comma'],
  ['Que tombo kkkkkk', '💬 Registro informal', 'hears laughter of any length'],
  ['Agiu conforme a lei, cara', '📰 Registro formal', 'lets the formal word win'],
  ['Desta  forma, encerro', '📰 Registro formal', 'finds a mark of two words'],
])('%s: %s (%3$s)', (text, register) => {
  expect(analyse(text)[0]).toBe(register);
});

it('takes the length for the medium', () => {
  // Lengths on both sides of each limit: 100 and 300 already belong to the longer class.
  const media = [99, 100, 299, 300].map((length) => analyse('a'.repeat(length))[1]);
  expect(media).toEqual([
    '📱 Possível texto de rede social ou mensagem curta',
    '🗞️ Possível notícia ou artigo de opinião',
    '🗞️ Possível notícia ou artigo de opinião',
    '📚 Possível texto dissertativo ou artigo extenso',
  ]);
});

it('counts words, and says what else it found', () => {
  expect(analyse('Socorro')).toContain('📝 1 palavra');
  // Skips register and medium. The text has both marks, and the question mark wins over the
  // exclamation mark.
  expect(analyse('Vc viu? Eram 40!').slice(2)).toEqual([
    '❓ Questionamento / reflexão',
    '📝 4 palavras',
    '📊 Contém dados numéricos',
    '👥 Linguagem próxima ao leitor',
  ]);
});
