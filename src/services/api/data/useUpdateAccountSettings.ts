import { type RouterInputs, trpc } from '../trpc';
import { type AccountWriteOptions, useAccountWrite } from './useAccountWrite';
import type { OwnAccount } from './useGetAccount';

type AccountSettingsPatch = RouterInputs['accounts']['updateAccountSettings'];

/** What hides a person shows at once. What tells others more about them waits for the server's word. */
function withSettings(account: OwnAccount, patch: AccountSettingsPatch): OwnAccount {
  const held = account.profilePermissions;
  const { isPublicProfile, showGoingToEvents, showPhotosOfMe } = patch.profilePermissions ?? {};
  const whenOn = (given: boolean | undefined, value: boolean | undefined, otherwise: boolean) =>
    given === undefined ? otherwise : given && (value ?? otherwise);
  return {
    ...account,
    smsOptIn: patch.smsOptIn ?? account.smsOptIn,
    hideMeFromGuestLists: patch.hideMeFromGuestLists ?? account.hideMeFromGuestLists,
    selectedTopCategories: patch.selectedTopCategories ?? account.selectedTopCategories ?? [],
    profilePermissions: {
      isPublicProfile: isPublicProfile ?? held.isPublicProfile,
      showGoingToEvents: whenOn(showGoingToEvents, isPublicProfile, held.showGoingToEvents),
      showPhotosOfMe: whenOn(isPublicProfile, showPhotosOfMe, held.showPhotosOfMe),
    },
  };
}

/** Changes the own privacy switches and chosen categories. */
export const useUpdateAccountSettings = (options?: AccountWriteOptions<AccountSettingsPatch>) =>
  useAccountWrite(trpc.accounts.updateAccountSettings.mutationOptions(), { apply: withSettings }, options);
