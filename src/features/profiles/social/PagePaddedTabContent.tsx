import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { usePageWrapperContext } from '@/ui/foundation/layout/PageWrapperContext';

/** Fills a page, but for what its transparent header covers. */
export function PagePaddedTabContent({ children }: PropsWithChildren) {
  const { headerPaddingTop } = usePageWrapperContext();
  return <View style={{ flex: 1, paddingTop: headerPaddingTop }}>{children}</View>;
}
