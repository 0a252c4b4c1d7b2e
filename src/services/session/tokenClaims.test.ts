/*
 * Checks that claims come back whole from the middle part of a token, and that text without
 * readable claims gives null.
 */
import { readTokenClaims } from './tokenClaims';

const token = (claims: string) => `e30.${Buffer.from(claims).toString('base64url')}.signature`;

test('reads claims in the alphabet of tokens and in UTF-8', () => {
  const claims = { id: 'a', payload: { operator: 'Zoë ÿÿÿ>>>???' } };
  // Makes sure that the sample really contains a character that needs replacing.
  expect(token(JSON.stringify(claims))).toMatch(/[-_]/);
  expect(readTokenClaims(token(JSON.stringify(claims)))).toEqual(claims);
});

test.each(['', 'no-dots', 'a.!!!.b', token('not JSON'), token('null'), token('7')])('has no claims for %p', (text) => {
  expect(readTokenClaims(text)).toBeNull();
});
