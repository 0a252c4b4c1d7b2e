import type { ScrollViewProps } from 'react-native';
import { KeyboardAwareScrollView } from '@/platform/input/keyboard';
import { usePageWrapperContext } from '@/ui/foundation/layout/PageWrapperContext';

/** A `PageScrollView` that keeps the focused field above the keyboard. */
export function PageKeyboardAwareScrollView({ contentContainerStyle, ...scrollView }: ScrollViewProps) {
  const { headerPaddingTop } = usePageWrapperContext();
  return (
    <KeyboardAwareScrollView
      showsVerticalScrollIndicator={false}
      {...scrollView}
      contentContainerStyle={[{ paddingTop: headerPaddingTop }, contentContainerStyle]}
    />
  );
}
