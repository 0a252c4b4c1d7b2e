import { type RouterInputs, trpc } from '../trpc';
import { type AccountWriteOptions, useAccountWrite } from './useAccountWrite';
import type { OwnAccount } from './useGetAccount';

export type OwnAccountPatch = RouterInputs['accounts']['updateOwnAccount'];

function withPatch(account: OwnAccount, patch: OwnAccountPatch): OwnAccount {
  const { profile } = account;
  return {
    ...account,
    firstName: patch.firstName ?? account.firstName,
    lastName: patch.lastName ?? account.lastName,
    username: patch.username ?? account.username,
    avi: patch.avi ?? account.avi,
    dateOfBirth: patch.dateOfBirth ?? account.dateOfBirth,
    profile: {
      bio: patch.bio ?? profile.bio,
      instagram: patch.instagram ?? profile.instagram,
      twitter: patch.twitter ?? profile.twitter,
      linkedIn: patch.linkedIn ?? profile.linkedIn,
    },
  };
}

/** Changes the fields of the own profile that the patch names. */
export const useUpdateOwnAccount = (options?: AccountWriteOptions<OwnAccountPatch>) =>
  useAccountWrite(trpc.accounts.updateOwnAccount.mutationOptions(), { apply: withPatch }, options);
