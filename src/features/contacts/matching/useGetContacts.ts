import { useQuery } from '@tanstack/react-query';
import { readContacts } from '@/platform/device/contacts';
import { getRegion } from '@/platform/device/locale';
import { type CleanedContact, getName } from './addressBook';

const CONTACTS_AT_A_TIME = 200;

async function readAddressBook() {
  // The rules of phone numbers are large, and few people come this far. So they load here.
  const [{ cleanContact }, contacts] = await Promise.all([import('./cleanContact'), readContacts()]);
  const region = getRegion();
  const cleaned: CleanedContact[] = [];
  for (const contact of contacts) {
    cleaned.push({ name: getName(contact), ...cleanContact(contact, region) });
    // Reading thousands of numbers takes seconds, in which the screen must go on.
    if (cleaned.length % CONTACTS_AT_A_TIME === 0) await new Promise((resume) => setTimeout(resume));
  }
  return cleaned;
}

/** The phone's address book, which must be open to the app. */
export const useGetContacts = (enabled = true) =>
  useQuery({ queryKey: ['contacts'], queryFn: readAddressBook, retry: false, enabled });
