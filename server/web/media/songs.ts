import { songFile } from '../../songs/songs';
import { get, type Route } from '../site';
import { inPieces } from './inPieces';

export const songRoutes: Route[] = [
  get('/songs/:name.wav', ({ request, params: [name] }) => {
    const song = songFile(name);
    return song ? inPieces(request, song, 'audio/wav') : new Response('No such song', { status: 404 });
  }),
];
