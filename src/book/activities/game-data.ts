/** Every game of one type on the page, each with the record that the build printed into it. */
export function findGames<RecordType>(type: string): { card: HTMLElement; game: RecordType }[] {
  return [...document.querySelectorAll<HTMLElement>(`[data-game="${type}"]`)].map((card) => ({
    card,
    game: JSON.parse(card.querySelector('script')!.textContent!) as RecordType,
  }));
}
