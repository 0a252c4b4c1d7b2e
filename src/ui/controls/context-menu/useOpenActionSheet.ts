import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { closeModalOnBrowserBack } from '@/platform/input/browserBack';
import { getParagraphStyles, ParagraphSize } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, MAX_FONT_SCALE } from '@/ui/foundation/tokens/measures';
import { actionSheetRef } from './ActionSheetProvider';

interface Options {
  options: readonly string[];
  handlePickOption?: (index: number) => void;
  title?: string;
}

/** `openActionSheet` makes the function that shows the sheet. "Cancel" and a dismissal call nothing. */
export function useOpenActionSheet() {
  const { bottom } = useSafeAreaInsets();

  // The action sheet's texts follow the system's text size without limit, but its rows don't grow.
  const limit = Math.min(1, MAX_FONT_SCALE / useWindowDimensions().fontScale);

  // This look shows only where the system has no action sheet of its own.
  const look = {
    // A modal takes the keyboard and the screen reader in, and gives them back.
    useModal: true,
    containerStyle: {
      backgroundColor: Colors.backgroundLight,
      borderTopLeftRadius: BorderRadius.L,
      borderTopRightRadius: BorderRadius.L,
      paddingBottom: bottom,
    },
    textStyle: getParagraphStyles([], { fontSize: ParagraphSize.medium * limit }),
    titleTextStyle: getParagraphStyles('grey', { fontSize: ParagraphSize.small * limit }),
  };

  const openActionSheet =
    ({ options, handlePickOption, title }: Options) =>
    () => {
      const stopWatching = closeModalOnBrowserBack();
      actionSheetRef.current?.showActionSheetWithOptions(
        { ...look, title, options: [...options, 'Cancel'], cancelButtonIndex: options.length },
        (index) => {
          stopWatching();
          if (index !== undefined && index >= 0 && index < options.length) handlePickOption?.(index);
        },
      );
    };
  return { openActionSheet };
}
