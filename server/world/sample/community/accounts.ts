import { blankAccount } from '../../accounts/accounts';
import { currentTerms } from '../../accounts/terms';
import type { Id } from '../../ids';
import { minutesFromNow } from '../../instants';
import type { World } from '../../world';
import { crowd } from '../crowd';
import { accountIdOf, eventIdOf } from '../ids';
import { harbourNights } from '../organizations';
import { hashedSamplePassword, samplePeople } from '../people';

export function addAccounts(world: World) {
  const { id: termsVersionId } = currentTerms().terms_of_service;
  for (const { account: person } of samplePeople) {
    world.accounts.set(person._id, { ...structuredClone(person), passwordHash: hashedSamplePassword() });
    world.termsAcceptances.push({ accountId: person._id, termsVersionId, acceptedAt: minutesFromNow(-60 * 24 * 20) });
  }
  for (const person of crowd) world.accounts.set(person._id, structuredClone(person));
  const _id = accountIdOf('invited');
  world.accounts.set(_id, { ...blankAccount(_id), phone: '+12125550198', invitedFrom: 'ticketTransfers' });
}

export function addFollows(world: World) {
  const friends = crowd.filter((_, index) => [3, 8, 14, 21, 27, 36].includes(index));
  const [ada, vera, yusuf] = ['ada', 'vera', 'yusuf'].map(accountIdOf);
  const follow = (followerId: Id, followedId: Id) => world.accountFollows.push({ followerId, followedId });
  for (const followedId of [...friends.map(({ _id }) => _id), vera, yusuf]) follow(ada, followedId);
  for (const { _id } of friends.slice(0, 4)) follow(_id, vera);
  for (const followerId of [yusuf, ...crowd.slice(0, 11).map(({ _id }) => _id)]) follow(followerId, ada);
  for (const fan of [ada, vera, accountIdOf('cleo'), ...friends.map(({ _id }) => _id)]) {
    world.groupFollows.push({ accountId: fan, groupId: harbourNights._id });
  }
  world.eventLikes.push({ accountId: accountIdOf('ada'), eventId: eventIdOf('last-call') });
}

const VIEWS = { ada: 1500, vera: 12_400, cleo: 212, dan: 640, olivia: 3180, petra: 96, henry: 48 };

export function addProfiles(world: World) {
  for (const [handle, views] of Object.entries(VIEWS)) world.profileViews.set(accountIdOf(handle), views);
  world.accountBlocks.push({ blockerId: accountIdOf('xenia'), blockedId: accountIdOf('ada') });
}
