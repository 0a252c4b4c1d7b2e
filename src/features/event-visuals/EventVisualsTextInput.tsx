import { useState } from 'react';
import { type StyleProp, StyleSheet, TextInput, type TextInputProps, type TextStyle } from 'react-native';
import { ParagraphFonts } from '@/ui/foundation/text/Paragraph';
import { setOpacity } from '@/ui/foundation/tokens/colorMath';
import { Colors } from '@/ui/foundation/tokens/colors';
import { EventTextSize } from '@/ui/foundation/tokens/eventLook';
import { MAX_FONT_SCALE } from '@/ui/foundation/tokens/measures';
import { useEventVisualsContext } from './EventVisualsContext';
import { EventVisualsInputBorder } from './EventVisualsInputBorder';

type InputState = 'inactive' | 'selected' | 'active';

const getColorForInputState = (state: InputState, baseColor: string) =>
  ({ inactive: Colors.systemGray, selected: baseColor, active: setOpacity(baseColor, 0.8) })[state];

type EventVisualsTextInputProps = Omit<TextInputProps, 'onFocus' | 'onBlur' | 'multiline'> & {
  inputStyle?: StyleProp<TextStyle>;
};

/** A text field in the look of what is edited. */
export function EventVisualsTextInput({ numberOfLines = 1, inputStyle, ...input }: EventVisualsTextInputProps) {
  const { palette } = useEventVisualsContext();
  const [isSelected, setSelected] = useState(false);
  const state = isSelected ? 'selected' : input.value ? 'active' : 'inactive';
  const color = getColorForInputState(state, palette.invertedTextColor);
  return (
    <EventVisualsInputBorder>
      <TextInput
        maxFontSizeMultiplier={MAX_FONT_SCALE}
        {...input}
        placeholderTextColor={color}
        multiline={numberOfLines > 1}
        numberOfLines={numberOfLines}
        onFocus={() => setSelected(true)}
        onBlur={() => setSelected(false)}
        className="resize-none outline-none"
        style={[styles.input, { color }, inputStyle]}
      />
    </EventVisualsInputBorder>
  );
}

const styles = StyleSheet.create({
  input: { flex: 1, minWidth: 0, fontFamily: ParagraphFonts.regular, fontSize: EventTextSize.line },
});
