import { StyleSheet, View } from 'react-native';
import { Paragraph, type ParagraphVariant } from '@/ui/foundation/text/Paragraph';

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
      <Paragraph variants={variants} style={qty ? styles.half : styles.threeQuarters}>
        {title}
      </Paragraph>
      {!!qty && (
        <Paragraph variants={['right', ...variants]} style={styles.quarter}>
          x{qty}
        </Paragraph>
      )}
      <Paragraph variants={['right', ...variants]} style={styles.quarter}>
        {description}
      </Paragraph>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'flex-start' },
  half: { width: '50%' },
  threeQuarters: { width: '75%' },
  quarter: { width: '25%' },
});
