/*
 * Scrolls the home feed under a header that lies over it. The room for that header is a content
 * inset on iOS and top padding elsewhere. The same split runs through the start offset, the
 * reported offset and the refresh spinner, so a change to one must reach the others.
 */
import { type PropsWithChildren, type RefObject, useEffect } from 'react';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useScrollHeaderExpander } from '@/ui/controls/ScrollHeaderExpanderContext';
import { bottomMarginForNavigationBar } from '@/ui/foundation/layout/SafeArea';
import { TabBarSpacingView } from '@/ui/foundation/layout/TabBarSpacingView';
import { usePlatform } from '@/ui/foundation/layout/usePlatform';
import { RefreshControl } from '@/ui/foundation/lists/RefreshControl';
import { THEME } from '@/ui/foundation/tokens/theme';
import { SIDE_INSET } from './measures';

interface Props extends PropsWithChildren {
  headerHeight: number;
  refreshing?: boolean;
  /**
   * Without it the list has no refresh control at all.
   */
  onRefresh?: () => void;
  /** Gets 0 at the top, on every platform. */
  onScroll: (offset: number) => void;
  scrollViewRef: RefObject<ScrollView | null>;
}

const END_SPACE = 48 + 10 * bottomMarginForNavigationBar;

/** What scrolls under the home header. */
export function HomeTabScrollView({
  headerHeight,
  refreshing = false,
  onRefresh,
  onScroll,
  scrollViewRef,
  children,
}: Props) {
  const { scrollToTopOffsetRef } = useScrollHeaderExpander();
  const { isIOS } = usePlatform();
  // With a safe area of 59 and a header of 150 this is 209. On iOS the list rests at a native
  // offset of -209 and reports -209 + 209 = 0; elsewhere it rests at 0, under 209 of padding.
  const clearance = useSafeAreaInsets().top + headerHeight;
  // Only iOS knows a content inset, and needs it to bring its refresh spinner out from under the header.
  const inset = isIOS ? clearance : 0;

  // Runs again when the inset changes, so the context doesn't keep the offset of an earlier header
  // height. Off iOS it is 0.
  useEffect(() => {
    scrollToTopOffsetRef.current = inset;
  }, [scrollToTopOffsetRef, inset]);

  return (
    <ScrollView
      ref={scrollViewRef}
      style={{ flex: 1 }}
      contentContainerStyle={{
        paddingHorizontal: SIDE_INSET,
        paddingTop: clearance - inset,
        paddingBottom: isIOS ? 0 : END_SPACE,
      }}
      {...(isIOS && {
        contentInset: { top: inset },
        contentOffset: { x: 0, y: -inset },
        scrollToOverflowEnabled: true,
      })}
      showsVerticalScrollIndicator={false}
      alwaysBounceVertical={false}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => onScroll(nativeEvent.contentOffset.y + inset)}
      refreshControl={
        onRefresh && (
          <RefreshControl
            refreshing={refreshing}
            onRefresh={onRefresh}
            color={THEME.dark.primary}
            progressViewOffset={clearance - inset}
          />
        )
      }
    >
      {children}
      <TabBarSpacingView />
    </ScrollView>
  );
}
