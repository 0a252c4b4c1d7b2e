import AsyncStorage from '@react-native-async-storage/async-storage';
import { fireEvent, screen } from '@testing-library/react-native';
import { answered, localServer, renderInApp, sample, signInAs, signInWithPin } from '../../../test/localServer';
import { ContactsModalWrapper } from './ContactsModalWrapper';

const FOLLOW = 'social.account.followAccount';
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));

const openSheet = () => renderInApp(<ContactsModalWrapper isOpen onClose={() => {}} />);

async function openAsAda() {
  signInAs('ada');
  openSheet();
  await screen.findByText('Found 4 Contacts on Vexo');
}

beforeEach(() => AsyncStorage.setItem('stand-in-contacts-granted', 'yes'));

it('follows exactly those whom it counts, and says so only when the server has agreed', async () => {
  await openAsAda();
  const undo = localServer.refuse(FOLLOW, 'Not now.');
  await press('Follow 2 Contacts');
  expect(await screen.findByText('Failed to follow account')).toBeVisible();
  await answered();
  expect(screen.queryByText('Followed all contacts!')).toBeNull();

  undo();
  await press('Follow 2 Contacts');
  await screen.findByText('Followed all contacts!');
  const accountId = ['dan', 'henry'].map((handle) => sample.account(handle)._id);
  expect(localServer.callsTo(FOLLOW)).toEqual([{ accountId }, { accountId }]);
  expect(screen.getByRole('button', { name: 'Private' })).toBeDisabled();
});

it('leaves out whom one blocks, and still follows the others', async () => {
  await openAsAda();
  await press('More actions for Dan Whitlock');
  await press('Block Dan Whitlock');
  await press('Block');
  await screen.findByText('Found 3 Contacts on Vexo');
  expect(screen.queryByText('Dan Whitlock')).toBeNull();
  await press('Follow 1 Contact');
  expect(await screen.findByText('Followed all contacts!')).toBeVisible();
});

it('searches names, without asking the server', async () => {
  await openAsAda();
  const field = screen.getByPlaceholderText('Search Contacts');
  fireEvent.changeText(field, 'CASTELL');
  await screen.findByText('Found 1 Contact on Vexo');
  fireEvent.changeText(field, 'example.com');
  await screen.findByText('No accounts match your search.');
  expect(localServer.callsTo('social.getAccountsFromContactImport')).toHaveLength(1);
});

it('invites by text message, by mail where there is no number, and not at all when the server refuses', async () => {
  await openAsAda();
  const undo = localServer.refuse('social.getSignupAttribution', 'Not now.');
  await press('Invite Sam Ridley');
  await screen.findByText('Failed to invite contact');
  expect(screen.queryByText(/join me/)).toBeNull();

  undo();
  await press('Invite Sam Ridley');
  await screen.findByText('Text message to +12125550107');
  expect(screen.getByText(/^Hey, join me on Vexo! http.*\/signup\?a=[0-9a-f]{24}$/)).toBeVisible();
  await press('Close');
  await press('Invite Iris Bloom');
  await screen.findByText('Mail to iris.bloom@example.com');
});

it('tells door staff that it has nothing for them, and doesn’t keep them waiting', async () => {
  signInWithPin();
  openSheet();
  expect(await screen.findByText('Something went wrong fetching your contacts.')).toBeVisible();
});
