import { getWebOrigins } from '@/domain';
import type { Id } from '../ids';
import { now } from '../instants';
import { Refusal } from '../refusal';
import type { World } from '../world';

/** The version in force of each agreement. Its date is at noon, which is the same day in America. */
export const currentTerms = () => ({
  terms_of_service: {
    id: 'terms-2026-01',
    effectiveDate: '2026-01-05T12:00:00.000Z',
    termsContent: `${getWebOrigins().production}/terms`,
  },
});
type TermsKey = keyof ReturnType<typeof currentTerms>;

const isCurrent = (key: TermsKey, versionId: string) => currentTerms()[key].id === versionId;

export const hasAcceptedTerms = (world: World, accountId: Id, key: TermsKey) =>
  world.termsAcceptances.some(
    (acceptance) => acceptance.accountId === accountId && isCurrent(key, acceptance.termsVersionId),
  );

export function acceptTerms(
  world: World,
  accountId: Id,
  { key, termsVersionId }: { key: TermsKey; termsVersionId: string },
) {
  if (!isCurrent(key, termsVersionId)) {
    throw new Refusal('CONFLICT', 'The terms have changed in the meantime. Please read the new ones.');
  }
  if (!hasAcceptedTerms(world, accountId, key)) {
    world.termsAcceptances.push({ accountId, termsVersionId, acceptedAt: now() });
  }
}
