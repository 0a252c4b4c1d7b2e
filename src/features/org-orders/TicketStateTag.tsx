/*
 * Renders a ticket's scanning state as a small uppercase label, with wording and color both looked
 * up by state.
 */
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { getTextFromTicketState, SCANNING_STATE_LOOKS, type TicketScanningState } from './getScanningState';

export const TicketStateTag = ({ state }: { state: TicketScanningState }) => (
  <Paragraph variants={[SCANNING_STATE_LOOKS[state].tag, 'uppercase', 'xs']}>{getTextFromTicketState(state)}</Paragraph>
);
