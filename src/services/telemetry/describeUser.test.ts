/*
 * Compares the complete description of door staff, of an account without its data, and of an
 * account with full or empty data.
 */
import { describeUser } from './describeUser';

const account = { type: 'account', userId: 'u1', token: 'secret' } as const;

test('door staff are known by the id of their PIN', () => {
  // The PIN and the token are in the input so that the exact comparison fails if either one shows
  // up in the result.
  const auth = { type: 'pin', pinId: 'p1', pin: 'DOOR01', groupId: 'g', eventId: 'e', token: 'secret' } as const;
  expect(describeUser(auth)).toEqual({
    user: { id: 'pin-p1', segment: 'ticket-scanner' },
    tags: { 'session.type': 'ticket-scanner', 'session.pin': 'p1' },
  });
});

test('an account is described as far as it is known', () => {
  expect(describeUser(account)).toEqual({
    user: { id: 'u1', segment: 'account' },
    tags: { 'user.id': 'u1', 'session.type': 'account' },
  });

  // An age of 2.9 days must come out as 2, since started days don't count.
  const createdAt = new Date(Date.now() - 2.9 * 86_400_000).toISOString();
  const known = describeUser(account, {
    email: 'a@b.c',
    username: '',
    phone: '+12125550100',
    confirmed: true,
    createdAt,
  });
  expect(known.user).toEqual({ id: 'u1', email: 'a@b.c', username: 'none', segment: 'account-verified:true' });
  expect(known.tags).toMatchObject({ 'user.username': 'none', 'user.has_phone': 'true', 'user.account_age_days': 2 });
  expect(known.details).toEqual({ accountAgeDays: 2, hasPhone: true, isVerified: true });
  // An empty object counts as a loaded account and yields details with defaults, while a missing
  // account yields none.
  expect(describeUser(account, {}).details).toEqual({ accountAgeDays: 0, hasPhone: false, isVerified: false });
});
