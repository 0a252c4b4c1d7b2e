/*
 * Strips sale and validity periods from the tickets of a multi-session event and provides the
 * notice about it. The hook looks through the tickets whenever the list or the session mode
 * changes, hands a stripped list to `onRemoved` and raises `wereRemoved`. That flag stays up until
 * `acknowledge` is called, even though the tickets have no periods left by then.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { hasPeriod } from '@/domain/tickets/periods';
import type { EditorTicket } from '@/domain/tickets/ticketSchema';
import { Modal } from '@/ui/foundation/overlays/Modal';
import { Header } from '@/ui/foundation/text/Header';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Spacing } from '@/ui/foundation/tokens/measures';

export const PeriodsRemovedModal = ({ onClose }: { onClose: () => void }) => (
  <Modal
    isOpen
    onClose={onClose}
    onCancelText=""
    snapPoints={['50%']}
    stackBehavior="push"
    enablePanDownToClose
    dismissOnTapOutside
    scrollEnabled
  >
    <View style={{ gap: Spacing.L, paddingBottom: Spacing.XXL }}>
      <Header role="heading" variants={['h3', 'center']}>
        Heads Up!
      </Header>
      <Paragraph variants={['medium', 'center']}>
        Sale / Validity periods are not currently supported for tickets within recurring events. We have removed these
        settings from your tickets.
      </Paragraph>
      <Paragraph variants={['medium', 'center']}>
        You can manage these settings later for each individual event.
      </Paragraph>
    </View>
  </Modal>
);

interface Options {
  tickets: EditorTicket[];
  isMultiSession: boolean;
  onRemoved: (tickets: EditorTicket[]) => void;
}

/** A period belongs to one date, so the tickets of a series lose theirs. */
export function useWithoutPeriods({ tickets, isMultiSession, onRemoved }: Options) {
  const [wereRemoved, setRemoved] = useState(false);
  // Calls the latest `onRemoved` without making it a dependency, so a callback created anew on
  // each render doesn't restart the effect.
  const take = useEffectEvent(onRemoved);

  useEffect(() => {
    // Also what ends the cycle: the stripped list comes back as new `tickets`, the effect runs
    // once more, finds no period and stops here.
    if (!isMultiSession || !tickets.some(hasPeriod)) return;
    take(tickets.map(({ validity, ...ticket }) => ({ ...ticket, onSaleUtc: null, endSaleUtc: null })));
    setRemoved(true);
  }, [tickets, isMultiSession]);

  return { wereRemoved, acknowledge: () => setRemoved(false) };
}
