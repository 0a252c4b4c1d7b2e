import { useQuery } from '@tanstack/react-query';
import {
  EVENT_MESSAGING_AGREEMENT_STRING,
  VEXO_EVENT_MESSAGING_AGREEMENT_STRING,
  VEXO_MESSAGING_AGREEMENT_STRING,
} from '@/domain';
import { trpc } from '@/services/api/trpc';
import { useSession } from '@/services/session/SessionContext';
import { useChangeOptIns } from './data/useChangeOptIns';
import { SmsOptInOptions } from './optInRecords';

/** The screen that asks. */
export type OptInLocation = 'event-page' | 'group-profile' | 'account-profile' | 'receipt-page' | 'waitlist-management';

/** What the signed-in account answered to texts from one organization and from the platform, and how to change it. */
export function useAccountGroupOptIns({ groupId, location }: { groupId: string; location: OptInLocation }) {
  const { isAccountSession } = useSession();
  const read = trpc.optIns.getAccountOptIns.queryOptions;
  const options = { enabled: isAccountSession };
  const groupRead = useQuery(read({ groupID: groupId, fields: ['optIns', 'group', 'account'] }, options));
  const accountRead = useQuery(read({ fields: ['optIns'] }, options));

  const groupOptIns = groupRead.data?.data.find((record) => record.optInType === 'group-sms');
  const vexoOptIns = accountRead.data?.data.find((record) => record.optInType === 'vexo-sms');
  const isLoading = groupRead.isPending || accountRead.isPending;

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
    groupOptIns,
    vexoOptIns,
    isLoading,
    refetchGroupOptIns: groupRead.refetch,
    /** Whether there is something to turn on. */
    displaySMSOptIn: !isLoading && !isAccountBlocked && (isAccountOff || (isGroupOff && !isAboutPerson)),
    checkoutAgreementString,
    ...useChangeOptIns(),
  };
}
