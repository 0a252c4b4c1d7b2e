import { Moon, Sun } from 'lucide-react-native';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AnimatedButtonSlider } from '@/ui/controls/AnimatedButtonSlider';
import { loadedWhenShown } from '@/ui/foundation/loading/loadedWhenShown';
import { Modal } from '@/ui/foundation/overlays/Modal';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import type { ChosenColor } from '../useUpdateEventVisualTheme';

const SquareColorPicker = loadedWhenShown(async () => (await import('./SquareColorPicker')).SquareColorPicker, 290);

interface Choice {
  startingColor: string;
  startingLightMode?: boolean;
  /** Colours that are offered ready. */
  swatches?: string[];
  onChoose: (color: ChosenColor, lightMode: boolean) => void;
}

type Trigger = (state: { color: string; lightMode: boolean; openColorPicker: () => void }) => ReactNode;

/** The caller's own trigger and its sheet, which starts anew each time: a cancelled choice must not come back. */
export function ThemePickerEnabledComponent({ component, ...choice }: Choice & { component: Trigger }) {
  const [isOpen, setOpen] = useState(false);
  const { startingColor: color, startingLightMode: lightMode = false } = choice;
  return (
    <>
      {component({ color, lightMode, openColorPicker: () => setOpen(true) })}
      {isOpen && <ThemePickerModal {...choice} onClose={() => setOpen(false)} />}
    </>
  );
}

function ThemePickerModal({
  startingColor,
  startingLightMode = false,
  swatches,
  onChoose,
  onClose,
}: Choice & { onClose: () => void }) {
  const { bottom } = useSafeAreaInsets();
  const [color, setColor] = useState<ChosenColor>();
  const [lightMode, setLightMode] = useState<boolean>();

  return (
    <Modal
      isOpen
      onClose={onClose}
      header="Choose a theme"
      stackBehavior="push"
      enablePanDownToClose
      dismissOnTapOutside
      onDoneText="Save"
      onDoneDisabled={color === undefined && lightMode === undefined}
      onDone={() => onChoose(color ?? startingColor, lightMode ?? startingLightMode)}
    >
      <View style={[styles.content, { paddingBottom: bottom + Spacing.XXL }]}>
        <SquareColorPicker startingColor={startingColor} swatches={swatches} onChange={setColor} />
        <LightModeToggle selectedLightMode={lightMode ?? startingLightMode} onToggle={setLightMode} />
      </View>
    </Modal>
  );
}

const modes = [
  { label: 'Light mode', value: true, icon: (color: string) => <Sun size={18} color={color} /> },
  { label: 'Dark mode', value: false, icon: (color: string) => <Moon size={18} color={color} /> },
];

const Handle = () => <AnimatedButtonSlider.Handle color={Colors.black} />;

interface ToggleProps {
  selectedLightMode: boolean;
  onToggle: (lightMode: boolean) => void;
}

const LightModeToggle = ({ selectedLightMode, onToggle }: ToggleProps) => (
  <AnimatedButtonSlider
    options={modes}
    selected={selectedLightMode}
    onChangeSelected={onToggle}
    SliderHandle={Handle}
    OptionLabel={AnimatedButtonSlider.Label}
    Container={AnimatedButtonSlider.Container}
  />
);

const styles = StyleSheet.create({ content: { gap: Spacing.L } });
