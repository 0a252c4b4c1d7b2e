import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { launchImageLibraryAsync } from 'expo-image-picker';
import type { ReactElement } from 'react';
import { instantAtWallClock } from '@/domain/dates/timezones';
import { DateTimePicker } from '@/platform/dialogs/DateTimePicker';
import { answered, currentAddress, gone, localServer, renderInApp, sample, signInAs } from '../../../test/localServer';
import { BirthdaySelectionPage } from './BirthdaySelectionPage';
import { CategorySelectionPage } from './CategorySelectionPage';
import { FollowAndInviteContactsPage } from './FollowAndInviteContactsPage';
import { ProfilePictureSelectionPage } from './ProfilePictureSelectionPage';
import { SelectUsernamePage } from './SelectUsernamePage';

jest.mock('@/platform/views/LottieCover', () => ({ LottieCover: () => null }));
jest.mock('@/platform/media/squarePicture', () => ({ squarePicture: async ({ uri }: { uri: string }) => uri }));
jest.mock('expo-image-picker', () => ({
  VideoExportPreset: {},
  requestMediaLibraryPermissionsAsync: async () => ({ status: 'granted' }),
  launchImageLibraryAsync: jest.fn(),
}));
const mockUploads = new Map<string, (url?: string) => void>();
jest.mock('@/ui/controls/image-picker/useUploadImage', () => ({
  useUploadImage: () => ({ uploadImage: (uri: string) => new Promise((end) => mockUploads.set(uri, end)) }),
}));

function open(step: ReactElement, who: string) {
  signInAs(who);
  renderInApp(step, { route: 'step', url: '/step' });
}

const button = (name: string) => screen.getByRole('button', { name });
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));
const arriveAt = (address: string) => waitFor(() => expect(currentAddress()).toBe(address));

describe('categories', () => {
  const tapFront = (touch?: object) => fireEvent.press(screen.getByRole('checkbox', { name: 'food & drink' }), touch);

  test('a saved one that is gone leaves room for another, and a refused save keeps the choice', async () => {
    open(<CategorySelectionPage />, 'ada');
    expect(await screen.findByRole('button', { name: 'Choose 1 more' })).toBeDisabled();
    const doubleTap = [1000, 1200].map((timestamp) => ({ nativeEvent: { pageX: 195, pageY: 500, timestamp } }));
    doubleTap.forEach(tapFront);
    const allow = localServer.refuse('accounts.updateAccountSettings', 'Not today.');
    await press('Done');
    await screen.findByText('Something went wrong saving your categories.');
    await answered();
    expect(currentAddress()).toBe('/step');

    allow();
    await press('Done');
    await arriveAt('/allowLocation');
    expect(sample.account('ada').selectedTopCategories).toEqual(['electronic', 'live_music', 'food_and_drink']);
  });

  test('a fourth is refused', async () => {
    sample.account('ada').selectedTopCategories = ['comedy', 'dating', 'parties'];
    open(<CategorySelectionPage />, 'ada');
    await screen.findByRole('button', { name: 'Done' });
    tapFront();
    expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(3);
  });

  test('a list that cannot be loaded is no dead end', async () => {
    localServer.cutOff('categories.list');
    open(<CategorySelectionPage />, 'nina');
    await screen.findByRole('button', { name: 'Try again' });
    await press('Not now');
    await arriveAt('/allowLocation');
  });
});

describe('contacts', () => {
  test('a failed "Follow all" keeps the list and the search, and leaves a private account to a press of its own', async () => {
    await AsyncStorage.setItem('stand-in-contacts-granted', 'yes');
    open(<FollowAndInviteContactsPage />, 'nina');
    await screen.findByText('4 friends on Vexo');
    fireEvent.changeText(screen.getByPlaceholderText('Search your contacts'), 'VERA');

    const allow = localServer.refuse('social.account.followAccount', 'Not today.');
    const answerMatching = localServer.hold('social.getAccountsFromContactImport');
    await press('Follow all');
    await screen.findByText('Failed to follow account');
    await screen.findByRole('button', { name: 'Follow Vera Castell' });
    screen.getByDisplayValue('VERA');

    allow();
    answerMatching();
    await answered();
    await press('Follow all');
    await answered();
    const [nina, ...contacts] = ['nina', 'vera', 'henry', 'dan', 'petra'].map((handle) => sample.account(handle)._id);
    const followed = () =>
      localServer.world.accountFollows.flatMap(({ followerId, followedId }) => (followerId === nina ? followedId : []));
    expect(followed().sort()).toEqual(contacts.slice(0, 3).sort());

    fireEvent.changeText(screen.getByPlaceholderText('Search your contacts'), '');
    await press('Follow Petra Nowak');
    await answered();
    expect(followed().sort()).toEqual(contacts.sort());
  });

  test('who is unfollowed before "Follow all" has arrived stays unfollowed', async () => {
    await AsyncStorage.setItem('stand-in-contacts-granted', 'yes');
    open(<FollowAndInviteContactsPage />, 'nina');
    await screen.findByText('4 friends on Vexo');
    const followAll = localServer.hold('social.account.followAccount');
    await press('Follow all');
    await press('Following Vera Castell');
    await press('Unfollow');
    await screen.findByRole('button', { name: 'Follow Vera Castell' });
    followAll();
    await answered();
    expect(button('Follow Vera Castell')).toBeVisible();
    const [followerId, followedId] = ['nina', 'vera'].map((handle) => sample.account(handle)._id);
    expect(localServer.world.accountFollows).not.toContainEqual({ followerId, followedId });
  });

  test('without the permission nothing is sent, until it is given', async () => {
    await AsyncStorage.setItem('stand-in-contacts-granted', 'denied');
    open(<FollowAndInviteContactsPage />, 'nina');
    await screen.findByText('Error loading contacts');
    expect(localServer.callsTo('social.getAccountsFromContactImport')).toEqual([]);
    await press('Try again');
    await press('Allow');
    await screen.findByText('4 friends on Vexo');
  });
});

test('of several pictures the latest good one is saved, however their uploads end', async () => {
  open(<ProfilePictureSelectionPage />, 'nina');
  async function pick(uri: string, from = 'Change photo') {
    jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: false, assets: [{ uri, width: 1, height: 1 }] });
    await press(from);
    await waitFor(() => expect(mockUploads.has(uri)).toBe(true));
  }
  const end = (uri: string, url?: string) => act(async () => mockUploads.get(uri)?.(url));

  await pick('slow', 'Upload profile photo');
  await pick('wanted');
  expect(button('Continue')).toBeDisabled();
  await end('wanted', 'wanted.jpg');
  await end('slow', 'slow.jpg');
  await pick('broken');
  await end('broken');
  await press('Continue');
  await answered();
  expect(localServer.callsTo('accounts.updateOwnAccount')).toEqual([{ avi: 'wanted.jpg' }]);
});

describe('birthday', () => {
  test('a known one is shown and saved as the same day', async () => {
    open(<BirthdaySelectionPage />, 'ben');
    await screen.findByText('May 5, 1990');
    await press('Continue');
    await arriveAt('/selectUsername');
    expect(localServer.callsTo('accounts.updateOwnAccount')).toEqual([{ dateOfBirth: '1990-05-05T00:00:00.000Z' }]);
  });

  test('one of long ago is saved as it was picked, though phones give it the offset of today', async () => {
    open(<BirthdaySelectionPage />, 'nina');
    await screen.findByRole('button', { name: 'Continue' });
    const { onChange, timeZoneName = 'Europe/Lisbon' } = screen.UNSAFE_getByType(DateTimePicker).props;
    act(() => onChange(instantAtWallClock([1994, 4, 5, 0, 0], timeZoneName)));
    await screen.findByText('May 5, 1994');
    await press('Continue');
    await answered();
    expect(localServer.callsTo('accounts.updateOwnAccount')).toEqual([{ dateOfBirth: '1994-05-05T00:00:00.000Z' }]);
  });

  test('the suggested one is never saved', async () => {
    open(<BirthdaySelectionPage />, 'nina');
    expect(await screen.findByRole('button', { name: 'Continue' })).toBeDisabled();
  });
});

describe('username', () => {
  const type = async (text: string) => fireEvent.changeText(await screen.findByPlaceholderText('username'), text);

  test('only a valid handle is asked about, once typing has paused', async () => {
    open(<SelectUsernamePage />, 'nina');
    await type('anna.b');
    await screen.findByText('Letters, numbers, dashes, and underscores only.');
    const field = screen.getByPlaceholderText('username');
    for (const text of ['A', 'AD', 'ADA']) fireEvent.changeText(field, text);
    await screen.findByText('This handle is already taken.');
    expect(button('Continue')).toBeDisabled();
    expect(localServer.callsTo('accounts.checkAvailableUsername')).toEqual([{ username: 'ada' }]);
  });

  test('a handle that somebody took meanwhile is no longer called available', async () => {
    open(<SelectUsernamePage />, 'nina');
    await type('night-owl');
    await screen.findByText('This handle is available.');
    await localServer.as('ben').accounts.updateOwnAccount.mutate({ username: 'night-owl' });
    await press('Continue');
    await screen.findByText('Something went wrong saving your username.');
    await screen.findByText('This handle is already taken.');
    await gone('This handle is available.');
  });

  test('the own handle ends onboarding without a save, even when the device cannot remember that', async () => {
    open(<SelectUsernamePage />, 'ada');
    await screen.findByDisplayValue('ada');
    await answered();
    jest.mocked(AsyncStorage.setItem).mockRejectedValueOnce(new Error('full'));
    await press('Continue');
    await screen.findByLabelText('Your world is waiting');
    await arriveAt('/home');
    expect(localServer.callsTo('accounts.updateOwnAccount')).toEqual([]);
  });
});
