import { HeaderHeightContext } from 'expo-router/react-navigation';
import { useContext } from 'react';
import type { ScrollViewProps } from 'react-native';
import { KeyboardAwareScrollView } from '@/platform/input/keyboard';
import { usePageWrapperContext } from '@/ui/foundation/layout/PageWrapperContext';

/** A `PageScrollView` that keeps the focused field above the keyboard. */
export function PageKeyboardAwareScrollView({ contentContainerStyle, ...scrollView }: ScrollViewProps) {
  const { headerPaddingTop } = usePageWrapperContext();
  const headerHeight = useContext(HeaderHeightContext) ?? 0;
  return (
    <KeyboardAwareScrollView
      showsVerticalScrollIndicator={false}
      // A header that floats over the page doesn't push it down, so its height doesn't count.
      keyboardVerticalOffset={headerHeight - headerPaddingTop}
      {...scrollView}
      contentContainerStyle={[{ paddingTop: headerPaddingTop }, contentContainerStyle]}
    />
  );
}
