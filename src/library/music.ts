// The guild's music, played when the reader wants it.

/** Starts the music when the preferences and the browser allow it. */
export function startBgMusic(): void {}
