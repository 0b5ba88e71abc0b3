/** Plays one of the page's sound effects from its start; a browser that refuses stays silent. */
export function playSound(id: string): void {
  const sound = document.getElementById(id);
  if (!(sound instanceof HTMLAudioElement)) return;
  sound.volume = 0.1;
  sound.currentTime = 0;
  sound.play().catch(() => {});
}
