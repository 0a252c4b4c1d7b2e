import { ChevronDown, ChevronUp } from 'lucide-react-native';
import { useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { readWholeNumber } from '@/domain/money/typedNumbers';
import { FieldReach } from '@/ui/foundation/forms/FieldReach';
import { mayPressAgain } from '@/ui/foundation/press/countsAsPress';
import { haptic } from '@/ui/foundation/press/haptics';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { SheetTextInput } from '@/ui/foundation/sheets/SheetTextInput';
import { ParagraphFonts, ParagraphSize } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, MAX_FONT_SCALE, Spacing, TOUCH_SIZE } from '@/ui/foundation/tokens/measures';

interface Props {
  'aria-label': string;
  value: number;
  onChange: (value: number) => void;
  min?: number;
  disabled?: boolean;
}

/** A number to type, or to raise and lower. What is typed may be too small: the form says so. */
export function RecurrenceSettingsNumberInput({ value, onChange, min = 0, disabled, 'aria-label': label }: Props) {
  const input = useRef<TextInput>(null);
  // The form hears of a key a moment later than the field, which would lose its caret meanwhile.
  const [typed, setTyped] = useState<string>();

  const type = (text: string) => {
    const number = readWholeNumber(text);
    setTyped(number === undefined ? '' : String(number));
    if (number !== undefined) onChange(number);
  };
  const leave = () => {
    if (typed === '') onChange(0);
    setTyped(undefined);
  };
  const step = (change: number) => {
    mayPressAgain();
    const isAllowed = value + change >= min || change > 0;
    haptic(isAllowed ? 'medium' : 'error');
    setTyped(undefined);
    if (isAllowed) onChange(value + change);
  };

  return (
    <View style={styles.row}>
      <FieldReach field={input} />
      <SheetTextInput
        ref={input}
        maxFontSizeMultiplier={MAX_FONT_SCALE}
        aria-label={label}
        value={typed ?? String(value)}
        editable={!disabled}
        onChangeText={type}
        onBlur={leave}
        keyboardType="number-pad"
        returnKeyType="done"
        selectTextOnFocus
        className="outline-none"
        style={styles.field}
      />
      <StepButton label={`More: ${label}`} icon={ChevronUp} disabled={disabled} onPress={() => step(1)} />
      <StepButton label={`Fewer: ${label}`} icon={ChevronDown} disabled={disabled} onPress={() => step(-1)} />
    </View>
  );
}

type StepButtonProps = { label: string; icon: typeof ChevronUp; disabled?: boolean; onPress: () => void };

const StepButton = ({ label, icon: Glyph, ...press }: StepButtonProps) => (
  <Pressable role="button" aria-label={label} {...press} style={styles.step}>
    <Glyph size={20} color={Colors.white} />
  </Pressable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XXS },
  field: {
    width: 44,
    paddingVertical: Spacing.XS,
    borderRadius: BorderRadius.M,
    backgroundColor: Colors.systemGray7,
    color: Colors.white,
    fontFamily: ParagraphFonts.regular,
    fontSize: ParagraphSize.medium,
    textAlign: 'center',
  },
  step: { width: TOUCH_SIZE, height: TOUCH_SIZE, alignItems: 'center', justifyContent: 'center' },
});
