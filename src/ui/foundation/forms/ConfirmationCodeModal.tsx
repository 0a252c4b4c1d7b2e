import { type ComponentProps, useEffect, useState } from 'react';
import { useDimensions } from '../layout/useDimensions';
import {
  BottomSheet,
  BottomSheetContent,
  BottomSheetFooter,
  BottomSheetHeader,
  BottomSheetScrollView,
  useBottomSheet,
} from '../sheets/BottomSheet';
import { SheetTextInput } from '../sheets/SheetTextInput';
import { Paragraph, type ParagraphVariant } from '../text/Paragraph';
import { Text } from '../text/Text';
import { CODE_LENGTH, ConfirmationCode, ConfirmButton } from './ConfirmationCode';

type ConfirmationCodeModalProps = {
  /** Stands after "Confirm ". */
  confirmHeaderText: string;
  confirmText: string;
  confirmTextVariants?: readonly ParagraphVariant[];
  onConfirm: (code: string) => void;
  /** Unmount the sheet here: it is open as long as it is mounted. */
  onClose: () => void;
  autoConfirm?: boolean;
  loading?: boolean;
  isErrored?: boolean;
};

/** In a lower sheet on a small phone the button would cover the code. */
const LEAST_HEIGHT = 300;

/** Asks for a code in a sheet. */
export function ConfirmationCodeModal({
  confirmHeaderText,
  confirmText,
  confirmTextVariants = [],
  onConfirm,
  onClose,
  autoConfirm = false,
  loading,
  isErrored,
}: ConfirmationCodeModalProps) {
  const [code, setCode] = useState('');
  const { ref, open } = useBottomSheet();
  const { height } = useDimensions();
  useEffect(open, [open]);

  return (
    <BottomSheet>
      <BottomSheetContent
        ref={ref}
        snapPoints={[Math.max(height * 0.35, LEAST_HEIGHT)]}
        keyboardBehavior="interactive"
        keyboardBlurBehavior="restore"
        onDismiss={onClose}
        footerComponent={
          autoConfirm
            ? undefined
            : (footer) => (
                <BottomSheetFooter bottomSheetFooterProps={footer}>
                  <ConfirmButton size="lg" code={code} loading={loading} onConfirm={onConfirm} />
                </BottomSheetFooter>
              )
        }
      >
        <BottomSheetHeader className="border-b-0">
          <Text className="font-sans-medium text-lg">{`Confirm ${confirmHeaderText}`}</Text>
        </BottomSheetHeader>
        <BottomSheetScrollView contentContainerStyle={{ gap: 16, paddingHorizontal: 16 }}>
          <Paragraph variants={confirmTextVariants}>{confirmText}</Paragraph>
          <CodeInSheet onChangeCode={setCode} onFilledOut={autoConfirm ? onConfirm : undefined} isErrored={isErrored} />
        </BottomSheetScrollView>
      </BottomSheetContent>
    </BottomSheet>
  );
}

type CodeProps = ComponentProps<typeof ConfirmationCode>;

/**
 * The field's text lives inside the sheet. A sheet draws what its screen hands it a moment later, and the field would
 * drop the letters that were typed meanwhile.
 */
function CodeInSheet({ onChangeCode, ...cells }: Omit<CodeProps, 'value'>) {
  const [code, setCode] = useState('');
  const change = (next: string) => {
    setCode(next);
    onChangeCode(next);
  };
  return (
    <ConfirmationCode
      {...cells}
      value={code}
      onChangeCode={change}
      cellCount={CODE_LENGTH}
      autoFocus
      inputComponent={SheetTextInput as CodeProps['inputComponent']}
    />
  );
}

export { ConfirmationCodeModal as ConfirmationCodeModalBody };
