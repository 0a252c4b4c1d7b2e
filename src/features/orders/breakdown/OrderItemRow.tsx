import { StyleSheet, View } from 'react-native';
import { Paragraph, type ParagraphVariant } from '@/ui/foundation/text/Paragraph';
import { Spacing } from '@/ui/foundation/tokens/measures';

interface Props {
  title: string;
  description: string;
  qty?: number;
  additionalTextVariants?: ParagraphVariant[];
}

/** One line of a bill. */
export function OrderItemRow({ title, description, qty, additionalTextVariants = [] }: Props) {
  const variants = ['small', 'light', ...additionalTextVariants] as const;
  return (
    <View style={styles.row}>
      <Paragraph variants={variants} style={styles.title}>
        {title}
      </Paragraph>
      {!!qty && <Paragraph variants={['right', ...variants]}>x{qty}</Paragraph>}
      <Paragraph variants={['right', ...variants]} style={styles.amount}>
        {description}
      </Paragraph>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: Spacing.S },
  title: { flex: 1 },
  amount: { minWidth: '25%' },
});
