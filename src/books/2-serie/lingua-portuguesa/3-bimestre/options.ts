/*
 * Sets the book-wide options in a single literal that goes through `bookOptions` and is exported
 * as `options`. It covers the shell, the effects, the extras around a topic and the wording and
 * behaviour of the quizzes. The values are plain data: braces such as `{query}`, `{correct}` and
 * `{quiz}` mark the places where a value goes into a text or an entry name.
 */
import { bookOptions } from '#book/write.ts';

/**
 * The lower bounds in `bands` run downwards, 100, 70, 50, 0, and the final 0 leaves no result
 * without a message. Both quiz entry names begin with `{quiz}`, which keeps one quiz's answers and
 * result apart from another's: for `qzT9` the saved result goes under `qzT9-saved`. The key inside
 * `except` has to match a quiz's id exactly, and it overrides just `order`, so the other settings
 * here still hold for that quiz.
 */
export const options = bookOptions({
  shell: { theme: { on: 'root', plain: 'light' }, place: 'forget', unknownSkill: '' },
  effects: { cover: { burst: 10, every: 1100 } },
  mascot: { welcome: { after: 1600 } },
  extras: {
    pager: 'below',
    mascotSwitch: 'mascot-enabled',
    studyMarks: {
      entry: 'topics-done',
      button: '🏁 Terminei este tema',
      done: '⭐ Estudo concluído!',
      counts: true,
    },
    search: {
      title: ['Google dentro do livro', 'Pesquise sem sair da Arvelune'],
      ready: 'Pesquise conceitos, autores e temas sem sair do livro.',
      loading: 'Carregando resultados do Google para: "{query}".',
      home: 'Carregando a pagina inicial do Google dentro do livro.',
      loaded:
        'Google carregado na janela flutuante. Se precisar, voce pode abrir a mesma pesquisa no navegador interno.',
      outside: 'Abrir no navegador interno',
      empty: [
        'Pesquisa orientada',
        'A busca vai abrir aqui por cima do livro',
        'Digite um termo acima para carregar o Google nesta janela flutuante. Se algum aparelho limitar a visualizacao interna, use o botao azul para abrir a mesma pesquisa no navegador interno do app.',
      ],
    },
  },
  quiz: {
    letter: 'A.',
    order: 'dealt',
    marks: { right: '✓', wrong: '✗', other: '' },
    explain: {
      right: '',
      wrong: '',
      of: 'chosen',
      all: { button: '🔎 Entenda sua resposta', hers: true },
    },
    score: '{correct}/{total}',
    bands: [
      [100, '🏆', 'Nota máxima! Você domina este tema!', '{correct} de {total} questões corretas'],
      [
        70,
        '🎉',
        'Muito bom! Você entendeu bem o conteúdo.',
        '{correct} de {total} questões corretas',
      ],
      [
        50,
        '💪',
        'Bom começo! Vale revisar alguns pontos.',
        '{correct} de {total} questões corretas',
      ],
      [
        0,
        '📖',
        'Releia o conteúdo e tente entender os pontos que errou.',
        '{correct} de {total} questões corretas',
      ],
    ],
    kept: {
      entry: '{quiz}-q{index}',
      fields: { optIdx: 'chosen', correct: 'right' },
    },
    save: {
      button: '💾 Salvar resultado',
      entry: '{quiz}-saved',
      holds: { correct: 'correct', total: 'total', savedAt: 'now' },
      saved: '⭐ Resultado salvo',
    },
    celebrate: { from: 100, ms: 2200, onSaving: true },
    // Dealt, half of its answers would be A.
    except: { qzT9: { order: 'stored' } },
  },
});
