/**
 * Turns a short list of codes and descriptions into the skill records the book takes. The tag is
 * written once and shared by all of them, so editing it changes every skill.
 */
const tag = 'Trilhas de Ciências Humanas · o que você já começou na 1ª série';

/** The four skills of the trail's first book, as they look from the river. */
const descriptions = {
  CHSOA1C1:
    'Investigar com fontes de vários tipos o que se diz da Amazônia, de um mapa antigo a um áudio de ontem, e conferir de onde cada informação saiu.',
  CHSOA1C2:
    'Comparar os modos como povos, famílias, empresas e governos trabalham na floresta e repartem as decisões sobre ela, ontem e hoje.',
  CHSOA1C3:
    'Perceber o que a colonização deixou no jeito de ver a região, e aprender com os saberes e as histórias que ela tentou apagar.',
  CHSOA1C4:
    'Defender uma posição com provas e entrar na conversa em que a escola, a comunidade e a região decidem o seu futuro.',
};

/**
 * Each code serves twice, as the key and as the label: CHSOA1C1 becomes { label: 'CHSOA1C1', tag,
 * desc }. The result is typed with plain string keys, so the compiler does not notice a misspelt
 * code when one is looked up.
 */
export const skills = Object.fromEntries(
  Object.entries(descriptions).map(([code, desc]) => [code, { label: code, tag, desc }]),
);
