// Measures and prints; fails nothing. Builds the app for servers of its own, so that it can run beside `npm start`.
import fs from 'node:fs';
import http from 'node:http';
import path from 'node:path';
import { gzipSync } from 'node:zlib';
import { findChromium, installPackages } from './install.mjs';
import { answers, start, stopOnSignals } from './processes.mjs';

const serverPort = 4100;
const appPort = 4101;
const serverUrl = `http://localhost:${serverPort}`;
const appUrl = `http://localhost:${appPort}`;
const folder = 'dist/bench';

stopOnSignals();
installPackages();
const executablePath = findChromium();
const { chromium } = await import('playwright-core');

const types = { '.html': 'text/html', '.js': 'text/javascript', '.css': 'text/css', '.ttf': 'font/ttf' };
const packed = new Map();
function serveApp(request, response) {
  const { pathname } = new URL(request.url, appUrl);
  const asked = path.join(folder, decodeURIComponent(pathname));
  const file = fs.existsSync(asked) && fs.statSync(asked).isFile() ? asked : path.join(folder, 'index.html');
  if (!packed.has(file)) packed.set(file, gzipSync(fs.readFileSync(file)));
  response.writeHead(200, {
    'content-type': types[path.extname(file)] ?? 'application/octet-stream',
    'content-encoding': 'gzip',
    'cache-control': 'max-age=3600',
  });
  response.end(packed.get(file));
}

const report = (what, value, aim) => console.log(`${what.padEnd(52)} ${value}${aim ? `   (aim: ${aim})` : ''}`);
const ms = (time) => `${Math.round(time)} ms`;

console.log('Building the app …');
const settings = {
  VEXO_API_URL: serverUrl,
  VEXO_PRODUCTION_ORIGIN: `http://127.0.0.1:${serverPort}`,
  VEXO_STAGING_ORIGIN: `http://127.0.0.1:${serverPort}`,
};
const build = start('npx', ['expo', 'export', '-p', 'web', '--output-dir', folder], {
  env: { ...settings, EXPO_OFFLINE: '1', CI: '1' },
});
if (await build.done) throw new Error(build.output);
start('npx', ['tsx', 'server/main.ts'], { env: { PORT: String(serverPort), VEXO_APP_ORIGIN: appUrl } });
http.createServer(serveApp).listen(appPort, 'localhost');
const people = await (await answers(`${serverUrl}/dev/people`)).json();
const magicLink = (handle) => appUrl + people.find((person) => person.handle === handle).path;

const browser = await chromium.launch({ executablePath });

async function newPage({ slowdown = 1, as } = {}) {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    colorScheme: 'dark',
    timezoneId: 'America/New_York',
    locale: 'en-US',
  });
  await context.addInitScript(() => localStorage.setItem('has_used_app_before', 'yup!'));
  const page = await context.newPage();
  if (as) {
    await page.goto(magicLink(as));
    await page.waitForURL(`${appUrl}/home`);
  }
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  return { page, devtools, done: () => context.close() };
}

async function timeTo(page, address, text) {
  const began = performance.now();
  await page.goto(appUrl + address, { waitUntil: 'commit' });
  await page.getByText(text).first().waitFor();
  return performance.now() - began;
}

/** Frames a second while the page scrolls to its end and back, as the browser's own clock saw them. */
const scrollSmoothly = (page) =>
  page.evaluate(async () => {
    const boxes = [...document.querySelectorAll('div')].filter((box) => box.scrollHeight > box.clientHeight + 200);
    const box = boxes.sort((a, b) => b.scrollHeight - a.scrollHeight)[0];
    const times = [];
    for (let frame = 0; frame < 240; frame++) {
      times.push(await new Promise(requestAnimationFrame));
      box.scrollTop += frame < 120 ? 25 : -25;
    }
    return (1000 * (times.length - 1)) / (times.at(-1) - times[0]);
  });

await answers(`${serverUrl}/cdn-cgi/image/width=640/${serverUrl}/`, 1).catch(() => {}); // lets the server wake up

{
  const { page, done } = await newPage({ slowdown: 4 });
  let bytes = 0;
  page.on('response', (response) => {
    const file = path.join(folder, decodeURIComponent(new URL(response.url()).pathname));
    if (file.endsWith('.js') && packed.has(file)) bytes += packed.get(file).length;
  });
  const first = await timeTo(page, '/e/neon-harbour', 'Neon Harbour');
  report('JavaScript before the first screen, gzipped', `${Math.round(bytes / 1024)} KB`);
  report('First content, processor four times slower', ms(first), '2000 ms');
  report('The same, from the browser’s cache', ms(await timeTo(page, '/e/neon-harbour', 'Neon Harbour')));
  await done();
}
{
  const { page, done } = await newPage({ as: 'ada' });
  const began = performance.now();
  await page.getByRole('tab', { name: 'Tickets' }).click();
  await page.getByText('Neon Harbour').first().waitFor();
  report('A press on "Tickets" until the orders show', ms(performance.now() - began), '400 ms');
  await timeTo(page, '/e/neon-harbour', 'Neon Harbour');
  await page.waitForTimeout(1500);
  report('Scrolling an event page', `${(await scrollSmoothly(page)).toFixed(1)} frames a second`, '58');
  await done();
}
{
  const { page, done } = await newPage({ as: 'dan' });
  await timeTo(page, '/orders', 'Upcoming');
  await page.waitForTimeout(1500);
  report('Scrolling 30 orders', `${(await scrollSmoothly(page)).toFixed(1)} frames a second`, '58');
  await done();
}

await browser.close();
process.exit(0);
