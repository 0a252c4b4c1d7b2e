/** No keyboard covers a sheet in the browser, and the library's field breaks there when it loses the focus. */
export { TextInput as SheetTextInput } from 'react-native';
