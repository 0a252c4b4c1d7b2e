/*
 * Draws the filter sheet of the explore screen, with dates, location, search radius and price. It
 * keeps none of the filters itself: the values come from the explore page context and go back
 * through that context's setters. Two sections depend on a choice made in another: the calendar
 * shows only for a custom date filter, and the radius only for 'Near Me'.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { CalendarDays, CircleDollarSign, LocateFixed, MapPin } from 'lucide-react-native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';
import { DateFilterMetadata, type DateFilterPreset, getEnabledPresets } from '@/domain/dates/filters';
import { LocationSelectGroup } from '@/features/event-feeds/LocationSelectGroup';
import { PriceRange } from '@/features/event-feeds/priceSliders';
import { useNow } from '@/platform/device/useNow';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { VexoCalendar } from '@/ui/controls/calendar/VexoCalendar';
import { Modal } from '@/ui/foundation/overlays/Modal';
import { normalize, Spacing } from '@/ui/foundation/tokens/measures';
import { useExplorePageContext } from './ExplorePageContext';
import { ChipGroup, type ChipOption, FilterSection, FilterSectionHeader, SearchRadiusRange } from './filterFields';

/**
 * A chip is either a preset's key or 'custom', which stands for a range set on the calendar.
 */
type DateChip = DateFilterPreset | 'custom';

/**
 * The presets on offer depend on the date passed in, while 'Custom' comes last whatever the date.
 */
const dateChipsOfTheSeason = (now: Date): ChipOption<DateChip>[] => [
  ...getEnabledPresets(now).map((preset) => ({ value: preset, label: DateFilterMetadata[preset].label })),
  { value: 'custom', label: 'Custom' },
];

/** Every change holds at once: both buttons only close the sheet. */
export function ExplorePageFilterModal({ isOpen, onClose }: { isOpen: boolean; onClose: () => void }) {
  const filters = useExplorePageContext();
  const { dateFilter, setDateFilter, whereOption } = filters;
  const { trackEvent } = useMixpanel();
  const now = useNow();
  // Built once on mount, so the row stays the same even if `now` changes while the modal is
  // mounted.
  const [dateChips] = useState(() => dateChipsOfTheSeason(now));

  // The press is tracked without waiting for the result, so the filter changes straight away.
  function chooseDates(chip: DateChip) {
    void trackEvent({
      eventName: 'Mobile-  Filters Click-  Explore Page Calendar Modal',
      mixpanelEventParams: { buttonName: chip },
    });
    // A preset's `from` and `to` are functions of the present moment. A custom range needs both
    // ends, so it starts with those that `this_month` gives for now, and the calendar has a range
    // to show from the start.
    const { from, to } = DateFilterMetadata.this_month;
    setDateFilter(
      chip === 'custom' ? { type: 'custom', from: from(now), to: to(now) } : { type: 'preset', preset: chip },
    );
  }

  // The date chips scroll sideways, which is why they are told not to wrap. With taps set to
  // 'handled', a press on a chip counts even while the keyboard is open, instead of only closing
  // it. The radius section goes away under any other `where`, but its values stay in the context,
  // so coming back to 'Near Me' finds them as they were.
  return (
    <Modal
      isOpen={isOpen}
      onClose={onClose}
      header="Filter Events"
      onDoneText="Apply"
      snapPoints={['90%']}
      dismissOnTapOutside
      enablePanDownToClose
      noPadding
    >
      <BottomSheetScrollView
        keyboardDismissMode="none"
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.sections}
      >
        <FilterSection>
          <FilterSectionHeader icon={CalendarDays} title="Dates" />
          <ScrollView
            horizontal
            keyboardShouldPersistTaps="handled"
            showsHorizontalScrollIndicator={false}
            style={styles.chipRow}
            contentContainerStyle={styles.chips}
          >
            <ChipGroup
              wrap={false}
              options={dateChips}
              selected={dateFilter.type === 'custom' ? 'custom' : dateFilter.preset}
              onChange={chooseDates}
            />
          </ScrollView>
        </FilterSection>
        {dateFilter.type === 'custom' && (
          <VexoCalendar
            dateRange={dateFilter}
            onChangeDateRange={(range) => setDateFilter({ type: 'custom', ...range })}
          />
        )}
        <FilterSection>
          <FilterSectionHeader icon={MapPin} title="Location" />
          <LocationSelectGroup
            where={whereOption}
            onChangeWhere={filters.setWhereOption}
            onChangeCustomCity={filters.setCustomCityLocation}
          />
        </FilterSection>
        {whereOption === 'Near Me' && (
          <FilterSection>
            <FilterSectionHeader icon={LocateFixed} title="Search Radius" />
            <SearchRadiusRange
              minRadius={filters.minRadius}
              maxRadius={filters.maxRadius}
              onChangeMaxRadius={filters.setMaxRadius}
            />
          </FilterSection>
        )}
        <FilterSection>
          <FilterSectionHeader icon={CircleDollarSign} title="Price Range" />
          <PriceRange
            minPrice={filters.minPrice}
            maxPrice={filters.maxPrice}
            onChangeMinPrice={filters.setMinPrice}
            onChangeMaxPrice={filters.setMaxPrice}
          />
        </FilterSection>
      </BottomSheetScrollView>
    </Modal>
  );
}

/**
 * The negative margin of `chipRow` and the padding of `chips` use the same measure and have to
 * change together: they cancel out above and below, so the extra room doesn't push the neighbors
 * apart.
 */
const styles = StyleSheet.create({
  sections: {
    gap: Spacing.XXL,
    paddingHorizontal: 2 * Spacing.XS,
    paddingTop: 2 * Spacing.S,
    paddingBottom: normalize(200),
  },
  // A scroll view cuts off the touches that a chip takes above and below itself, so it leaves room for them.
  chipRow: { marginVertical: -Spacing.S },
  chips: { paddingHorizontal: Spacing.XS, paddingVertical: Spacing.S },
});
