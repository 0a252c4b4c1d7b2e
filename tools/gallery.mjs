// Every control in its states, for the people who build with them.
import { installPackages } from './install.mjs';
import { answers, isPortTaken, start, stopOnSignals } from './processes.mjs';

const port = Number(process.env.VEXO_GALLERY_PORT ?? 8082);
if (await isPortTaken(port)) {
  console.error(`Port ${port} is taken. End what uses it, or choose another with VEXO_GALLERY_PORT=…`);
  process.exit(1);
}
stopOnSignals();
installPackages();
console.log('Building the gallery (half a minute the first time) …');
const child = start('npx', ['expo', 'start', '--web', '--port', String(port)], {
  env: { VEXO_ROUTES: 'gallery/routes' },
});
child.done.then((code) => {
  console.error(`The gallery ended (${code}):\n${child.output.slice(-4000)}`);
  process.exit(1);
});
await answers(`http://localhost:${port}`);
console.log(`The gallery is at http://localhost:${port}\nCtrl-C ends it.`);
