import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler'; // Android's own doesn't scroll inside a sheet
import { useComponentSize } from '@/ui/foundation/layout/useComponentSize';
import { useDimensions } from '@/ui/foundation/layout/useDimensions';

const LEAST_HEIGHT = 200;

/** Room for a card as tall as the window is wide, or as tall as a small phone lets it be. */
export function CardSpace({ isCentered, children }: { isCentered?: boolean; children: (height: number) => ReactNode }) {
  const { width } = useDimensions();
  const { size, onLayout } = useComponentSize();
  return (
    <View style={{ flex: 1, width: '100%' }} onLayout={onLayout}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={isCentered && { flexGrow: 1, justifyContent: 'center' }}
      >
        {children(Math.min(width, Math.max(Math.floor(size?.height ?? width), LEAST_HEIGHT)))}
      </ScrollView>
    </View>
  );
}
