/*
 * Folds a group of settings under a title that can be pressed. One dropdown object drives both
 * halves: the header toggles it and turns its arrow by it, and the content below is given the same
 * object to follow. The caller decides only how the section starts, usually open when a setting
 * inside differs from the ordinary.
 */
import { ChevronRight } from 'lucide-react-native';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { EventVisualsSection } from '@/features/event-visuals/EventVisualsSection';
import { DropdownContent } from '@/ui/controls/dropdown/DropdownContent';
import { useDropdownAnimation } from '@/ui/controls/dropdown/useDropdownAnimation';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';

/**
 * Callers work the starting state out from the ticket, so settings already in use aren't hidden
 * behind a closed title.
 */
type Props = PropsWithChildren<{ title: string; isExpandedByDefault: boolean }>;

/** Settings that most tickets do without, folded away under their title. */
export function TicketEditorSection({ title, isExpandedByDefault, children }: Props) {
  // Pass this same object to `DropdownContent`; with a second one, pressing the header wouldn't
  // move the content.
  const dropdown = useDropdownAnimation({ isExpandedByDefault });
  const { isExtended, toggleExtended, arrowAnimatedStyle } = dropdown;
  return (
    <View>
      <Pressable role="button" aria-expanded={isExtended} onPress={toggleExtended} style={styles.header}>
        <Paragraph variants={['medium', 'grey']}>{title}</Paragraph>
        <Animated.View style={arrowAnimatedStyle}>
          <ChevronRight size={16} color={Colors.grey} />
        </Animated.View>
      </Pressable>
      <DropdownContent dropdown={dropdown}>
        <EventVisualsSection customContainerStyle={styles.section}>{children}</EventVisualsSection>
      </DropdownContent>
    </View>
  );
}

/**
 * The header keeps a height of at least 52, which leaves room to press it however small the title
 * is.
 */
const styles = StyleSheet.create({
  header: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: Spacing.M + Spacing.L,
  },
  section: { paddingTop: 0 },
});
