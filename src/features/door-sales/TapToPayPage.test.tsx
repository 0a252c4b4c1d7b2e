import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { router } from 'expo-router';
import { Platform } from 'react-native';
import { answered, currentAddress, localServer, renderInApp, sample, signInAs } from '../../../test/localServer';
import { allowLocation } from '../../../test/position';
import { TapToPayPage } from './TapToPayPage';

jest.mock('@/platform/device/buildInfo', () => ({ buildInfo: { isSandboxClient: false } }));

function open(url: string, query = '') {
  signInAs('olivia');
  renderInApp(<TapToPayPage />, {
    route: 'groups/[groupId]/tap-to-pay',
    url: `/groups/${sample.group(url)._id}/tap-to-pay${query}`,
  });
}

test('a connected reader switches the organization on, and opens the tutorial', async () => {
  allowLocation();
  open('great-lakes-social', '?openSetupSheet=true');
  fireEvent.press(await screen.findByText('Enable Tap to Pay'));
  await waitFor(() => expect(currentAddress()).toContain('/tap-to-pay/education'));
  await waitFor(() => expect(sample.group('great-lakes-social').tapToPayState).toBe('enabled'));
});

test('who has refused the location learns that the set-up needs it', async () => {
  open('great-lakes-social', '?openSetupSheet=true');
  await screen.findByText('Go to Settings to grant location permission and start Selling at the Door');
});

test('a reader that connects while another page is open leads nowhere', async () => {
  allowLocation();
  open('great-lakes-social', '?openSetupSheet=true');
  fireEvent.press(await screen.findByText('Enable Tap to Pay'));
  act(() => router.push('/elsewhere'));
  await waitFor(() => expect(sample.group('great-lakes-social').tapToPayState).toBe('enabled'));
  await answered();
  expect(currentAddress()).toBe('/elsewhere');
});

test('a switch that the server never heard of goes back, and says so', async () => {
  open('harbour-nights');
  const on = await screen.findByRole('switch', { checked: true });
  localServer.breakNetwork();
  fireEvent.press(on);
  await screen.findByText('Check your connection and try again.');
  await screen.findByRole('switch', { checked: true });
});

describe('on Android, where no first reader can be set up', () => {
  const KEY = '@vexo/tap-to-pay/last-android-setup-link-request';
  const hoursAgo = (hours: number) => new Date(Date.now() - hours * 3_600_000).toISOString();
  let android: jest.ReplaceProperty<typeof Platform.OS>;
  beforeEach(() => {
    android = jest.replaceProperty(Platform, 'OS', 'android');
  });
  afterEach(() => android.restore());

  test.each([
    [hoursAgo(23), false],
    [hoursAgo(24), true],
    [hoursAgo(-1), true],
    ['yesterday', true],
  ])('after the last request (case %#) help is offered again, or not', async (time, isOffered) => {
    await AsyncStorage.setItem(KEY, time);
    open('great-lakes-social');
    await screen.findByText(/cannot set up In-Person Payments from an Android device/);
    await answered();
    expect(!!screen.queryByText('Request Setup Assistance')).toBe(isOffered);
  });

  test('a request without an answer can be made again, and reaches our staff once', async () => {
    await AsyncStorage.removeItem(KEY);
    open('great-lakes-social');
    const mend = localServer.loseAnswers('tapToPay.alertAboutIntentToEnableForAndroid');
    fireEvent.press(await screen.findByText('Request Setup Assistance'));
    await screen.findByText('Something went wrong sending your request. Please try again.');
    mend();
    fireEvent.press(await screen.findByText('Request Setup Assistance'));
    await screen.findByText(/^A request has been sent to our team/);
    expect(localServer.world.outbox).toMatchObject([
      { to: 'support@vexo.example', subject: 'Great Lakes Social needs help with its card reader' },
    ]);
  });
});
