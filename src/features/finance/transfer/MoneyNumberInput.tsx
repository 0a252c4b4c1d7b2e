import { useState } from 'react';
import { type StyleProp, StyleSheet, Text, type TextInputProps, View, type ViewStyle } from 'react-native';
import { readAmount } from '@/domain/money/typedNumbers';
import { getDecimalSeparator } from '@/platform/device/locale';
import { GradientText } from '@/platform/views/GradientText';
import { formatPrice } from '@/shell/text/money';
import { SheetTextInput } from '@/ui/foundation/sheets/SheetTextInput';
import { ParagraphFonts } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { TRANSFER_LOOK } from '@/ui/foundation/tokens/financeLook';
import { normalize } from '@/ui/foundation/tokens/measures';

type Props = Omit<TextInputProps, 'value' | 'style'> & {
  value: number;
  /** Told nothing while the text can't be taken for an amount. Then the value is to be 0. */
  onChangeValue: (value?: number) => void;
  withGradient?: boolean;
  style?: StyleProp<ViewStyle>;
};

const POSSIBLE = /^[-\p{Nd}\s.,'’٫٬]{0,12}$/u;

/** A large figure, under an invisible field that takes the keys. */
export function MoneyNumberInput({ value, onChangeValue, withGradient = false, style, ...field }: Props) {
  const [isTyping, setTyping] = useState(false);
  // The typed text is kept apart from the number, which knows nothing of "12." and "12.0".
  const [typed, setTyped] = useState('');
  const amount = readAmount(typed);
  const isTyped = (amount ?? 0) === value;
  const decimals = Number.isInteger(value) ? 0 : 2;
  const text = isTyped ? typed : value ? value.toFixed(decimals).replace('.', getDecimalSeparator()) : '';
  // Signs between the thousands come last: among those that somebody types, nothing would be clear.
  const shown = isTyping || !value ? text : formatPrice(value, '', !decimals);

  function edit(text: string) {
    if (!POSSIBLE.test(text)) return;
    setTyped(text);
    onChangeValue(/\p{Nd}/u.test(text) ? readAmount(text) : 0);
  }

  const figure = {
    children: shown || '0',
    numberOfLines: 1,
    allowFontScaling: false,
    style: [styles.figure, shown.length > 8 && styles.long],
  };
  return (
    <View style={style}>
      <View aria-hidden style={!shown && styles.empty}>
        {withGradient ? <GradientText colors={TRANSFER_LOOK.instantGradient} {...figure} /> : <Text {...figure} />}
      </View>
      <SheetTextInput
        aria-label="Amount"
        keyboardType="numeric"
        returnKeyType="done"
        caretHidden
        allowFontScaling={false}
        className="outline-none"
        {...field}
        onFocus={() => setTyping(true)}
        onBlur={() => setTyping(false)}
        value={shown}
        selection={{ start: shown.length, end: shown.length }}
        onChangeText={edit}
        style={styles.field}
      />
    </View>
  );
}

const FIGURE_SIZE = normalize(TRANSFER_LOOK.figureSize);

const styles = StyleSheet.create({
  figure: {
    color: Colors.white,
    fontFamily: ParagraphFonts.bold,
    fontSize: FIGURE_SIZE,
    lineHeight: FIGURE_SIZE * 1.25,
  },
  long: { fontSize: FIGURE_SIZE * 0.8 },
  empty: { opacity: 0.5 },
  // iOS doesn't touch a field without opacity, so this one has some. Its text stands aside, so a tap lands behind it.
  field: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: -100,
    right: -20,
    opacity: 0.02,
    color: 'transparent',
    fontSize: TRANSFER_LOOK.fieldSize,
  },
});
