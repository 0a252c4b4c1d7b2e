// Everything that CI runs. Slow steps run side by side; the last line counts all checks.
import fs from 'node:fs';
import { findChromium, installPackages } from './install.mjs';
import { start, stopOnSignals } from './processes.mjs';

stopOnSignals();
installPackages();
const chromium = findChromium();

let passed = 0;
let failed = 0;

async function step(name, command, args, { env, count } = {}) {
  const began = Date.now();
  const child = start(command, args, { env: { EXPO_OFFLINE: '1', CI: '1', ...env } });
  const code = await child.done;
  const counted = count?.(child.output);
  const good = counted ? counted.passed : code === 0 ? 1 : 0;
  const bad = counted && (counted.failed > 0 || code === 0) ? counted.failed : code === 0 ? 0 : 1;
  passed += good;
  failed += bad;
  const seconds = Math.round((Date.now() - began) / 1000);
  console.log(`${bad ? 'FAILED' : 'ok    '} ${name} (${seconds} s)${counted ? `: ${good} passed, ${bad} failed` : ''}`);
  if (bad) console.log(child.output.slice(-30_000));
  return !bad;
}

const unitResults = 'dist/jest.json';
function countUnits() {
  if (!fs.existsSync(unitResults)) return undefined;
  const { numPassedTests, numFailedTests, numFailedTestSuites } = JSON.parse(fs.readFileSync(unitResults, 'utf8'));
  return { passed: numPassedTests, failed: Math.max(numFailedTests, numFailedTestSuites) };
}
function countJourneys(output) {
  const number = (what) => Number(new RegExp(`^. ${what} (\\d+)$`, 'm').exec(output)?.[1] ?? 0);
  return { passed: number('pass'), failed: number('fail') };
}

fs.rmSync('dist', { recursive: true, force: true });
fs.mkdirSync('dist');
const exporting = (platforms, folder) => [
  'expo',
  'export',
  ...platforms.flatMap((platform) => ['-p', platform]),
  '--output-dir',
  folder,
];

const journeys = fs.readdirSync('e2e').flatMap((file) => (file.endsWith('.test.ts') ? `e2e/${file}` : []));

const [, , , browserBuilt] = await Promise.all([
  step('types', 'npx', ['tsc', '--noEmit']),
  step('lint', 'npx', ['biome', 'ci', '.']),
  step('rooms', 'npx', ['tsx', 'tools/rooms.ts']),
  step('tests', 'npx', ['jest', '--maxWorkers=4', '--json', `--outputFile=${unitResults}`], { count: countUnits }),
  step('app for the browser', 'npx', exporting(['web'], 'dist/web')),
]);
await Promise.all([
  step('apps for Android and iOS', 'npx', exporting(['android', 'ios'], 'dist/phones')),
  browserBuilt &&
    step('browser journeys', 'npx', ['tsx', '--test', '--test-concurrency=3', ...journeys], {
      env: { CHROMIUM: chromium },
      count: countJourneys,
    }),
]);

console.log(`${passed} passed, ${failed} failed`);
process.exit(failed ? 1 : 0);
