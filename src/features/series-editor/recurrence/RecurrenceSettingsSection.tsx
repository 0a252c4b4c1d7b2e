import type { PropsWithChildren } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { RECURRENCE_SECTION } from '@/ui/foundation/tokens/eventLook';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';

type SectionProps = PropsWithChildren<{ error?: string; contentStyle?: ViewStyle }>;

export const RecurrenceSettingsSection = ({ error, contentStyle, children }: SectionProps) => (
  <View style={{ gap: Spacing.XS }}>
    <View style={[styles.section, contentStyle]}>{children}</View>
    {error && (
      <Paragraph role="alert" variants={['small', 'red']}>
        {error}
      </Paragraph>
    )}
  </View>
);

export const RecurrenceSettingsItem = ({ label, children }: PropsWithChildren<{ label: string }>) => (
  <View style={styles.item}>
    <Paragraph variants="medium" style={styles.label}>
      {label}
    </Paragraph>
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: {
    paddingVertical: Spacing.S,
    borderRadius: BorderRadius.M,
    overflow: 'hidden',
    backgroundColor: RECURRENCE_SECTION,
  },
  item: {
    minHeight: 44,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    // A control that does not fit beside its label stands at the right below it.
    justifyContent: 'flex-end',
    columnGap: Spacing.M,
    paddingHorizontal: Spacing.L,
  },
  label: { marginRight: 'auto' },
});
