export type DecimalSign = '.' | ',';

const MAX_LENGTH = 9;
const AMOUNT = /^(-?\d+(\.\d{0,2})?)?$/;

const groupSignOf = (decimalSign: DecimalSign) => (decimalSign === '.' ? ',' : '.');

/** Writes an amount as JavaScript writes numbers. */
const toPlain = (text: string, decimalSign: DecimalSign) =>
  text.replaceAll(groupSignOf(decimalSign), '').replace(decimalSign, '.');

function fromPlain(plain: string, decimalSign: DecimalSign) {
  const [whole, ...decimals] = plain.split('.');
  return [whole.replace(/\B(?=(\d{3})+$)/g, groupSignOf(decimalSign)), ...decimals].join(decimalSign);
}

export const writeAmount = (amount: number, decimalSign: DecimalSign) =>
  amount === 0 ? '' : fromPlain(String(amount), decimalSign);

export const readAmount = (text: string, decimalSign: DecimalSign) => Number(toPlain(text, decimalSign));

/** What the field shows after an edit; undefined for an edit that it refuses. */
export function editAmount(shown: string, typed: string, decimalSign: DecimalSign) {
  const plain = toPlain(typed, decimalSign);
  // A whole balance can be longer than what may be typed, and must still let itself be shortened.
  const isTooLong = typed.length > Math.max(MAX_LENGTH, shown.length);
  return AMOUNT.test(plain) && !isTooLong ? fromPlain(plain, decimalSign) : undefined;
}
