import { useQuery } from '@tanstack/react-query';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut, useAnimatedStyle } from 'react-native-reanimated';
import { type RouterInputs, trpc } from '@/services/api/trpc';
import { usePulse } from '@/ui/foundation/media/usePulse';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { PressableScaled } from '@/ui/foundation/press/PressableScaled';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { toRGBA } from '@/ui/foundation/tokens/colorMath';
import { Colors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, Sizing } from '@/ui/foundation/tokens/measures';
import { Shadows } from '@/ui/foundation/tokens/shadows';

interface Props {
  location: { lat: number; lng: number };
  lightMode: boolean;
  pointColor: string;
  onPress: () => void;
}

const FADE_MS = 300;

const useGetMapboxStaticImage = (input: RouterInputs['utils']['getMapboxStaticImage']) =>
  useQuery(trpc.utils.getMapboxStaticImage.queryOptions(input));

/** A picture of the map with the place in its middle. */
export function VexoStaticMapBox({ location: { lat, lng }, lightMode, pointColor, onPress }: Props) {
  const map = useGetMapboxStaticImage({ lat, lng, isLightMode: lightMode });
  const box = [styles.mapStyles, { backgroundColor: lightMode ? Colors.greyLight : Colors.backgroundDark }];

  if (map.isPending) {
    return (
      <Animated.View key="loading" exiting={FadeOut.duration(FADE_MS)} style={box}>
        <ActivityIndicator size="small" color={pointColor} />
      </Animated.View>
    );
  }
  if (!map.data?.url) {
    return (
      <Animated.View key="failed" entering={FadeIn.duration(FADE_MS)} style={box}>
        <Paragraph variants="italic" style={{ color: pointColor }}>
          There was a problem getting the map
        </Paragraph>
      </Animated.View>
    );
  }
  return (
    <Animated.View key="map" entering={FadeIn.duration(FADE_MS)}>
      <PressableScaled withHaptic aria-label="Open the map" onPress={onPress}>
        <VexoImage.Background source={{ uri: map.data.url }} transition={200} style={box}>
          <MapPoint pointColor={pointColor} />
        </VexoImage.Background>
      </PressableScaled>
    </Animated.View>
  );
}

/** A glowing dot in a ring that breathes. */
function MapPoint({ pointColor }: { pointColor: string }) {
  const progress = usePulse(1000);
  const breathing = useAnimatedStyle(() => ({ transform: [{ scale: 1 - progress.get() / 10 }] }));
  return (
    <View style={styles.point}>
      <Animated.View style={[styles.ring, { backgroundColor: toRGBA(pointColor, 0.25) }, breathing]} />
      <View
        style={[styles.dot, { backgroundColor: pointColor, boxShadow: `0 0 ${Sizing.L}px ${toRGBA(pointColor, 0.9)}` }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  mapStyles: {
    ...Shadows.dark,
    width: '100%',
    height: 250,
    borderRadius: BorderRadius.M,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
  },
  point: { width: 100, height: 100, alignItems: 'center', justifyContent: 'center' },
  ring: { position: 'absolute', width: Sizing.XXL, height: Sizing.XXL, borderRadius: Sizing.XXL / 2 },
  dot: { width: Sizing.L, height: Sizing.L, borderRadius: Sizing.L / 2 },
});
