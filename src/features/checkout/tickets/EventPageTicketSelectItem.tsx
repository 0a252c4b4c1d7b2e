import { FeatureFlag } from '@/domain/featureFlags';
import { quantityBounds } from '@/domain/tickets/ticketQuantity';
import type { TicketOnSale } from '@/features/event-data/useGetEventPageTickets';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { offerExpiryOf } from '@/features/order-data/waitlistEntry';
import { useNow } from '@/platform/device/useNow';
import { useFeatureGate } from '@/services/flags/useFeatureGate';
import { useTrackRudderStackEvent } from '@/services/telemetry/useTrackRudderStackEvent';
import { NumberIncrement } from '@/ui/controls/stepper/NumberIncrement';
import { LegacyButton } from '@/ui/foundation/press/LegacyButton';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { TicketDescription, TicketItemBadges } from '../TicketDescriptionAndBadges';
import { TicketSelectItem } from '../TicketSelectItem';
import type { TicketsControl } from './selection';
import { ticketLabel, ticketState } from './ticketLabel';

export interface TicketItemProps {
  ticket: TicketOnSale;
  control: TicketsControl;
  currencySymbol: string;
  onWaitlistButtonPressed?: (ticket: TicketOnSale) => void;
}

function waitlistAction({ waitlistEntry, isCurrentUserInWaitlist }: TicketOnSale) {
  if (waitlistEntry && offerExpiryOf(waitlistEntry)) return 'View Offer';
  return isCurrentUserInWaitlist ? 'Waitlisted' : 'Join waitlist';
}

/** One ticket type: its name and price, and a way to choose it or to wait for it. */
export function EventPageTicketSelectItem({
  ticket,
  control,
  currencySymbol,
  onWaitlistButtonPressed,
}: TicketItemProps) {
  const { palette, eventId } = useEventPageContext();
  const { trackSelectTicketOnEventPage } = useTrackRudderStackEvent();
  const { value: hasWaitlists } = useFeatureGate({ featureFlagKey: FeatureFlag.WAITLIST_USER_FACING });
  const state = ticketState(ticket, { hasWaitlists, now: useNow() });
  const { label, fees } = ticketLabel(ticket, state, currencySymbol);
  const { textTertiary } = palette;

  const trackSelection = () => {
    const { password, ...selected } = ticket;
    void trackSelectTicketOnEventPage(eventId, { params: { ticket: selected } });
  };

  const actions = {
    'for sale': (
      <NumberIncrement
        variant="expanding"
        name={ticket.id}
        control={control}
        color={textTertiary}
        textColor={textTertiary}
        onIncrementCallback={trackSelection}
        aria-label={ticket.name}
        {...quantityBounds(ticket)}
      />
    ),
    waitlist: (
      <LegacyButton
        onPress={() => onWaitlistButtonPressed?.(ticket)}
        style={{ minHeight: 25, paddingVertical: 0, backgroundColor: Colors.systemGray9 }}
      >
        <Paragraph variants="small" style={{ color: textTertiary }}>
          {waitlistAction(ticket)}
        </Paragraph>
      </LegacyButton>
    ),
    'sold out': undefined,
    'coming soon': undefined,
  };

  const isUnavailable = state === 'sold out' || state === 'coming soon';
  const greyed = state === 'sold out' ? Colors.grey : undefined;

  return (
    <TicketSelectItem
      ticketName={ticket.name}
      nameClassName="font-sans-medium"
      nameStyle={{ color: greyed ?? palette.invertedTextColor }}
      containerClassName="border-0 bg-muted"
      priceContent={
        <Paragraph variants={isUnavailable ? ['xs', 'italic'] : 'xs'} style={{ color: greyed ?? textTertiary }}>
          {label}
          {fees && ` (${fees})`}
        </Paragraph>
      }
      extraContent={
        <>
          <TicketItemBadges ticket={ticket} />
          {ticket.description && <TicketDescription text={ticket.description} />}
        </>
      }
      actionContent={actions[state]}
    />
  );
}
