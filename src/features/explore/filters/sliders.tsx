/*
 * Draws the price and search radius filters as range sliders, whose markers follow the keys passed
 * in and whose moves go back to the owner through callbacks.
 */
import { PRICE_OPTIONS, PriceScale } from '@/features/event-feeds/PriceScale';
import { RangeSelector } from '@/ui/controls/range/RangeSelector';
import type { SelectorKey, SelectorOption } from '@/ui/controls/range/stops';

type OnChange = (key: SelectorKey) => void;

/**
 * `as const` keeps 'infinity' a literal type through the mapping, where it would otherwise widen
 * to `string`.
 */
const SEARCH_RADIUS_OPTIONS: SelectorOption[] = ([0, 5, 10, 15, 20, 'infinity'] as const).map((key) => ({ key }));

type PriceProps = {
  minPrice: SelectorKey;
  maxPrice: SelectorKey;
  onChangeMinPrice: OnChange;
  onChangeMaxPrice: OnChange;
};

/**
 * Each marker reports through a callback of its own, so the owner can keep the two keys as
 * separate states.
 */
export const PriceRange = ({ minPrice, maxPrice, onChangeMinPrice, onChangeMaxPrice }: PriceProps) => (
  <PriceScale end="∞">
    <RangeSelector
      label="price"
      options={PRICE_OPTIONS}
      min={minPrice}
      max={maxPrice}
      onChangeMin={onChangeMinPrice}
      onChangeMax={onChangeMaxPrice}
    />
  </PriceScale>
);

type RadiusProps = { minRadius: SelectorKey; maxRadius: SelectorKey; onChangeMaxRadius: OnChange };

/** Only its upper marker changes the filter. */
export const SearchRadiusRange = ({ minRadius, maxRadius, onChangeMaxRadius }: RadiusProps) => (
  <RangeSelector
    label="radius"
    options={SEARCH_RADIUS_OPTIONS}
    min={minRadius}
    max={maxRadius}
    onChangeMax={onChangeMaxRadius}
  />
);
