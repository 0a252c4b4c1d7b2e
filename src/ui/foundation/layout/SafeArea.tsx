import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Extra room below what scrolls behind the tab bar. */
export const bottomMarginForNavigationBar = 12;

type Edge = 'top' | 'bottom' | 'left' | 'right';

type SafeAreaProps = ComponentProps<typeof View> & {
  /** The sides to pad; all four when absent. */
  edges?: readonly Edge[];
};

export function VEXOSafeArea({ edges = ['top', 'bottom', 'left', 'right'], style, ...view }: SafeAreaProps) {
  const insets = useSafeAreaInsets();
  const inset = (edge: Edge) => (edges.includes(edge) ? insets[edge] : undefined);
  return (
    <View
      style={[
        {
          paddingTop: inset('top'),
          paddingBottom: inset('bottom'),
          paddingLeft: inset('left'),
          paddingRight: inset('right'),
        },
        style,
      ]}
      {...view}
    />
  );
}
