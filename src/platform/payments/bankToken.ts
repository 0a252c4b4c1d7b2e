import type { Token } from '@stripe/stripe-react-native';
import { randomUUID } from 'expo-crypto';
import { getBankIdentifiers } from '@/domain/countries';
import { STAND_IN_BANK_TOKEN } from '@/domain/money/payments';

/** Bank details, which are neither logged nor kept. */
export type BankTokenRequest = Omit<Token.CreateBankAccountTokenParams, 'country'> & { country?: string };

export type BankTokenResult = { token?: { id: string }; error?: { message: string } };

function hasRightCheckDigits(iban: string) {
  const digits = [...iban.slice(4), ...iban.slice(0, 4)].map((character) => Number.parseInt(character, 36)).join('');
  return [...digits].reduce((rest, digit) => (rest * 10 + Number(digit)) % 97, 0) === 1;
}

function faultOf({ accountNumber: number, country, routingNumber = '' }: BankTokenRequest) {
  if (!country) return 'The country of the bank account is missing.';
  // The form offers the organizers' countries, so any other one was read from an IBAN.
  if ((getBankIdentifiers(country)?.[0] ?? 'IBAN') === 'IBAN') {
    if (!/^[A-Z]{2}\d{2}[0-9A-Z]{11,30}$/.test(number) || !hasRightCheckDigits(number))
      return 'This IBAN is not valid.';
    return number.startsWith(country) ? undefined : 'This IBAN belongs to another country.';
  }
  if (country === 'US' && !/^\d{9}$/.test(routingNumber)) return 'The routing number must have 9 digits.';
  return /^\d{4,20}$/.test(number) ? undefined : 'The account number must have 4 to 20 digits.';
}

/** For browsers, and phones without a provider's key. Only the last four digits leave the device. */
export async function createStandInBankToken(request: BankTokenRequest): Promise<BankTokenResult> {
  const message = faultOf(request);
  if (message) return { error: { message } };
  return { token: { id: `${STAND_IN_BANK_TOKEN}${request.accountNumber.slice(-4)}_${randomUUID()}` } };
}
