/*
 * Assembles the model book from its one imported topic and its own options, and adds what belongs
 * to the book as a whole, such as its look, titles and skills. The work is done on loading, in one
 * call, with the topic already built by then.
 */
import { book, lookOf } from '#book/write.ts';
import comparacao from './01-comparacao.ts';
import { options } from './options.ts';

/**
 * The library test keeps problems marked as missing for the address _template even though finished
 * is false here, so this book has to stay complete where another unfinished book may still have
 * gaps. Topics appear only if they are listed in a section: importing a new topic file is not
 * enough.
 */
export default book({
  finished: false,
  options,
  look: lookOf('portuguese', 'waves'),
  title: 'Livro Modelo',
  subtitle: 'Um livro pequeno e inteiro, para copiar',
  grade: '1ª série',
  bimester: '1º bimestre',
  presentation: ['Este livro tem um tópico só: como dizer uma coisa falando de outra.'],
  sections: [
    { id: 'c01', title: 'Figuras', about: 'O rio que vira estrada', topics: [comparacao] },
  ],
  skills: {
    EM13LP06: { label: 'EM13LP06', desc: 'Perceber o efeito que a escolha das palavras produz.' },
  },
  phrases: { welcome: ['Entre! Hoje eu estou uma fera. É metáfora, pode ficar.'] },
  symbols: ['📜', '🛶'],
  explanations: { right: '', wrong: '' },
});
