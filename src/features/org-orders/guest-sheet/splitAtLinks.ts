const LINK = /(https?:\/\/\S*)/;
/** A "%" that begins no escape, and each character that an address may not hold. */
const TO_ENCODE = /%(?![a-zA-Z0-9]{2})|[^%a-zA-Z0-9!#$&'()*+,\-./:;=?@_~]/gu;
const LONE_SURROGATE = /^[\uD800-\uDFFF]$/;

const encode = (character: string) => encodeURIComponent(LONE_SURROGATE.test(character) ? '\uFFFD' : character);

/** A text in pieces. What is a web address is written as a browser would send it. */
export const splitAtLinks = (text: string) =>
  text
    .split(LINK)
    .map((piece, index) =>
      index % 2 ? { isLink: true, text: piece.replace(TO_ENCODE, encode) } : { isLink: false, text: piece },
    )
    .filter((piece) => piece.text);
