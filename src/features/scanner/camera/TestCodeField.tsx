import { useState } from 'react';
import { StyleSheet, TextInput, type TextInputSubmitEditingEvent } from 'react-native';
import { offersTestCode } from '@/platform/scanning/camera';
import type { CodeScanner } from '@/platform/scanning/cameraTypes';
import { getParagraphStyles } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { MAX_FONT_SCALE, Spacing } from '@/ui/foundation/tokens/measures';

/** In a browser under development, what is entered here counts as a code in front of the camera. */
export function TestCodeField({ onCodeScanned }: Pick<CodeScanner, 'onCodeScanned'>) {
  const [text, setText] = useState('');
  if (!offersTestCode) return null;

  // The return key can come before the next render after a paste, so the text is the field's own.
  const submit = ({ nativeEvent }: TextInputSubmitEditingEvent) => {
    onCodeScanned([{ value: nativeEvent.text }]);
    setText('');
  };

  return (
    <TextInput
      aria-label="Test code"
      placeholder="Test code"
      placeholderTextColor={Colors.grey}
      autoCapitalize="none"
      autoCorrect={false}
      maxFontSizeMultiplier={MAX_FONT_SCALE}
      value={text}
      onChangeText={setText}
      onSubmitEditing={submit}
      style={getParagraphStyles(['small', 'center'], styles.field)}
    />
  );
}

const styles = StyleSheet.create({
  // The field stands between the camera's buttons and the one that sells.
  field: {
    position: 'absolute',
    bottom: 28,
    left: 82,
    right: 107,
    height: 44,
    paddingHorizontal: Spacing.L,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: Colors.grey,
    borderRadius: 22,
    backgroundColor: Colors.opacityHalf,
  },
});
