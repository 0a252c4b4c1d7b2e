import { type ComponentType, type PropsWithChildren, useState } from 'react';
import { useTabBarSettings } from '@/ui/foundation/layout/TabBarSettings';
import { BottomSheetScrollView } from '@/ui/foundation/sheets/BottomSheet';
import { useImperativeBottomSheet } from '@/ui/foundation/sheets/useImperativeBottomSheet';
import { Text } from '@/ui/foundation/text/Text';

/** The sheet "Your Order", opened from code. `onClose` runs once it has really closed. */
export function useOrderBottomSheet({ onClose }: { onClose: () => void }) {
  const { BottomSheet: Sheet, ...operations } = useImperativeBottomSheet({
    onClose,
    bottomSheetContentProps: { snapPoints: ['95%'], handleVariant: 'small' },
  });
  // The framed sheet is made once, as the sheet inside it: a new component would lose its state.
  const [BottomSheet] = useState(() => framed(Sheet));
  return { BottomSheet, ...operations };
}

type Sheet = ComponentType<PropsWithChildren>;

const framed =
  (sheet: Sheet): Sheet =>
  ({ children }) => <OrderBottomSheet sheet={sheet}>{children}</OrderBottomSheet>;

function OrderBottomSheet({ sheet: Sheet, children }: PropsWithChildren<{ sheet: Sheet }>) {
  const { height } = useTabBarSettings();
  return (
    <Sheet>
      <Text variant="h6" className="pb-3 text-center">
        Your Order
      </Text>
      <BottomSheetScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingTop: 0, paddingHorizontal: 16, paddingBottom: height }}
      >
        {children}
      </BottomSheetScrollView>
    </Sheet>
  );
}
