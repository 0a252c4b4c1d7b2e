import { useBottomSheetInternal } from '@gorhom/bottom-sheet';
import { type PropsWithChildren, useEffect } from 'react';

/** The sheet follows the keyboard while it believes that a field of its own has the focus. */
const ANY_FIELD = 1;

/** Lets plain text fields move the sheet they stand in, as the sheet's own text field does. */
export function useHandleKeyboardEvents(enabled = true) {
  const keyboardState = useBottomSheetInternal(true)?.animatedKeyboardState;
  useEffect(() => {
    keyboardState?.set((state) => ({ ...state, target: enabled ? ANY_FIELD : undefined }));
  }, [keyboardState, enabled]);
}

export function HandleKeyboardEventsWrapper({ children }: PropsWithChildren) {
  useHandleKeyboardEvents();
  return children;
}
