/**
 * Runs inline in the page's head, before any style, so that the first paint has the right size and
 * weight. Its text is printed into the page: it may use nothing from outside its own braces.
 */
export function prepareStage(): void {
  const root = document.documentElement;
  const device = navigator as Navigator & {
    deviceMemory?: number;
    connection?: { saveData?: boolean; effectiveType?: string };
  };
  const matches = (condition: string) => window.matchMedia?.(condition).matches === true;
  const shortEdge =
    Math.min(window.innerWidth, window.innerHeight) ||
    Math.min(screen?.width ?? 0, screen?.height ?? 0);
  let animationsOff = false;
  try {
    const stored = JSON.parse(localStorage.getItem('klv-user-preferences') ?? 'null');
    animationsOff = stored?.animationsEnabled === false;
  } catch {
    // No readable preferences: the defaults hold.
  }

  const coarse = matches('(pointer: coarse)');
  const phoneLike = coarse || matches('(max-width: 900px)');
  const weak =
    (device.deviceMemory ?? 8) <= 2 ||
    (device.hardwareConcurrency ?? 8) <= 2 ||
    device.connection?.saveData === true ||
    /^(slow-)?2g$/.test(device.connection?.effectiveType ?? '');
  const still = phoneLike && matches('(prefers-reduced-motion: reduce)');

  if (phoneLike) root.classList.add('mobile-lite-target');
  if (coarse && shortEdge > 0 && shortEdge <= 1024) root.classList.add('klv-mobile-device');
  if (weak || still || animationsOff) root.classList.add('lite');
  if (animationsOff) root.classList.add('klv-reduce-motion');

  const design = { width: 430, height: 920 };
  window.applyMobileStageScale = () => {
    const bar = root.classList.contains('klv-bottom-nav-enabled')
      ? document.getElementById('klv-bottom-navigation')
      : null;
    const reserved = Math.max(0, bar?.getBoundingClientRect().height ?? 0);
    const width = Math.max(1, window.innerWidth);
    const height = Math.max(1, Math.max(1, window.innerHeight) - reserved);
    const scale = Math.min(width / design.width, height / design.height);
    root.style.setProperty('--klv-mobile-stage-width', `${design.width}px`);
    root.style.setProperty('--klv-mobile-stage-height', `${design.height}px`);
    root.style.setProperty('--klv-mobile-stage-scale', String(scale > 0 ? scale : 1));
  };
  window.applyMobileStageScale();
  window.addEventListener('resize', window.applyMobileStageScale);
  window.addEventListener('orientationchange', window.applyMobileStageScale);
}

declare global {
  interface Window {
    /** Fits the 430 by 920 stage into the window, above the bottom bar when there is one. */
    applyMobileStageScale: () => void;
  }
}
