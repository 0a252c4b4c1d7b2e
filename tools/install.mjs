// Installs what a fresh machine lacks. Uses nothing but Node, because it runs before anything is there.
import { spawnSync } from 'node:child_process';
import fs from 'node:fs';

// npm writes this file at the end of every installation, also of one that somebody runs by hand.
const installed = 'node_modules/.package-lock.json';

const isUpToDate = () =>
  fs.existsSync(installed) && fs.statSync(installed).mtimeMs >= fs.statSync('package-lock.json').mtimeMs;

export function installPackages() {
  if (isUpToDate()) return;
  console.log('Installing packages (one to two minutes) …');
  const { status } = spawnSync('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], { stdio: 'inherit' });
  if (status === 0) return;
  console.error('npm ci failed: see above.');
  process.exit(1);
}

const onPath = (name) =>
  (process.env.PATH ?? '')
    .split(':')
    .map((folder) => `${folder}/${name}`)
    .find((file) => fs.existsSync(file));

/** A new machine updates itself first, and holds apt's locks meanwhile. For that of the lists apt itself never waits. */
function apt(...words) {
  const giveUpAt = Date.now() + 300_000;
  const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive', LC_ALL: 'C' };
  const options = { encoding: 'utf8', maxBuffer: 2 ** 26, env };
  for (;;) {
    const { status, stdout, stderr } = spawnSync('apt-get', ['-o', 'DPkg::Lock::Timeout=300', ...words], options);
    if (status === 0) return;
    if (!stderr.includes('Could not get lock') || Date.now() > giveUpAt) return console.error(stdout + stderr);
    spawnSync('sleep', ['5']);
  }
}

/** The path of a Chromium, installed first where that is possible without asking anybody. */
export function findChromium() {
  const find = () =>
    process.env.CHROMIUM ??
    ['chromium', 'chromium-browser', 'google-chrome'].map(onPath).find(Boolean) ??
    ['/Applications/Google Chrome.app/Contents/MacOS/Google Chrome'].find((file) => fs.existsSync(file));
  if (!find() && process.getuid?.() === 0 && onPath('apt-get')) {
    console.log('Installing Chromium …');
    apt('update');
    apt('install', '-y', 'chromium', 'fonts-noto-color-emoji');
  }
  const found = find();
  if (found) return found;
  console.error('Install Chromium (or set CHROMIUM to its path) for the browser journeys.');
  return process.exit(1);
}
