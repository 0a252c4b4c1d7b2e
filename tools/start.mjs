// Starts the local server and the app in the browser, and says where to go.
import { installPackages } from './install.mjs';
import { answers, isPortTaken, start, stopAll, stopOnSignals } from './processes.mjs';

const serverPort = Number(process.env.VEXO_SERVER_PORT ?? 4000);
const appPort = Number(process.env.VEXO_APP_PORT ?? 8081);
const serverUrl = `http://localhost:${serverPort}`;
const appUrl = `http://localhost:${appPort}`;

for (const [port, setting] of [
  [serverPort, 'VEXO_SERVER_PORT'],
  [appPort, 'VEXO_APP_PORT'],
])
  if (await isPortTaken(port)) {
    console.error(`Port ${port} is taken. End what uses it, or choose another with ${setting}=…`);
    process.exit(1);
  }

stopOnSignals();
installPackages();

function startOrExplain(name, command, args, options) {
  const child = start(command, args, options);
  child.done.then((code) => {
    console.error(`The ${name} ended (${code}):\n${child.output.slice(-4000)}`);
    stopAll();
    process.exit(1);
  });
}

console.log('Starting the local server …');
// By itself the watcher knows the loaded files only, and misses one that is made after its import.
const watched = ['--include', '{server,src/domain}/**/*.ts', '--exclude', '**/*.test.ts'];
startOrExplain('server', 'npx', ['tsx', 'watch', ...watched, 'server/main.ts'], {
  env: { PORT: String(serverPort), VEXO_APP_ORIGIN: appUrl },
  onLine: console.log,
});
// One that crashes as it starts can be mended meanwhile.
const people = await (await answers(`${serverUrl}/dev/people`, Number.POSITIVE_INFINITY)).json();

console.log('Building the app for the browser (half a minute the first time) …');
startOrExplain('app', 'npx', ['expo', 'start', '--web', '--port', String(appPort)], {
  env: {
    VEXO_API_URL: process.env.VEXO_API_URL ?? serverUrl,
    VEXO_PRODUCTION_ORIGIN: process.env.VEXO_PRODUCTION_ORIGIN ?? `http://127.0.0.1:${serverPort}`,
    VEXO_STAGING_ORIGIN: process.env.VEXO_STAGING_ORIGIN ?? `http://127.0.0.1:${serverPort}`,
  },
});
const page = await (await answers(appUrl)).text();
const bundle = /<script src="([^"]+)"/.exec(page)?.[1];
if (bundle) await (await answers(new URL(bundle.replaceAll('&amp;', '&'), appUrl))).text();

console.log(`\nVexo is at ${appUrl}\n\nSign in as`);
for (const { name, about, link } of people) console.log(`  ${name.padEnd(8)} ${link.padEnd(40)} ${about}`);
console.log('  Door staff: "Ticket scanner" on the welcome screen or the profile tab, with the code DOOR01');
console.log('\nCtrl-C ends everything.');
