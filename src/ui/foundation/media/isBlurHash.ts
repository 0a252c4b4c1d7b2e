const DIGITS = '0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz#$%*+,-.:;=?@[]^_{|}~';

/** Some hashes come from links, and the decoder throws when one is not as long as its first digit says. */
export function isBlurHash(text: string) {
  const size = DIGITS.indexOf(text[0]);
  return size >= 0 && text.length === 4 + 2 * (Math.floor(size / 9) + 1) * ((size % 9) + 1);
}
