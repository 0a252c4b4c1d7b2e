import type { ReactNode } from 'react';
import { View } from 'react-native';

interface Props {
  height: number;
  header: ReactNode;
  center: ReactNode;
  footer: ReactNode;
}

/** A white ticket. What stands in the middle lies over the whole card, so that it may be as large as the card. */
export const TicketStyledCard = ({ height, header, center, footer }: Props) => (
  <View className="w-full justify-between overflow-hidden rounded-lg bg-white" style={{ height }}>
    <View className="items-center px-4 pt-1.5">{header}</View>
    <View className="pointer-events-none absolute inset-0 items-center justify-center">{center}</View>
    <View className="items-center px-4 pb-2">{footer}</View>
  </View>
);
