import '../server/origins'; // sets the web origins before the domain library loads
import fs from 'node:fs';
import path from 'node:path';
import { type BrowserContext, chromium, type Page, type Route } from 'playwright-core';
import { type App, createApp } from '../server/app';

const APP = 'http://localhost:8081';
const SERVERS = ['http://localhost:4000/**', 'http://127.0.0.1:4000/**'];
const exported = path.join(__dirname, '../dist/web');

const kinds: Record<string, string> = {
  '.html': 'text/html',
  '.js': 'text/javascript',
  '.css': 'text/css',
  '.json': 'application/json',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.mp4': 'video/mp4',
};

function serveApp(route: Route) {
  const { pathname } = new URL(route.request().url());
  const asked = path.join(exported, decodeURIComponent(pathname));
  const file = fs.existsSync(asked) && fs.statSync(asked).isFile() ? asked : path.join(exported, 'index.html');
  return route.fulfill({ path: file, contentType: kinds[path.extname(file)] ?? 'application/octet-stream' });
}

async function callServer(server: App, route: Route) {
  const request = route.request();
  const body = request.postDataBuffer();
  const response = await server.handle(
    new Request(request.url(), {
      method: request.method(),
      headers: await request.allHeaders(),
      body: body ? new Uint8Array(body) : undefined,
    }),
  );
  await route.fulfill({
    status: response.status,
    headers: Object.fromEntries(response.headers),
    body: Buffer.from(await response.arrayBuffer()),
  });
}

export type Journey = {
  page: Page;
  context: BrowserContext;
  server: App;
  /** Opens an address of the app. */
  open: (address: string) => Promise<void>;
  /** Signs in one of the sample people, as their magic link would. */
  signInAs: (username: string) => Promise<void>;
  /** What happens to the calls of one procedure from now on, in place of an answer. */
  intercept: (procedure: string, handler: (route: Route, answer: () => Promise<void>) => unknown) => Promise<void>;
};

/**
 * Walks through the exported app in a real browser at phone size. The server answers from the same process, with a
 * sample world of its own for each journey, so nothing listens and journeys can run side by side.
 */
export async function journey(walk: (journey: Journey) => Promise<void>, { firstRun = false } = {}) {
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    colorScheme: 'dark',
    timezoneId: 'America/New_York',
    locale: 'en-US',
    hasTouch: true,
  });
  const server = createApp({ secret: 'journey', appOrigins: [APP], isDevelopment: true });
  const answer = (route: Route) => callServer(server, route).catch(() => route.abort().catch(() => {}));
  await context.route('**/*', (route) => route.abort());
  await context.route(`${APP}/**`, serveApp);
  for (const address of SERVERS) await context.route(address, answer);
  if (!firstRun)
    await context.addInitScript(() => window === top && localStorage.setItem('has_used_app_before', 'yup!'));

  const page = await context.newPage();
  const uncaught: string[] = [];
  page.on('pageerror', (error) => uncaught.push(String(error.stack ?? error)));
  const open = async (address: string) => {
    await page.goto(APP + address);
  };
  const signInAs = async (username: string) => {
    const people = await (await server.handle(new Request('http://localhost:4000/dev/people'))).json();
    const person = people.find(({ handle }: { handle: string }) => handle === username);
    await open(person.path);
    await page.waitForURL(`${APP}/home`);
  };
  const intercept: Journey['intercept'] = async (procedure, handler) => {
    await context.route(`http://localhost:4000/api/web/v2/trpc/${procedure}*`, (route) =>
      handler(route, () => answer(route)),
    );
  };

  try {
    await walk({ page, context, server, open, signInAs, intercept });
    if (uncaught.length) throw new Error(`Uncaught in the page:\n${uncaught.join('\n')}`);
  } catch (error) {
    fs.mkdirSync('dist/failed', { recursive: true });
    await page.screenshot({ path: `dist/failed/${Date.now()}.png` }).catch(() => {});
    throw error;
  } finally {
    await browser.close();
  }
}
