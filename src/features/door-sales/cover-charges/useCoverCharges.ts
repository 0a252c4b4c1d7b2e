import { queryOptions, useQuery, useQueryClient } from '@tanstack/react-query';
import {
  type CoverCharge,
  type CoverCharges,
  createCoverChargeId,
  getCoverChargeExpiration,
  type NewCoverCharge,
  readCoverCharges,
  writeCoverCharges,
} from './coverCharges';

const NONE: CoverCharges = new Map();

const coverChargesOf = (eventId: string) =>
  queryOptions({ queryKey: ['coverCharges', eventId], queryFn: () => readCoverCharges(eventId), staleTime: 0 });

export function useCoverCharges({ eventId, eventEndTime }: { eventId: string; eventEndTime?: string }) {
  const client = useQueryClient();
  const query = coverChargesOf(eventId);
  const { queryKey } = query;
  const { data: coverCharges = NONE } = useQuery(query);

  async function save(change: (charges: Map<string, CoverCharge>) => unknown) {
    // Before the first read a new charge would take the place of all stored ones.
    await client.ensureQueryData(query);
    void client.cancelQueries({ queryKey });
    const charges = new Map(client.getQueryData(queryKey));
    change(charges);
    client.setQueryData(queryKey, charges);
    const written = writeCoverCharges(eventId, charges).catch((error) => console.log('error', error));
    await Promise.all([written, client.invalidateQueries({ queryKey })]);
  }

  function createNewCoverCharge({ amount, title }: NewCoverCharge) {
    const createdAt = Date.now();
    const expiration = getCoverChargeExpiration(eventEndTime, createdAt);
    return save((charges) => charges.set(createCoverChargeId(), { amount, title, expiration, createdAt }));
  }

  return {
    coverCharges,
    createNewCoverCharge,
    deleteCoverCharge: (id: string) => save((charges) => charges.delete(id)),
  };
}
