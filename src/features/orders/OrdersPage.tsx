import { LinearGradient } from 'expo-linear-gradient';
import { useHeaderHeight } from 'expo-router/react-navigation';
import { type ComponentType, createContext, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FeatureFlag } from '@/domain/featureFlags';
import { useGetIncomingPendingTransferOrders } from '@/features/order-data/ticketTransfers';
import { useGetUserHasWaitlistEntries } from '@/features/waitlist/waitlistEntries';
import { happened } from '@/services/api/happened';
import { useFeatureGate } from '@/services/flags/useFeatureGate';
import { useTrackRudderStackEvent } from '@/services/telemetry/useTrackRudderStackEvent';
import { useAppHasEnteredFromBackground } from '@/shell/navigation/useAppHasEnteredFromBackground';
import { NativeHeader } from '@/shell/page/NativeHeader';
import { useWhenInSight } from '@/shell/page/useWhenInSight';
import { AnimatedTabSwitcher } from '@/ui/controls/tab-switcher/AnimatedTabSwitcher';
import { useAnimatedTabSwitcher } from '@/ui/controls/tab-switcher/useAnimatedTabSwitcher';
import { useComponentSize } from '@/ui/foundation/layout/useComponentSize';
import { useDimensions } from '@/ui/foundation/layout/useDimensions';
import { usePlatform } from '@/ui/foundation/layout/usePlatform';
import { toRGBA } from '@/ui/foundation/tokens/colorMath';
import { GlobalColors } from '@/ui/foundation/tokens/colors';
import type { OrdersTabProps } from './lists/listPropsOf';
import { PastOrders } from './lists/PastOrders';
import { UpcomingOrders } from './lists/UpcomingOrders';
import { SEARCH_BAR_SPACE, SearchButton, TicketSearchBar, useTicketSearch } from './page/ticketSearch';
import { useOrderSheet } from './page/useOrderSheet';
import { useTransferSheet } from './page/useTransferSheet';
import { useWaitlistSheet } from './page/useWaitlistSheet';
import { WaitlistedTickets } from './waitlist/WaitlistedTickets';

/** A person's tickets. */
export function OrdersPage() {
  const { size, onLayout } = useComponentSize();
  const { width } = useDimensions();
  const searchBarTop = useSearchBarTop();
  const { search, isOpen, toggle, bar } = useTicketSearch();
  const topInset = searchBarTop + (isOpen ? SEARCH_BAR_SPACE : 0);
  const listHeaderStyle = { paddingTop: topInset };
  const waitlistSheet = useWaitlistSheet();
  const transferSheet = useTransferSheet();
  const { trackOrdersPageView } = useTrackRudderStackEvent();
  useAppHasEnteredFromBackground({ onEntered: () => void trackOrdersPageView() });
  useWhenInSight(() => void happened('offersWanted'));

  const { value: isWaitlistOn } = useFeatureGate({ featureFlagKey: FeatureFlag.WAITLIST_USER_FACING });
  const waitlist = useGetUserHasWaitlistEntries({ enabled: isWaitlistOn });
  const transfers = useGetIncomingPendingTransferOrders();
  // The waitlist's tab stays without an answer: it asks for the entries itself, and an offer lasts only minutes.
  const hasWaitlist = isWaitlistOn && (waitlist.data?.hasWaitlistEntries ?? waitlist.errorUpdateCount > 0);
  const tabs = useAnimatedTabSwitcher({
    tabs: hasWaitlist ? [upcomingTab, waitlistTab, pastTab] : [upcomingTab, pastTab],
  });
  const orderSheet = useOrderSheet();

  return (
    <View style={styles.page} onLayout={onLayout}>
      <NativeHeader
        headerTransparent
        hideBackButton
        headerTitle={<AnimatedTabSwitcher.Header {...tabs} width={hasWaitlist ? width - 120 : undefined} />}
        headerRight={<SearchButton isOpen={isOpen} isSearching={!!search} onPress={toggle} />}
      />
      <LinearGradient {...shade} style={[styles.shade, { height: topInset }]} />
      <TicketSearchBar top={searchBarTop} isOpen={isOpen} {...bar} />
      <OrdersTabContext
        value={{
          search,
          viewWidth: size?.width ?? width,
          topInset,
          listHeaderStyle,
          onOpenOrder: orderSheet.open,
          onOpenWaitlistEntry: waitlistSheet.open,
          // `refetch` runs even a query that is switched off.
          refetchHasWaitlistEntries: isWaitlistOn ? waitlist.refetch : undefined,
          refetchIncomingTransfers: transfers.refetch,
        }}
      >
        <AnimatedTabSwitcher {...tabs} containerStyle={{ paddingHorizontal: 7 }} />
      </OrdersTabContext>
      {orderSheet.element}
      {waitlistSheet.element}
      {transferSheet}
    </View>
  );
}

function useSearchBarTop() {
  const { isAndroid } = usePlatform();
  const { top } = useSafeAreaInsets();
  const headerHeight = useHeaderHeight();
  return isAndroid ? Math.max(100, 2 * top) : headerHeight;
}

/** Keeps the header readable while cards scroll beneath it. */
const shade = {
  colors: [GlobalColors.background, toRGBA(GlobalColors.background, 0.9), toRGBA(GlobalColors.background, 0)],
  locations: [0, 0.75, 1],
} as const;

const OrdersTabContext = createContext<OrdersTabProps | null>(null);

/** The pager wants components that stay the same, so the props come through a context. */
const tab = (key: string, header: string, Page: ComponentType<OrdersTabProps>) => ({
  key,
  header,
  TabComponent: function OrdersTab() {
    const props = useContext(OrdersTabContext);
    return props && <Page {...props} />;
  },
});

const upcomingTab = tab('upcoming', 'Upcoming', UpcomingOrders);
const waitlistTab = tab('waitlist', 'Waitlist', WaitlistedTickets);
const pastTab = tab('past', 'Past', PastOrders);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: GlobalColors.background },
  shade: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1, pointerEvents: 'none' },
});
