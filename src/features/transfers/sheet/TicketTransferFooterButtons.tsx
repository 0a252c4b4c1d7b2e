import { StyleSheet, View } from 'react-native';
import { LegacyButton } from '@/ui/foundation/press/LegacyButton';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { toRGBA } from '@/ui/foundation/tokens/colorMath';
import { Spacing } from '@/ui/foundation/tokens/measures';
import type { StepProps } from './step';

export type Action = { text: string; onPress: () => void };

interface Props extends Pick<StepProps, 'colors'> {
  primaryButtonProps: Action & { loading?: boolean; loadingBackground?: string };
  secondaryParagraphProps?: Action & { disabled?: boolean };
}

/** What can be done in a step, at its bottom. */
export function TicketTransferFooterButtons({
  colors,
  primaryButtonProps: primary,
  secondaryParagraphProps: secondary,
}: Props) {
  const color = colors.textColor;
  const backgroundColor = (primary.loading && primary.loadingBackground) || colors.buttonBackgroundColor;
  const borderColor = toRGBA(color, 0.15); // a nearly black flyer has the colour of the button
  return (
    <View style={styles.footer}>
      <LegacyButton
        loading={primary.loading}
        onPress={primary.onPress}
        style={{ backgroundColor, borderWidth: 1, borderColor }}
        textStyle={{ color }}
      >
        {primary.text}
      </LegacyButton>
      {secondary && (
        <Pressable role="button" disabled={secondary.disabled} onPress={secondary.onPress} style={styles.secondary}>
          <Paragraph variants={['center', 'xs', 'bold']} style={{ color }}>
            {secondary.text}
          </Paragraph>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { width: '100%', marginTop: 'auto', gap: Spacing.S },
  secondary: { minHeight: 44, justifyContent: 'center' },
});
