import { usePageWrapperContext } from '@/ui/foundation/layout/PageWrapperContext';
import { VexoList, type VexoListProps } from '@/ui/foundation/lists/VexoList';
import { Colors } from '@/ui/foundation/tokens/colors';

/** A `VexoList` inside a `Page`: it starts below the page's header and moves it. */
export function PageList<Item>({ onScroll, contentContainerStyle, ...list }: VexoListProps<Item>) {
  const page = usePageWrapperContext();
  return (
    <VexoList
      {...list}
      onScroll={onScroll ?? page.AnimatedListOnScroll}
      scrollEventThrottle={page.ScrollEventThrottle}
      RefreshColor={Colors.white}
      contentContainerStyle={[{ paddingTop: page.headerPaddingTop }, contentContainerStyle]}
    />
  );
}
