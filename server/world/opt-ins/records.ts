import type { Id } from '../ids';

export type SmsChoice = 'yes' | 'no-application' | 'no-subaccount';
export type SmsOptIn = {
  smsOptIn: SmsChoice;
  /** What a "START" brings back. */
  beforeStop?: SmsChoice;
};
/** Whether an organization, or Vexo itself, may send this person text messages. */
export type OptInRecord = { id: Id; accountId: Id } & (
  | { optInType: 'group-sms'; groupId: Id; optIns: SmsOptIn }
  | {
      optInType: 'vexo-sms';
      optIns: { marketing?: SmsOptIn; transactional?: SmsOptIn };
    }
);

export const optInTables = () => ({
  optIns: [] as OptInRecord[],
});
