import { type PropsWithChildren, type ReactNode, useEffect } from 'react';
import { NoToastHere } from '@/ui/foundation/overlays/NoToastHere';
import { BottomSheetContent, BottomSheetView, type useBottomSheet } from '@/ui/foundation/sheets/BottomSheet';
import { Text } from '@/ui/foundation/text/Text';

type Props = PropsWithChildren<{
  sheet: ReturnType<typeof useBottomSheet>;
  explanation: string;
  button: ReactNode;
  onClose: () => void;
}>;

/**
 * The small form behind a list's plus. It opens as soon as it is drawn.
 * Its text fields keep their own text: a sheet is drawn a moment after its screen, and would lose fast keys.
 */
export function AddSheet({ sheet: { ref, open }, explanation, button, onClose, children }: Props) {
  useEffect(open, [open]);
  return (
    <BottomSheetContent ref={ref} onDismiss={onClose} keyboardBehavior="interactive" keyboardBlurBehavior="restore">
      <BottomSheetView hadHeader={false} className="gap-4 pt-2">
        <Text variant="muted" className="text-center">
          {explanation}
        </Text>
        {children}
        {button}
        <NoToastHere />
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
