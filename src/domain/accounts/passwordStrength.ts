export const MIN_PASSWORD_LENGTH = 8;
/** A password of this length is strong without digits and signs. */
const PASSPHRASE_LENGTH = 20;

type Rule = { must: string; holds: (password: string) => boolean };

const required: Rule[] = [
  {
    must: `be at least ${MIN_PASSWORD_LENGTH} characters long`,
    holds: (password) => password.length >= MIN_PASSWORD_LENGTH,
  },
  { must: 'not repeat a character three times in a row', holds: (password) => !/(.)\1\1/s.test(password) },
];

const variety: Rule[] = [
  { must: 'contain a lowercase letter', holds: (password) => /\p{Ll}/u.test(password) },
  { must: 'contain an uppercase letter', holds: (password) => /\p{Lu}/u.test(password) },
  { must: 'contain a number', holds: (password) => /\d/.test(password) },
  { must: 'contain a special character', holds: (password) => /[^\p{L}\d]/u.test(password) },
];

/** `missing` completes the sentence "Your password must …". */
export function testPasswordStrength(password: string) {
  const rules = password.length >= PASSPHRASE_LENGTH ? required : [...required, ...variety];
  const missing = rules.filter(({ holds }) => !holds(password)).map(({ must }) => must);
  return { isStrong: missing.length === 0, missing };
}
