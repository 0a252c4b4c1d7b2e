import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SyncContactsCTA } from '@/features/contacts/SyncContactsCTA';
import { useTrackScreenshotMixpanelEvent } from '@/services/telemetry/useMixpanel';
import { useTrackRudderStackEvent } from '@/services/telemetry/useTrackRudderStackEvent';
import { useNavigateToSearch } from '@/shell/navigation/go/discover';
import { useAppHasEnteredFromBackground } from '@/shell/navigation/useAppHasEnteredFromBackground';
import { useOverrideTabBar } from '@/shell/navigation/useOverrideTabBar';
import { AnimatedPagerView } from '@/ui/controls/tab-switcher/AnimatedPagerView';
import { useBrowserBack } from '@/ui/foundation/overlays/useBrowserBack';
import { useExploreEventCardDimensions } from '../card/useExploreEventCardDimensions';
import { useExplorePageContext } from '../filters/ExplorePageContext';
import { ExplorePageFilterModal } from '../filters/ExplorePageFilterModal';
import { ExploreEventsPageList, type ExploreListHandle } from '../list/ExploreEventsPageList';
import { ExplorePageEventMenuModal } from '../menu/ExplorePageEventMenuModal';
import { ExplorePageHeader } from './ExplorePageHeader';
import { LazyComponent } from './LazyComponent';
import { NoLocation } from './NoLocation';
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
  useBrowserBack(() => {
    setIsFilterOpen(false);
    setActiveEvent(undefined);
  });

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
        {isNowhere ? (
          <NoLocation isDenied={locationDenied} />
        ) : (
          <AnimatedPagerView {...pagerProps} style={styles.fill}>
            {tabs.map(({ value }, index) => (
              <View key={value} collapsable={false} style={styles.fill}>
                <LazyComponent componentKey={value} currentKey={tabs[activeIndex].value}>
                  <ExploreEventsPageList
                    ref={index === activeIndex ? activeList : undefined}
                    tab={value}
                    isActiveTab={index === activeIndex}
                    params={value === 'following' ? followingParams : params}
                    locationLoading={locationLoading}
                    setActiveEvent={setActiveEvent}
                    resetToDefaultTab={showFirstTab}
                  />
                </LazyComponent>
              </View>
            ))}
          </AnimatedPagerView>
        )}
      </View>
      <ExplorePageFilterModal isOpen={isFilterOpen} onClose={() => setIsFilterOpen(false)} />
      {!!activeEvent && (
        <ExplorePageEventMenuModal isOpen eventId={activeEvent} onClose={() => setActiveEvent(undefined)} />
      )}
      <SyncContactsCTA location="explore" />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
