import type { ComponentProps } from 'react';
import { ScrollView } from 'react-native';
import { usePageWrapperContext } from '@/ui/foundation/layout/PageWrapperContext';

/** The scrolling content of a `Page`: it stays below the page's header, whose title it would run into. */
export function PageScrollView({ style, ...scrollView }: ComponentProps<typeof ScrollView>) {
  const { headerPaddingTop } = usePageWrapperContext();
  return (
    <ScrollView showsVerticalScrollIndicator={false} {...scrollView} style={[{ marginTop: headerPaddingTop }, style]} />
  );
}
