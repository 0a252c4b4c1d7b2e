import type { Id } from '../ids';
import type { Instant } from '../instants';

/** Who has sent whom a link to the sign-up. Its id is the link's "a". */
export type SignupAttribution = { _id: Id; inviterId: Id; contact: string; source: string; createdAt: Instant };

export const profileTables = () => ({
  /** How often others have opened a person's profile. */
  profileViews: new Map<Id, number>(),
  signupAttributions: [] as SignupAttribution[],
});
