import { Search } from 'lucide-react-native';
import type { FieldValues } from 'react-hook-form';
import { Colors } from '../tokens/colors';
import { LegacyInput, type LegacyInputProps } from './LegacyInput';

type SearchBarProps<Values extends FieldValues> = Omit<LegacyInputProps<Values>, 'style' | 'isLightMode'> & {
  /** Of the icon and of what stands beside it. Any but grey belongs on a light background. */
  color?: string;
};

/** Filters a list. */
export function SearchBar<Values extends FieldValues>({
  color = Colors.grey,
  wrapperStyles,
  ...input
}: SearchBarProps<Values>) {
  return (
    <LegacyInput
      icon={<Search size={16} color={color} />}
      selectionColor={Colors.primary}
      wrapperVariants={['fill', 'small-corners', 'no-border']}
      wrapperStyles={[{ paddingVertical: 3 }, wrapperStyles]}
      {...input}
      isLightMode={color !== Colors.grey}
      returnKeyType="search"
    />
  );
}
