import type { SmsChoice } from '../../opt-ins/records';
import type { World } from '../../world';
import { accountIdOf, sampleId } from '../ids';
import { cornerTable, harbourNights, lowTide } from '../organizations';

const marketingChoices: Record<string, SmsChoice> = {
  ada: 'yes',
  ben: 'yes',
  cleo: 'no-application',
  dan: 'no-subaccount',
};

const choicesOfAda = [
  [harbourNights, 'yes'],
  [cornerTable, 'no-application'],
  [lowTide, 'no-subaccount'],
] as const;

export function addOptIns(world: World) {
  for (const [handle, smsOptIn] of Object.entries(marketingChoices)) {
    world.optIns.push({
      id: sampleId('opt-in', handle),
      accountId: accountIdOf(handle),
      optInType: 'vexo-sms',
      optIns: { marketing: { smsOptIn }, transactional: { smsOptIn: 'yes' } },
    });
  }
  for (const [group, smsOptIn] of choicesOfAda) {
    world.optIns.push({
      id: sampleId('opt-in', `ada ${group.name}`),
      accountId: accountIdOf('ada'),
      groupId: group._id,
      optInType: 'group-sms',
      optIns: { smsOptIn },
    });
  }
}
