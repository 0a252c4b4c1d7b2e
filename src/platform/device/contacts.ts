import { Contact, ContactField, getPermissionsAsync, requestPermissionsAsync } from 'expo-contacts';
import { Linking } from 'react-native';

export type ContactsPermission = { granted: boolean; canAskAgain: boolean };

/** Addresses as people typed them into their address book. */
export type DeviceContact = {
  name?: string | null;
  firstName?: string | null;
  lastName?: string | null;
  emails: string[];
  /** `countryCode` is a region such as "gb", where the address book tells it. */
  phoneNumbers: { number: string; countryCode?: string }[];
};

export const readContactsPermission = (): Promise<ContactsPermission> => getPermissionsAsync();
export const askForContactsPermission = (): Promise<ContactsPermission> => requestPermissionsAsync();
export const openContactsSettings = () => Linking.openSettings();

export async function readContacts(): Promise<DeviceContact[]> {
  const { FULL_NAME, GIVEN_NAME, FAMILY_NAME, EMAILS, PHONES } = ContactField;
  const contacts = await Contact.getAllDetails([FULL_NAME, GIVEN_NAME, FAMILY_NAME, EMAILS, PHONES]);
  return contacts.map(({ fullName, givenName, familyName, emails, phones }) => ({
    name: fullName,
    firstName: givenName,
    lastName: familyName,
    emails: emails?.flatMap(({ address }) => address || []) ?? [],
    phoneNumbers: phones?.flatMap(({ number }) => (number ? { number } : [])) ?? [],
  }));
}
