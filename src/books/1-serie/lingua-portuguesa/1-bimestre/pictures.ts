import { media } from '#book/write.ts';

/** A card that opens a search for pictures of something that a drawing of ours can't stand for. */
export const pictures = (title: string, query: string) =>
  media({
    kind: 'external',
    title,
    caption: 'Uma busca de imagens, para quando você tiver internet.',
    source: 'Imagens',
    src: `{search}/search?tbm=isch&safe=active&q=${encodeURIComponent(query)}`,
  });
