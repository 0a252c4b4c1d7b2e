import { readPhoneNumber } from '@/domain/phone';
import type { DeviceContact } from '@/platform/device/contacts';

/** Addresses as the server knows them: every number is in E.164 form. */
export type CleanedContactInfo = { emails: string[]; phoneNumbers: string[] };

/** A number that names no country, and whose entry names none, is one of `region`. What is no number is left out. */
export const cleanContact = ({ emails, phoneNumbers }: DeviceContact, region?: string): CleanedContactInfo => ({
  emails: emails.filter(Boolean),
  phoneNumbers: phoneNumbers.flatMap(({ number, countryCode }) => readPhoneNumber(number, countryCode || region) ?? []),
});
