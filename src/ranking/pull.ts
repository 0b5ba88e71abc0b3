// Pull the landing down and hold it: the ranking is read anew. The ring that follows the finger is
// the one of the page's own pull to reload.
import { isContentScreenVisible } from '../frame/navigation.ts';
import { frontWindow } from '../frame/overlay.ts';
import { part } from '../frame/parts.ts';

/**
 * Pixels that the finger must travel before the hold begins to count.
 */
const threshold = 72;

export function bindPull(refresh: () => unknown): void {
  const indicator = part('ptr-indicator');
  const label = part('ptr-label');
  const arc = indicator.querySelector('circle')!;
  // The ring's circumference. The dash offset is a share of it: a pull of 36 pixels is half of the
  // threshold, so the offset is half of this length.
  const length = 2 * Math.PI * arc.r.baseVal.value;

  // Null while no pull can go on: the touch began elsewhere, or the refresh has already fired.
  let start: number | null = null;
  // The timer's id, and 0 when none runs; `||=` in `onMove` depends on that zero.
  let hold = 0;
  let fired = false;

  // Takes back only the armed state and leaves the ring under the finger; `snapBack` is the one
  // that hides it.
  function letGo(): void {
    clearTimeout(hold);
    hold = 0;
    indicator.classList.remove('ready');
    label.textContent = 'PUXE PARA ATUALIZAR';
  }

  function snapBack(): void {
    letGo();
    fired = false;
    indicator.classList.remove('pulling', 'holding');
    indicator.style.transform = label.style.transform = '';
    label.hidden = true;
  }

  function fire(): void {
    fired = true;
    // A finger that is still down can't start a second pull with the same touch, even after
    // `snapBack` has cleared `fired`.
    start = null;
    label.textContent = 'ATUALIZANDO...';
    refresh();
    // A fixed time on show, which doesn't wait for the reading to finish.
    setTimeout(snapBack, 900);
  }

  function onStart({ touches }: TouchEvent): void {
    const onLanding = !isContentScreenVisible() && !frontWindow() && scrollY <= 4;
    start = onLanding ? touches[0]!.clientY : null;
  }

  function onMove({ touches }: TouchEvent): void {
    if (start === null || fired) return;
    const distance = touches[0]!.clientY - start;
    // Back at or above its starting point the ring goes away, but `start` stays, so the same
    // finger can pull down again.
    if (distance <= 0) return snapBack();
    // Held at 92 pixels, so the ring comes to rest at 86 however far the finger goes.
    const travel = Math.min(distance, threshold + 20);
    indicator.classList.add('pulling');
    label.hidden = false;
    indicator.style.transform = label.style.transform = `translateY(${travel - 6}px)`;
    arc.style.strokeDashoffset = String(length * (1 - Math.min(travel / threshold, 1)));
    // Slipping back under the threshold clears the timer, and the full second has to be held anew.
    if (distance < threshold) return letGo();
    indicator.classList.add('holding', 'ready');
    label.textContent = 'SOLTE PARA ATUALIZAR';
    // Many moves arrive during one hold, and only the first of them starts the timer.
    hold ||= window.setTimeout(fire, 1000);
  }

  // Once fired, the timer in `fire` does the snapping back, so lifting the finger doesn't cut the
  // message short.
  const onEnd = () => fired || snapBack();
  document.addEventListener('touchstart', onStart, { passive: true });
  document.addEventListener('touchmove', onMove, { passive: true });
  document.addEventListener('touchend', onEnd);
  document.addEventListener('touchcancel', onEnd);
}
