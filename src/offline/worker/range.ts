/** The part of a whole file that a `Range` header asks for; null when it asks for none. */
export function answerRange(header: string, file: Blob): Response | null {
  const [, first, last] = /bytes=(\d*)-(\d*)/.exec(header) ?? [];
  if (!first && !last) return null;
  const { size } = file;
  const start = first ? Number(first) : Math.max(0, size - Number(last));
  const end = first && last ? Math.min(Number(last), size - 1) : size - 1;
  if (start > end) {
    return new Response(null, { status: 416, headers: { 'Content-Range': `bytes */${size}` } });
  }
  return new Response(file.slice(start, end + 1), {
    status: 206,
    headers: {
      'Content-Type': file.type || 'video/mp4',
      'Content-Range': `bytes ${start}-${end}/${size}`,
      'Content-Length': String(end - start + 1),
      'Accept-Ranges': 'bytes',
    },
  });
}
