export const UNCLEAR_AMOUNT = 'Enter the amount as a number, such as 1250 or 12.50.';

/**
 * The number in a typed amount, if it is clear: some keypads have only a comma for the cents, but with three digits
 * behind it "1,250" may be meant as a thousand.
 */
export function readAmount(text: string) {
  const plain = text.replace(/\s/g, '').replace(',', '.');
  return /^-?(\d+\.?\d{0,2}|\.\d{1,2})$/.test(plain) ? Number(plain) : undefined;
}
