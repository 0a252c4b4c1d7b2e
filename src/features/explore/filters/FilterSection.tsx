/*
 * Frames one part of a filter form: a section stacks its children with even gaps above a hairline,
 * and the header sets an icon beside a bold title.
 */
import type { LucideIcon } from 'lucide-react-native';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { IconSizing, Spacing } from '@/ui/foundation/tokens/measures';

export const FilterSection = ({ children }: PropsWithChildren) => <View style={styles.section}>{children}</View>;

/**
 * The icon comes as a component and is renamed to `Icon`, because JSX takes a lowercase tag for a
 * built-in element.
 */
export const FilterSectionHeader = ({ icon: Icon, title }: { icon: LucideIcon; title: string }) => (
  <View style={styles.header}>
    <Icon size={IconSizing.L} color={Colors.white} />
    <Paragraph role="heading" variants={['medium', 'bold']}>
      {title}
    </Paragraph>
  </View>
);

const styles = StyleSheet.create({
  section: {
    gap: Spacing.L,
    paddingBottom: Spacing.XL,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.greyHalfOpacity,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: Spacing.M },
});
