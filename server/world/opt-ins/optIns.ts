import { newObjectId } from '@/domain';
import { groupById } from '../groups/groups';
import type { Id } from '../ids';
import { Refusal } from '../refusal';
import type { World } from '../world';
import type { OptInRecord, SmsChoice } from './records';

type GroupOptIn = Extract<OptInRecord, { optInType: 'group-sms' }>;
type VexoOptIn = Extract<OptInRecord, { optInType: 'vexo-sms' }>;

/** The platform's own record exists from the first question on. */
function vexoOptIn(world: World, accountId: Id): OptInRecord {
  const known = world.optIns.find((record) => record.accountId === accountId && record.optInType === 'vexo-sms');
  if (known) return known;
  const record: OptInRecord = {
    id: newObjectId(),
    accountId,
    optInType: 'vexo-sms',
    optIns: { marketing: { smsOptIn: 'no-application' }, transactional: { smsOptIn: 'yes' } },
  };
  world.optIns.push(record);
  return record;
}

/** A person's choices: for one organization, or all of them. */
export function optInsOf(world: World, accountId: Id, groupId?: Id) {
  vexoOptIn(world, accountId);
  return world.optIns
    .filter((record) => record.accountId === accountId)
    .filter((record) => !groupId || (record.optInType === 'group-sms' && record.groupId === groupId))
    .map((record) => optInView(world, record));
}

function optInView(world: World, record: OptInRecord) {
  if (record.optInType === 'vexo-sms') return { id: record.id, optInType: record.optInType, optIns: record.optIns };
  const { _id: id, name, aviLocation } = groupById(world, record.groupId);
  return {
    id: record.id,
    optInType: record.optInType,
    optIns: record.optIns,
    group: { id, name, aviLocation, groupPhoneNumber: '+12125550100' },
  };
}

export function createGroupOptIn(world: World, { accountId, groupId, smsOptIn }: NewGroupOptIn) {
  // After a follow the app asks the same about a person, who sends no texts.
  if (world.accounts.has(groupId)) return;
  groupById(world, groupId);
  const choice: SmsChoice = smsOptIn ? 'yes' : 'no-application';
  const known = world.optIns.find(
    (record): record is OptInRecord & GroupOptIn =>
      record.optInType === 'group-sms' && record.accountId === accountId && record.groupId === groupId,
  );
  if (known) known.optIns = { smsOptIn: keepBlocked(known.optIns.smsOptIn, choice) };
  else
    world.optIns.push({ id: newObjectId(), accountId, groupId, optInType: 'group-sms', optIns: { smsOptIn: choice } });
}
type NewGroupOptIn = { accountId: Id; groupId: Id; smsOptIn: boolean };

/** Who answered "STOP" can only be won back by a "START" of their own. */
const keepBlocked = (old: SmsChoice, next: SmsChoice): SmsChoice => (old === 'no-subaccount' ? old : next);

type Change = { id: Id } & Pick<GroupOptIn | VexoOptIn, 'optInType' | 'optIns'>;

export function updateOptIn(world: World, accountId: Id, { id, optInType, optIns }: Change) {
  const record = world.optIns.find((candidate) => candidate.id === id && candidate.accountId === accountId);
  if (record?.optInType !== optInType) throw new Refusal('NOT_FOUND', "We couldn't find that choice.");
  if (record.optInType === 'group-sms' && 'smsOptIn' in optIns) {
    record.optIns.smsOptIn = keepBlocked(record.optIns.smsOptIn, optIns.smsOptIn);
  }
  if (record.optInType === 'vexo-sms' && !('smsOptIn' in optIns)) {
    for (const kind of ['marketing', 'transactional'] as const) {
      const [old, next] = [record.optIns[kind], optIns[kind]];
      if (old && next) old.smsOptIn = keepBlocked(old.smsOptIn, next.smsOptIn);
    }
  }
}
