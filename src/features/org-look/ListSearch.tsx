import type { Control } from 'react-hook-form';
import { View } from 'react-native';
import { ListWrapper } from '@/ui/controls/page-lists/ListWrapper';
import { SearchBar } from '@/ui/foundation/forms/SearchBar';
import { Spacing } from '@/ui/foundation/tokens/measures';

type Props = { control: Control<{ search: string }>; placeholder: string; onClear: () => void };

/** The search at the head of an organizer's list. */
export const ListSearch = ({ control, placeholder, onClear }: Props) => (
  <View style={{ paddingVertical: Spacing.S }}>
    <ListWrapper>
      <SearchBar
        control={control}
        name="search"
        placeholder={placeholder}
        aria-label={placeholder}
        autoComplete="off"
        autoCapitalize="none"
        autoCorrect={false}
        onClear={() => onClear()}
      />
    </ListWrapper>
  </View>
);
