import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';

type Props = {
  ref?: Ref<unknown>;
  children?: ReactNode;
  onChange?: (index: number) => void;
  onDismiss?: () => void;
};

/** Shows its content only while the sheet is open, as on a phone. The library's own stand-in always shows it. */
export function BottomSheetModal({ ref, children, onChange, onDismiss }: Props) {
  const [isOpen, setIsOpen] = useState(false);

  function present() {
    setIsOpen(true);
    onChange?.(0);
  }
  function dismiss() {
    setIsOpen(false);
    onChange?.(-1);
    onDismiss?.();
  }
  const stay = () => {};
  useImperativeHandle(ref, () => ({
    present,
    dismiss,
    close: dismiss,
    forceClose: dismiss,
    snapToIndex: stay,
    snapToPosition: stay,
    expand: stay,
    collapse: stay,
  }));

  return isOpen && children;
}
