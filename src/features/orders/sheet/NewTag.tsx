import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { setOpacity } from '@/ui/foundation/tokens/colorMath';
import { Colors, GlobalColors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';

const color = GlobalColors.newFeature;
const shine = [Colors.opacityZero, setOpacity(color, 0.2), Colors.opacityZero] as const;

/** Marks what the app has only lately learned. */
export const NewTag = () => (
  <LinearGradient colors={shine} locations={[0, 0.1, 1]} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} style={styles.tag}>
    <Paragraph variants={['xs', 'center']} style={{ color }}>
      New
    </Paragraph>
  </LinearGradient>
);

const styles = StyleSheet.create({
  tag: {
    paddingHorizontal: Spacing.S,
    borderWidth: 1,
    borderColor: setOpacity(color, 0.5),
    borderRadius: BorderRadius.MAX,
  },
});
