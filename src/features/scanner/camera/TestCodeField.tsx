import { useState } from 'react';
import { StyleSheet, TextInput } from 'react-native';
import { testCodes } from '@/platform/scanning/camera';
import { getParagraphStyles } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';

/** In a browser under development, what is entered here counts as a code in front of the camera. */
export function TestCodeField() {
  const [text, setText] = useState('');
  if (!testCodes) return null;

  const submit = () => {
    testCodes?.show(text);
    setText('');
  };

  return (
    <TextInput
      aria-label="Test code"
      placeholder="Test code"
      placeholderTextColor={Colors.grey}
      autoCapitalize="none"
      autoCorrect={false}
      value={text}
      onChangeText={setText}
      onSubmitEditing={submit}
      style={getParagraphStyles(['small', 'center'], styles.field)}
    />
  );
}

const styles = StyleSheet.create({
  // Between the camera's buttons and the one that sells.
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
