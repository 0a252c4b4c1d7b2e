import type { ComponentProps } from 'react';
import { ScrollView } from 'react-native';
import { usePageWrapperContext } from '@/ui/foundation/layout/PageWrapperContext';

/** The scrolling content of a `Page`: it starts below the page's header. */
export function PageScrollView({ contentContainerStyle, ...scrollView }: ComponentProps<typeof ScrollView>) {
  const { headerPaddingTop } = usePageWrapperContext();
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      {...scrollView}
      contentContainerStyle={[{ paddingTop: headerPaddingTop }, contentContainerStyle]}
    />
  );
}
