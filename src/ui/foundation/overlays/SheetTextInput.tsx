/** A text field without a look, which moves the sheet it stands in out of the keyboard's way. */
export { BottomSheetTextInput as SheetTextInput } from '@gorhom/bottom-sheet';
