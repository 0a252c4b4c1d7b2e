import { MaxSelector } from '@/ui/controls/range/MaxSelector';
import type { SelectorKey } from '@/ui/controls/range/stops';
import { PRICE_OPTIONS, PriceScale } from './PriceScale';

interface Props {
  maxPrice: SelectorKey;
  onChangeMaxPrice: (key: SelectorKey) => void;
  /** Called at every stop that the marker passes. */
  onDragChangeMaxPrice?: (key: SelectorKey) => void;
}

export const PriceMax = ({ maxPrice, onChangeMaxPrice, onDragChangeMaxPrice }: Props) => (
  <PriceScale end="$$$">
    <MaxSelector
      label="price"
      options={PRICE_OPTIONS}
      max={maxPrice}
      onChangeMax={onChangeMaxPrice}
      onDragChangeMax={onDragChangeMaxPrice}
    />
  </PriceScale>
);
