import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { isText } from '@/ui/foundation/press/isText';
import { LegacyButton, type LegacyButtonProps } from '@/ui/foundation/press/LegacyButton';
import { Paragraph, type ParagraphVariant } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';

interface Props
  extends Pick<
    LegacyButtonProps,
    'children' | 'onPress' | 'style' | 'textStyle' | 'disabled' | 'loading' | 'loadingText' | 'className'
  > {
  textVariants?: readonly ParagraphVariant[];
  icon?: { component: ReactNode; iconPosition?: 'left' | 'right'; iconSpacing?: number };
}

/** A white pill with an icon beside its label. */
export function PillButton({ children, style, textStyle, textVariants = [], icon, ...button }: Props) {
  const { disabled = false, loading = false } = button;
  const labelStyle: StyleProp<TextStyle> = [styles.label, (disabled || loading) && styles.whiteLabel, textStyle];
  return (
    <LegacyButton {...button} style={[styles.pill, disabled && styles.disabled, style]} textStyle={labelStyle}>
      <View style={[styles.content, { gap: icon?.iconSpacing }, icon?.iconPosition === 'right' && styles.iconLast]}>
        {icon?.component}
        {isText(children) ? (
          <Paragraph variants={['black', 'center', ...textVariants]} style={labelStyle}>
            {children}
          </Paragraph>
        ) : (
          children
        )}
      </View>
    </LegacyButton>
  );
}

PillButton.displayName = 'PillButton';

function Outline({ style, textStyle, ...pill }: Props) {
  return <PillButton {...pill} style={[styles.outline, style]} textStyle={[styles.whiteLabel, textStyle]} />;
}

Outline.displayName = 'PillButton.Outline';
PillButton.Outline = Outline;

const styles = StyleSheet.create({
  pill: { minHeight: 45, paddingVertical: 0, borderRadius: 30 },
  disabled: { backgroundColor: Colors.backgroundMediumDark },
  outline: { backgroundColor: 'transparent', borderWidth: 1, borderColor: Colors.white },
  label: { flexShrink: 1, textAlign: 'center', textAlignVertical: 'center', color: Colors.black },
  whiteLabel: { color: Colors.white },
  content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', flexShrink: 1 },
  iconLast: { flexDirection: 'row-reverse' },
});
