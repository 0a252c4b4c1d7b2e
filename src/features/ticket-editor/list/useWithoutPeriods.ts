/*
 * Clears the periods of multi-session tickets through `onRemoved` and remembers that it did until
 * `acknowledge` is called.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import type { EditorTicket } from '@/domain/tickets/ticketSchema';

/**
 * One date out of the four is enough; null, undefined and an empty string count as none.
 */
const hasPeriod = ({ onSaleUtc, endSaleUtc, validity }: EditorTicket) =>
  !!(onSaleUtc || endSaleUtc || validity?.validAfter || validity?.validBefore);

interface Options {
  tickets: EditorTicket[];
  isMultiSession: boolean;
  onRemoved: (tickets: EditorTicket[]) => void;
}

/** A period belongs to one date, so the tickets of a series lose theirs. */
export function useWithoutPeriods({ tickets, isMultiSession, onRemoved }: Options) {
  const [wereRemoved, setRemoved] = useState(false);
  const take = useEffectEvent(onRemoved);

  useEffect(() => {
    // The stripped list has no period, so the run it triggers ends here.
    if (!isMultiSession || !tickets.some(hasPeriod)) return;
    take(tickets.map(({ validity, ...ticket }) => ({ ...ticket, onSaleUtc: null, endSaleUtc: null })));
    setRemoved(true);
  }, [tickets, isMultiSession]);

  return { wereRemoved, acknowledge: () => setRemoved(false) };
}
