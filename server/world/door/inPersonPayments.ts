import { GROUP_CANNOT_SELL_MESSAGE, isAllowedTapToPayCountry, TapToPayEnabled, type TapToPayState } from '@/domain';
import { accountIdentifier } from '../accounts/accounts';
import type { Account } from '../accounts/records';
import { eventById } from '../events/events';
import type { Event } from '../events/records';
import { groupById } from '../groups/groups';
import type { Group } from '../groups/records';
import { type Actor, demand, demandMember, may } from '../groups/rights';
import type { Id } from '../ids';
import { mailSupport } from '../outbox/outbox';
import { notFound, Refusal } from '../refusal';
import type { World } from '../world';

type Place = { groupId: Id; eventId?: Id };

/** An organization for its team, or for the staff of one of its events. */
function workplace(world: World, actor: Actor, { groupId, eventId }: Place) {
  const group = groupById(world, groupId);
  const event = eventId ? eventById(world, eventId) : undefined;
  demandMember(world, actor, { groupId });
  if (event) demandMember(world, actor, { event });
  if (event && event.groupId !== groupId) throw notFound('event');
  return { group, event };
}

export function groupForTapToPay(world: World, actor: Actor, place: Place) {
  const { tapToPayState, name, connectId, canAcceptPayments, country, currency } = workplace(world, actor, place).group;
  return { tapToPayState, name, connectId, canAcceptPayments, country, currency };
}

/** Returns the organization's account at the payment provider. */
function demandTakesPayments({ canAcceptPayments, connectId, country }: Group) {
  if (!canAcceptPayments || !connectId) throw new Refusal('BAD_REQUEST', GROUP_CANNOT_SELL_MESSAGE);
  if (!isAllowedTapToPayCountry(country)) {
    throw new Refusal('BAD_REQUEST', 'In-Person Payments are only available in the US and Canada.');
  }
  return connectId;
}

export function demandSwitchedOn(group: Group, event?: Event) {
  demandTakesPayments(group);
  if (group.tapToPayState !== TapToPayEnabled) {
    throw new Refusal('FORBIDDEN', 'In-Person Payments are not enabled for this organization.');
  }
  if (event?.isTapToPayDisabled) throw new Refusal('FORBIDDEN', 'In-Person Payments are disabled for this event.');
}

/** Whose payments a reader may take: at a door that sells, or while an organizer sets the first reader up. */
export function readerAccount(world: World, actor: Actor, place: Place) {
  // A PIN stands for its event, whether it names it or not.
  const eventId = place.eventId ?? (actor.type === 'pin' ? actor.pin.eventId : undefined);
  const { group, event } = workplace(world, actor, { ...place, eventId });
  const isSetup = !event && may(world, actor, 'edit_group_settings', { groupId: group._id });
  if (!isSetup) demandSwitchedOn(group, event);
  return demandTakesPayments(group);
}

export function setGroupTapToPayState(
  world: World,
  actor: Actor,
  { groupId, tapToPayState }: { groupId: Id; tapToPayState: TapToPayState },
) {
  const group = groupById(world, groupId);
  demand(world, actor, 'edit_group_settings', { groupId });
  if (tapToPayState === TapToPayEnabled) demandTakesPayments(group);
  group.tapToPayState = tapToPayState;
}

export function switchEventTapToPay(
  world: World,
  actor: Actor,
  { eventId, enabled }: { eventId: Id; enabled: boolean },
) {
  const event = eventById(world, eventId);
  demand(world, actor, 'edit_event_settings', { event });
  event.isTapToPayDisabled = !enabled;
}

export function requestReaderSetup(world: World, account: Account, groupId: Id) {
  const { name } = groupById(world, groupId);
  demand(world, { type: 'account', account }, 'edit_group_settings', { groupId });
  mailSupport(world, {
    subject: `${name} needs help with its card reader`,
    body: `${accountIdentifier(world, account._id)} can't set up In-Person Payments for ${name} (${groupId}).`,
    replyTo: account.email,
  });
}
