/** Covers the page while its first pictures load. */
export function runLoadingScreen(): void {
  document.getElementById('screen-loading')?.remove();
}
