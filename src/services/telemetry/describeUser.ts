/*
 * Turns a session and, once loaded, its account into plain data for the crash reporter: a user,
 * tags and optional details. It calls no reporter itself, which leaves sending to the caller. A
 * PIN session returns early, and an account is described by its id alone until its data is there.
 */
import { DAY_MS } from '@/domain/units';
import type { SessionAuth } from '../session/authStorage';

export type ReportedAccount = {
  email?: string | null;
  username?: string | null;
  phone?: string | null;
  confirmed?: boolean | null;
  createdAt?: string | Date | null;
};

/** What a crash report says of the person who was signed in. Door staff are known by the id of their PIN only. */
export function describeUser(auth: SessionAuth, account?: ReportedAccount | null) {
  if (auth.type === 'pin') {
    return {
      user: { id: `pin-${auth.pinId}`, segment: 'ticket-scanner' },
      tags: { 'session.type': 'ticket-scanner', 'session.pin': auth.pinId },
    };
  }

  const id = auth.userId;
  const tags = { 'user.id': id, 'session.type': 'account' };
  if (!account) return { user: { id, segment: 'account' }, tags };

  // An empty name becomes 'none' too, which `??` would let through.
  const username = account.username || 'none';
  const isVerified = !!account.confirmed;
  // Only the presence of a phone number is passed on, not the number.
  const hasPhone = !!account.phone;
  // Whole days, rounded down: 2.9 days give 2. Without a date the age is 0, the same as for an
  // account made today.
  const accountAgeDays = account.createdAt ? Math.floor((Date.now() - +new Date(account.createdAt)) / DAY_MS) : 0;
  return {
    user: { id, email: account.email ?? undefined, username, segment: `account-verified:${isVerified}` },
    tags: {
      ...tags,
      'user.email': account.email ?? undefined,
      'user.username': username,
      'user.verified': String(isVerified),
      'user.has_phone': String(hasPhone),
      'user.account_age_days': accountAgeDays,
    },
    details: { accountAgeDays, hasPhone, isVerified },
  };
}
