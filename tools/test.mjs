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

function jestStep(name, results, ...args) {
  const count = () => {
    if (!fs.existsSync(results)) return undefined;
    const { numPassedTests, numFailedTests, numFailedTestSuites } = JSON.parse(fs.readFileSync(results, 'utf8'));
    return { passed: numPassedTests, failed: Math.max(numFailedTests, numFailedTestSuites) };
  };
  return step(name, 'npm', ['run', 'unit', '--', '--forceExit', '--json', `--outputFile=${results}`, ...args], {
    count,
  });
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

const [browserBuilt] = await Promise.all([
  step('app for the browser', 'npx', exporting(['web'], 'dist/web')),
  step('types', 'npm', ['run', 'types']),
  step('twins', 'npx', ['tsx', 'tools/twins.ts']),
  step('lint', 'npm', ['run', 'lint']),
  step('rooms', 'npx', ['tsx', 'tools/rooms.ts']),
  step('worklets', 'node', ['tools/worklets.mjs']),
  jestStep('tests', 'dist/tests.json', '--maxWorkers=5'),
]);
await Promise.all([
  step('apps for Android and iOS', 'npx', exporting(['android', 'ios'], 'dist/phones')),
  step('native projects', 'node', ['tools/native-projects.mjs']),
  jestStep("the phone's side", 'dist/phone-tests.json', '--config=test/phone/jest.config.js', '--maxWorkers=5'),
]);
// Alone: animations and time limits in a browser suffer first on a busy machine.
if (browserBuilt)
  await step('browser journeys', 'npx', ['tsx', '--test', '--test-concurrency=3', ...journeys], {
    env: { CHROMIUM: chromium },
    count: countJourneys,
  });

console.log(`${passed} passed, ${failed} failed`);
process.exit(failed ? 1 : 0);
