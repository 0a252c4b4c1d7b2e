import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import ColorPicker, { type ColorPickerRef, HueSlider, Panel1 } from 'reanimated-color-picker';
import { useDimensions } from '@/ui/foundation/layout/useDimensions';
import { PressableScaled } from '@/ui/foundation/press/PressableScaled';
import { BorderRadius, Spacing, TOUCH_SIZE } from '@/ui/foundation/tokens/measures';
import type { ChosenColor } from '../useUpdateEventVisualTheme';

interface Props {
  startingColor: string;
  swatches?: string[];
  onChange: (color: ChosenColor) => void;
}

const SWATCH = 40;

/** Saturation and brightness in a panel, the hue on a slider, and some ready colours. */
export function SquareColorPicker({ startingColor, swatches = [], onChange }: Props) {
  const picker = useRef<ColorPickerRef>(null);
  const { height } = useDimensions();

  const take = (color: string) => {
    picker.current?.setColor(color);
    onChange(color);
  };
  return (
    <ColorPicker ref={picker} value={startingColor} onChangeJS={onChange} onCompleteJS={onChange} style={styles.picker}>
      <Panel1 style={[styles.panel, { height: Math.min(200, height / 3.5) }]} />
      <HueSlider boundedThumb thumbSize={TOUCH_SIZE} sliderThickness={TOUCH_SIZE} style={styles.slider} />
      {swatches.length > 0 && (
        <View style={styles.swatches}>
          {swatches.map((color) => (
            <PressableScaled key={color} aria-label={`Color ${color}`} onPress={() => take(color)}>
              <View style={[styles.swatch, { backgroundColor: color }]} />
            </PressableScaled>
          ))}
        </View>
      )}
    </ColorPicker>
  );
}

const styles = StyleSheet.create({
  picker: { gap: Spacing.L },
  panel: { borderRadius: BorderRadius.S },
  slider: { borderRadius: BorderRadius.MAX },
  swatches: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: Spacing.M },
  swatch: { width: SWATCH, height: SWATCH, borderRadius: SWATCH / 2 },
});
