// What the seminar and the review are made of: tools with words of their own, and what they leave on a device.
import { checklist, clock, reveal } from '#book/write.ts';

const target = 'Defina um tempo-alvo combinado com o professor e ensaie até chegar perto dele.';

/** Counts up. When she stops, he says how her talk fits the time that a class usually has. */
export const rehearsal = clock('ensaio', {
  title: 'Cronômetro de ensaio',
  marks: [
    [0, target],
    [1, 'Cronômetro rodando... fale com calma, no seu ritmo natural de ensaio.'],
  ],
  stops: [
    [
      11 * 60,
      'Tempo pausado em {time}. Isso está acima da média de seminários escolares: considere cortar algum trecho menos essencial.',
    ],
    [
      5 * 60,
      'Tempo pausado em {time}. Está dentro da faixa esperada para a maioria dos seminários escolares!',
    ],
    [
      1,
      'Tempo pausado em {time}. Apresentações de seminário costumam durar entre 5 e 10 minutos: pode valer a pena desenvolver mais algum ponto.',
    ],
    [0, target],
  ],
  words: { start: '▶️ Iniciar', stop: '⏸️ Pausar' },
});

/** Steps to tick off. The name holds no "_": it opens each step's entry on the device. */
export const stepsOf = (name: string, title: string, items: readonly string[]) =>
  checklist(name, {
    title,
    items,
    words: { count: '{ticked} de {total} etapas concluídas' },
    keep: { entry: 'checklist', item: `${name}_{place}` },
  });

/** The five subjects of the bimester, each behind a panel. One that was opened stays counted. */
export const trail = (items: Parameters<typeof reveal>[1]['items']) =>
  reveal('trilha', {
    title: 'Trilha de revisão',
    items,
    words: { count: '{seen} de {total} temas revisados' },
    keep: { entry: 'rev-revisados', item: 'tema{place}' },
  });
