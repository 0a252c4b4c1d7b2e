import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { loadChatClient } from '@/platform/vendors/intercom';
import { happened } from '@/services/api/happened';
import { getSession, setAuth } from '@/services/session/session';
import { endChatWithSession } from '@/services/support/chatSession';
import { mayPressAgain } from '@/ui/foundation/press/countsAsPress';
import { answered, currentAddress, localServer, renderInApp, sample, signInAs } from '../../../test/localServer';
import { AccountSettingsScreen } from './AccountSettingsScreen';
import { AdvancedAccountSettings } from './AdvancedAccountSettings';
import { ChangeAccountBio } from './ChangeAccountBio';
import { ChangeAccountUsername } from './ChangeAccountUsername';
import { ChangeEmail } from './ChangeEmail';
import { ChangePhone } from './ChangePhone';
import { EditProfile } from './EditProfile';

// The forms are sent from the navigator's header, which a screen alone doesn't have.
jest.mock('@/shell/page/NativeHeader', () => ({
  NativeHeader: ({ headerRight }: { headerRight?: ReactElement }) => headerRight ?? null,
}));

jest.mock('@/platform/media/squarePicture', () => ({ squarePicture: async ({ uri }: { uri: string }) => uri }));
jest.mock('expo-image-picker', () => ({
  VideoExportPreset: {},
  requestMediaLibraryPermissionsAsync: async () => ({ status: 'granted' }),
  launchImageLibraryAsync: async () => ({ canceled: false, assets: [{ uri: 'photo', width: 1, height: 1 }] }),
}));
let mockEndUpload: (url: string) => void;
jest.mock('@/ui/controls/image-picker/useUploadImage', () => ({
  useUploadImage: () => ({
    uploadImage: () =>
      new Promise((end) => {
        mockEndUpload = end;
      }),
  }),
}));

const button = (name: string | RegExp) => screen.findByRole('button', { name });
async function press(name: string | RegExp) {
  mayPressAgain(); // the library presses everything at one place
  await userEvent.press(await button(name));
}
async function fill(label: string, text: string) {
  const field = await screen.findByLabelText(label);
  await act(async () => fireEvent.changeText(field, text));
}
const lastCode = () => localServer.world.outbox.at(-1)?.body.slice(0, 6) ?? '';
const wrongCode = () => (lastCode() === '000000' ? '000001' : '000000');
async function correctCodeWhileChecked(procedure: string) {
  const release = localServer.hold(procedure);
  for (const code of ['', wrongCode(), '', lastCode()]) await fill('Confirmation code', code);
  release();
}

async function show(handle: string, page: ReactElement) {
  signInAs(handle);
  renderInApp(page);
  await answered();
}

describe('the settings', () => {
  test.each([true, false])('offer Spotify and ask about it: %s', async (isOn) => {
    localServer.world.switches.gates.spotify_mobile_oauth = isOn;
    await show('ada', <AccountSettingsScreen />);
    await screen.findByText('Alert Preferences');
    await answered();
    expect(screen.queryAllByText('Connect Spotify').length).toBe(Number(isOn));
    expect(localServer.callsTo('spotifyOAuth.checkSpotifyAuthStatus')).toHaveLength(Number(isOn));
  });

  test('that fail to load still offer the logout, and another try', async () => {
    const mend = localServer.cutOff('accounts.getAccount');
    await show('nina', <AccountSettingsScreen />);
    expect(await button('Logout')).toBeOnTheScreen();
    mend();
    await press('Try again');
    expect(await button(/^Email/)).toHaveTextContent(/None/);
  });

  test('show what the server has after one switch failed and another succeeded', async () => {
    await show('ada', <AccountSettingsScreen />);
    const toggle = (name: string) => screen.getByRole('switch', { name });
    const refusal = { error: { message: 'No.', code: -32600, data: { code: 'BAD_REQUEST' } } };
    let fail = () => {};
    const undo = localServer.intercept(
      'accounts.updateAccountSettings',
      () =>
        new Promise((resolve) => {
          fail = () => resolve(Response.json(refusal, { status: 400 }));
        }),
    );
    fireEvent.press(toggle('Public profile'));
    await waitFor(() => expect(toggle("Show events I'm attending")).toBeDisabled());
    undo();
    fireEvent.press(toggle('Show me on public guestlists'));
    fail();
    await waitFor(() => expect(sample.account('ada').hideMeFromGuestLists).toBe(true));
    await answered();
    expect(toggle('Public profile')).toBeChecked();
    expect(toggle('Show me on public guestlists')).not.toBeChecked();
    await screen.findByText('Error updating account');
  });

  test('end on the last of two quick presses, also when an answer gets lost', async () => {
    await show('ada', <AccountSettingsScreen />);
    const profile = () => screen.getByRole('switch', { name: 'Public profile' });
    localServer.loseNextAnswer('accounts.updateAccountSettings');
    fireEvent.press(profile());
    await waitFor(() => expect(profile()).not.toBeChecked());
    fireEvent.press(profile());
    await waitFor(() => expect(profile()).toBeChecked());
    await answered();
    expect(sample.account('ada').profilePermissions.isPublicProfile).toBe(true);
    expect(profile()).toBeChecked();
    expect(screen.queryByText('Error updating account')).toBeNull();
  });

  test('go back to what the server has when both of two quick presses fail', async () => {
    await show('ada', <AccountSettingsScreen />);
    const profile = () => screen.getByRole('switch', { name: 'Public profile' });
    const release = localServer.hold('accounts.updateAccountSettings');
    fireEvent.press(profile());
    await waitFor(() => expect(profile()).not.toBeChecked());
    fireEvent.press(profile());
    await waitFor(() => expect(profile()).toBeChecked());
    localServer.breakNetwork();
    release();
    await answered();
    expect(profile()).toBeChecked();
  });

  test('give the chat the hash before the person, once, and take the person out with the session', async () => {
    const stopWatching = endChatWithSession();
    await show('ada', <AccountSettingsScreen />);
    for (const _ of [1, 2]) {
      await press(/^Support/);
      await screen.findByText(/^1\. Hash .+\s2\. Signed in as \w+, ada@\S+$/);
      await press('OK');
    }
    expect(localServer.callsTo('intercom.getIdentityVerification')).toHaveLength(1);

    screen.unmount();
    setAuth(null);
    stopWatching();
    renderInApp(<></>);
    await act(async () => loadChatClient()?.present());
    await screen.findByText('Nobody is signed in.');
    await press('OK');
  });

  test("can't open the chat without an e-mail address", async () => {
    await show('nina', <AccountSettingsScreen />);
    await press(/^Support/);
    await screen.findByText('Unable to open chat');
    await press('OK');
  });
});

test('a first e-mail address is verified with the address that got the code, and a wrong code logs nobody out', async () => {
  await show('nina', <ChangeEmail />);
  await fill('New Email', 'nina@example.com');
  await press('Done');
  await screen.findByText('Enter the code we sent to nina@example.com');
  await fill('New Email', 'other@example.com');

  await fill('Confirmation code', wrongCode());
  await screen.findByText('That is not the code we sent.');
  await correctCodeWhileChecked('accounts.verifyUpdateEmail');
  await screen.findByText('Verified nina@example.com');
  expect(screen.getByLabelText('Current Email')).toHaveDisplayValue('nina@example.com');
  expect(await button('Done')).toBeDisabled();
  await answered();
});

test('a first phone number needs only its own code, and is no new number afterwards', async () => {
  await show('mick', <ChangePhone />);
  await fill('New Phone', '+12125550107');
  await press('Done');
  await screen.findByText('Confirm Verify New Phone');
  await correctCodeWhileChecked('accounts.verifyUpdatePhone');
  await screen.findByText('Verified +12125550107');

  await fill('New Phone', '+12125550107');
  await press('Done');
  await screen.findByText('New phone number cannot be the same number.');
  await answered();
});

describe('who saw a confirmation fail whose answer got lost can repeat it', () => {
  async function loseAnswer(procedure: string) {
    const mends = [localServer.loseAnswers(procedure), localServer.cutOff('accounts.getAccount')];
    await fill('Confirmation code', lastCode());
    await screen.findByText('Check your connection and try again.');
    for (const mend of mends) mend();
    await act(() => happened('ownAccountChanged'));
  }

  test('for an e-mail address', async () => {
    await show('ada', <ChangeEmail />);
    await fill('New Email', 'new@example.com');
    await press('Done');
    await screen.findByText('Enter the code we sent to new@example.com');
    await loseAnswer('accounts.verifyUpdateEmail');
    await waitFor(() => expect(screen.getByLabelText('Current Email')).toHaveDisplayValue('new@example.com'));
    await fill('Confirmation code', '');
    await fill('Confirmation code', lastCode());
    await screen.findByText('Verified new@example.com');
  });

  test('for a phone number', async () => {
    await show('ada', <ChangePhone />);
    await fill('New Phone', '+12125550107');
    await press('Done');
    await screen.findByText('Confirm Verify Current Phone');
    await fill('Confirmation code', lastCode());
    await screen.findByText('Confirm Verify New Phone');
    await loseAnswer('accounts.verifyUpdatePhone');
    await waitFor(() => expect(screen.getByLabelText('Current Phone')).toHaveDisplayValue('+1 212 555 0107'));
  });
});

test('who confirms a number for the tickets that were sent to it is led back to them', async () => {
  signInAs('mick');
  renderInApp(<ChangePhone />, { route: 'phone', url: '/phone?transfer=waiting' });
  await answered();
  await fill('New Phone', '+12125550198');
  await press('Done');
  await fill('Confirmation code', lastCode());
  await waitFor(() => expect(currentAddress()).toBe('/orders?transfer=waiting'));
  await answered();
});

test('a second "Delete" while the first runs sends nothing', async () => {
  await show('mick', <AdvancedAccountSettings />);
  const release = localServer.hold('accounts.deleteOwnAccount');
  for (const answer of ['Cancel', 'Delete', 'Delete']) {
    await press('Delete your account');
    await press(answer);
  }
  release();
  await waitFor(() => expect(currentAddress()).toBe('/home'));
  expect(getSession().auth).toBeNull();
  expect(localServer.callsTo('accounts.deleteOwnAccount')).toHaveLength(1);
});

describe('the profile', () => {
  test('sends only what has changed, and keeps for the next save what was typed meanwhile', async () => {
    await show('ada', <EditProfile />);
    await fill('X', 'not a handle');
    await screen.findByText('Invalid username');
    expect(await button('Saved')).toBeDisabled();

    const release = localServer.hold('accounts.updateOwnAccount');
    await fill('X', 'ada_x');
    await press('Save');
    await fill('Instagram', '');
    release();
    await answered();
    await press('Save');
    await answered();
    expect(localServer.callsTo('accounts.updateOwnAccount')).toEqual([{ twitter: 'ada_x' }, { instagram: '' }]);
    expect(await button('Saved')).toBeDisabled();
  });

  test('calls no picture saved that is still on its way, and shows nobody one without "Save"', async () => {
    const choosePicture = async () => {
      await show('ada', <EditProfile />);
      await press('Edit Photo');
      await press('Choose from library');
      expect(await button('Save')).toBeDisabled();
    };
    await choosePicture();
    screen.unmount();
    await act(async () => mockEndUpload('https://example.com/photo.jpg'));
    await answered();
    expect(localServer.callsTo('accounts.updateOwnAccount')).toEqual([]);

    await choosePicture();
    await act(async () => mockEndUpload('https://example.com/photo.jpg'));
    await press('Save');
    await answered();
    expect(localServer.callsTo('accounts.updateOwnAccount')).toEqual([{ avi: 'https://example.com/photo.jpg' }]);
  });

  test('has the old bio in the field after a fresh start, and refuses a long one while it is typed', async () => {
    sample.account('ada').profile.bio = 'Out most Fridays.';
    await show('ada', <ChangeAccountBio />);
    expect(screen.getByLabelText('Bio')).toHaveDisplayValue('Out most Fridays.');
    await fill('Bio', 'x'.repeat(161));
    await screen.findByText("Bio's must be 160 characters or less.");
    expect(await button('Save')).toBeDisabled();
  });

  test('keeps a taken username in its field, and saves a free one in lower case', async () => {
    await show('ada', <ChangeAccountUsername />);
    await fill('Username', 'Ben');
    await press('Save');
    await screen.findByText('This username is already taken.');
    expect(screen.getByLabelText('Username')).toHaveDisplayValue('Ben');

    await fill('Username', 'Ada_O');
    await press('Save');
    await answered();
    expect(sample.account('ada').username).toBe('ada_o');
  });
});
