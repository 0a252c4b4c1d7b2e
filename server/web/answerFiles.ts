import { answerFileAt } from '../world/organizer/answerFiles';
import { get, type Route } from './site';

export const answerFileRoutes: Route[] = [
  get('/answer-files/:token', ({ site, params: [token] }) => {
    const file = answerFileAt(site.world, token);
    if (!file) return new Response('This link has expired. Open the file in the app again.', { status: 404 });
    const headers = { 'content-type': file.type, 'x-content-type-options': 'nosniff', 'cache-control': 'no-store' };
    return new Response(new Uint8Array(file.body), { headers });
  }),
];
