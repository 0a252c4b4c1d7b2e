import type { Id } from '../ids';

export type SmsChoice = 'yes' | 'no-application' | 'no-subaccount';
/** Whether an organization, or Vexo itself, may send this person text messages. */
export type OptInRecord = { id: Id; accountId: Id } & (
  | { optInType: 'group-sms'; groupId: Id; optIns: { smsOptIn: SmsChoice } }
  | {
      optInType: 'vexo-sms';
      optIns: { marketing?: { smsOptIn: SmsChoice }; transactional?: { smsOptIn: SmsChoice } };
    }
);

export const optInTables = () => ({
  optIns: [] as OptInRecord[],
});
