import '../server/origins'; // sets the web origins before the domain library loads
import assert from 'node:assert/strict';
import fs from 'node:fs';
import path from 'node:path';
import { setTimeout } from 'node:timers/promises';
import { type BrowserContext, type BrowserContextOptions, chromium, type Page, type Route } from 'playwright-core';
import { type App, createApp } from '../server/app';
import { makeLean } from '../server/test/leanServer';

const APP = 'http://localhost:8081';
const SERVERS = ['http://localhost:4000/**', 'http://127.0.0.1:4000/**'];
const exported = path.join(__dirname, '../dist/web');

const kinds: Record<string, string> = {
  '.html': 'text/html',
  '.js': 'text/javascript',
  '.css': 'text/css',
  '.json': 'application/json',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
  '.wasm': 'application/wasm',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.mp4': 'video/mp4',
};

function fileOf(route: Route) {
  const { pathname } = new URL(route.request().url());
  const asked = path.join(exported, decodeURIComponent(pathname));
  return fs.existsSync(asked) && fs.statSync(asked).isFile() ? asked : path.join(exported, 'index.html');
}

function serveApp(route: Route) {
  const file = fileOf(route);
  return route.fulfill({ path: file, contentType: kinds[path.extname(file)] ?? 'application/octet-stream' });
}

async function ask(server: App, route: Route) {
  const request = route.request();
  const body = request.postDataBuffer();
  return server.handle(
    new Request(request.url(), {
      method: request.method(),
      headers: await request.allHeaders(),
      body: body ? new Uint8Array(body) : undefined,
    }),
  );
}

async function callServer(server: App, route: Route) {
  const response = await ask(server, route);
  const address = response.headers.get('location');
  // Playwright doesn't route what a redirect leads to, so the page itself goes to the app.
  if (address?.startsWith(APP) && route.request().isNavigationRequest())
    return route.fulfill({ contentType: 'text/html', body: `<script>location.replace('${address}')</script>` });
  await route.fulfill({
    status: response.status,
    headers: Object.fromEntries(response.headers),
    body: Buffer.from(await response.arrayBuffer()),
  });
}

/**
 * A test presses sooner again than any finger, and the app takes a second press at one place for the first. So nothing can
 * be pressed there for as long, and the test waits. Touches are left alone: they are there for double taps. So are the
 * trials of Playwright, which it keeps from the page.
 */
const NO_HURRY = `if (window === top) addEventListener('pointerup', (event) => setTimeout(() => {
  const { pointerType, clientX, clientY, defaultPrevented: isTrial } = event;
  if (pointerType !== 'mouse' || isTrial) return;
  const cover = document.createElement('div');
  const place = 'left: ' + (clientX - 24) + 'px; top: ' + (clientY - 24) + 'px; width: 48px; height: 48px';
  cover.style.cssText = 'position: fixed; z-index: 2147483647; ' + place;
  document.documentElement.append(cover);
  setTimeout(() => cover.remove(), 500);
}), true)`;

type Tracked = { event: string; properties: Record<string, unknown> };

/** One person's phone. */
export type Phone = {
  page: Page;
  context: BrowserContext;
  /** Opens an address of the app. */
  open: (address: string) => Promise<void>;
  /** Signs in one of the sample people, as their magic link would. */
  signInAs: (handle: string) => Promise<void>;
  /** What happens to the calls of one procedure from now on, in place of an answer. */
  intercept: (procedure: string, handler: (route: Route, answer: () => Promise<void>) => unknown) => Promise<void>;
  /** The server carries out the calls of a procedure, but their answers get lost, until the result is called. */
  loseAnswers: (procedure: string) => Promise<() => void>;
  /** Gives the app a key for analytics, before it is opened. The result reads what it has told them so far. */
  watchAnalytics: () => Promise<() => Promise<Tracked[]>>;
};

type PhoneOptions = BrowserContextOptions & {
  firstRun?: boolean;
  /** Who hasn't shared their contacts is asked for them, in a sheet that covers the screen. */
  hasSharedContacts?: boolean;
  /** Of a phone that allows pushes. Who has used the app before has otherwise refused them, and isn't asked again. */
  pushToken?: string;
};

export type Journey = Phone & {
  server: App;
  /** Somebody else's phone, which talks to the same server. */
  anotherPhone: (options?: PhoneOptions) => Promise<Phone>;
};

/** A journey that never ends must fail, and close its browser, or the whole run would wait for it. */
const giveUp = () => setTimeout(15 * 60_000, undefined, { ref: false }).then(() => assert.fail('The journey hangs'));

/** For who grants the location: `journey(walk, inNewYork)`. */
export const inNewYork: PhoneOptions = {
  geolocation: { latitude: 40.7128, longitude: -74.006 },
  permissions: ['geolocation'],
};

/**
 * Walks through the exported app in a real browser at phone size. The server answers from the same process, with a
 * sample world of its own for each journey, so nothing listens and journeys can run side by side.
 * With `VEXO_LIVE_APP=1` the app is the one that `npm start` serves.
 */
export async function journey(
  walk: (journey: Journey) => Promise<void>,
  {
    browserArgs,
    hasLeanServer,
    ...options
  }: PhoneOptions & {
    browserArgs?: string[];
    /** The answers hold no more than the app may count on from any server. */
    hasLeanServer?: boolean;
  } = {},
) {
  if (!process.env.VEXO_LIVE_APP && !fs.existsSync(path.join(exported, '_expo')))
    assert.fail('Export the app first: npx expo export -p web --output-dir dist/web');
  const executablePath = process.env.CHROMIUM ?? '/usr/bin/chromium';
  const browser = await chromium.launch({ executablePath, args: browserArgs });
  const ownServer = createApp({ secret: 'journey', appOrigins: [APP], isDevelopment: true });
  const server = hasLeanServer ? makeLean(ownServer) : ownServer;
  const answer = (route: Route) => callServer(server, route).catch(() => route.abort().catch(() => {}));
  const uncaught: string[] = [];

  async function anotherPhone({
    firstRun,
    hasSharedContacts = !firstRun,
    pushToken = firstRun ? undefined : 'denied',
    ...device
  }: PhoneOptions = {}) {
    const context = await browser.newContext({
      viewport: { width: 390, height: 844 },
      timezoneId: 'America/New_York',
      locale: 'en-US',
      hasTouch: true,
      ...device,
    });
    context.setDefaultTimeout(60_000); // a fresh server paints every picture that it is asked for first
    await context.route('**/*', (route) => route.abort());
    if (process.env.VEXO_LIVE_APP) {
      await context.route(`${APP}/**`, (route) => route.continue());
      await context.routeWebSocket(/./, () => {}); // an edit must not reload the page under the journey's feet
    } else await context.route(`${APP}/**`, serveApp);
    for (const address of SERVERS) await context.route(address, answer);
    await context.addInitScript(NO_HURRY);
    const store = (key: string, value: string) =>
      context.addInitScript(`if (window === top && location.host) localStorage['${key}'] ??= '${value}'`);
    if (!firstRun) await store('has_used_app_before', 'yup!');
    if (pushToken) await store('stand-in-push-token', pushToken);
    if (hasSharedContacts) await store('stand-in-contacts-granted', 'yes');

    const page = await context.newPage();
    page.on('pageerror', (error) => uncaught.push(String(error.stack ?? error)));
    const open = async (address: string) => {
      await page.goto(APP + address);
    };
    const signInAs = async (handle: string) => {
      const people = await (await server.handle(new Request('http://localhost:4000/dev/people'))).json();
      await open(people.find((person: { handle: string }) => person.handle === handle).path);
      await page.waitForURL(({ pathname }) => pathname === '/home');
    };
    const intercept: Phone['intercept'] = async (procedure, handler) => {
      await context.route(
        ({ pathname }) => pathname === `/api/web/v2/trpc/${procedure}`,
        (route) => handler(route, () => answer(route)),
      );
    };
    const loseAnswers = async (procedure: string) => {
      let isLosing = true;
      await intercept(procedure, async (route, answer) => {
        if (!isLosing || route.request().method() !== 'POST') return answer();
        await ask(server, route);
        await route.abort();
      });
      return () => {
        isLosing = false;
      };
    };
    const watchAnalytics = async () => {
      await context.route(/entry.*\.(js|bundle)/, async (route) => {
        const script = process.env.VEXO_LIVE_APP
          ? await (await route.fetch()).text()
          : fs.readFileSync(fileOf(route), 'utf8');
        await route.fulfill({ contentType: kinds['.js'], body: script.replace(/(mixpanelKey\\?":\\?")/, '$1journey') });
      });
      // No event gets through to the vendor, so all of them wait in its client's queue.
      return async () => JSON.parse(await page.evaluate("localStorage['MIXPANEL_journey_/track/_QUEUE'] ?? '[]'"));
    };
    return { page, context, open, signInAs, intercept, loseAnswers, watchAnalytics };
  }

  try {
    await Promise.race([walk({ ...(await anotherPhone(options)), server, anotherPhone }), giveUp()]);
    if (uncaught.length) throw new Error(`Uncaught in the page:\n${uncaught.join('\n')}`);
  } catch (error) {
    const folder = process.env.SHOTS ?? 'dist/failed';
    fs.mkdirSync(folder, { recursive: true });
    for (const [index, context] of browser.contexts().entries()) {
      const path = `${folder}/failed-${Date.now()}-${index}.png`;
      await context
        .pages()[0]
        ?.screenshot({ path })
        .catch(() => {});
    }
    throw error;
  } finally {
    await browser.close();
  }
}
