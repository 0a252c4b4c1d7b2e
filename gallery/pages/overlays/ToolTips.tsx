/*
 * Shows ToolTip in its variants and the dropdown animation hook in two collapsible sections. The
 * tooltips need no state here, as each gets its text and, where wanted, its own trigger as a
 * child. Section connects the hook to a header and a body: one object from useDropdownAnimation
 * drives the press, the arrow and the content.
 */
import { ChevronRight } from 'lucide-react-native';
import { type PropsWithChildren, useState } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { DropdownContent } from '@/ui/controls/dropdown/DropdownContent';
import { useDropdownAnimation } from '@/ui/controls/dropdown/useDropdownAnimation';
import { ToolTip } from '@/ui/controls/ToolTip';
import { Icon } from '@/ui/foundation/icons/Icon';
import { Row } from '@/ui/foundation/layout/stacks';
import { Button } from '@/ui/foundation/press/Button';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Text } from '@/ui/foundation/text/Text';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Specimen } from '../../Specimen';

/**
 * Long enough to wrap in a tooltip, in contrast to "Short"; it also fills the second section.
 */
const fee = 'This fee keeps the lights on, the door staffed and the tickets real. It is refunded with the ticket.';

/**
 * The option types are read from the hook's own parameter, so an option added there can be passed
 * to Section without a change here.
 */
function Section({
  title,
  children,
  ...options
}: PropsWithChildren<{ title: string }> & Parameters<typeof useDropdownAnimation>[0]) {
  // The same object has to reach all three places: the header toggles it, the arrow takes its
  // animated style, and DropdownContent gets it whole. A second call of the hook would make a
  // separate state, and the arrow and the body would no longer move together.
  const section = useDropdownAnimation(options);
  return (
    <View className="rounded-xl border border-border px-4">
      <Pressable
        role="button"
        aria-expanded={section.isExtended}
        onPress={section.toggleExtended}
        className="h-12 flex-row items-center justify-between"
      >
        <Text variant="large">{title}</Text>
        <Animated.View style={section.arrowAnimatedStyle}>
          <Icon as={ChevronRight} size={20} />
        </Animated.View>
      </Pressable>
      <DropdownContent dropdown={section}>
        <View className="pb-4">{children}</View>
      </DropdownContent>
    </View>
  );
}

export function ToolTips() {
  // Lets the first section grow while it is open: each press adds one line, so the content's
  // height changes after it has been expanded. The button stands inside the section and can be
  // reached only then.
  const [lines, setLines] = useState(1);
  // With justify="between" the last tooltip ends up at the right edge of the row, where its long
  // text has the least room beside it. The second section starts expanded and turns its arrow by
  // 180 degrees; the first leaves both settings to the hook.
  return (
    <>
      <Specimen name="ToolTip: info, warning, own colour, own trigger, at the edge">
        <Row justify="between" className="rounded-2xl bg-neutral-800 p-4">
          <ToolTip variant="info" text={fee} />
          <ToolTip variant="warning" text="The door closes at two." />
          <ToolTip variant="info" iconColor={Colors.secondary} text="Short" />
          <ToolTip text={fee}>
            <Text className="text-white">Fees</Text>
          </ToolTip>
          <ToolTip variant="warning" text={fee} />
        </Row>
      </Specimen>
      <Specimen name="useDropdownAnimation">
        <Section title="Fee breakdown">
          {Array.from({ length: lines }, (_, line) => `Line ${line + 1}`).map((line) => (
            <Text key={line}>{line}</Text>
          ))}
          <Button size="sm" onPress={() => setLines(lines + 1)}>
            <Text>More lines</Text>
          </Button>
        </Section>
        <Section title="Open from the start, 180°" isExpandedByDefault arrowRotationDegrees={180}>
          <Text>{fee}</Text>
        </Section>
      </Specimen>
    </>
  );
}
