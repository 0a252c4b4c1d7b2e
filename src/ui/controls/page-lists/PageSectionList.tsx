import { usePageWrapperContext } from '@/ui/foundation/layout/PageWrapperContext';
import { TabBarSpacingView } from '@/ui/foundation/layout/TabBarSpacingView';
import { VexoSectionList, type VexoSectionListProps } from './VexoSectionList';

/** A `VexoSectionList` inside a `Page`: it starts below the page's header, moves it, and ends above the tab bar. */
export function PageSectionList<Item, Section>({
  ListFooterComponent,
  contentContainerStyle,
  ...list
}: VexoSectionListProps<Item, Section>) {
  const page = usePageWrapperContext();
  return (
    <VexoSectionList
      {...list}
      onScroll={page.AnimatedListOnScroll}
      scrollEventThrottle={page.ScrollEventThrottle}
      RefreshColor={page.RefreshColor}
      ListFooterComponent={ListFooterComponent ?? <TabBarSpacingView />}
      contentContainerStyle={[{ paddingTop: page.headerPaddingTop }, contentContainerStyle]}
    />
  );
}
