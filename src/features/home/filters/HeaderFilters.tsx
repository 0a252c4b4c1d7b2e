import { ScrollView } from 'react-native';
import { useNow } from '@/platform/device/useNow';
import { Chip } from '@/ui/foundation/press/Chip';
import { haptic } from '@/ui/foundation/press/haptics';
import { getDateRangeText } from './dateWindow';
import { getPriceRangeText } from './getPriceRangeText';
import { useHomeTabFiltersContext } from './HomeTabFiltersContext';
import { useHomeTabModalsContext } from './HomeTabModalsContext';

type Filter = 'date' | 'price' | 'location';

export function HeaderFilters({ filters = ['date', 'price', 'location'] }: { filters?: Filter[] }) {
  const now = useNow();
  const state = useHomeTabFiltersContext();
  const { openModal } = useHomeTabModalsContext();
  return (
    <ScrollView
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      contentContainerClassName="items-center gap-2 px-3 py-1"
    >
      {filters.includes('date') && (
        <FilterChip
          defaultText="Date"
          selectedText={getDateRangeText(state, now)}
          isSelected={state.isDateFilterSelected}
          onOpenModal={() => openModal('DATE_FILTER')}
          onClear={state.clearDateFilter}
        />
      )}
      {filters.includes('price') && (
        <FilterChip
          defaultText="Price"
          selectedText={getPriceRangeText(state)}
          isSelected={state.isPriceFilterSelected}
          onOpenModal={() => openModal('PRICE_FILTER')}
          onClear={state.clearPriceFilter}
        />
      )}
      {filters.includes('location') && (
        <FilterChip
          defaultText="Location"
          selectedText={state.locationText}
          isSelected={state.isLocationFilterSelected}
          onOpenModal={() => openModal('EVENT_LOCATION_SELECTOR')}
          onClear={state.clearLocationFilter}
        />
      )}
    </ScrollView>
  );
}

interface ChipProps {
  defaultText: string;
  selectedText: string;
  isSelected: boolean;
  onOpenModal: () => void;
  onClear: () => void;
}

const FilterChip = ({ defaultText, selectedText, isSelected, onOpenModal, onClear }: ChipProps) => (
  <Chip
    size="sm"
    variant={isSelected ? 'filled' : 'outline'}
    deleteIcon={isSelected}
    accessibilityHint={isSelected ? 'Clears this filter' : undefined}
    onPress={() => {
      haptic('light');
      if (isSelected) onClear();
      else onOpenModal();
    }}
  >
    {isSelected ? selectedText : defaultText}
  </Chip>
);
