import { Search } from 'lucide-react-native';
import type { FieldValues } from 'react-hook-form';
import { toRGBA } from '../tokens/colorMath';
import { Colors } from '../tokens/colors';
import { LegacyInput, type LegacyInputProps } from './LegacyInput';

type SearchBarProps<Values extends FieldValues> = Omit<LegacyInputProps<Values>, 'style' | 'isLightMode'> & {
  /** The colour of the icon and of what stands beside it. Any but grey belongs on a light background. */
  color?: string;
};

/** Filters a list. */
export function SearchBar<Values extends FieldValues>({
  color = Colors.grey,
  wrapperStyles,
  ...input
}: SearchBarProps<Values>) {
  const isLightMode = color !== Colors.grey;
  // The border is hidden, but the placeholder has its colour, and grey would drown in the fill.
  const placeholder = isLightMode && { borderColor: toRGBA(color, 0.6) };
  return (
    <LegacyInput
      icon={<Search size={16} color={color} />}
      selectionColor={Colors.primary}
      wrapperVariants={['fill', 'small-corners', 'no-border']}
      wrapperStyles={[{ paddingVertical: 3 }, placeholder, wrapperStyles]}
      {...input}
      isLightMode={isLightMode}
      returnKeyType="search"
    />
  );
}
