/*
 * Each case loses a first message, then says the same words again. `sent` keeps the input objects
 * themselves and a `Set` compares them by identity, so a size of 1 means that the second press
 * sent the first one's object.
 */
import type { UseMutationOptions } from '@tanstack/react-query';
import { saidOnce } from './saidOnce';
import { queryClient } from './trpc';

const shown = ['what was said'];
let sent: object[];
let isLost: boolean;

const options: UseMutationOptions<void, Error, { text: string }> = {
  mutationKey: ['say'],
  async mutationFn(input) {
    sent.push(input);
    if (isLost) throw new TypeError('Network request failed');
  },
};
const { mutationFn } = saidOnce(options, () => shown);
const say = () => mutationFn?.({ text: 'Hello' }, { client: queryClient, meta: undefined }).catch(() => {});

beforeEach(async () => {
  jest.useFakeTimers();
  sent = [];
  isLost = true;
  await say();
  isLost = false;
});
afterEach(() => {
  jest.useRealTimers();
  queryClient.clear();
});

test.each([
  ['again at once, is the first message', 1, () => {}],
  ['an hour later, is a new one', 2, () => jest.advanceTimersByTime(3_600_000)],
  [
    'after the first one was shown, is a new one',
    2,
    () => {
      // An answer counts as later only if its time is greater than that of the loss, and the fake
      // clock stands still by itself.
      jest.advanceTimersByTime(1000);
      queryClient.setQueryData(shown, 'Hello');
    },
  ],
])('what got no answer and is said %s', async (_case, messages, pass) => {
  pass();
  await say();
  expect(sent).toHaveLength(2);
  expect(new Set(sent).size).toBe(messages);
});
