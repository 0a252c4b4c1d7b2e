import { type PropsWithChildren, useState } from 'react';
import { FeatureFlag } from '@/domain/featureFlags';
import { BehindGate } from '@/ui/controls/FeatureFlagGate';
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

export const WaitlistUserFeatureFlag = ({ children }: PropsWithChildren) => (
  <BehindGate gate={FeatureFlag.WAITLIST_USER_FACING}>{children}</BehindGate>
);
