/*
 * Reports a category's screen view when the entry hook fires, with the address's tracking context
 * as the place the visit came from. The report isn't awaited, so a slow one holds nothing up.
 */
import { useTrackRudderStackEvent } from '@/services/telemetry/useTrackRudderStackEvent';
import { useDiscoverPageSearchParams } from '@/shell/navigation/params/discover/useDiscoverPageSearchParams';
import { useAppHasEnteredFromBackground } from '@/shell/navigation/useAppHasEnteredFromBackground';

export function useTrackCategoryView(category: string) {
  const { trackingContext: originatingFrom } = useDiscoverPageSearchParams();
  const { trackDiscoverCategoryScreenView } = useTrackRudderStackEvent();
  useAppHasEnteredFromBackground({
    onEntered: () => void trackDiscoverCategoryScreenView({ params: { originatingFrom, category } }),
  });
}
