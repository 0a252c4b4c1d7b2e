import type { ComponentType, PropsWithChildren, ReactNode } from 'react';
import { View } from 'react-native';
import type { AccountOrder } from '@/features/order-data/AccountOrder';
import { VexoQRCode } from '@/features/order-look/VexoQRCode';
import { Text } from '@/ui/foundation/text/Text';
import { cn } from '@/ui/foundation/tokens/cn';
import { whyWithoutCode } from './whyWithoutCode';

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

const CenteredHeaderFooterTicketStyledCard = ({ HeaderComponent, FooterComponent, ...card }: TicketStyledCardProps) => (
  <TicketStyledCard
    {...card}
    HeaderComponent={<View className="items-center px-4 pt-1.5">{HeaderComponent}</View>}
    FooterComponent={<View className="items-center px-4 pb-2">{FooterComponent}</View>}
  />
);

interface TicketStyledCardProps {
  height: number;
  BackgroundComponent: ComponentType<PropsWithChildren>;
  HeaderComponent: ReactNode;
  CenterComponent: ReactNode;
  FooterComponent: ReactNode;
}

/** What stands in the middle lies over the whole card, so that it may be as large as the card. */
const TicketStyledCard = ({
  height,
  BackgroundComponent,
  HeaderComponent,
  CenterComponent,
  FooterComponent,
}: TicketStyledCardProps) => (
  <BackgroundComponent>
    <View className="justify-between" style={{ height }}>
      {HeaderComponent}
      <View className="pointer-events-none absolute inset-0 items-center justify-center">{CenterComponent}</View>
      {FooterComponent}
    </View>
  </BackgroundComponent>
);

// A browser's high contrast would make the card black, and a scanner needs the white around the code.
const WhiteCard = ({ children }: PropsWithChildren) => (
  <View className="web:forced-color-adjust-none w-full overflow-hidden rounded-lg bg-white">{children}</View>
);

interface NameAndTimeProps {
  eventName: string;
  eventStartDate: string;
  eventNameClassName?: string;
  eventStartDateClassName?: string;
}

/** The texts have a fixed size: larger letters would reach into the code below, which must stay readable. */
const EventNameAndStartTime = ({
  eventName,
  eventStartDate,
  eventNameClassName,
  eventStartDateClassName,
}: NameAndTimeProps) => (
  <>
    <Text
      numberOfLines={1}
      allowFontScaling={false}
      className={cn('text-center font-sans-medium text-sm', eventNameClassName)}
    >
      {eventName}
    </Text>
    <Text numberOfLines={1} allowFontScaling={false} className={cn('text-center text-xs', eventStartDateClassName)}>
      {eventStartDate}
    </Text>
  </>
);
