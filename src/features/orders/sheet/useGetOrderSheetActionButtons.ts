import type { OrderSheetOptions } from './orderSheetActions';
import { usePrimaryActions } from './usePrimaryActions';
import { useSecondaryActions } from './useSecondaryActions';

/** What the owner can do with an order, as lists of rows. */
export const useGetOrderSheetActionButtons = (options: OrderSheetOptions) => ({
  primaryActionButtons: usePrimaryActions(options),
  secondaryActionButtons: useSecondaryActions(options),
});
