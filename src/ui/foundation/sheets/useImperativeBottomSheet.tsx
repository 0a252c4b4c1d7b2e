import { createRef, type PropsWithChildren, useRef, useState } from 'react';
import { BottomSheet, BottomSheetContent, type BottomSheetContentProps, type BottomSheetHandle } from './BottomSheet';

interface ImperativeBottomSheetOptions {
  /** Runs once for every close, but not when the sheet closes to open again. */
  onClose: () => void;
  bottomSheetContentProps?: BottomSheetContentProps;
}

const ImperativeBottomSheet = ({ children, ...content }: BottomSheetContentProps) => (
  <BottomSheet>
    <BottomSheetContent {...content}>{children}</BottomSheetContent>
  </BottomSheet>
);

const sheetWith = (props: () => BottomSheetContentProps) => (own: PropsWithChildren) => (
  <ImperativeBottomSheet {...props()} {...own} />
);

/** A sheet that is opened from code, and opens anew when it is open already. */
export function useImperativeBottomSheet(options: ImperativeBottomSheetOptions) {
  const latest = useRef(options);
  latest.current = options;

  // A component that is made anew at every drawing would lose the sheet's state each time, so this one is made once.
  const [sheet] = useState(() => {
    const handle = createRef<BottomSheetHandle>();
    let isOpen = false;

    const handleChange = (index: number) => {
      isOpen = index > -1;
      if (!isOpen) latest.current.onClose();
    };

    return {
      BottomSheet: sheetWith(() => ({
        ...latest.current.bottomSheetContentProps,
        ref: handle,
        onChange: handleChange,
      })),
      openBottomSheet() {
        if (isOpen) handle.current?.dismiss();
        handle.current?.present();
      },
      dismissBottomSheet: () => handle.current?.dismiss(),
    };
  });
  return sheet;
}
