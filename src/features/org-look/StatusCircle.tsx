import { StyleSheet, View } from 'react-native';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';

const colors = {
  failed: Colors.red,
  pending: Colors.blue,
  success: Colors.green,
  warning: Colors.orange,
  upcoming: Colors.lightPurple,
  none: Colors.grey,
};

export type CircleStatus = keyof typeof colors;

type Props = { status: CircleStatus; text?: string; circleSize?: keyof typeof Spacing };

export function StatusCircle({ status, text, circleSize = 'M' }: Props) {
  const size = Spacing[circleSize];
  const circle = (
    <View style={{ width: size, height: size, borderRadius: size / 2, backgroundColor: colors[status] }} />
  );
  if (!text) return circle;
  return (
    <View style={styles.row}>
      {circle}
      <Paragraph variants={['whiteWithOpacity', 'xs']} style={styles.text}>
        {text}
      </Paragraph>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: Spacing.S },
  text: { flexShrink: 1 },
});
