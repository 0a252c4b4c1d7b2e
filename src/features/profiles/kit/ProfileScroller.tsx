import { LinearGradient } from 'expo-linear-gradient';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Colors } from '@/ui/foundation/tokens/colors';
import { profilePageStyles } from './profilePageStyles';

const SHADE_HEIGHT = 90;

/** Holds a profile's list. Its shade keeps the white buttons of the header in sight over bright flyers. */
export function ProfileScroller({ children }: PropsWithChildren) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={profilePageStyles.scrollView}>
      {children}
      <LinearGradient
        colors={[Colors.opacityThreeQuarter, Colors.opacityZero]}
        style={[styles.shade, { height: top + SHADE_HEIGHT }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({ shade: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' } });
