/*
 * Tries AnimatedButtonSlider with boolean and string values, two and three options, and both
 * ready-made and custom parts. The choice is held outside the slider: it is passed in as selected
 * and comes back through onChangeSelected, where most specimens store it in state. Handle, label
 * and container are handed over as components, so each can be replaced separately.
 */
import { CreditCard, Moon, Nfc, Sun } from 'lucide-react-native';
import { useState } from 'react';
import { View } from 'react-native';
import { AnimatedButtonSlider } from '@/ui/controls/AnimatedButtonSlider';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { useReport } from '../../report';
import { Specimen } from '../../Specimen';

/**
 * Defined outside ButtonSliders so that it stays the same component across renders and React can
 * keep the mounted handle.
 */
const BlackHandle = () => <AnimatedButtonSlider.Handle color={Colors.black} />;
/**
 * The value true comes first while the state starts as false, so the slider opens on its second
 * option; false is a choice here, not the lack of one. The icons are functions that take their
 * colour from the caller.
 */
const themes = [
  { value: true, label: 'Light', icon: (color: string) => <Sun size={16} color={color} /> },
  { value: false, label: 'Dark', icon: (color: string) => <Moon size={16} color={color} /> },
];
/**
 * Here the icons are finished elements in a fixed white, and 'Cash' has none, which covers the
 * other forms an option can take.
 */
const ways = [
  { value: 'tap', label: 'Tap to pay', icon: <Nfc size={16} color={Colors.white} /> },
  { value: 'card', label: 'Card', icon: <CreditCard size={16} color={Colors.white} /> },
  { value: 'cash', label: 'Cash' },
];

/**
 * In the last slider 'none' matches neither 'card' nor 'cash', and its callback only reports. A
 * press there is passed on, but selected stays 'none'.
 */
export function ButtonSliders() {
  const report = useReport();
  const [isLight, setLight] = useState(false);
  const [way, setWay] = useState('tap');
  // This slider controls the width of its own container: choosing 'Narrow' takes it from 280 to
  // 180 while it is mounted, so the handle has to cope with a new layout at the moment of the
  // choice.
  const [isNarrow, setNarrow] = useState(false);
  return (
    <>
      <Specimen name="opens on its second option; black handle">
        <AnimatedButtonSlider
          options={themes}
          selected={isLight}
          onChangeSelected={(next) => {
            // Reports the argument and not isLight, which keeps its old value until the next
            // render.
            report('light', next);
            setLight(next);
          }}
          SliderHandle={BlackHandle}
          OptionLabel={AnimatedButtonSlider.Label}
          Container={AnimatedButtonSlider.Container}
        />
      </Specimen>
      <Specimen name="three options, own labels">
        <AnimatedButtonSlider
          options={ways}
          selected={way}
          onChangeSelected={setWay}
          SliderHandle={AnimatedButtonSlider.Handle}
          OptionLabel={({ label, isSelected }) => (
            <Paragraph variants={['small', isSelected ? 'bold' : 'regular']} style={{ paddingVertical: 10 }}>
              {label}
            </Paragraph>
          )}
          Container={AnimatedButtonSlider.Container}
        />
      </Specimen>
      <Specimen name="changes its width; holds an answer that it doesn't offer">
        <View style={{ width: isNarrow ? 180 : 280 }}>
          <AnimatedButtonSlider
            options={[
              { value: false, label: 'Wide' },
              { value: true, label: 'Narrow' },
            ]}
            selected={isNarrow}
            onChangeSelected={setNarrow}
            SliderHandle={AnimatedButtonSlider.Handle}
            OptionLabel={AnimatedButtonSlider.Label}
            Container={AnimatedButtonSlider.Container}
          />
        </View>
        <AnimatedButtonSlider
          options={ways.slice(1)}
          selected="none"
          onChangeSelected={(next) => report('chosen', next)}
          SliderHandle={AnimatedButtonSlider.Handle}
          OptionLabel={AnimatedButtonSlider.Label}
          Container={AnimatedButtonSlider.Container}
        />
      </Specimen>
    </>
  );
}
