import { newObjectId } from '@/domain';
import { groupById } from '../groups/groups';
import type { Id } from '../ids';
import { notFound } from '../refusal';
import type { World } from '../world';
import type { OptInRecord, SmsChoice, SmsOptIn } from './records';

type GroupOptIn = Extract<OptInRecord, { optInType: 'group-sms' }>;
type VexoOptIn = Extract<OptInRecord, { optInType: 'vexo-sms' }>;

const recordsOf = (world: World, accountId: Id) => world.optIns.filter((record) => record.accountId === accountId);

function add<Added extends OptInRecord>(world: World, record: Added) {
  world.optIns.push(record);
  return record;
}

/** The platform's own record exists from the first question on. */
export const vexoOptIn = (world: World, accountId: Id) =>
  recordsOf(world, accountId).find((record) => record.optInType === 'vexo-sms') ??
  add<VexoOptIn>(world, {
    id: newObjectId(),
    accountId,
    optInType: 'vexo-sms',
    optIns: { marketing: { smsOptIn: 'no-application' }, transactional: { smsOptIn: 'yes' } },
  });

/** The one record of a person for an organization; a new one says no. */
export const groupOptIn = (world: World, accountId: Id, groupId: Id) =>
  recordsOf(world, accountId)
    .filter((record) => record.optInType === 'group-sms')
    .find((record) => record.groupId === groupId) ??
  add<GroupOptIn>(world, {
    id: newObjectId(),
    accountId,
    groupId,
    optInType: 'group-sms',
    optIns: { smsOptIn: 'no-application' },
  });

/** A person's choices: for one organization, or all of them. */
export function optInsOf(world: World, accountId: Id, groupId?: Id) {
  vexoOptIn(world, accountId);
  return recordsOf(world, accountId)
    .filter((record) => !groupId || (record.optInType === 'group-sms' && record.groupId === groupId))
    .map((record) => optInView(world, record));
}

const choiceView = ({ smsOptIn }: SmsOptIn) => ({ smsOptIn });

function optInView(world: World, record: OptInRecord) {
  if (record.optInType === 'vexo-sms') {
    const { marketing, transactional } = record.optIns;
    const optIns = {
      marketing: marketing && choiceView(marketing),
      transactional: transactional && choiceView(transactional),
    };
    return { id: record.id, optInType: record.optInType, optIns };
  }
  const { _id: id, name, aviLocation, smsNumber } = groupById(world, record.groupId);
  return {
    id: record.id,
    optInType: record.optInType,
    optIns: choiceView(record.optIns),
    group: { id, name, aviLocation, groupPhoneNumber: smsNumber },
  };
}

/** The app sends records that may be minutes old, so a block in them, or the lack of one, says nothing. */
function choose(stored: { smsOptIn: SmsChoice }, sent: SmsChoice) {
  if (stored.smsOptIn !== 'no-subaccount' && sent !== 'no-subaccount') stored.smsOptIn = sent;
}

type NewGroupOptIn = { accountId: Id; groupId: Id; smsOptIn: boolean };

export function createGroupOptIn(world: World, { accountId, groupId, smsOptIn }: NewGroupOptIn) {
  // After a follow the app calls this for people too, who send no texts.
  if (world.accounts.has(groupId)) return;
  groupById(world, groupId);
  choose(groupOptIn(world, accountId, groupId).optIns, smsOptIn ? 'yes' : 'no-application');
}

type Change = { id: Id } & Pick<GroupOptIn | VexoOptIn, 'optInType' | 'optIns'>;

export function updateOptIn(world: World, accountId: Id, { id, optInType, optIns }: Change) {
  const record = recordsOf(world, accountId).find((candidate) => candidate.id === id);
  if (record?.optInType !== optInType) throw notFound('choice');
  if (record.optInType === 'group-sms' && 'smsOptIn' in optIns) choose(record.optIns, optIns.smsOptIn);
  if (record.optInType === 'vexo-sms' && !('smsOptIn' in optIns)) {
    for (const kind of ['marketing', 'transactional'] as const) {
      const [stored, sent] = [record.optIns[kind], optIns[kind]];
      if (stored && sent) choose(stored, sent.smsOptIn);
    }
  }
}
