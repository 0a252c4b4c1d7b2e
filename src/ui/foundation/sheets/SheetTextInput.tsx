import { BottomSheetTextInput } from '@gorhom/bottom-sheet';
import type { FC, Ref } from 'react';
import type { TextInput, TextInputProps } from 'react-native';

/** A text field without a look, which moves the sheet it stands in out of the keyboard's way. */
export const SheetTextInput = BottomSheetTextInput as FC<TextInputProps & { ref?: Ref<TextInput> }>;
