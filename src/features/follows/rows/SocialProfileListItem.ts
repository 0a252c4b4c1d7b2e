import { AccountSocialProfileListItem, BlockedAccountSocialProfileListItem } from './AccountSocialProfileListItem';
import { BaseSocialProfileListItem } from './BaseSocialProfileListItem';
import { ContactProfileListItem } from './ContactProfileListItem';
import { GroupSocialProfileListItem } from './GroupSocialProfileListItem';

/** One row for each kind of profile, with the action that fits it. */
export const SocialProfileListItem = {
  Base: BaseSocialProfileListItem,
  Account: Object.assign(AccountSocialProfileListItem, { Blocked: BlockedAccountSocialProfileListItem }),
  Group: GroupSocialProfileListItem,
  Contact: ContactProfileListItem,
};
