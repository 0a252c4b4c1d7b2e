import { blankAccount } from '../../accounts/accounts';
import { currentTerms } from '../../accounts/terms';
import { minutesFromNow } from '../../instants';
import type { World } from '../../world';
import { crowd } from '../crowd';
import { accountIdOf } from '../ids';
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
