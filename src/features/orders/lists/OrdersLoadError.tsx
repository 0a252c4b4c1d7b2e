import { LoadFailure, type LoadFailureProps } from '@/ui/foundation/layout/LoadFailure';

/** Nobody may take a failure for "no tickets". */
export const OrdersLoadError = (failure: LoadFailureProps) => (
  <LoadFailure title="Couldn't load your tickets" {...failure} />
);
