import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';

export const RecurrenceSettingsSection = ({ error, children }: PropsWithChildren<{ error?: string }>) => (
  <View style={{ gap: Spacing.XS }}>
    <View style={styles.section}>{children}</View>
    {error && (
      <Paragraph role="alert" variants={['small', 'red']}>
        {error}
      </Paragraph>
    )}
  </View>
);

export const RecurrenceSettingsItem = ({ label, children }: PropsWithChildren<{ label: string }>) => (
  <View style={styles.item}>
    <Paragraph variants="medium">{label}</Paragraph>
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: {
    gap: Spacing.M,
    paddingVertical: Spacing.M,
    borderRadius: BorderRadius.M,
    overflow: 'hidden',
    backgroundColor: Colors.systemGray3,
  },
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacing.M,
    paddingHorizontal: Spacing.L,
  },
});
