import { songFile } from '../songs/songs';
import { get, type Route } from './site';

export const songRoutes: Route[] = [
  get('/songs/:name.wav', ({ request, params: [name] }) => {
    const song = songFile(name);
    if (!song) return new Response('No such song', { status: 404 });
    const headers = { 'content-type': 'audio/wav', 'accept-ranges': 'bytes', 'access-control-allow-origin': '*' };

    // Phones ask for a song piece by piece and play nothing that comes whole.
    const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(request.headers.get('range') ?? '') ?? [];
    if (from === undefined) return new Response(new Uint8Array(song), { headers });
    const last = Math.min(to ? Number(to) : song.length - 1, song.length - 1);
    if (Number(from) > last) return new Response(null, { status: 416 });
    return new Response(new Uint8Array(song.subarray(Number(from), last + 1)), {
      status: 206,
      headers: { ...headers, 'content-range': `bytes ${from}-${last}/${song.length}` },
    });
  }),
];
