import type { View } from 'react-native';

/**
 * For a pressable inside a text field. The browser takes the focus from the field as soon as the mouse goes down on
 * something else, and with it whatever shows only while the field is focused.
 */
export const keepFocus: object = { onMouseDown: (event: Event) => event.preventDefault() };

/** Whether a view's blur only moves the focus on within `frame`. A phone's blurs don't say where the focus goes. */
export function staysWithin(frame: View | null, blur: object) {
  const { relatedTarget } = blur as FocusEvent;
  return !!relatedTarget && (frame as unknown as HTMLElement).contains(relatedTarget as Node);
}
