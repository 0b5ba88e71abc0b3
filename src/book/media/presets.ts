// Ready-made illustrations that a media block asks for by name: "klv-svg:family-tree".

const prefix = 'klv-svg:';
const drawings = import.meta.glob<string>('./presets/*.svg', {
  query: '?url',
  import: 'default',
  eager: true,
});

/** The picture's address; empty for an unknown name, null when the source names no preset. */
export function presetPicture(source: string): string | null {
  if (!source.startsWith(prefix)) return null;
  return drawings[`./presets/${source.slice(prefix.length)}.svg`] ?? '';
}
