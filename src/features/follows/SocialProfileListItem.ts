import { AccountSocialProfileListItem, BlockedAccountSocialProfileListItem } from './rows/AccountSocialProfileListItem';
import { BaseSocialProfileListItem } from './rows/BaseSocialProfileListItem';
import { ContactProfileListItem } from './rows/ContactProfileListItem';
import { GroupSocialProfileListItem } from './rows/GroupSocialProfileListItem';

/** One row for each kind of profile, with the action that fits it. */
export const SocialProfileListItem = {
  Base: BaseSocialProfileListItem,
  Account: Object.assign(AccountSocialProfileListItem, { Blocked: BlockedAccountSocialProfileListItem }),
  Group: GroupSocialProfileListItem,
  Contact: ContactProfileListItem,
};
