import { useActionSheet } from '@expo/react-native-action-sheet';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { closeModalOnBrowserBack } from '@/platform/input/browserBack';
import { getParagraphStyles } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { BorderRadius } from '@/ui/foundation/tokens/measures';

interface Options {
  options: readonly string[];
  handlePickOption?: (index: number) => void;
  title?: string;
}

/** `openActionSheet` makes the function that shows the sheet. "Cancel" and a dismissal call nothing. */
export function useOpenActionSheet() {
  const { showActionSheetWithOptions } = useActionSheet();
  const { bottom } = useSafeAreaInsets();

  // Only where the system has no action sheet of its own.
  const look = {
    // Takes the keyboard and the screen reader in, and gives them back.
    useModal: true,
    containerStyle: {
      backgroundColor: Colors.backgroundLight,
      borderTopLeftRadius: BorderRadius.L,
      borderTopRightRadius: BorderRadius.L,
      paddingBottom: bottom,
    },
    textStyle: getParagraphStyles('medium'),
    titleTextStyle: getParagraphStyles(['small', 'grey']),
  };

  const openActionSheet =
    ({ options, handlePickOption, title }: Options) =>
    () => {
      const stopWatching = closeModalOnBrowserBack();
      showActionSheetWithOptions(
        { ...look, title, options: [...options, 'Cancel'], cancelButtonIndex: options.length },
        (index) => {
          stopWatching();
          if (index !== undefined && index >= 0 && index < options.length) handlePickOption?.(index);
        },
      );
    };
  return { openActionSheet };
}
