import { playableVideo, takeVideo } from '../../world/editor/videos';
import { Refusal } from '../../world/refusal';
import { get, post, type Route } from '../site';
import { inPieces } from './inPieces';

// React Native's type of `FormData`, which this project knows, can only be written.
type Parts = { get: (name: string) => Blob | string | null };

export const videoFlyerRoutes: Route[] = [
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
