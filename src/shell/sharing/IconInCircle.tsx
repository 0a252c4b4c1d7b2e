import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressableScaled, type PressableScaledProps } from '@/ui/foundation/press/PressableScaled';
import { Colors } from '@/ui/foundation/tokens/colors';
import { normalize } from '@/ui/foundation/tokens/normalize';

type Props = PropsWithChildren<
  Pick<PressableScaledProps, 'onPress' | 'disabled' | 'mixpanelParams'> & { accessibilityLabel: string }
>;

export const IconInCircle = ({ children, disabled = false, ...press }: Props) => (
  <PressableScaled disabled={disabled} {...press}>
    <View style={styles.circle}>{children}</View>
  </PressableScaled>
);

const styles = StyleSheet.create({
  circle: {
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    padding: normalize(7),
    borderWidth: 1,
    borderRadius: 100,
    borderColor: Colors.borderDark,
    backgroundColor: Colors.backgroundLight,
  },
});
