// The dialog in which an answered question explains every option. Its component brings this script, so
// only the books that have the dialog load it.
import { openDialog } from '../dialogs/dialogs.ts';
import { hear } from '../events.ts';

hear('book:reasons', ({ card, item: { correct, exps }, answer: { chosen }, dialog }) => {
  const { hers, short } = dialog;
  const cut = (element: Element | null, limit: number) => {
    const text = element?.textContent?.trim() ?? '';
    return short && text.length > limit ? `${text.slice(0, limit)}…` : text;
  };
  const place = Number(card.dataset.qi) + 1;
  const question = cut(card.querySelector('.qmc-text'), 80);
  document.getElementById('quizExplainQ')!.textContent = `Q${place} — ${question}`;
  const options = [...card.querySelectorAll('.opt-text')];
  const told = hers ? [...new Set([correct, chosen])] : [...options.keys()];
  document.querySelectorAll('.qe-opt-row').forEach((row, place) => {
    const position = told[place] ?? -1;
    const option = options[position];
    const right = position === correct;
    row.toggleAttribute('hidden', !option);
    if (!option) return;
    row.classList.toggle('qe-correct', right);
    row.classList.toggle('qe-wrong', !right);
    // As it stands on the card; a bare letter gets its bracket here.
    const letter = option.previousElementSibling!.textContent.replace(/^.$/, '$&)');
    const whose = right ? 'Alternativa correta' : 'Sua alternativa';
    const lead = hers ? `${whose} (${letter[0]}):` : letter;
    row.querySelector('strong')!.textContent = `${right ? '✅' : '❌'} ${lead} ${cut(option, 60)}`;
    row.querySelector('small')!.textContent = exps[position] ?? '';
  });
  openDialog('quizExplainOverlay');
});
