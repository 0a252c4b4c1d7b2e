import { type Control, useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { TICKET_AVAILABLE_OBFUSCATED_COUNT } from '@/domain/events/eventDefaults';
import { quantityBounds } from '@/domain/tickets/ticketQuantity';
import { getTicketDisplayDetails, getTicketDisplayPriceSubtext } from '@/domain/tickets/ticketSales';
import { TicketDescription, TicketItemBadges } from '@/features/checkout/TicketDescriptionAndBadges';
import { TicketSelectItem } from '@/features/checkout/TicketSelectItem';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { formatPrice } from '@/shell/text/money';
import { NumberIncrement } from '@/ui/controls/stepper/NumberIncrement';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { colors } from '@/ui/foundation/tokens/doorLook';
import type { DoorTicket, Quantities } from './doorCart';

type Props = { ticket: DoorTicket; control: Control<Quantities>; currencySymbol: string; showFeesInPrice?: boolean };

/** One ticket type at the door. It turns light once it is in the cart. */
export function TapToPayExistingTicketItem({ ticket, control, currencySymbol, showFeesInPrice = false }: Props) {
  const { palette } = useEventPageContext();
  const isTicketIncluded = useWatch({ control, name: ticket.id }) > 0;
  const quiet = isTicketIncluded ? colors.invertedTextSecondary : colors.textSecondary;
  const stepperColor = isTicketIncluded ? Colors.black : colors.textSecondary;

  const { ticketDisplayPrice, feeAmount } = getTicketDisplayDetails({ ...ticket, showFeesInPrice });
  const fees = showFeesInPrice && getTicketDisplayPriceSubtext(feeAmount, currencySymbol, formatPrice);
  const isScarce = ticket.quantityAvailable < TICKET_AVAILABLE_OBFUSCATED_COUNT && !ticket.purchaseLimit;

  return (
    <View style={[styles.card, isTicketIncluded && styles.included]}>
      <TicketSelectItem
        ticketName={
          <>
            {ticket.name}
            {isScarce && (
              <Paragraph variants="xs" style={{ color: quiet }}>{` (${ticket.quantityAvailable} remaining)`}</Paragraph>
            )}
          </>
        }
        nameClassName="font-sans-medium"
        nameStyle={{ color: isTicketIncluded ? Colors.black : palette.invertedTextColor }}
        containerClassName="border-0"
        priceContent={
          <Paragraph variants="medium" style={{ color: quiet }}>
            {formatPrice(ticketDisplayPrice, currencySymbol)}
            {fees && <Paragraph variants="medium" style={styles.fees}>{` (${fees})`}</Paragraph>}
          </Paragraph>
        }
        extraContent={
          <>
            <TicketItemBadges ticket={ticket} />
            {!!ticket.description && (
              <TicketDescription
                text={ticket.description}
                collapsedHeight={30}
                color={isTicketIncluded ? colors.invertedTextSecondary : palette.textTertiary}
              />
            )}
          </>
        }
        actionContent={
          <NumberIncrement
            variant="expanding"
            aria-label={ticket.name}
            control={control}
            name={ticket.id}
            color={stepperColor}
            textColor={stepperColor}
            // Each sale is to another buyer: what the seller has bought counts for nothing.
            {...quantityBounds({ ...ticket, ticketsPurchasedByUser: 0 })}
          />
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 12, backgroundColor: colors.backgroundSecondary },
  included: { backgroundColor: colors.chosenTicket },
  fees: { color: colors.textTertiary },
});
