import type { Id } from '../ids';
import type { Instant } from '../instants';

/** Who has sent whom a link to the sign-up. Its id is the link's "a". */
type SignupAttribution = {
  _id: Id;
  inviterId: Id;
  contact: string;
  source: string;
  createdAt: Instant;
  /** The account that was opened through the link. */
  invitedId?: Id;
};

export const profileTables = () => ({
  /** How often others have opened a person's profile. */
  profileViews: new Map<Id, number>(),
  signupAttributions: [] as SignupAttribution[],
});
