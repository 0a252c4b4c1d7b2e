import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { TextInput, type TextInputProps } from 'react-native';

/** No keyboard covers a sheet in the browser, and @gorhom/bottom-sheet's field breaks there when it loses the focus. */
export function SheetTextInput({ ref, autoFocus, ...input }: TextInputProps & { ref?: Ref<TextInput> }) {
  const field = useRef<TextInput>(null);
  useImperativeHandle(ref, () => field.current as TextInput);

  // The sheet is still on its way up: a plain focus would scroll after it and leave it standing too high.
  useEffect(() => {
    if (autoFocus) (field.current as unknown as HTMLElement).focus({ preventScroll: true });
  }, [autoFocus]);

  return <TextInput ref={field} {...input} />;
}
