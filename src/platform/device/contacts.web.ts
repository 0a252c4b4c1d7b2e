import AsyncStorage from '@react-native-async-storage/async-storage';
import { alert } from '../dialogs/alert.web';
import type { ContactsPermission, DeviceContact } from './contacts';

/** "denied" is the refusal after which a phone no longer asks; any other text is a yes. */
const PERMISSION_KEY = 'stand-in-contacts-granted';
/** A list of contacts, as JSON, that takes the place of the sample ones. */
const BOOK_KEY = 'stand-in-address-book';

/** A browser has no address book. The first four of this one are people of the local server's world. */
const sampleBook: DeviceContact[] = [
  { name: 'Vera Castell', emails: ['VERA@EXAMPLE.COM'], phoneNumbers: [] },
  { name: 'Petra Nowak', emails: [], phoneNumbers: [{ number: '07911 123456', countryCode: 'gb' }] },
  { name: 'Henry Ashworth', emails: [], phoneNumbers: [{ number: '+44 7912 654321' }] },
  { name: 'Dan Whitlock', emails: [], phoneNumbers: [{ number: '(212) 555-0144', countryCode: 'us' }] },
  { name: 'Sam Ridley', emails: ['sam.ridley@example.com'], phoneNumbers: [{ number: '+1 212 555 0107' }] },
  { firstName: 'Iris', lastName: 'Bloom', emails: ['iris.bloom@example.com'], phoneNumbers: [] },
  { name: 'Mum', emails: ['home@example.com'], phoneNumbers: [] },
  { name: 'Dad', emails: ['home@example.com'], phoneNumbers: [] },
  { name: 'Pizza place', emails: [], phoneNumbers: [] },
];

export async function readContactsPermission(): Promise<ContactsPermission> {
  const answer = await AsyncStorage.getItem(PERMISSION_KEY);
  return { granted: !!answer && answer !== 'denied', canAskAgain: answer !== 'denied' };
}

const choose = (title: string, message: string, [no, yes]: string[]) =>
  new Promise<boolean | undefined>((answer) =>
    alert(
      title,
      message,
      [
        { text: no, style: 'cancel', onPress: () => answer(false) },
        { text: yes, onPress: () => answer(true) },
      ],
      { onDismiss: () => answer(undefined) },
    ),
  );

export async function askForContactsPermission(): Promise<ContactsPermission> {
  const { granted, canAskAgain } = await readContactsPermission();
  if (granted || !canAskAgain) return { granted, canAskAgain };
  const message = 'A browser has no address book, so a few sample contacts stand in for yours.';
  const isAllowed = await choose('Use sample contacts?', message, ["Don't Allow", 'Allow']);
  if (isAllowed !== undefined) await AsyncStorage.setItem(PERMISSION_KEY, isAllowed ? 'yes' : 'denied');
  return readContactsPermission();
}

export async function openContactsSettings() {
  const isAllowed = await choose('Settings', 'Let Vexo read the sample contacts?', ['Cancel', 'Allow']);
  if (isAllowed) await AsyncStorage.setItem(PERMISSION_KEY, 'yes');
}

export async function readContacts(): Promise<DeviceContact[]> {
  const book = await AsyncStorage.getItem(BOOK_KEY);
  return book ? JSON.parse(book) : sampleBook;
}
