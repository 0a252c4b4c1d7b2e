import type { PropsWithChildren } from 'react';
import { ScrollView } from 'react-native';
import { Spacing } from '@/ui/foundation/tokens/measures';

/** Runs from edge to edge of the screen, over the page's own margins. */
export const NextEventsStrip = ({ children }: PropsWithChildren) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={{ marginHorizontal: -Spacing.L }}
    contentContainerStyle={{ gap: Spacing.M, paddingHorizontal: Spacing.L }}
  >
    {children}
  </ScrollView>
);
