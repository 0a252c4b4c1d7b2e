import { useState } from 'react';
import { PriceMax } from '@/features/event-feeds/priceSliders';
import { Row } from '@/ui/foundation/layout/stacks';
import { Button } from '@/ui/foundation/press/Button';
import { BottomSheetContent, BottomSheetView } from '@/ui/foundation/sheets/BottomSheet';
import { Text } from '@/ui/foundation/text/Text';
import { getPriceRangeText, type Price } from '../getPriceRangeText';
import { useHomeTabFiltersContext } from '../HomeTabFiltersContext';
import { useFilterSheet } from './useFilterSheet';

export function PriceFilterSelector({ onClose }: { onClose: () => void }) {
  const { min, max, onChangePrices } = useHomeTabFiltersContext();
  const { sheet, close } = useFilterSheet(onClose);
  const [chosenMax, setChosenMax] = useState(max);
  const [shownMax, setShownMax] = useState(max);
  const band = getPriceRangeText({ min, max: shownMax });

  function choose(stop: Price) {
    setChosenMax(stop);
    setShownMax(stop);
  }

  function apply() {
    onChangePrices(min, chosenMax);
    close();
  }

  return (
    <BottomSheetContent {...sheet}>
      <BottomSheetView hadHeader={false} className="gap-6 pt-4">
        <Row justify="between">
          <Text variant="h5">Price Range</Text>
          <Text className="text-muted-foreground">{band === 'Any Price' ? 'Any' : band}</Text>
        </Row>
        <PriceMax
          maxPrice={chosenMax}
          onChangeMaxPrice={(stop) => choose(stop as Price)}
          onDragChangeMaxPrice={(stop) => setShownMax(stop as Price)}
        />
        <Button size="lg" shape="pill" className="mb-2 self-center" onPress={apply}>
          Apply
        </Button>
      </BottomSheetView>
    </BottomSheetContent>
  );
}
