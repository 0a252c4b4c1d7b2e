import { withPlainDigits } from '../text';

export const UNCLEAR_AMOUNT = 'Enter the amount as a number, such as 1250 or 12.50.';

const PLAIN = /^-?(?:\d+[.,]?\d{0,2}|[.,]\d{1,2})$/;
/** Thousands stand apart by one sign throughout, and the cents behind another. */
const WITH_THOUSANDS = /^-?\d{1,3}([ '.,])\d{3}(?:\1\d{3})*(?:(?!\1)[.,]\d{0,2})?$/;
const MAYBE_THOUSAND = /^-?\d+[.,]\d{3}$/;

/** Arabic has signs of its own for the cents and between thousands, too. */
const withPlainSigns = (text: string) =>
  withPlainDigits(text).trim().replace(/\s/g, ' ').replace(/[’٬]/g, "'").replace(/٫/g, '.');

/**
 * The number in a typed amount, if it is clear: "12,50", ".5", "1.234,56" and "1 000" are, wherever somebody lives. With
 * three digits behind its only sign "1,250" may be meant as a thousand, or have a digit too many.
 */
export function readAmount(text: string): number | undefined {
  const typed = withPlainSigns(text);
  if (PLAIN.test(typed)) return Number(typed.replace(',', '.'));
  if (!WITH_THOUSANDS.test(typed) || MAYBE_THOUSAND.test(typed)) return undefined;
  const [, whole, cents] = /^(.*?)(?:[.,](\d{0,2}))?$/.exec(typed) ?? [];
  return Number(`${whole.replace(/[^\d-]/g, '')}.${cents ?? ''}`);
}

/** The digits of a count. Keys that don't belong to it are passed over, and so is what stands behind a decimal sign. */
export function readWholeNumber(text: string): number | undefined {
  const digits = withPlainSigns(text)
    .replace(/[.,]\d{0,2}$/, '')
    .replace(/\D/g, '');
  return digits ? Number(digits) : undefined;
}
