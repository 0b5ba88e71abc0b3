// Book content fades in as it is reached. When a script fails or is slow, it is shown all the same:
// a student must never face an empty page.

const selector = '.fi';

function revealBookContent(reason = 'fallback'): void {
  const blocks = document.querySelectorAll<HTMLElement>(selector);
  if (!blocks.length) return;
  document.body.classList.add('klv-book-content-visible');
  for (const block of blocks) {
    block.classList.add('in');
    block.dataset.klvRevealedBy ??= reason;
  }
}

function bindBookContentFallback(): void {
  let timer = 0;
  const revealIn = (delay: number, reason: string) => {
    clearTimeout(timer);
    timer = window.setTimeout(() => revealBookContent(reason), delay);
  };
  window.addEventListener('error', () => revealIn(60, 'runtime-error'));
  window.addEventListener('unhandledrejection', () => revealIn(60, 'promise-error'));
  if (!('IntersectionObserver' in window)) {
    revealIn(90, 'no-intersection-observer');
    return;
  }
  revealIn(2200, 'slow-book-script');
  if (document.readyState !== 'complete') {
    window.addEventListener('load', () => revealIn(1200, 'load-fallback'), { once: true });
  }
}

bindBookContentFallback();
