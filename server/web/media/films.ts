import { readFile } from 'node:fs/promises';
import path from 'node:path';
import { get, type Route } from '../site';
import { inPieces } from './inPieces';

/** The video flyers of the sample world. */
export const filmRoutes: Route[] = ['kinetic', 'kaleidoscope'].map((name) =>
  get(`/films/${name}.mp4`, async ({ request }) =>
    inPieces(request, await readFile(path.join(__dirname, `../../films/${name}.mp4`)), 'video/mp4'),
  ),
);
