import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { setOpacity } from '@/ui/foundation/tokens/colorMath';
import { Colors, GlobalColors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';

const { newFeature } = GlobalColors;
const shine = [Colors.opacityZero, setOpacity(newFeature, 0.2), Colors.opacityZero] as const;

/** Marks what the app has only lately learned. */
export const NewTag = () => <BaseNewTag text="New" textColor={newFeature} linearGradientColors={shine} />;

interface Props {
  text: string;
  textColor: string;
  linearGradientColors: readonly [string, string, string];
}

const BaseNewTag = ({ text, textColor, linearGradientColors }: Props) => (
  <LinearGradient
    colors={linearGradientColors}
    locations={[0, 0.1, 1]}
    start={{ x: 0, y: 0 }}
    end={{ x: 1, y: 1 }}
    style={[styles.tag, { borderColor: setOpacity(textColor, 0.5) }]}
  >
    <Paragraph variants={['xs', 'center']} style={{ color: textColor }}>
      {text}
    </Paragraph>
  </LinearGradient>
);

const styles = StyleSheet.create({
  tag: { paddingHorizontal: Spacing.S, borderWidth: 1, borderRadius: BorderRadius.MAX },
});
