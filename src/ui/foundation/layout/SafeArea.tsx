import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Extra room below what scrolls behind the tab bar. */
export const bottomMarginForNavigationBar = 12;

const paddings = { top: 'paddingTop', bottom: 'paddingBottom', left: 'paddingLeft', right: 'paddingRight' };

type Edge = keyof typeof paddings;

type SafeAreaProps = ComponentProps<typeof View> & {
  /** The sides to pad; all four when absent. */
  edges?: readonly Edge[];
};

export function VEXOSafeArea({ edges = ['top', 'bottom', 'left', 'right'], style, ...view }: SafeAreaProps) {
  const insets = useSafeAreaInsets();
  return <View style={[edges.map((edge) => ({ [paddings[edge]]: insets[edge] })), style]} {...view} />;
}
