import type { ReactNode } from 'react';
import { useBackButton } from './useBackButton';

interface FocusScopeProps {
  /** Leaves the overlay. Without it the overlay stays until its own controls close it. */
  onLeave?: () => void;
}

/** Stands in an open overlay: the phone's Back button leaves the overlay, not the screen below it. */
export function FocusScope({ onLeave }: FocusScopeProps): ReactNode {
  useBackButton(() => onLeave?.());
  return null;
}
