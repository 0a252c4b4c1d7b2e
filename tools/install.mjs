// Installs what a fresh machine lacks. Uses nothing but Node, because it runs before anything is there.
import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import fs from 'node:fs';

const stamp = 'node_modules/.vexo-installed';

export function installPackages() {
  const wanted = createHash('sha256').update(fs.readFileSync('package-lock.json')).digest('hex');
  if (fs.existsSync(stamp) && fs.readFileSync(stamp, 'utf8') === wanted) return;
  console.log('Installing packages (one to two minutes) …');
  const { status } = spawnSync('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], { stdio: 'inherit' });
  if (status !== 0) {
    console.error('npm ci failed: see above.');
    process.exit(1);
  }
  fs.writeFileSync(stamp, wanted);
}

const onPath = (name) =>
  (process.env.PATH ?? '')
    .split(':')
    .map((folder) => `${folder}/${name}`)
    .find((file) => fs.existsSync(file));

/** The path of a Chromium, installed first where that is possible without asking anybody. */
export function findChromium() {
  const find = () =>
    process.env.CHROMIUM ??
    ['chromium', 'chromium-browser', 'google-chrome'].map(onPath).find(Boolean) ??
    ['/Applications/Google Chrome.app/Contents/MacOS/Google Chrome'].find((file) => fs.existsSync(file));
  if (!find() && process.getuid?.() === 0 && onPath('apt-get')) {
    console.log('Installing Chromium …');
    const quiet = { stdio: 'ignore', env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' } };
    spawnSync('apt-get', ['update'], quiet);
    spawnSync('apt-get', ['install', '-y', 'chromium', 'fonts-noto-color-emoji'], quiet);
  }
  const found = find();
  if (found) return found;
  console.error('Install Chromium (or set CHROMIUM to its path) for the browser journeys.');
  return process.exit(1);
}
