import type { FilterModalControllerType } from '../HomeTabModalsContext';
import { DateFilterSelector } from './DateFilterSelector';
import { EventLocationSelector } from './EventLocationSelector';
import { PriceFilterSelector } from './PriceFilterSelector';

export function OpenFilterSheet({ kind, onClose }: { kind: FilterModalControllerType; onClose: () => void }) {
  if (kind === 'DATE_FILTER') return <DateFilterSelector onClose={onClose} />;
  if (kind === 'PRICE_FILTER') return <PriceFilterSelector onClose={onClose} />;
  return <EventLocationSelector displayGlobally={false} onClose={onClose} />;
}
