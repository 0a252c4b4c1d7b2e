// Measures and prints; fails nothing. Runs beside everything else: its app, its server and its files are its own.
import fs from 'node:fs';
import os from 'node:os';
import path from 'node:path';
import { changeAnswers, watchPage } from './bench/page.mjs';
import { serveFolder } from './bench/serveFolder.mjs';
import { findChromium, installPackages } from './install.mjs';
import { answers, findFreePort, start, stopOnSignals } from './processes.mjs';

stopOnSignals();
installPackages();
const executablePath = findChromium();
const { chromium } = await import('playwright-core');

const folder = fs.mkdtempSync(path.join(os.tmpdir(), 'vexo-bench-'));
process.on('exit', () => fs.rmSync(folder, { recursive: true, force: true }));

console.log('Building the app …');
const build = start('npx', ['expo', 'export', '-p', 'web', '--output-dir', folder], {
  env: { EXPO_OFFLINE: '1', CI: '1' },
});
if (await build.done) {
  console.error(build.output);
  process.exit(1);
}

const serverPort = await findFreePort();
const serverUrl = `http://localhost:${serverPort}`;
start('npx', ['tsx', 'server/main.ts'], { env: { PORT: String(serverPort) } });
await answers(`${serverUrl}/dev/people`);
const app = await serveFolder(folder);

// The app is built for the usual addresses. The browser finds them at the ports that were free.
const addresses = [
  `MAP localhost:8081 localhost:${app.port}`,
  `MAP localhost:4000 localhost:${serverPort}`,
  `MAP 127.0.0.1:4000 localhost:${serverPort}`,
];
const browser = await chromium.launch({
  executablePath,
  args: [`--host-resolver-rules=${addresses}`, '--autoplay-policy=no-user-gesture-required'],
});

async function openPage({ signedInAs, slowdown = 1, changes = {} } = {}) {
  const context = await browser.newContext({
    baseURL: 'http://localhost:8081',
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    colorScheme: signedInAs ? 'light' : 'dark',
    timezoneId: 'America/New_York',
    locale: 'en-US',
    geolocation: { latitude: 40.7128, longitude: -74.006 },
    permissions: ['geolocation'],
  });
  await context.addInitScript(watchPage);
  const page = await context.newPage();
  for (const [procedure, change] of Object.entries(changes)) await changeAnswers(page, serverUrl, procedure, change);
  if (signedInAs) {
    await page.goto(`http://localhost:4000/dev/people/${signedInAs}`);
    await page.waitForURL(({ pathname }) => pathname === '/home');
  }
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  return { page, devtools, close: () => context.close() };
}

const report = (what, value, aim = '') => console.log(`${what.padEnd(58)} ${value.padEnd(44)} ${aim && `aim: ${aim}`}`);

// `npm run bench -- door feed` runs these scenarios only.
const asked = process.argv.slice(2);
for (const file of fs.readdirSync('tools/bench/scenarios')) {
  if (asked.length && !asked.includes(path.basename(file, '.mjs'))) continue;
  console.log(`\n${path.basename(file, '.mjs')}`);
  for (const measure of Object.values(await import(`./bench/scenarios/${file}`)))
    await measure({ openPage, report, app, serverUrl }).catch((error) =>
      report(measure.name, `failed: ${error.message}`),
    );
}

await browser.close();
process.exit();
