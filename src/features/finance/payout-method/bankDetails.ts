import { z } from 'zod';
import { getBankIdentifiers, getCountryFromCurrency } from '@/domain/countries';
import { withPlainDigits } from '@/domain/text';
import type { BankTokenRequest } from '@/platform/payments/bankToken';

export type BankLabels = { account: string; routing?: string };

/** What the numbers of a bank account are called where this currency is at home. */
export function bankLabelsOf(currency?: string): BankLabels {
  const [account = 'Account Number', routing] = getBankIdentifiers(getCountryFromCurrency(currency)) ?? [];
  return { account, routing };
}

const required = (message: string) => z.string().trim().min(1, message);

export const AddBankAccountFormSchema = ({ routing }: BankLabels) =>
  z.object({
    accountName: required('Account name is required'),
    routingNumber: routing ? required('Routing number is required') : z.string(),
    accountNumber: required('Account number is required'),
  });

export type BankDetails = z.infer<ReturnType<typeof AddBankAccountFormSchema>>;

/** A number without the blanks and dashes that stand between its groups on paper. */
const readBankNumber = (text: string) => withPlainDigits(text).replace(/[\s-]/g, '').toUpperCase();

export function bankTokenRequest(details: BankDetails, currency = 'USD'): BankTokenRequest {
  const accountNumber = readBankNumber(details.accountNumber);
  // Many countries share the euro, and the provider refuses an IBAN under another one's name.
  const countryOfIban = currency === 'EUR' ? /^[A-Z]{2}/.exec(accountNumber)?.[0] : undefined;
  return {
    type: 'BankAccount',
    accountHolderType: 'Individual',
    accountHolderName: details.accountName,
    accountNumber,
    routingNumber: readBankNumber(details.routingNumber) || undefined,
    country: countryOfIban ?? getCountryFromCurrency(currency),
    currency,
  };
}
