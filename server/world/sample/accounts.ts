import { currentTerms } from '../accounts/terms';
import { minutesFromNow } from '../instants';
import type { World } from '../world';
import { crowd } from './crowd';
import { hashedSamplePassword, samplePeople } from './people';

export function addAccounts(world: World) {
  const { id: termsVersionId } = currentTerms().terms_of_service;
  for (const { about, ...person } of samplePeople) {
    world.accounts.set(person._id, { ...person, passwordHash: hashedSamplePassword() });
    world.termsAcceptances.push({ accountId: person._id, termsVersionId, acceptedAt: minutesFromNow(-60 * 24 * 20) });
  }
  for (const person of crowd) world.accounts.set(person._id, { ...person });
}
