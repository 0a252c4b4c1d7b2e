import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { ScopedTheme } from '@/ui/foundation/tokens/ThemeProvider';

/** A dark screen, for the controls that are drawn for nothing else. */
export const Dark = ({ children }: PropsWithChildren) => (
  <ScopedTheme theme="dark">
    <View className="bg-black">{children}</View>
  </ScopedTheme>
);
