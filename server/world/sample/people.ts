/*
 * Builds the accounts of the sample people, each paired with its handle and a line on what the
 * person is there to show. `person` lays a blank account, shared defaults and the person's own
 * facts over one another, and the later layer wins. The account id comes from the handle, so
 * `findPerson` reaches a person even when the username is missing or has been changed. The
 * password hash is made apart from them, on first demand, and kept in the module.
 */
import { DEFAULT_ACCOUNT_AVI } from '@/domain';
import { blankAccount } from '../accounts/accounts';
import type { Account } from '../accounts/records';
import { hashPassword } from '../accounts/signIn';
import type { World } from '../world';
import { accountIdOf } from './ids';
import { face } from './pictures';

/** What each sample person signs in with on the login page. */
export const SAMPLE_PASSWORD = 'let me in';

/**
 * `bio` is the short way to write a profile that holds nothing else. Whoever has links as well
 * passes a whole `profile`.
 */
type Facts = Pick<Account, 'firstName' | 'lastName'> & Partial<Account> & { about: string; bio?: string };

/**
 * `about` and `bio` are taken out first, so that neither lands as a field of the account. A
 * `profile` among the facts replaces the default one whole, so a `bio` given beside it would be
 * lost.
 */
const person = (handle: string, { about, bio = '', ...facts }: Facts) => {
  // The order of the layers matters. Facts come last, and a key set to undefined there still
  // overrides: that is how Nina ends up without username and email, and Dan without a date of
  // birth, though the defaults give both.
  const account: Account = {
    ...blankAccount(accountIdOf(handle)),
    username: handle,
    email: `${handle}@example.com`,
    avi: face(handle),
    confirmed: true,
    createdAt: '2024-03-08T18:20:00.000Z',
    dateOfBirth: '1994-08-17T00:00:00.000Z',
    profile: { bio },
    ...facts,
  };
  // The handle goes along separately because `username` can't stand in for it: Nina's is
  // undefined.
  return { handle, about, account };
};

/** By the handle of a sample person, or by anybody's username. */
export const findPerson = (world: World, handle: string) =>
  world.accounts.get(accountIdOf(handle)) ?? [...world.accounts.values()].find(({ username }) => username === handle);

/** The people whom `npm start` offers to sign in as. */
export const samplePeople = [
  person('ada', {
    firstName: 'Ada',
    lastName: 'Okafor',
    about: 'goes out a lot: has tickets, friends, a waitlist offer',
    phone: '+12125550141',
    smsOptIn: true,
    profile: { bio: 'Front left, near the speakers.', instagram: 'adaokafor', twitter: 'ada_okafor' },
  }),
  person('ben', {
    firstName: 'Ben',
    lastName: '',
    about: 'is new here: no tickets yet, one request that waits',
    phone: '+12125550142',
    avi: DEFAULT_ACCOUNT_AVI,
    smsOptIn: true,
    dateOfBirth: '1990-05-05T00:00:00.000Z',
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
    dateOfBirth: undefined,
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
  person('vera', {
    firstName: 'Vera',
    lastName: 'Castell',
    about: 'is verified and known all over town',
    vexoVerified: true,
    profile: {
      bio: 'I write about rooftops and stay until the chairs go up.',
      instagram: 'veracastell',
      twitter: 'vera_castell',
      linkedIn: 'https://www.linkedin.com/in/vera-castell',
    },
  }),
  person('petra', {
    firstName: 'Petra',
    lastName: 'Nowak',
    about: 'keeps her profile private',
    phone: '+447911123456',
    bio: 'Here for the last song.',
    profilePermissions: { isPublicProfile: false, showGoingToEvents: true, showPhotosOfMe: true },
  }),
  person('henry', {
    firstName: 'Henry',
    lastName: 'Ashworth',
    about: 'shows his profile, but not his events',
    phone: '+447912654321',
    bio: 'London by day, anywhere by night.',
    profilePermissions: { isPublicProfile: true, showGoingToEvents: false, showPhotosOfMe: true },
  }),
  person('xenia', { firstName: 'Xenia', lastName: 'Pappas', about: 'has blocked Ada' }),
  person('yusuf', { firstName: 'Yusuf', lastName: 'Demir', about: 'follows Ada, who follows back' }),
  person('walt', { firstName: 'Walt', lastName: 'Jennings', about: 'stands at the doors of Harbour Nights' }),
  person('jules', { firstName: 'Jules', lastName: 'Carver', about: 'hosts two events and decides their requests' }),
  person('lola', { firstName: 'Lola', lastName: 'Ferreira', about: 'may see guests and PINs, and change nothing' }),
  person('mona', { firstName: 'Mona', lastName: 'Sadeghi', about: 'is an admin of six organizations' }),
  person('nina', {
    firstName: 'Nina',
    lastName: 'Alvarez',
    about: 'has a phone number and nothing else yet',
    phone: '+12125550146',
    username: undefined,
    email: undefined,
    dateOfBirth: undefined,
    avi: DEFAULT_ACCOUNT_AVI,
  }),
  person('mick', { firstName: 'Mick', lastName: 'Donovan', about: 'has no phone number, and a ticket on its way' }),
];

/**
 * Unset until the first call, then kept for as long as the module stays loaded.
 */
let hash: string | undefined;

/** One hash for all of them: it takes a noticeable time to make. */
export function hashedSamplePassword() {
  // Later calls find the string here and skip the hashing, so everybody shares one and the same
  // hash.
  hash ??= hashPassword(SAMPLE_PASSWORD);
  return hash;
}
