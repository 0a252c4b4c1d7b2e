import type { RouterOutputs } from '@/services/api/trpc';
import type { ToastOptions } from '@/ui/foundation/overlays/Toast';

/** What a person answered to texts: from one organization ("group-sms"), or from the platform ("vexo-sms"). */
export type OptInRecord = RouterOutputs['optIns']['getAccountOptIns']['data'][number];
export type GroupOptIn = Extract<OptInRecord, { optInType: 'group-sms' }>;
type VexoOptIn = Extract<OptInRecord, { optInType: 'vexo-sms' }>;

export const SmsOptInOptions = {
  Yes: 'yes',
  NoApplication: 'no-application',
  /** The person replied "STOP". Only a "START" of their own lifts it. */
  NoSubaccount: 'no-subaccount',
} as const;

type SmsChoice = { smsOptIn: (typeof SmsOptInOptions)[keyof typeof SmsOptInOptions] };

const isBlocked = ({ smsOptIn }: SmsChoice) => smsOptIn === SmsOptInOptions.NoSubaccount;

const choose = (previous: SmsChoice, value: boolean): SmsChoice =>
  isBlocked(previous) ? previous : { smsOptIn: value ? SmsOptInOptions.Yes : SmsOptInOptions.NoApplication };

export const updateGroupSmsOptIn = ({ prev, value }: { prev: GroupOptIn; value: boolean }): GroupOptIn => ({
  ...prev,
  optIns: choose(prev.optIns, value),
});

interface VexoChange {
  prev: VexoOptIn;
  value: boolean;
  type?: 'all' | 'marketing' | 'transactional';
  /** Told about a choice that only the person's own "START" can change. */
  toastError?: (toast: ToastOptions) => void;
}

export function updateAccountSmsOptInPreferences({ prev, value, type = 'all', toastError }: VexoChange): VexoOptIn {
  const optIns = { ...prev.optIns };
  for (const kind of ['marketing', 'transactional'] as const) {
    const choice = optIns[kind];
    if (!choice || (type !== 'all' && type !== kind)) continue;
    if (isBlocked(choice)) toastError?.({ type: 'error', title: UNBLOCK_BY_REPLY });
    optIns[kind] = choose(choice, value);
  }
  return { ...prev, optIns };
}

const UNBLOCK_BY_REPLY = 'Error updating account. Unblock by replying "START"';
