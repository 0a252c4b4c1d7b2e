import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';

export const ApprovalModalSection = ({
  header,
  first,
  children,
}: PropsWithChildren<{ header: string; first?: boolean }>) => (
  <View style={[styles.section, first && styles.first]}>
    <Paragraph role="heading" variants="small">
      {header}
    </Paragraph>
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { gap: Spacing.XL, paddingVertical: Spacing.XL, borderBottomWidth: 1, borderColor: Colors.borderDark },
  first: { marginTop: Spacing.XL, borderTopWidth: 1 },
});
