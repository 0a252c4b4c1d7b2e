/** How the open overlays are left, the topmost last. */
const waysOut: (() => void)[] = [];

export function onLeaveGesture(leave: () => void) {
  waysOut.push(leave);
  return () => void waysOut.splice(waysOut.indexOf(leave), 1);
}

/** VoiceOver's gesture for going back. */
export const leaveTopmost = () => waysOut.at(-1)?.();
