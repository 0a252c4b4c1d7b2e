import AsyncStorage from '@react-native-async-storage/async-storage';
import { alert } from '../views/alert.web';
import type { ContactsPermission, DeviceContact } from './contacts';

const GRANTED_KEY = 'stand-in-contacts-granted';

/** A browser has no address book. This one holds people of the local server's world, and one stranger. */
const addressBook: DeviceContact[] = [
  { emails: [], phoneNumbers: ['+1 (212) 555-0143'] },
  { emails: ['Dan@example.com'], phoneNumbers: ['+1 212 555 0144'] },
  { emails: ['maya-lindqvist@example.com'], phoneNumbers: [] },
  { emails: ['leo-castellanos@example.com'], phoneNumbers: [] },
  { emails: ['stranger@example.com'], phoneNumbers: ['911'] },
];

export const readContactsPermission = async (): Promise<ContactsPermission> => ({
  granted: !!(await AsyncStorage.getItem(GRANTED_KEY)),
  canAskAgain: true,
});

export async function askForContactsPermission(): Promise<ContactsPermission> {
  const granted = await new Promise<boolean>((answer) =>
    alert(
      'Use sample contacts?',
      'A browser has no address book, so a few sample contacts stand in for yours.',
      [
        { text: "Don't Allow", style: 'cancel', onPress: () => answer(false) },
        { text: 'Allow', onPress: () => answer(true) },
      ],
      { onDismiss: () => answer(false) },
    ),
  );
  if (granted) await AsyncStorage.setItem(GRANTED_KEY, 'yes');
  return { granted, canAskAgain: true };
}

/** It can always ask again, so nobody is sent to the settings. */
export const openContactsSettings = async () => {};

export const readContacts = async () => addressBook;
