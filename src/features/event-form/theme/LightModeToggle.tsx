import { Moon, Sun } from 'lucide-react-native';
import { AnimatedButtonSlider } from '@/ui/controls/AnimatedButtonSlider';
import { Colors } from '@/ui/foundation/tokens/colors';

const options = [
  { label: 'Light mode', value: true, icon: (color: string) => <Sun size={18} color={color} /> },
  { label: 'Dark mode', value: false, icon: (color: string) => <Moon size={18} color={color} /> },
];

const Handle = () => <AnimatedButtonSlider.Handle color={Colors.black} />;

interface Props {
  selectedLightMode: boolean;
  onToggle: (lightMode: boolean) => void;
}

export const LightModeToggle = ({ selectedLightMode, onToggle }: Props) => (
  <AnimatedButtonSlider
    options={options}
    selected={selectedLightMode}
    onChangeSelected={onToggle}
    SliderHandle={Handle}
    OptionLabel={AnimatedButtonSlider.Label}
    Container={AnimatedButtonSlider.Container}
  />
);
