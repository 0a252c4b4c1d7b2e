import { readFile } from 'node:fs/promises';
import path from 'node:path';
import { songFile } from '../../songs/songs';
import { playableVideo, takeVideo } from '../../world/editor/videos';
import { Refusal } from '../../world/refusal';
import { get, post, type Route } from '../site';

/** Phones ask for a song or a film piece by piece, and play nothing that comes whole. */
function inPieces(request: Request, body: Uint8Array, type: string) {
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

// React Native's type of `FormData`, which this project knows, can only be written.
type Parts = { get: (name: string) => Blob | string | null };

export const songAndFilmRoutes: Route[] = [
  get('/songs/:name.wav', ({ request, params: [name] }) => {
    const song = songFile(name);
    return song ? inPieces(request, song, 'audio/wav') : new Response('No such song', { status: 404 });
  }),
  // The video flyers of the sample world.
  ...['kinetic', 'kaleidoscope'].map((name) =>
    get(`/films/${name}.mp4`, async ({ request }) =>
      inPieces(request, await readFile(path.join(__dirname, `../../films/${name}.mp4`)), 'video/mp4'),
    ),
  ),
  // The organizers' own video flyers: sent here, then played from here.
  post('/video-flyers/uploads/:key', async ({ request, params: [key], site }) => {
    const form = await request.formData().catch(() => undefined);
    const file = (form as Parts | undefined)?.get('file');
    if (!file || typeof file === 'string') return new Response('The form holds no file', { status: 400 });
    try {
      takeVideo(site.world, key, new Uint8Array(await file.arrayBuffer()));
      return new Response(null, { status: 200 });
    } catch (error) {
      if (!(error instanceof Refusal)) throw error;
      return new Response(error.message, { status: error.code === 'FORBIDDEN' ? 403 : 400 });
    }
  }),
  get('/video-flyers/:name', ({ request, url, params: [name], site }) => {
    const video = playableVideo(site.world, name, url.searchParams);
    return video ? inPieces(request, video.body, video.type) : new Response('No such video', { status: 404 });
  }),
];
