/*
 * Checks how typed bank numbers pass through bankTokenRequest and on to a token. The rows cover
 * grouped and lower-case input, non-Latin digits, the country taken from an IBAN for euros only,
 * and numbers that must be refused.
 */
import { createStandInBankToken } from '@/platform/payments/bankToken';
import { bankTokenRequest } from './bankDetails';

test.each([
  ['EUR', 'de89 3704 0044 0532 0130 00', '', 'DE', '3000'],
  ['EUR', 'FR1420041010050500013M02606', '', 'FR', '2606'],
  ['EUR', 'DE89370400440532013001', '', 'DE', undefined],
  ['EUR', '0112345678', '', 'ES', undefined],
  ['GBP', 'DE89370400440532013000', '', 'GB', undefined],
  ['USD', '0001 2345 6789', '110-000-000 ', 'US', '6789'],
  ['USD', '٠٠٠١٢٣٤٥٦٧٨٩', '110000000', 'US', '6789'],
  ['USD', '000123456789', '1100', 'US', undefined],
])('in %s, %s %s goes out as an account in %s', async (currency, accountNumber, routingNumber, country, last4) => {
  const request = bankTokenRequest({ accountName: 'Olivia Brandt', accountNumber, routingNumber }, currency);
  expect(request).toMatchObject({ country, currency, routingNumber: routingNumber.replace(/\D/g, '') || undefined });
  const { token, error } = await createStandInBankToken(request);
  // The third part of the token id is compared with the last four digits; undefined means no token
  // and an error.
  expect(token?.id.split('_')[2]).toBe(last4);
  expect(!error).toBe(!!last4);
});
