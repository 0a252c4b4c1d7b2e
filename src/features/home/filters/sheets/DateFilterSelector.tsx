import { useState } from 'react';
import { View } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';
import {
  DateFilterMetadata,
  type DateFilterPreset,
  getDateRangeFromDateFilter,
  getEnabledPresets,
} from '@/domain/dates/filters';
import { useNow } from '@/platform/device/useNow';
import { VexoCalendar } from '@/ui/controls/calendar/VexoCalendar';
import { Row } from '@/ui/foundation/layout/stacks';
import { Button } from '@/ui/foundation/press/Button';
import { Chip } from '@/ui/foundation/press/Chip';
import { haptic } from '@/ui/foundation/press/haptics';
import { BottomSheetContent, BottomSheetScrollView } from '@/ui/foundation/sheets/BottomSheet';
import { areDateFiltersEqual, formatDays, toDateFilter } from '../dateWindow';
import { useHomeTabFiltersContext } from '../HomeTabFiltersContext';
import { useFilterSheet } from './useFilterSheet';

export function DateFilterSelector({ onClose }: { onClose: () => void }) {
  const now = useNow();
  const { from, to, isDateFilterSelected, onChangeDateFilter } = useHomeTabFiltersContext();
  const { sheet, close } = useFilterSheet(onClose);
  const [presets] = useState(() => getEnabledPresets(now));
  const [initial] = useState(() => (isDateFilterSelected ? toDateFilter({ from, to }, now) : undefined));
  const [pending, setPending] = useState(initial);
  const pendingPreset = pending?.type === 'preset' ? pending.preset : undefined;

  function pressPreset(preset: DateFilterPreset) {
    haptic('light');
    if (preset === pendingPreset) return setPending(undefined);
    onChangeDateFilter({ type: 'preset', preset });
    close();
  }

  function applyDays() {
    if (pending && !areDateFiltersEqual(pending, initial)) onChangeDateFilter(pending);
    close();
  }

  return (
    <BottomSheetContent {...sheet}>
      <BottomSheetScrollView>
        <ScrollView horizontal showsHorizontalScrollIndicator={false}>
          <Row gap={2} className="px-4 py-1">
            {presets.map((preset) => (
              <Chip
                key={preset}
                size="sm"
                variant={preset === pendingPreset ? 'filled' : 'outline'}
                deleteIcon={preset === pendingPreset}
                onPress={() => pressPreset(preset)}
              >
                {DateFilterMetadata[preset].label}
              </Chip>
            ))}
          </Row>
        </ScrollView>
        <View className="gap-3 px-4 pt-3">
          <VexoCalendar
            dateRange={pending && getDateRangeFromDateFilter(pending, now)}
            onChangeDateRange={(days) => setPending({ type: 'custom', ...days })}
          />
          <Button
            size="lg"
            shape="pill"
            className="self-center"
            disabled={pending?.type !== 'custom'}
            onPress={applyDays}
          >
            {pending?.type === 'custom' ? formatDays(pending) : 'Choose Date'}
          </Button>
        </View>
      </BottomSheetScrollView>
    </BottomSheetContent>
  );
}
