import { LinearGradient } from 'expo-linear-gradient';
import type { BottomTabBarProps } from 'expo-router/js-tabs';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useFetchAndSetTabBarProfilePictureUrl } from '@/services/api/data/useFetchAndSetTabBarProfilePictureUrl';
import { VEXOBlurView } from '@/ui/foundation/layout/BlurView';
import { usePlatform } from '@/ui/foundation/layout/usePlatform';
import { NoToastHere } from '@/ui/foundation/overlays/NoToastHere';
import { toRGBA } from '@/ui/foundation/tokens/colorMath';
import { Colors } from '@/ui/foundation/tokens/colors';
import { VEXOTabItem } from './VEXOTabItem';

const order = ['(homeTab)', '(exploreTab)', '(orgTab)', '(ordersTab)', '(userTab)'];
const gradient = [toRGBA(Colors.black, 0.8), Colors.black] as const;

type Props = Pick<BottomTabBarProps, 'state' | 'navigation'> & {
  isHidden: boolean;
  showCreateTab: boolean;
  onLayout: (event: LayoutChangeEvent) => void;
};

export function VEXOTabBar({ state, navigation, isHidden, showCreateTab, onLayout }: Props) {
  const { isAndroid } = usePlatform();
  const { bottom } = useSafeAreaInsets();
  useFetchAndSetTabBarProfilePictureUrl(); // starts the load before the bar is drawn
  const routes = order.flatMap((name) => state.routes.find((route) => route.name === name) ?? []);

  return (
    <LinearGradient
      colors={gradient}
      onLayout={onLayout}
      style={[styles.bar, { backgroundColor: isAndroid ? Colors.black : Colors.opacityZero }]}
    >
      <VEXOBlurView tint="dark" intensity={isHidden ? 0 : 50}>
        {!isHidden && (
          <View role="tablist" style={[styles.row, { marginBottom: bottom }]}>
            {routes.map((route) => (
              <VEXOTabItem
                key={route.key}
                route={route}
                state={state}
                navigation={navigation}
                showCreateTab={showCreateTab}
              />
            ))}
            <NoToastHere />
          </View>
        )}
      </VEXOBlurView>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', bottom: 0, left: 0, right: 0 },
  row: { height: 48, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-around' },
});
