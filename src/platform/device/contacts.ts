import { Contact, ContactField, getPermissionsAsync, requestPermissionsAsync } from 'expo-contacts';
import { Linking } from 'react-native';

export type ContactsPermission = { granted: boolean; canAskAgain: boolean };

/** Addresses as people typed them into their address book. */
export type DeviceContact = { emails: string[]; phoneNumbers: string[] };

export const readContactsPermission = (): Promise<ContactsPermission> => getPermissionsAsync();
export const askForContactsPermission = (): Promise<ContactsPermission> => requestPermissionsAsync();
export const openContactsSettings = () => Linking.openSettings();

export async function readContacts(): Promise<DeviceContact[]> {
  const contacts = await Contact.getAllDetails([ContactField.EMAILS, ContactField.PHONES]);
  return contacts.map(({ emails, phones }) => ({
    emails: emails?.flatMap(({ address }) => address || []) ?? [],
    phoneNumbers: phones?.flatMap(({ number }) => number || []) ?? [],
  }));
}
