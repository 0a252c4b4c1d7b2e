import { Button } from '@/ui/foundation/press/Button';
import { useHomeTabFiltersContext } from './HomeTabFiltersContext';

/** Takes the filters back under a list that they have emptied. */
export function ResetFiltersButton() {
  const { hasCustomFilters, clearAllFilters } = useHomeTabFiltersContext();
  if (!hasCustomFilters) return null;
  return (
    <Button variant="secondary" shape="pill" hover="slide" className="mt-4" onPress={clearAllFilters}>
      Reset Filters
    </Button>
  );
}
