import { type PropsWithChildren, useState } from 'react';
import { BottomSheetView } from '@/ui/foundation/sheets/BottomSheet';
import { useImperativeBottomSheet } from '@/ui/foundation/sheets/useImperativeBottomSheet';
import { Colors } from '@/ui/foundation/tokens/colors';

interface Options {
  onClose: () => void;
  snapPoints?: (string | number)[];
}

/** The sheet of everything about waitlists, opened from code. */
export function useWaitlistBottomSheet({ onClose, snapPoints }: Options) {
  const { BottomSheet: Sheet, ...operations } = useImperativeBottomSheet({
    onClose,
    bottomSheetContentProps: {
      snapPoints,
      handleVariant: 'small',
      backgroundStyle: { backgroundColor: Colors.backgroundBlack },
    },
  });
  const [BottomSheet] = useState(() => ({ children }: PropsWithChildren) => (
    <Sheet>
      <BottomSheetView hadHeader={false}>{children}</BottomSheetView>
    </Sheet>
  ));
  return { BottomSheet, ...operations };
}
