// The panel that slides in from the left.

export function closeDash(): void {
  document.getElementById('dash-panel')?.classList.remove('open');
}
