/**
 * For a pressable inside a text field. The browser takes the focus from the field as soon as the mouse goes down on
 * something else, and with it whatever shows only while the field is focused.
 */
export const keepFocus: object = { onMouseDown: (event: Event) => event.preventDefault() };
