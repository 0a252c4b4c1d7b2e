import { formatDate } from '@/domain/dates/format';
import { pluralize } from '@/domain/text';
import { CardSpace } from '../cards/CardSpace';
import { DeprecatedCard } from '../cards/DeprecatedCard';
import { TicketTransferHeader } from '../frame/TicketTransferHeader';
import { hasQuestions, type StepProps } from './step';
import { TicketTransferFooterButtons } from './TicketTransferFooterButtons';

const EVENT = 'Mobile- Ticket Continue Action - Ticket Transfer';

/** The offer itself. The code on its card lets nobody in. */
export function PendingTicketTransferBody({ ticketTransfer, vibrant, colors, updateStep, track }: StepProps) {
  const { _id, createdAt, items, senderAccountData, eventData } = ticketTransfer;
  const order = {
    name: eventData.eventName,
    groupName: '',
    number: 'PENDING',
    date: eventData.eventDate ?? formatDate(new Date(createdAt), 'MMM D, YYYY'),
    qrPayload: _id,
    flyer: eventData.eventFlyer,
    flyerPalette: { vibrant },
  };
  return (
    <>
      <TicketTransferHeader
        title={`${senderAccountData.accountFirstName} sent you ${pluralize('a ticket', items.length, 'tickets')}!`}
        color={colors.textColor}
      />
      <CardSpace isCentered>
        {(height) => (
          <DeprecatedCard
            order={order}
            height={height}
            cutoutColor={vibrant}
            showQr
            totalItemsOverride={items.length}
          />
        )}
      </CardSpace>
      <TicketTransferFooterButtons
        colors={colors}
        primaryButtonProps={{
          text: 'Accept Transfer',
          onPress() {
            track(EVENT, 'accepted');
            updateStep(hasQuestions(ticketTransfer) ? 'customFields' : 'confirmAccept');
          },
        }}
        secondaryParagraphProps={{
          text: 'Decline',
          onPress() {
            track(EVENT, 'declined');
            updateStep('confirmDecline');
          },
        }}
      />
    </>
  );
}
