/*
 * Draws a bordered row with a label, an optional tooltip next to it and, after them, whatever
 * children the caller passes. It holds no state and reports nothing.
 */
import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { EventVisualsInputBorder, useInputStateColor } from '@/features/event-visuals/EventVisualsInputBorder';
import { ToolTip } from '@/ui/controls/ToolTip';
import { Paragraph, type ParagraphProps } from '@/ui/foundation/text/Paragraph';

interface Props extends PropsWithChildren {
  label: string;
  labelVariants?: ParagraphProps['variants'];
  toolTipText?: string;
  wrapperStyle?: StyleProp<ViewStyle>;
}

/** A row that only tells. */
export function EventVisualsInfoDisplay({ label, labelVariants, toolTipText, wrapperStyle, children }: Props) {
  // Borrows the colour of an inactive input, so the label matches the fields around it.
  const color = useInputStateColor('inactive');
  return (
    <EventVisualsInputBorder style={wrapperStyle}>
      <View style={styles.label}>
        <Paragraph variants={labelVariants} style={[styles.text, { color }]}>
          {label}
        </Paragraph>
        {toolTipText && <ToolTip variant="info" text={toolTipText} />}
      </View>
      {children}
    </EventVisualsInputBorder>
  );
}

/**
 * The text shrinks inside the label group, so a long label makes room for the tooltip.
 */
const styles = StyleSheet.create({
  label: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
  text: { flexShrink: 1 },
});
