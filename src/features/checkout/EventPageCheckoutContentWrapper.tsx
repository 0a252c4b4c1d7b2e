import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { BorderRadius, Sizing } from '@/ui/foundation/tokens/measures';

/** The box around a step of the checkout. Its end stays clear of the buttons that float over the sheet. */
export const EventPageCheckoutContentWrapper = ({ children }: PropsWithChildren) => (
  <View style={{ borderRadius: BorderRadius.M, overflow: 'hidden', marginBottom: 5 * Sizing.MEGA }}>{children}</View>
);
