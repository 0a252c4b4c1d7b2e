import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import type { PropsWithChildren } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

const metrics = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 47, bottom: 34, left: 0, right: 0 } };

/** What a screen with sheets needs around it. */
export const SheetHost = ({ children }: PropsWithChildren) => (
  <SafeAreaProvider initialMetrics={metrics}>
    <BottomSheetModalProvider>{children}</BottomSheetModalProvider>
  </SafeAreaProvider>
);
