/*
 * Tells the sender that the tickets are on their way and ends the flow at the list of orders. What
 * it shows comes from the route's parameters, so it doesn't load the order again. The one thing
 * left to do is to mark the cached orders as outdated, which happens when the user presses the
 * button.
 */
import { CircleCheck } from 'lucide-react-native';
import { pluralize } from '@/domain/text';
import { useInvalidateAccountOrders } from '@/features/order-data/useGetAccountOrders';
import { RequireAccount } from '@/features/order-look/RequireAccount';
import { useTrackRudderStackEvent } from '@/services/telemetry/useTrackRudderStackEvent';
import { useNavigateToOrders } from '@/shell/navigation/go/orders';
import { useTransferDoneParams } from '@/shell/navigation/params/transferSteps';
import { useAppHasEnteredFromBackground } from '@/shell/navigation/useAppHasEnteredFromBackground';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { IconSizing } from '@/ui/foundation/tokens/measures';
import { TicketTransferHeader } from './frame/TicketTransferHeader';
import { TransferScreenPageLayout } from './frame/TransferScreenPageLayout';
import { sentTitle } from './sending/useSendTickets';

/** The end of sending tickets: they are on their way. */
export const TransferTicketsPageDone = () => (
  <RequireAccount>
    <TransferDone />
  </RequireAccount>
);

function TransferDone() {
  // `page` is what remains after the three named ones are taken out, and it goes to tracking as a
  // whole. `recipient` is a name or, for an invite, a phone number; the sentence below fits both.
  const { recipient, wasInvited, itemIds, ...page } = useTransferDoneParams();
  const { trackTransferTicketsDoneScreenView } = useTrackRudderStackEvent();
  useAppHasEnteredFromBackground({ onEntered: trackTransferTicketsDoneScreenView });
  const { invalidateAccountOrders } = useInvalidateAccountOrders();
  const { navigateToOrders } = useNavigateToOrders();
  const count = itemIds.length;

  // Back is switched off because the step before is the confirmation of a sending that has already
  // happened.
  return (
    <TransferScreenPageLayout
      progress={1}
      Body={
        <>
          <CircleCheck size={IconSizing.MEGA} strokeWidth={1.25} color={Colors.white} style={{ alignSelf: 'center' }} />
          <TicketTransferHeader title={sentTitle(count)} color={Colors.primary} />
          <Paragraph variants={['center', 'small', 'grey']} allowFontScaling={false} allowOrphanWords={false}>
            {recipient} has been asked to accept your {pluralize('ticket', count)}
          </Paragraph>
        </>
      }
      buttonConfig={{
        text: 'Done',
        isDisabled: false,
        loading: false,
        allowBack: false,
        // Invalidated before leaving, so that the list doesn't keep showing the order as it was
        // before the transfer. The promise isn't awaited: the user moves on at once and the fresh
        // orders follow.
        onPress() {
          void invalidateAccountOrders();
          navigateToOrders();
        },
        mixpanelConfig: {
          page: ['Transfer Complete', page],
          action: { recipient, numTicketsSelected: count, recipientNeedsInvite: wasInvited === 'true' },
        },
      }}
    />
  );
}
