// One button that goes through the themes, and says which one is shown.
import { carrier, choose, plain } from './themes.ts';

const names = { [plain]: '☀️ Claro', dark: '🌙 Escuro', reading: '📖 Leitura' };
const themes = Object.keys(names);
const buttons = document.querySelectorAll<HTMLElement>('[data-next-theme]');
const shown = () => carrier.dataset.theme || plain;

const draw = () => {
  for (const button of buttons) button.textContent = names[shown()] ?? names[plain]!;
};

for (const button of buttons) {
  button.addEventListener('click', () =>
    choose(themes[(themes.indexOf(shown()) + 1) % themes.length]!),
  );
}
new MutationObserver(draw).observe(carrier, { attributeFilter: ['data-theme'] });
draw();
