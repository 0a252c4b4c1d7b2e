import { MapPin, Settings } from 'lucide-react-native';
import { type PropsWithChildren, type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SyncContactsCTA } from '@/features/contacts/SyncContactsCTA';
import { openLocationSettings } from '@/platform/device/location';
import { useTrackScreenshotMixpanelEvent } from '@/services/telemetry/useMixpanel';
import { useTrackRudderStackEvent } from '@/services/telemetry/useTrackRudderStackEvent';
import { useNavigateToSearch } from '@/shell/navigation/go/discover';
import { useAppHasEnteredFromBackground } from '@/shell/navigation/useAppHasEnteredFromBackground';
import { useOverrideTabBar } from '@/shell/navigation/useOverrideTabBar';
import { AnimatedPagerView } from '@/ui/controls/tab-switcher/AnimatedPagerView';
import { TabBarSpacingView } from '@/ui/foundation/layout/TabBarSpacingView';
import { ListEmptyPlaceholder } from '@/ui/foundation/lists/ListEmptyPlaceholder';
import { Colors } from '@/ui/foundation/tokens/colors';
import { IconSizing } from '@/ui/foundation/tokens/measures';
import { useExploreEventCardDimensions } from '../card/useExploreCard';
import { useExplorePageContext } from '../filters/ExplorePageContext';
import { ExplorePageFilterModal } from '../filters/ExplorePageFilterModal';
import { ExploreEventsPageList, type ExploreListHandle } from '../list/ExploreEventsPageList';
import { ExplorePageEventMenuModal } from '../menu/ExplorePageEventMenuModal';
import { ExplorePageHeader, ExplorePageHeaderAwareView } from './ExplorePageHeader';
import { useExplorePager } from './useExplorePager';
import { onlyFollowing, useExploreTabOptions } from './useExploreTabOptions';

export function ExplorePage() {
  const { params, locationLoading, locationDenied, searchAndTabSectionOnLayout } = useExplorePageContext();
  const { height } = useExploreEventCardDimensions();
  const navigateToSearch = useNavigateToSearch();
  const { trackExploreTabScreenView } = useTrackRudderStackEvent();
  const tabs = useExploreTabOptions();
  const { activeIndex, scrollX, showFirstTab, showPressedTab, pagerProps } = useExplorePager(tabs);
  const activeList = useRef<ExploreListHandle>(null);
  const [isFilterOpen, setIsFilterOpen] = useState(false);
  const [activeEvent, setActiveEvent] = useState<string>();

  const scrollToStart = () => activeList.current?.scrollToOffset({ offset: 0, animated: true });
  useOverrideTabBar({ route: '(exploreTab)', onPress: scrollToStart });
  useAppHasEnteredFromBackground({ onEntered: () => void trackExploreTabScreenView() });
  useTrackScreenshotMixpanelEvent('Explore Page');

  const followingParams = onlyFollowing(params);
  const isNowhere = params.where === 'Near Me' && !params.location && !locationLoading;

  return (
    <View style={styles.fill}>
      <ExplorePageHeader
        allTabOptions={tabs}
        activeIndex={activeIndex}
        scrollX={scrollX}
        onLayout={searchAndTabSectionOnLayout}
        onNavigateToSearch={() => navigateToSearch()}
        onOpenFilterModal={() => setIsFilterOpen(true)}
        onChangeTab={(index) => (index === activeIndex ? scrollToStart() : showPressedTab(index))}
      />
      <View style={{ height }}>
        <AnimatedPagerView {...pagerProps} style={styles.fill}>
          {tabs.map(({ value }, index) => (
            <View key={value} collapsable={false} style={styles.fill}>
              <LazyComponent componentKey={value} currentKey={tabs[activeIndex].value}>
                {isNowhere && value !== 'saved' ? (
                  <NoLocation isDenied={locationDenied} />
                ) : (
                  <ExploreEventsPageList
                    ref={index === activeIndex ? activeList : undefined}
                    tab={value}
                    isActiveTab={index === activeIndex}
                    params={value === 'following' ? followingParams : params}
                    locationLoading={locationLoading}
                    setActiveEvent={setActiveEvent}
                    resetToDefaultTab={showFirstTab}
                  />
                )}
              </LazyComponent>
            </View>
          ))}
        </AnimatedPagerView>
      </View>
      <ExplorePageFilterModal isOpen={isFilterOpen} onClose={() => setIsFilterOpen(false)} />
      {!!activeEvent && (
        <ExplorePageEventMenuModal isOpen eventId={activeEvent} onClose={() => setActiveEvent(undefined)} />
      )}
      <SyncContactsCTA location="explore" />
    </View>
  );
}

/** Stands in for a feed while nobody knows where "Near Me" is. */
const NoLocation = ({ isDenied }: { isDenied: boolean }) => (
  <ExplorePageHeaderAwareView style={{ justifyContent: 'center' }}>
    <ListEmptyPlaceholder
      visual={<MapPin size={IconSizing.MEGA} strokeWidth={1.25} color={Colors.grey} />}
      title={isDenied ? 'You do not have location permissions enabled.' : "We can't find your location."}
      subtitle="Either change your location filter or allow Vexo to use your location."
      ctaText="Open App Settings"
      ctaHandler={() => void openLocationSettings().catch(() => {})}
      buttonProps={{ variant: 'outline', icon: <Settings size={IconSizing.M} color={Colors.white} /> }}
    />
    <TabBarSpacingView />
  </ExplorePageHeaderAwareView>
);

type LazyProps = PropsWithChildren<{ componentKey: string; currentKey: string; placeholder?: ReactNode }>;

/** Draws nothing of a tab until somebody first opens it, and keeps it drawn from then on. */
function LazyComponent({ componentKey, currentKey, placeholder = null, children }: LazyProps) {
  const [wasCurrent, setWasCurrent] = useState(false);
  if (componentKey === currentKey && !wasCurrent) setWasCurrent(true);
  return wasCurrent ? children : placeholder;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
