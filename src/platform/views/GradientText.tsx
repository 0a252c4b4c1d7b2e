import MaskedView from '@react-native-masked-view/masked-view';
import { LinearGradient } from 'expo-linear-gradient';
import { Text } from 'react-native';
import type { GradientTextProps } from './gradientTextProps';

/** Letters through which a gradient is seen. */
export const GradientText = ({ colors, ...text }: GradientTextProps) => (
  <MaskedView maskElement={<Text {...text} />}>
    <LinearGradient colors={colors} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }}>
      <Text {...text} style={[text.style, { opacity: 0 }]} />
    </LinearGradient>
  </MaskedView>
);
