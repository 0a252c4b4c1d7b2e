import { ChevronDown, ChevronUp } from 'lucide-react-native';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { SheetTextInput } from '@/ui/foundation/overlays/SheetTextInput';
import { haptic } from '@/ui/foundation/press/haptics';
import { ParagraphFonts, ParagraphSize } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, MAX_FONT_SCALE, Spacing } from '@/ui/foundation/tokens/measures';

interface Props {
  'aria-label': string;
  value: number;
  onChange: (value: number) => void;
  min?: number;
}

/** A number to type, or to raise and lower. What is typed may be too small: the form says so. */
export function RecurrenceSettingsNumberInput({ value, onChange, min = 0, 'aria-label': label }: Props) {
  const [isEmpty, setEmpty] = useState(false);

  const type = (text: string) => {
    const number = Number.parseInt(text, 10);
    setEmpty(!text);
    if (!Number.isNaN(number)) onChange(number);
  };
  const leave = () => {
    if (isEmpty) onChange(0);
    setEmpty(false);
  };
  const step = (change: number) => {
    const isAllowed = value + change >= min || change > 0;
    haptic(isAllowed ? 'medium' : 'error');
    if (isAllowed) onChange(value + change);
  };

  return (
    <View style={styles.row}>
      <SheetTextInput
        maxFontSizeMultiplier={MAX_FONT_SCALE}
        aria-label={label}
        value={isEmpty ? '' : String(value)}
        onChangeText={type}
        onBlur={leave}
        keyboardType="number-pad"
        returnKeyType="done"
        selectTextOnFocus
        className="outline-none"
        style={styles.field}
      />
      <StepButton label={`More: ${label}`} icon={ChevronUp} onPress={() => step(1)} />
      <StepButton label={`Fewer: ${label}`} icon={ChevronDown} onPress={() => step(-1)} />
    </View>
  );
}

type StepButtonProps = { label: string; icon: typeof ChevronUp; onPress: () => void };

const StepButton = ({ label, icon: Glyph, onPress }: StepButtonProps) => (
  <Pressable role="button" aria-label={label} hitSlop={7} onPress={onPress} style={styles.step}>
    <Glyph size={20} color={Colors.white} />
  </Pressable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.S },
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
  step: { width: 30, height: 30, alignItems: 'center', justifyContent: 'center' },
});
