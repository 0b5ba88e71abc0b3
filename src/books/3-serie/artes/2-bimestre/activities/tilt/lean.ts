// For things that lean towards her finger. Their style says how far.

const arrows: Readonly<Record<string, readonly [x: number, y: number]>> = {
  ArrowLeft: [-1, 0],
  ArrowRight: [1, 0],
  ArrowUp: [0, -1],
  ArrowDown: [0, 1],
};

const half = (share: number) => Math.max(-0.5, Math.min(0.5, share));

/**
 * Gives the scene's style `--lean-x` and `--lean-y`: where the pointer is, from -0.5 to 0.5 each way, and 0 once
 * it leaves. The page scrolls on under a finger; arrow keys do the same from a control inside.
 */
export function leanUnder(scene: HTMLElement, leans: () => void = () => {}): void {
  let [x, y] = [0, 0];

  function lean(toX: number, toY: number) {
    [x, y] = [half(toX), half(toY)];
    scene.style.setProperty('--lean-x', x.toFixed(3));
    scene.style.setProperty('--lean-y', y.toFixed(3));
    scene.classList.toggle('leans', x !== 0 || y !== 0);
  }

  function follow({ clientX, clientY }: { clientX: number; clientY: number }) {
    const { left, top, width, height } = scene.getBoundingClientRect();
    lean((clientX - left) / width - 0.5, (clientY - top) / height - 0.5);
    leans();
  }

  scene.addEventListener('pointermove', (event) => {
    // A finger's pointer ends as soon as the page scrolls; its touches don't.
    if (event.pointerType !== 'touch') follow(event);
  });
  for (const touch of ['touchstart', 'touchmove'] as const)
    scene.addEventListener(touch, ({ touches }) => follow(touches[0]!), { passive: true });
  for (const end of ['pointerleave', 'touchend', 'touchcancel', 'focusout'])
    scene.addEventListener(end, () => lean(0, 0));
  scene.addEventListener('keydown', (event) => {
    const way = arrows[event.key];
    if (!way) return;
    event.preventDefault();
    lean(x + way[0] / 4, y + way[1] / 4);
    leans();
  });
}
