import { definedFields, safeCleanSocialMediaHandle } from '@/domain';
import { demandOwnUpload } from '../pictures/uploads';
import { Refusal } from '../refusal';
import type { World } from '../world';
import type { Account, ProfilePermissions } from './records';

type AccountPatch = Partial<
  Pick<Account, 'firstName' | 'lastName' | 'username' | 'avi' | 'dateOfBirth'> & Account['profile']
>;

type SettingsPatch = Partial<Pick<Account, 'smsOptIn' | 'hideMeFromGuestLists' | 'selectedTopCategories'>> & {
  profilePermissions?: Partial<ProfilePermissions>;
};

/** A person's own record, without what only the server needs. */
export const ownAccount = ({ passwordHash, invitedFrom, ...account }: Account) => ({
  ...account,
  invitedInformation: invitedFrom ? { invitedFrom } : undefined,
});

/** Whether nobody else has this name, in any letter case. */
export const isUsernameAvailable = (world: World, account: Account, username: string) =>
  ![...world.accounts.values()].some(
    (other) => other._id !== account._id && other.username?.toLowerCase() === username.toLowerCase(),
  );

export function updateOwnAccount(world: World, account: Account, patch: AccountPatch) {
  const { bio, instagram, twitter, linkedIn, ...fields } = patch;
  if (fields.username && !isUsernameAvailable(world, account, fields.username)) {
    throw new Refusal('CONFLICT', 'This username is already taken.');
  }
  if (fields.avi !== undefined && fields.avi !== account.avi) demandOwnUpload(world, account._id, fields.avi);

  Object.assign(account, definedFields(fields));
  account.profile = {
    ...account.profile,
    ...definedFields({
      bio,
      instagram: instagram && safeCleanSocialMediaHandle(instagram, 'instagram'),
      twitter: twitter && safeCleanSocialMediaHandle(twitter, 'twitter'),
      linkedIn: linkedIn && safeCleanSocialMediaHandle(linkedIn, 'linkedIn'),
    }),
  };
}

export function updateAccountSettings(world: World, account: Account, patch: SettingsPatch) {
  const { profilePermissions = {}, ...fields } = patch;
  const tags = [...world.categories.values()].map(({ internalTag }) => internalTag);
  if (fields.selectedTopCategories?.some((tag) => !tags.includes(tag))) {
    throw new Refusal('BAD_REQUEST', 'One of these categories no longer exists.');
  }

  Object.assign(account, definedFields(fields));
  account.profilePermissions = { ...account.profilePermissions, ...definedFields(profilePermissions) };
}
