import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { setOpacity } from '@/ui/foundation/tokens/colorMath';
import { Colors } from '@/ui/foundation/tokens/colors';

const black = (opacity: number) => setOpacity(Colors.black, opacity);

export const ExploreEventCardGradient = () => (
  <LinearGradient
    colors={[black(0.5), black(0.95), black(1)]}
    locations={[0, 0.7, 1]}
    style={StyleSheet.absoluteFill}
  />
);

ExploreEventCardGradient.Video = function ExploreEventVideoCardGradient() {
  return (
    <LinearGradient
      colors={[black(0.2), black(0), black(0), black(1)]}
      locations={[0, 0.2, 0.5, 1]}
      style={StyleSheet.absoluteFill}
    />
  );
};
