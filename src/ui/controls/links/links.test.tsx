import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { alertQueue } from '@/platform/dialogs/alertQueue';
import { share } from '@/platform/other-apps/share';
import { captureException } from '@/services/telemetry/sentry';
import { defaultOnNavigate, isTrustedAddress } from './openLink';
import { ShareButton } from './ShareButton';
import { TextLink } from './TextLink';

const mockShowToast = jest.fn();
let mockScreenshot = () => {};
let mockIsFocused = true;
jest.mock('@/ui/foundation/overlays/Toast', () => ({ useToast: () => ({ showToast: mockShowToast }) }));
jest.mock('@/services/telemetry/sentry', () => ({ captureException: jest.fn() }));
jest.mock('@/platform/other-apps/share', () => ({ share: jest.fn() }));
jest.mock('@/platform/device/screenshots', () => ({
  onScreenshot: (listener: () => void) => {
    mockScreenshot = listener;
    return () => {};
  },
}));
jest.mock('expo-router', () => ({
  useFocusEffect: (effect: () => void) => {
    if (mockIsFocused) effect();
  },
}));

const openURL = jest.spyOn(Linking, 'openURL');
beforeEach(() => {
  jest.clearAllMocks();
  openURL.mockResolvedValue(true);
  mockScreenshot = () => {};
  mockIsFocused = true;
});
const settle = () => act(async () => {});

test.each([
  ['https://vexo.example/terms', true],
  ['http://help.VEXO.example', true],
  ['someapp://vexo.example/pay', false],
  ['https://vexo.example.evil.org', false],
  ['https://notvexo.example', false],
  ['https://evil.org/?to=vexo.example', false],
  ['/terms', false],
])('%s is trusted: %s', (address, isTrusted) => {
  expect(isTrustedAddress(address, 'vexo.example')).toBe(isTrusted);
});

test('a foreign address opens only after a yes, and whole', async () => {
  const address = `https://evil.org/${'x'.repeat(80)}`;
  void defaultOnNavigate(address);
  const request = alertQueue.current();
  expect(request?.message).toBe(
    `You're about to navigate to\n${address.slice(0, 64)}.\nOnly open links that you trust.`,
  );
  alertQueue.answer(request?.buttons[1]);
  expect(openURL).not.toHaveBeenCalled();

  void defaultOnNavigate(address);
  alertQueue.answer(alertQueue.current()?.buttons[0]);
  expect(openURL).toHaveBeenCalledWith(address);
});

test.each([
  ['an opener that throws', { href: '/x', onNavigate: jest.fn().mockRejectedValue(new Error('No browser')) }],
  ['no address', { href: undefined as unknown as string }],
])('%s gives one report and one toast', async (_, link) => {
  render(<TextLink {...link}>Terms</TextLink>);
  fireEvent.press(screen.getByRole('link', { name: 'Terms' }));
  await settle();
  expect(captureException).toHaveBeenCalledTimes(1);
  expect(mockShowToast).toHaveBeenCalledWith({ type: 'error', title: 'Something went wrong opening the link.' });
});

const onShareCallback = jest.fn();
const touch = async () => {
  fireEvent(screen.getByRole('button', { name: 'Share' }), 'pressIn');
  await settle();
};

test.each([
  ['sharedAction', 1],
  ['dismissedAction', 0],
] as const)('after %s the callback ran %i times', async (action, calls) => {
  jest.mocked(share).mockResolvedValue({ action });
  render(<ShareButton url="https://vexo.example/e/x" onShareCallback={onShareCallback} />);
  await touch();
  expect(share).toHaveBeenCalledWith({ url: 'https://vexo.example/e/x' });
  expect(onShareCallback).toHaveBeenCalledTimes(calls);
  expect(mockShowToast).not.toHaveBeenCalled();
});

test('a share that fails is told', async () => {
  jest.mocked(share).mockRejectedValue(new Error('No app'));
  render(<ShareButton url="https://vexo.example" />);
  await touch();
  expect(mockShowToast).toHaveBeenCalledWith({ type: 'error', title: 'There was an issue sharing' });
});

test('a screenshot shares from the focused screen alone, even when the button is disabled', () => {
  const onPress = jest.fn();
  render(<ShareButton disabled onPress={onPress} />);
  mockScreenshot();
  expect(onPress).toHaveBeenCalledTimes(1);

  mockScreenshot = () => {};
  mockIsFocused = false;
  render(<ShareButton onPress={onPress} />);
  mockScreenshot();
  mockIsFocused = true;
  render(<ShareButton triggerOnScreenshot={false} onPress={onPress} />);
  mockScreenshot();
  expect(onPress).toHaveBeenCalledTimes(1);
});
