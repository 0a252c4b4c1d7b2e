import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import type { RefObject } from 'react';
import { createStore } from '@/domain/store';

/** What drives a sheet from code. Every operation does nothing while no sheet is bound to the reference. */
export type BottomSheetHandle = BottomSheetModal & {
  /** Makes the sheet take no more presses, while something holds up its close. */
  sleep: () => void;
};

/**
 * Stands between the callers and the modal of @gorhom/bottom-sheet, which forgets requests that come at the wrong time:
 * it can't be closed before or just after its first layout, nor opened while it closes, and a sheet dismissed before it
 * was ever presented never opens again.
 */
export function createSheetControl(modal: RefObject<BottomSheetModal | null>) {
  let state: 'closed' | 'unmeasured' | 'opening' | 'open' | 'closing' = 'closed';
  let closeWhenOpen = false;
  let reopenWhenClosed: (() => void) | undefined;
  const { get: isLeaving, set: setLeaving, subscribe } = createStore(false);

  function present(...request: Parameters<BottomSheetModal['present']>) {
    closeWhenOpen = false;
    const open = () => {
      if (state === 'closed') state = 'unmeasured';
      setLeaving(false);
      modal.current?.present(...request);
    };
    if (state === 'closing') reopenWhenClosed = open;
    else open();
  }

  const closing =
    (operation: 'dismiss' | 'close' | 'forceClose'): BottomSheetModal['close'] =>
    (...request) => {
      reopenWhenClosed = undefined;
      if (state === 'closed') return;
      setLeaving(true);
      closeWhenOpen = state === 'unmeasured' || state === 'opening';
      if (state === 'unmeasured') return;
      state = 'closing';
      modal.current?.[operation](...request);
    };

  const handle: BottomSheetHandle = {
    present,
    dismiss: closing('dismiss'),
    close: closing('close'),
    forceClose: closing('forceClose'),
    snapToIndex: (...request) => modal.current?.snapToIndex(...request),
    snapToPosition: (...request) => modal.current?.snapToPosition(...request),
    expand: (...request) => modal.current?.expand(...request),
    collapse: (...request) => modal.current?.collapse(...request),
    sleep: () => setLeaving(true),
  };

  return {
    handle,
    subscribe,
    isLeaving,
    animates(toIndex: number) {
      if (toIndex === -1) {
        state = 'closing';
        setLeaving(true);
      } else if (state === 'unmeasured') {
        state = 'opening';
        // A sheet can be turned back once it has moved. Where this comes too early, `rests` does it.
        if (closeWhenOpen) requestAnimationFrame(() => closeWhenOpen && handle.forceClose());
      } else if (state === 'closing') {
        state = 'open';
        setLeaving(false);
      }
    },
    rests() {
      if (state === 'closing') setLeaving(false);
      state = 'open';
      reopenWhenClosed = undefined;
      if (closeWhenOpen) handle.forceClose();
    },
    /** Before its first layout the library takes a sheet for one that has gone already, and leaves it on the screen. */
    unmounts() {
      if (state === 'unmeasured') modal.current?.dismiss();
    },
    /** False when the caller need not hear of it: the sheet is about to open again. */
    dismissed() {
      state = 'closed';
      closeWhenOpen = false;
      if (!reopenWhenClosed) return true;
      requestAnimationFrame(reopenWhenClosed);
      reopenWhenClosed = undefined;
      return false;
    },
  };
}

export type SheetControl = ReturnType<typeof createSheetControl>;
