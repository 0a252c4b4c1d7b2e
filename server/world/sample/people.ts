import { DEFAULT_ACCOUNT_AVI } from '@/domain';
import type { Account } from '../accounts/records';
import { hashPassword } from '../accounts/signIn';
import { sampleId } from './ids';
import { face } from './pictures';

/** What each sample person signs in with on the login page. */
export const SAMPLE_PASSWORD = 'let me in';

type Person = Pick<Account, 'firstName' | 'lastName' | 'bio'> & Partial<Account> & { about: string };

const person = (username: string, { about, ...account }: Person) => ({
  about,
  _id: sampleId('account', username),
  username,
  email: `${username}@example.com`,
  phone: '',
  avi: face(username),
  confirmed: true,
  vexoVerified: false,
  createdAt: '2024-03-08T18:20:00.000Z',
  ...account,
});

/** The people whom `npm start` offers to sign in as. */
export const samplePeople = [
  person('ada', {
    firstName: 'Ada',
    lastName: 'Okafor',
    about: 'goes out a lot: has tickets, friends, a waitlist offer',
    phone: '+12125550141',
    bio: 'Front left, near the speakers.',
  }),
  person('ben', {
    firstName: 'Ben',
    lastName: '',
    about: 'is new here: no tickets yet, one request that waits',
    phone: '+12125550142',
    avi: DEFAULT_ACCOUNT_AVI,
    bio: '',
    createdAt: '2025-11-02T09:00:00.000Z',
  }),
  person('cleo', {
    firstName: 'Cleo',
    lastName: 'Marchetti',
    about: 'sends, returns and shares tickets',
    phone: '+12125550143',
    bio: 'Always has a spare ticket.',
  }),
  person('dan', {
    firstName: 'Dan',
    lastName: 'Whitlock',
    about: 'has been everywhere: 42 orders over two years',
    phone: '+12125550144',
    bio: 'If there is a list, I am on it.',
  }),
  person('olivia', {
    firstName: 'Olivia',
    lastName: 'Brandt',
    about: 'owns the organization Harbour Nights',
    phone: '+12125550145',
    bio: 'I run Harbour Nights. Bring a friend, leave with three.',
    vexoVerified: true,
  }),
];

let hash: string | undefined;

/** One hash for all of them: it takes a noticeable time to make. */
export function hashedSamplePassword() {
  hash ??= hashPassword(SAMPLE_PASSWORD);
  return hash;
}
