// They only show things: no notice is fetched or confirmed, and the history doesn't grow.

const find = (id: string) => document.getElementById(id);

export const showWindow = (id: string): void => find(id)?.classList.add('open');

export function showTestMessage(): void {
  find('mago-bubble-text')?.replaceChildren(
    'Mensagem de teste do Mago Supremo.\n\nEste texto representa um aviso enviado pelo professor. ' +
      'Ajuste a posição e o tamanho desta caixa de texto para que caiba bem no pergaminho.',
  );
  find('mago-counter')?.replaceChildren('Aviso 1 de 2');
  find('mago-aviso-mago')?.setAttribute('src', 'assets/images/avatar-mago/mago-1.webp');
  showWindow('mago-bubble');
  // The teacher gets no notices: nothing else shows her the wizard, or puts his board away.
  find('mago-wrapper')?.classList.add('visible');
  for (const id of ['mago-btn-ok', 'mago-close']) {
    find(id)?.addEventListener('click', () => find('mago-bubble')?.classList.remove('open'), {
      once: true,
    });
  }
}

export function showShelf(): void {
  const groups = window.getVisibleGroups();
  const group = groups.find(({ key }) => key === window.currentSerie) ?? groups[0];
  if (group) window.selectSerie(group.key, { skipHistory: true, keepDashboard: true });
}
