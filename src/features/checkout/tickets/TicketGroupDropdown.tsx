import { ChevronRight } from 'lucide-react-native';
import type { PropsWithChildren } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { useDropdownAnimation } from '@/ui/controls/tooltip/useDropdownAnimation';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';

type Props = PropsWithChildren<{ name: string; numberOfTickets: number }>;

/** A closed group keeps its rows, and with them what was chosen. */
export function TicketGroupDropdown({ name, numberOfTickets, children }: Props) {
  const { primary, contrastingColor } = useEventPageContext().palette;
  const { isExtended, toggleExtended, arrowAnimatedStyle, dropdownAnimatedStyle, dropdownOnLayout } =
    useDropdownAnimation({ dropdownAnimationDurationMs: Math.max(500, 150 * numberOfTickets) });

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
      <Animated.View aria-hidden={!isExtended} style={[styles.clip, dropdownAnimatedStyle]}>
        <View style={styles.rows} onLayout={({ nativeEvent }) => dropdownOnLayout(nativeEvent.layout.height)}>
          {children}
        </View>
      </Animated.View>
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
  clip: { overflow: 'hidden' },
  rows: { position: 'absolute', top: 0, left: 0, right: 0, gap: Spacing.M, paddingTop: Spacing.M },
});
