import { useEffect } from 'react';
import { useBottomSheet } from '@/ui/foundation/sheets/BottomSheet';

/** A sheet that opens when it is drawn, and tells when it has left. `sheet` goes to its `BottomSheetContent`. */
export function useFilterSheet(onClose: () => void) {
  const { ref, open, close } = useBottomSheet();
  useEffect(open, [open]);
  return { sheet: { ref, onDismiss: onClose }, close };
}
