import { Button } from '@/ui/foundation/press/Button';
import { useHomeTabFiltersContext } from './HomeTabFiltersContext';

/** The way out of an empty list. Without filters there is none. */
export function ResetFiltersButton() {
  const { hasCustomFilters, clearAllFilters } = useHomeTabFiltersContext();
  if (!hasCustomFilters) return null;
  return (
    <Button variant="secondary" shape="pill" hover="slide" className="mt-4" onPress={clearAllFilters}>
      Reset Filters
    </Button>
  );
}
