import { ChevronRight } from 'lucide-react-native';
import type { PropsWithChildren } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { EventVisualsSection } from '@/features/event-visuals/EventVisualsSection';
import { useDropdownAnimation } from '@/ui/controls/tooltip/useDropdownAnimation';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';

type Props = PropsWithChildren<{ title: string; isExpandedByDefault: boolean }>;

/** Settings that most tickets do without, folded away under their title. */
export function TicketEditorSection({ title, isExpandedByDefault, children }: Props) {
  const { isExtended, toggleExtended, dropdownOnLayout, dropdownAnimatedStyle, arrowAnimatedStyle } =
    useDropdownAnimation({ isExpandedByDefault });
  return (
    <View>
      <Pressable role="button" aria-expanded={isExtended} onPress={toggleExtended} style={styles.header}>
        <Paragraph variants={['medium', 'grey']}>{title}</Paragraph>
        <Animated.View style={arrowAnimatedStyle}>
          <ChevronRight size={16} color={Colors.grey} />
        </Animated.View>
      </Pressable>
      <Animated.View aria-hidden={!isExtended} style={[styles.clip, dropdownAnimatedStyle]}>
        <View style={styles.content} onLayout={({ nativeEvent }) => dropdownOnLayout(nativeEvent.layout.height)}>
          <EventVisualsSection customContainerStyle={styles.section}>{children}</EventVisualsSection>
        </View>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: Spacing.M + Spacing.L,
  },
  clip: { overflow: 'hidden' },
  content: { position: 'absolute', left: 0, right: 0 },
  section: { paddingTop: 0 },
});
