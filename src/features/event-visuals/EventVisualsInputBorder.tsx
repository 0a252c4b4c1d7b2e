import type { Ref } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { setOpacity } from '@/ui/foundation/tokens/colorMath';
import { Colors } from '@/ui/foundation/tokens/colors';
import { EDITOR_INPUT } from '@/ui/foundation/tokens/eventLook';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { useEventVisualsContext } from './EventVisualsContext';

/** "selected" is being edited, "active" holds a value, "inactive" is neither. */
export type InputState = 'inactive' | 'selected' | 'active' | 'error' | 'disabled';
export type InputBorderVariant = 'bordered' | 'underlined';

/** The colour of an input's text, placeholder and icons. */
export const getColorForInputState = (state: InputState, baseColor: string) =>
  ({
    inactive: Colors.systemGray,
    selected: baseColor,
    active: setOpacity(baseColor, 0.8),
    error: Colors.red,
    disabled: Colors.grey,
  })[state];

export const useInputStateColor = (state: InputState) =>
  getColorForInputState(state, useEventVisualsContext().palette.invertedTextColor);

/** A tooltip's own light grey is that of the boxes on a light page. */
export const useToolTipColor = () => (useEventVisualsContext().palette.lightMode ? Colors.systemGray : undefined);

interface Props extends ViewProps {
  ref?: Ref<View>;
  /** Shows only in the line of an underlined box. */
  state?: InputState;
  variant?: InputBorderVariant;
}

/** The box around an input of the editor. Its corners are square: the section around it rounds them. */
export function EventVisualsInputBorder({ state = 'inactive', variant = 'bordered', style, ...view }: Props) {
  const { blurTint } = useEventVisualsContext().palette;
  const color = useInputStateColor(state);
  const look =
    variant === 'bordered'
      ? { backgroundColor: setOpacity(EDITOR_INPUT[blurTint], 0.6) }
      : { borderBottomWidth: 1, borderBottomColor: color };
  return <View {...view} style={[styles.box, look, style]} />;
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: Spacing.L },
});
