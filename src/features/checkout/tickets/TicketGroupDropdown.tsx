import { ChevronRight } from 'lucide-react-native';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { DropdownContent } from '@/ui/controls/dropdown/DropdownContent';
import { useDropdownAnimation } from '@/ui/controls/dropdown/useDropdownAnimation';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';

type Props = PropsWithChildren<{ name: string; numberOfTickets: number }>;

/** A closed group keeps its rows, and with them what was chosen. */
export function TicketGroupDropdown({ name, numberOfTickets, children }: Props) {
  const { primary, contrastingColor } = useEventPageContext().palette;
  const dropdown = useDropdownAnimation({ dropdownAnimationDurationMs: Math.max(500, 150 * numberOfTickets) });
  const { isExtended, toggleExtended, arrowAnimatedStyle } = dropdown;

  return (
    <View>
      <Pressable
        role="button"
        aria-expanded={isExtended}
        onPress={toggleExtended}
        style={[styles.header, { backgroundColor: primary }]}
      >
        <Paragraph variants={['medium', 'bold']} style={[styles.name, { color: contrastingColor }]}>
          {name}
        </Paragraph>
        <Animated.View style={arrowAnimatedStyle}>
          <ChevronRight size={16} color={contrastingColor} />
        </Animated.View>
      </Pressable>
      <DropdownContent dropdown={dropdown} style={styles.rows}>
        {children}
      </DropdownContent>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.M,
    minHeight: 44,
    paddingHorizontal: Spacing.L,
    paddingVertical: Spacing.M,
    borderRadius: BorderRadius.S,
  },
  name: { flex: 1 },
  rows: { gap: Spacing.M, paddingTop: Spacing.M },
});
