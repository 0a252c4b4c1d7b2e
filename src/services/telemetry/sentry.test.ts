/*
 * Tests the crash reporter's wrapper and its filters against a fake library. The first test goes
 * through `mount` and the capture functions, whose started state lives in the module; the others
 * call the filters directly and need no start.
 */
import { captureError, captureException, mount } from './sentry';
import { sentryFilters } from './sentryFilters';

const mockSentry = {
  init: jest.fn(),
  captureException: jest.fn(),
  captureMessage: jest.fn(),
  // A plain string stands for the integration, so the check of the `init` options can compare it.
  reactNativeTracingIntegration: () => 'tracing',
};
// The callback runs at once, so the expectations can follow a call without waiting.
jest.mock('@/platform/vendors/sentry', () => ({
  withSentry: (use: (sentry: typeof mockSentry) => void) => use(mockSentry),
}));

test('without an address nothing is started or reported; with one every call goes out and none throws', () => {
  // This part must come first: once `mount` has seen an address, nothing in the module sets the
  // started state back.
  mount({ sentry: { dsn: '', environment: 'development' } });
  captureException(new Error('early'));
  expect(mockSentry.init).not.toHaveBeenCalled();
  expect(mockSentry.captureException).not.toHaveBeenCalled();

  mount({ sentry: { dsn: 'https://key@sentry.example/1', environment: 'staging' } });
  expect(mockSentry.init).toHaveBeenCalledWith(
    expect.objectContaining({ environment: 'staging', tracesSampleRate: 0.1, integrations: ['tracing'] }),
  );
  // `captureError` sends the error as text, so the class name becomes part of the message.
  captureError(new Error('shown as text'));
  expect(mockSentry.captureMessage).toHaveBeenCalledWith('Error: shown as text', 'error');

  const warn = jest.spyOn(console, 'warn').mockImplementation();
  // The reporter itself throws now. The call below must return normally and leave only a warning
  // on the console.
  mockSentry.captureException.mockImplementation(() => {
    throw new Error('broken reporter');
  });
  captureException(new Error('late'));
  expect(warn).toHaveBeenCalled();
});

const { beforeSend, beforeBreadcrumb } = sentryFilters;
/**
 * A filter drops an event by returning null.
 */
const isSent = (originalException: unknown) => beforeSend({ type: undefined }, { originalException }) !== null;

// A runtime's wording counts only on a `TypeError`, so the same words on a plain `Error` are
// reported. A plain `Error` is dropped for the prefix 'fetch failed: ' or for a network failure in
// its `cause`. Thrown values that aren't errors are always reported.
test.each([
  [new TypeError('Network request failed'), false],
  [new TypeError('Failed to fetch'), false],
  [new Error('fetch failed: The Internet connection appears to be offline.'), false],
  [new Error('Call failed', { cause: new TypeError('Network request failed') }), false],
  [new Error('Network request failed'), true],
  [new TypeError('undefined is not a function'), true],
  ['a text', true],
])('%s is reported: %p', (error, expected) => {
  expect(isSent(error)).toBe(expected);
});

test('no report shows the token of a sign-in link or the id of an order', () => {
  const order = '/orders/transfer-tickets/64a0f1c2b3d4e5f607182930/confirm';
  const event = {
    type: undefined,
    request: { url: 'http://localhost/magic/eyJhbGci.x-y_z?r=%2Fhome' },
    breadcrumbs: [{ category: 'navigation', data: { from: '/magic/eyJhbGci', to: order } }],
  };
  // Only the secret path segment is replaced: the query after it and the `/confirm` behind the
  // order id stay readable.
  expect(beforeSend(event, {})).toEqual({
    type: undefined,
    request: { url: 'http://localhost/magic/…?r=%2Fhome' },
    breadcrumbs: [{ category: 'navigation', data: { from: '/magic/…', to: '/orders/transfer-tickets/…/confirm' } }],
  });
  const refusedLink = beforeBreadcrumb({ message: 'Unable to open http://localhost/tickets/64a0f1c2b3d4e5f607182930' });
  expect(refusedLink.message).toBe('Unable to open http://localhost/tickets/…');
  const circular: { self?: unknown } = {};
  // An object that contains itself must not keep the filter running forever; `beforeBreadcrumb`
  // passes a limit of 3 for this walk.
  circular.self = circular;
  const logged = beforeBreadcrumb({ message: 'push /magic/eyJ', data: { arguments: ['/magic/eyJ', circular] } });
  expect(logged.message).toBe('push /magic/…');
  expect(logged.data?.arguments[0]).toBe('/magic/…');
});
