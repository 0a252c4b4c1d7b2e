import { act, render, renderHook, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { useStripeTerminalSoftwareUpdate } from './useStripeTerminalSoftwareUpdate';
import { VexoStripeTerminalProvider } from './VexoStripeTerminalProvider';

const mockCalls: string[] = [];
let mockListeners: { onDidReportAvailableUpdate: (update: { requiredAt?: string }) => void };

jest.mock('@/platform/payments/cardReader', () => jest.requireActual('../../../platform/payments/cardReader.tsx'));
jest.mock('@stripe/stripe-terminal-react-native', () => ({
  StripeTerminalProvider: ({ children }: { children: unknown }) => children,
  useStripeTerminal(listeners: typeof mockListeners) {
    mockListeners = listeners;
    const names = ['initialize', 'disconnectReader', 'clearCachedCredentials', 'installAvailableUpdate'];
    const noted = (name: string) => async () => {
      mockCalls.push(name);
      return {};
    };
    return Object.fromEntries(names.map((name) => [name, noted(name)]));
  },
}));

beforeEach(() => {
  mockCalls.length = 0;
});

test('the reader is kept for the same organization, and starts anew for another', async () => {
  async function sellFor(groupId: string) {
    render(
      <VexoStripeTerminalProvider groupId={groupId}>
        {({ isLoading }) => !isLoading && <Text>ready</Text>}
      </VexoStripeTerminalProvider>,
    );
    await screen.findByText('ready');
    screen.unmount();
    return mockCalls.splice(0);
  }
  expect(await sellFor('one')).toEqual(['initialize']);
  expect(await sellFor('one')).toEqual(['initialize']);
  expect(await sellFor('other')).toEqual(['initialize', 'disconnectReader', 'clearCachedCredentials']);
  expect(await sellFor('other')).toEqual(['initialize']);
});

// The provider writes this date as milliseconds.
const inHours = (hours: number) => String(Date.now() + hours * 3_600_000);

test.each([
  ['in 23 hours', inHours(23), ['installAvailableUpdate']],
  ['in 25 hours', inHours(25), []],
  ['never', undefined, []],
])('an update that is due %s', async (_, requiredAt, calls) => {
  renderHook(useStripeTerminalSoftwareUpdate);
  await act(async () => mockListeners.onDidReportAvailableUpdate({ requiredAt }));
  expect(mockCalls).toEqual(calls);
});
