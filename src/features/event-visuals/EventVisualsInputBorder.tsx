import { StyleSheet, View, type ViewProps } from 'react-native';
import { setOpacity } from '@/ui/foundation/tokens/colorMath';
import { EDITOR_INPUT } from '@/ui/foundation/tokens/eventLook';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';
import { useEventVisualsContext } from './EventVisualsContext';

/** The box around an input of the editor. */
export function EventVisualsInputBorder({ style, ...view }: ViewProps) {
  const { blurTint } = useEventVisualsContext().palette;
  return <View {...view} style={[styles.box, { backgroundColor: setOpacity(EDITOR_INPUT[blurTint], 0.6) }, style]} />;
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: Spacing.L,
    borderRadius: BorderRadius.S,
  },
});
