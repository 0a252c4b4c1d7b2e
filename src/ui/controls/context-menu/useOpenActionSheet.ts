import { useActionSheet } from '@expo/react-native-action-sheet';
import { Colors } from '@/ui/foundation/tokens/colors';

interface Options {
  options: readonly string[];
  handlePickOption?: (index: number) => void;
  title?: string;
}

// Only where the system has no action sheet of its own.
const look = {
  containerStyle: { backgroundColor: Colors.backgroundLight },
  textStyle: { color: Colors.white },
  titleTextStyle: { color: Colors.grey },
};

/** `openActionSheet` makes the function that shows the sheet. "Cancel" and a dismissal call nothing. */
export function useOpenActionSheet() {
  const { showActionSheetWithOptions } = useActionSheet();
  const openActionSheet =
    ({ options, handlePickOption, title }: Options) =>
    () =>
      showActionSheetWithOptions(
        { ...look, title, options: [...options, 'Cancel'], cancelButtonIndex: options.length },
        (index) => {
          if (index !== undefined && index >= 0 && index < options.length) handlePickOption?.(index);
        },
      );
  return { openActionSheet };
}
