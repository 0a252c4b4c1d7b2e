/** Six digits stay below the number that stands for "unlimited". */
export const WHOLE_NUMBER_FIELD = { keyboardType: 'number-pad', returnKeyType: 'done', maxLength: 6 } as const;

/** A keyboard with letters, or a pasted text, may bring more than digits. */
export function readWholeNumber(text: string) {
  const digits = text.replace(/\D/g, '');
  return digits ? Number(digits) : undefined;
}
