import { Search, SlidersHorizontal } from 'lucide-react-native';
import { StyleSheet, View, type ViewProps } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type DateFilter, DateFilterMetadata } from '@/domain/dates/filters';
import { formatDate } from '@/domain/dates/format';
import { VEXOBlurView } from '@/ui/foundation/layout/BlurView';
import { PressableScaled } from '@/ui/foundation/press/PressableScaled';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { toRGBA } from '@/ui/foundation/tokens/colorMath';
import { Colors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, EXPLORE_HEADER_TEXT, Spacing } from '@/ui/foundation/tokens/measures';
import { useExplorePageContext } from '../filters/ExplorePageContext';
import { ExploreTab } from './ExploreTab';
import type { ExploreTabOption } from './useExploreTabOptions';

interface Props extends Pick<ViewProps, 'onLayout'> {
  allTabOptions: ExploreTabOption[];
  activeIndex: number;
  scrollX: SharedValue<number>;
  onNavigateToSearch: () => void;
  onOpenFilterModal: () => void;
  onChangeTab: (index: number) => void;
}

const BAR = 44;
const ICON = 18;

/** Floats over the cards: the search bar with the filters in force, and the tabs. */
export function ExplorePageHeader({ allTabOptions, activeIndex, scrollX, onLayout, ...actions }: Props) {
  const { dateFilter, whereOption, isReset } = useExplorePageContext();
  const { top } = useSafeAreaInsets();

  return (
    <View onLayout={onLayout} pointerEvents="box-none" style={[styles.header, { paddingTop: top + Spacing.M }]}>
      <View>
        <PressableScaled
          aria-label={`Search. ${dateLabel(dateFilter)} ${placeLabel(whereOption)}`}
          withHaptic
          mixpanelParams={{ eventName: 'Mobile- Search Button - Explore Page' }}
          onPress={actions.onNavigateToSearch}
        >
          <VEXOBlurView.GlassMorphic tint="dark" intensity={54} style={styles.bar}>
            <View style={styles.end}>
              <Search size={ICON} color={Colors.white} />
            </View>
            <Paragraph
              variants={['small', 'semibold', 'center']}
              numberOfLines={1}
              allowFontScaling={false}
              style={styles.filters}
            >
              {`${dateLabel(dateFilter)} `}
              <Paragraph variants={['small', 'semibold']} style={styles.place}>
                {placeLabel(whereOption)}
              </Paragraph>
            </Paragraph>
          </VEXOBlurView.GlassMorphic>
        </PressableScaled>
        <PressableScaled
          aria-label={isReset ? 'Filters' : 'Filters, changed'}
          scaleTo={0.9}
          withHaptic
          mixpanelParams={{ eventName: 'Mobile-  Filter Icon Click-  Explore Page' }}
          onPress={actions.onOpenFilterModal}
          style={[styles.end, styles.filterButton]}
          animatedViewProps={{ style: [styles.disc, !isReset && styles.lit] }}
        >
          <SlidersHorizontal size={ICON} color={isReset ? Colors.white : Colors.black} />
        </PressableScaled>
      </View>
      <View role="tablist" pointerEvents="box-none" style={styles.tabs}>
        {allTabOptions.map(({ value, label }, index) => (
          <ExploreTab
            key={value}
            header={label}
            index={index}
            isActive={index === activeIndex}
            scrollX={scrollX}
            onPress={() => actions.onChangeTab(index)}
          />
        ))}
      </View>
    </View>
  );
}

/** Fills its parent, and starts its content below the floating header. */
export function ExplorePageHeaderAwareView({ style, ...view }: ViewProps) {
  const { searchAndTabSectionHeight } = useExplorePageContext();
  return <View {...view} style={[StyleSheet.absoluteFill, { paddingTop: searchAndTabSectionHeight }, style]} />;
}

const SHORT_NAMES = new Map([
  ['New York City', 'NYC, NY'],
  ['Los Angeles', 'LA, CA'],
  ['Miami', 'Miami, FL'],
]);

const dateLabel = (filter: DateFilter) =>
  filter.type === 'preset'
    ? DateFilterMetadata[filter.preset].label
    : `${formatDate(filter.from, 'MM/DD')} - ${formatDate(filter.to, 'MM/DD')}`;

const placeLabel = (where: string) => (where === 'Near Me' ? where : `in ${SHORT_NAMES.get(where) ?? where}`);

const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1, paddingHorizontal: Spacing.XL },
  bar: { height: BAR, flexDirection: 'row', alignItems: 'center', paddingRight: BAR, borderWidth: 0, borderRadius: 10 },
  end: { width: BAR, height: BAR, alignItems: 'center', justifyContent: 'center' },
  filters: { flex: 1 },
  place: { color: toRGBA(EXPLORE_HEADER_TEXT.color, EXPLORE_HEADER_TEXT.opacity) },
  filterButton: { position: 'absolute', right: 0 },
  disc: { padding: 6, borderRadius: BorderRadius.MAX },
  lit: { backgroundColor: Colors.primary },
  tabs: { flexDirection: 'row', justifyContent: 'center', gap: Spacing.XL },
});
