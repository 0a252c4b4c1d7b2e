/** Phones ask for a song or a film piece by piece, and play nothing that comes whole. */
export function inPieces(request: Request, body: Uint8Array, type: string) {
  const headers = { 'content-type': type, 'accept-ranges': 'bytes', 'access-control-allow-origin': '*' };
  const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(request.headers.get('range') ?? '') ?? [];
  if (from === undefined) return new Response(new Uint8Array(body), { headers });
  const last = Math.min(to ? Number(to) : body.length - 1, body.length - 1);
  if (Number(from) > last) return new Response(null, { status: 416 });
  return new Response(new Uint8Array(body.subarray(Number(from), last + 1)), {
    status: 206,
    headers: { ...headers, 'content-range': `bytes ${from}-${last}/${body.length}` },
  });
}
