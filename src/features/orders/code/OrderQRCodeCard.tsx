import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import type { AccountOrder } from '@/features/order-data/AccountOrder';
import { VexoQRCode } from '@/features/order-look/VexoQRCode';
import { Text } from '@/ui/foundation/text/Text';
import { EventNameAndStartTime } from './EventNameAndStartTime';
import { CenteredHeaderFooterTicketStyledCard } from './TicketStyledCard';

/** The height of the texts above and below the code. */
const TEXTS_HEIGHT = 94;

/** The code that door staff scan. */
export const OrderQRCodeCard = ({ order, height }: { order: AccountOrder; height: number }) => (
  <CenteredHeaderFooterTicketStyledCard
    height={height}
    BackgroundComponent={WhiteCard}
    HeaderComponent={
      <EventNameAndStartTime
        eventName={order.name}
        eventStartDate={order.date}
        eventNameClassName="text-primary-foreground"
        eventStartDateClassName="text-primary-foreground"
      />
    }
    CenterComponent={
      order.showQRCode ? (
        <VexoQRCode
          data={order.qrPayload}
          pieceSize={8}
          maxSize={height - TEXTS_HEIGHT}
          padding={0}
          showLogo
          style={{ backgroundColor: 'white' }}
        />
      ) : (
        <Text className="px-12 text-center text-primary-foreground">{whyWithoutCode(order)}</Text>
      )
    }
    FooterComponent={<Text className="font-sans-medium text-primary-foreground text-sm">#{order.number}</Text>}
  />
);

// A browser's high contrast would make the card black, and a scanner needs the white around the code.
const WhiteCard = ({ children }: PropsWithChildren) => (
  <View className="web:forced-color-adjust-none w-full overflow-hidden rounded-lg bg-white">{children}</View>
);

function whyWithoutCode({ tickets, paymentPlans = [] }: AccountOrder) {
  if (tickets.every((ticket) => ticket.sentToTransferDocId)) return 'You have sent these tickets to somebody else.';
  if (tickets.every((ticket) => ticket.cancellationMetadata)) return 'These tickets were cancelled.';
  if (paymentPlans.some(({ status }) => status !== 'paid')) return 'Your code appears once everything is paid.';
  return '';
}
