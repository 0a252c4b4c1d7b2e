import type { PropsWithChildren, ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LegacyButton } from '@/ui/foundation/press/LegacyButton';
import { VexoLogo } from '@/ui/foundation/text/marks';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Spacing } from '@/ui/foundation/tokens/measures';
import type { StepProps } from './step';

interface Props extends Pick<StepProps, 'colors'> {
  title: ReactNode;
  isCentered?: boolean;
  action: { text: string; onPress: () => void; loading?: boolean };
  secondAction?: { text: string; onPress: () => void };
}

/** One step of the sheet: what it is about, and at the bottom what can be done. */
export function StepFrame({ colors, title, isCentered, action, secondAction, children }: PropsWithChildren<Props>) {
  const { bottom } = useSafeAreaInsets();
  const color = colors.textColor;
  return (
    <View style={[styles.frame, { paddingBottom: bottom + Spacing.L }]}>
      <VexoLogo size={30} color={color} />
      <View style={[styles.body, isCentered && styles.centered]}>
        <Paragraph variants={['xl', 'center']} allowFontScaling={false} style={{ color }}>
          {title}
        </Paragraph>
        {children}
      </View>
      <View style={styles.actions}>
        <LegacyButton
          loading={action.loading}
          onPress={action.onPress}
          style={{ backgroundColor: colors.buttonBackgroundColor }}
          textStyle={{ color }}
        >
          {action.text}
        </LegacyButton>
        {secondAction && (
          <Pressable role="button" disabled={action.loading} onPress={secondAction.onPress} style={styles.secondAction}>
            <Paragraph variants={['center', 'xs', 'bold']} style={{ color }}>
              {secondAction.text}
            </Paragraph>
          </Pressable>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    height: '100%',
    alignItems: 'center',
    gap: Spacing.XL,
    paddingTop: Spacing['3XL'],
    paddingHorizontal: Spacing.L,
  },
  body: { flex: 1, width: '100%', alignItems: 'center', gap: Spacing['3XL'] },
  centered: { justifyContent: 'center' },
  actions: { width: '100%', gap: Spacing.S },
  secondAction: { minHeight: 44, justifyContent: 'center' },
});
