import { readTokenClaims } from '@/services/session/tokenClaims';

/** The session token in a sign-in link, which holds it as it is or in base64. */
export function readLinkToken(parameter = '') {
  if (parameter.includes('.')) return parameter;
  try {
    return atob(parameter);
  } catch {
    return '';
  }
}

/** Whose session a token opens. Nothing when it is no token of an account. */
export function parseSessionFromToken(token: string) {
  const { id, type = 'account', payload } = readTokenClaims(token) ?? {};
  return id && payload && type === 'account' ? { userId: id, operator: payload.operator } : undefined;
}

/** Neither the token nor the parser's error, which quotes it, may reach the console. */
export function logInvalidToken(token: string) {
  if (token && !readTokenClaims(token)) console.error('Failed to decode token:', 'its claims are unreadable');
  console.error('Invalid token received');
}
