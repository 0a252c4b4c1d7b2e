/*
 * Holds the search text in a form and shows the bar that edits it. The screen calls
 * useSearchEntitiesForm and passes its control to the input, so the text lives with the screen and
 * the input keeps none.
 */
import { useForm, useWatch } from 'react-hook-form';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { useDebouncedValue } from '@/shell/typing/useDebouncedValue';
import { SearchBar } from '@/ui/foundation/forms/SearchBar';

interface Props extends Pick<SearchEntitiesForm, 'control'> {
  placeholder?: string;
  autofocus?: boolean;
  onClear: () => void;
}

export function SearchEntitiesInput({
  control,
  placeholder = 'Search events, organizations, people..',
  autofocus = true,
  onClear,
}: Props) {
  const { trackEvent } = useMixpanel();
  return (
    <SearchBar
      name="search"
      control={control}
      aria-label={placeholder}
      placeholder={placeholder}
      autoFocus={autofocus}
      autoCapitalize="none"
      autoCorrect={false}
      maxLength={200}
      onClear={onClear}
      onFocus={() => void trackEvent({ eventName: 'Mobile- Keyboard Open - Search Page' })}
    />
  );
}

export type SearchEntitiesForm = ReturnType<typeof useSearchEntitiesForm>;

export function useSearchEntitiesForm(initialText: string) {
  const { control, setValue } = useForm({ defaultValues: { search: initialText } });
  // Follows each keystroke, while the debounced copy below is given a delay of 500 milliseconds.
  const search = useWatch({ control, name: 'search' });
  const debouncedSearch = useDebouncedValue(search, 500);
  // The minimum is tested on the debounced text, so flag and text change together: 'ab' is too
  // short, 'abc' is enough.
  return {
    control,
    search,
    debouncedSearch,
    debouncedSearchLengthIsGreaterThanMinimum: debouncedSearch.length > 2,
    // Sets only the form field; the debounced text follows through the hook above.
    clearSearch: () => setValue('search', ''),
  };
}
