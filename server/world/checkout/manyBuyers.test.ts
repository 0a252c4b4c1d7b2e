import { noFigures, runManyBuyers } from '../../test/manyBuyers';
import { noHolderFigures, runManyHolders } from '../../test/manyHolders';

const RUNS = Number(process.env.RUNS ?? 300);

beforeEach(() => {
  // Only the clock is moved by hand.
  jest.useFakeTimers({
    doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate', 'setInterval', 'setTimeout', 'performance', 'hrtime'],
  });
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
});
afterEach(() => jest.useRealTimers());

test('whatever buyers and networks do, every payment is one order or a refund, and nothing is sold twice', async () => {
  const figures = noFigures();
  const faults: Record<number, string[]> = {};
  for (let seed = 1; seed <= RUNS; seed += 1) {
    const found = await runManyBuyers(seed, figures);
    if (found.length) faults[seed] = found;
  }
  process.stdout.write(`${RUNS} rushes: ${JSON.stringify(figures)}\n`);
  expect(faults).toEqual({});
});

test('however tickets are sent, returned and claimed, each has one holder and each resale one refund', async () => {
  const nights = Math.ceil(RUNS / 2);
  const figures = noHolderFigures();
  const faults: Record<number, string[]> = {};
  for (let seed = 1; seed <= nights; seed += 1) {
    const found = await runManyHolders(seed, figures);
    if (found.length) faults[seed] = found;
  }
  process.stdout.write(`${nights} sold-out nights: ${JSON.stringify(figures)}\n`);
  expect(faults).toEqual({});
  expect(Math.min(...Object.values(figures))).toBeGreaterThan(0);
});
