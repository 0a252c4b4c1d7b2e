import type { ComponentType, PropsWithChildren, ReactNode } from 'react';
import { View } from 'react-native';

interface Props {
  height: number;
  BackgroundComponent: ComponentType<PropsWithChildren>;
  HeaderComponent: ReactNode;
  CenterComponent: ReactNode;
  FooterComponent: ReactNode;
}

/** What stands in the middle lies over the whole card, so that it may be as large as the card. */
export const TicketStyledCard = ({
  height,
  BackgroundComponent,
  HeaderComponent,
  CenterComponent,
  FooterComponent,
}: Props) => (
  <BackgroundComponent>
    <View className="justify-between" style={{ height }}>
      {HeaderComponent}
      <View className="pointer-events-none absolute inset-0 items-center justify-center">{CenterComponent}</View>
      {FooterComponent}
    </View>
  </BackgroundComponent>
);

export const CenteredHeaderFooterTicketStyledCard = ({ HeaderComponent, FooterComponent, ...card }: Props) => (
  <TicketStyledCard
    {...card}
    HeaderComponent={<View className="items-center px-4 pt-1.5">{HeaderComponent}</View>}
    FooterComponent={<View className="items-center px-4 pb-2">{FooterComponent}</View>}
  />
);
