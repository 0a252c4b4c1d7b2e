import { PLATFORM_SMS_SHORT_CODE } from '@/domain';
import type { Id } from '../ids';
import type { World } from '../world';
import { groupOptIn, vexoOptIn } from './optIns';

export type Reply = 'STOP' | 'START';

/** The choices that a reply to this number is about. */
function choicesBehind(world: World, accountId: Id, sender: string) {
  if (sender !== PLATFORM_SMS_SHORT_CODE) {
    const groups = [...world.groups.values()].filter(({ smsNumber }) => smsNumber === sender);
    return groups.map(({ _id }) => groupOptIn(world, accountId, _id).optIns);
  }
  // Organizations without a number send from the platform's. Those turned off stay off, whatever is replied.
  const shared = world.optIns.flatMap((record) => {
    if (record.accountId !== accountId || record.optInType !== 'group-sms') return [];
    return world.groups.get(record.groupId)?.smsNumber || record.optIns.smsOptIn === 'no-application'
      ? []
      : record.optIns;
  });
  return [...Object.values(vexoOptIn(world, accountId).optIns), ...shared];
}

/** A person has texted a sender's number. Nothing else sets or lifts a block, and lifting one chooses nothing new. */
export function receiveReply(world: World, { accountId, to, reply }: { accountId: Id; to: string; reply: Reply }) {
  for (const choice of choicesBehind(world, accountId, to)) {
    const isBlocked = choice.smsOptIn === 'no-subaccount';
    if (reply === 'STOP' && !isBlocked)
      Object.assign(choice, { smsOptIn: 'no-subaccount', beforeStop: choice.smsOptIn });
    if (reply === 'START' && isBlocked) choice.smsOptIn = choice.beforeStop ?? 'yes';
  }
}
