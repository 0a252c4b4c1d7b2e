import { useDimensions } from '@/ui/foundation/layout/useDimensions';

/** A card is as large as the window, and follows it when that is resized. */
export const useExploreEventCardDimensions = useDimensions;
