import { type PropsWithChildren, type ReactNode, useEffect } from 'react';
import {
  BottomSheetContent,
  BottomSheetFooter,
  BottomSheetView,
  type useBottomSheet,
} from '@/ui/foundation/overlays/BottomSheet';
import { Text } from '@/ui/foundation/text/Text';

type Props = PropsWithChildren<{
  sheet: ReturnType<typeof useBottomSheet>;
  explanation: string;
  button: ReactNode;
  onClose: () => void;
}>;

/** The small form behind a list's plus. It opens as soon as it is drawn. */
export function AddSheet({ sheet: { ref, open }, explanation, button, onClose, children }: Props) {
  useEffect(open, [open]);
  return (
    <BottomSheetContent
      ref={ref}
      onDismiss={onClose}
      keyboardBehavior="interactive"
      keyboardBlurBehavior="restore"
      footerComponent={(footer) => <BottomSheetFooter bottomSheetFooterProps={footer}>{button}</BottomSheetFooter>}
    >
      <BottomSheetView hadHeader={false} className="gap-4 pt-2">
        <Text variant="muted" className="text-center">
          {explanation}
        </Text>
        {children}
      </BottomSheetView>
    </BottomSheetContent>
  );
}

export const FieldFault = ({ message }: { message?: string }) =>
  message ? (
    <Text role="alert" className="text-destructive text-sm">
      {message}
    </Text>
  ) : null;
