import { Text } from '@/ui/foundation/text/Text';
import type { AccountOrder } from '../AccountOrder';
import { EventNameAndStartTime } from '../EventNameAndStartTime';
import { VexoQRCode } from '../VexoQRCode';
import { TicketStyledCard } from './TicketStyledCard';

/** Above and below the code, for the event and the order's number. */
const TEXTS_HEIGHT = 94;

/** What door staff scan. */
export const OrderQRCodeCard = ({ order, height }: { order: AccountOrder; height: number }) => (
  <TicketStyledCard
    height={height}
    header={<EventNameAndStartTime eventName={order.name} eventStartDate={order.date} />}
    center={
      <VexoQRCode
        data={order.showQRCode ? order.qrPayload : undefined}
        pieceSize={8}
        maxSize={height - TEXTS_HEIGHT}
        padding={0}
        showLogo
        style={{ backgroundColor: 'white' }}
      />
    }
    footer={<Text className="font-sans-medium text-primary-foreground text-sm">#{order.number}</Text>}
  />
);
