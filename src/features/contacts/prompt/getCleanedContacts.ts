import { formatPhoneNumber_Legacy, isValidPhoneNumber_Legacy } from '@/domain/phone';
import type { DeviceContact } from '@/platform/device/contacts';

/** All addresses of an address book, as the server knows them. A number without a country code is one of `region`. */
export const getCleanedContacts = (contacts: DeviceContact[], region = 'us') => ({
  emails: contacts.flatMap(({ emails }) => emails),
  phoneNumbers: contacts
    .flatMap(({ phoneNumbers }) => phoneNumbers)
    .filter((number) => isValidPhoneNumber_Legacy(number, region))
    .map((number) => formatPhoneNumber_Legacy(number, 'e164', region)),
});
