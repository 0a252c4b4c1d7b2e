import { useQuery } from '@tanstack/react-query';
import { ActivityIndicator, type ViewStyle } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { type RouterInputs, trpc } from '@/services/api/trpc';
import { Shadows } from '@/ui/controls/header/shadows';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { PressableScaled } from '@/ui/foundation/press/PressableScaled';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { BorderRadius } from '@/ui/foundation/tokens/measures';
import { MapPoint } from './MapPoint';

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
  const box = [mapStyles, { backgroundColor: lightMode ? Colors.greyLight : Colors.backgroundDark }];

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

const mapStyles: ViewStyle = {
  ...Shadows.dark,
  width: '100%',
  height: 250,
  borderRadius: BorderRadius.M,
  overflow: 'hidden',
  alignItems: 'center',
  justifyContent: 'center',
};
