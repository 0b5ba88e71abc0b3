/*
 * Holds two poems as plain data, each a title and a text made of a verse block followed by its
 * credit. Keeping them here lets more than one topic use the same wording, so an edit to a line
 * reaches each place that shows it or comments on it.
 */
import { source, verse } from '#book/write.ts';

// Two poems of ours, in the manner of the 1920s. Topic 12 presents them, topic 13 takes them apart.

export const boasManeiras = {
  title: 'Boas maneiras',
  text: [
    verse(
      'No sobrado',
      'aprende-se a dizer *merci*',
      'Na cozinha Felícia diz',
      'Deus lhe pague',
      '',
      'Ninguém pagou',
    ),
    source('Poema escrito para este livro, à maneira de Oswald de Andrade.'),
  ],
};

/**
 * Has the same shape as the poem above, so code that takes one can take the other. Each of the ten
 * lines is an argument of its own, and the credit stays outside the verse call so that it does not
 * count as a line of the poem.
 */
export const elevador = {
  title: 'Elevador',
  text: [
    verse(
      'Entramos: o gerente, a viúva, o sanduíche, eu.',
      'Ninguém se olha. Subimos',
      'devagarinhamente…',
      'Segundo! Terceiro!',
      'Ó minha terra sem andares,',
      'onde se dá bom-dia até a burro!',
      'Aqui, quarenta centímetros',
      'e um oceano.',
      'Quinto. Desço.',
      '(Eu ia ao sétimo.)',
    ),
    source('Poema escrito para este livro, à maneira de Mário de Andrade.'),
  ],
};
