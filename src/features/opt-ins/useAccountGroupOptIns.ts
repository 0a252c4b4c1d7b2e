import { useQuery } from '@tanstack/react-query';
import {
  EVENT_MESSAGING_AGREEMENT_STRING,
  VEXO_EVENT_MESSAGING_AGREEMENT_STRING,
  VEXO_MESSAGING_AGREEMENT_STRING,
} from '@/domain/accounts/consentTexts';
import { useGetAccount } from '@/services/api/data/useGetAccount';
import { type RouterInputs, trpc } from '@/services/api/trpc';
import { useSession } from '@/services/session/SessionContext';
import { useChangeOptIns } from './data/useChangeOptIns';
import { SmsOptInOptions } from './optInRecords';

/** The screen that asks. */
export type OptInLocation =
  | 'event-page'
  | 'group-profile'
  | 'account-profile'
  | 'receipt-page'
  | 'waitlist-management'
  | 'account-group-settings'
  | 'account-settings';

/**
 * What the signed-in account answered to texts from the platform and from one organization, or without `groupId` from
 * all of them, and how to change it.
 */
export function useAccountGroupOptIns({ groupId, location }: { groupId?: string; location: OptInLocation }) {
  const groupRead = useGetAccountOptIns({ groupID: groupId, fields: ['optIns', 'group', 'account'] });
  const accountRead = useGetAccountOptIns({ fields: ['optIns'] });
  const { isAccountSession } = useSession();
  const ownAccount = useGetAccount({ enabled: isAccountSession });

  const allGroupOptIns = groupRead.data?.data.filter((record) => record.optInType === 'group-sms');
  const groupOptIns = groupId ? allGroupOptIns?.at(0) : undefined;
  const vexoOptIns = accountRead.data?.data.find((record) => record.optInType === 'vexo-sms');
  const isLoadingGroupOptIn = !groupId || groupRead.isPending;
  const isLoading = isLoadingGroupOptIn || accountRead.isPending || ownAccount.isPending;
  const isKnown = !isLoading && !!groupRead.data && !!accountRead.data;

  const accountChoice = vexoOptIns?.optIns.marketing?.smsOptIn;
  const isAccountOff = accountChoice === SmsOptInOptions.NoApplication;
  const isAccountBlocked = accountChoice === SmsOptInOptions.NoSubaccount;
  const isGroupOff = !groupOptIns || groupOptIns.optIns.smsOptIn === SmsOptInOptions.NoApplication;
  const isAboutPerson = location === 'account-profile';

  /** What one agrees to by turning texts on. */
  const checkoutAgreementString = (groupName: string) => {
    if (isAboutPerson || !accountRead.isSuccess) return VEXO_MESSAGING_AGREEMENT_STRING;
    if (isAccountOff) return VEXO_EVENT_MESSAGING_AGREEMENT_STRING(groupName);
    return isGroupOff ? EVENT_MESSAGING_AGREEMENT_STRING(groupName) : VEXO_MESSAGING_AGREEMENT_STRING;
  };

  return {
    isKnown,
    groupOptIns,
    vexoOptIns,
    allGroupOptIns,
    /** True also while there is nothing to ask: without an account, or without `groupId`. */
    isLoading,
    isLoadingGroupOptIn,
    isErrorGettingGroupOptIn: !!groupId && groupRead.isLoadingError,
    isLoadingGroupsOptIn: groupRead.isPending,
    isErrorGettingGroupsOptIn: groupRead.isLoadingError,
    isLoadingAccountOptIns: accountRead.isPending,
    isErrorGettingAccountOptIns: accountRead.isLoadingError,
    refetchGroupOptIns: groupRead.refetch,
    /** Whether there is something to turn on. Who may have answered already isn't asked again, nor who has no number. */
    displaySMSOptIn:
      isKnown &&
      !!ownAccount.data?.account.phone &&
      !isAccountBlocked &&
      (isAccountOff || (isGroupOff && !isAboutPerson)),
    /** Whether the organization's own texts are there to turn on. */
    isGroupOff: isKnown && isGroupOff,
    checkoutAgreementString,
    ...useChangeOptIns(),
  };
}

function useGetAccountOptIns(input: RouterInputs['optIns']['getAccountOptIns']) {
  const { isAccountSession } = useSession();
  return useQuery(trpc.optIns.getAccountOptIns.queryOptions(input, { enabled: isAccountSession }));
}
