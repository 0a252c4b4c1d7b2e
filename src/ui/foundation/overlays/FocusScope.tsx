import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { onLeaveGesture } from './leaveGesture';
import { useBackButton } from './useBackButton';

interface FocusScopeProps {
  /** Leaves the overlay. Without it the overlay stays until its own controls close it. */
  onLeave?: () => void;
}

/** Stands in an open overlay: the phone's Back button and gesture leave the overlay, not the screen below it. */
export function FocusScope({ onLeave }: FocusScopeProps): ReactNode {
  const leave = useEffectEvent(() => onLeave?.());
  useBackButton(() => onLeave?.());
  useEffect(() => onLeaveGesture(() => leave()), []);
  return null;
}
