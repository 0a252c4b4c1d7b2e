import { readFile } from 'node:fs/promises';
import path from 'node:path';
import { get, type Route } from '../site';

const FOLDER = path.join(__dirname, '../../../assets/fonts');

/** The pages are set in the app's own faces. */
export const fontRoutes: Route[] = [
  get('/fonts/:name.ttf', async ({ params: [name] }) => {
    if (!/^[\w-]+$/.test(name)) return new Response(null, { status: 404 });
    const font = await readFile(path.join(FOLDER, `${name}.ttf`)).catch(() => undefined);
    if (!font) return new Response(null, { status: 404 });
    return new Response(new Uint8Array(font), {
      headers: { 'content-type': 'font/ttf', 'cache-control': 'max-age=86400' },
    });
  }),
];
