/*
 * Keeps the search text in a form and gives it out twice, live for the input and debounced by 500
 * milliseconds for what should not run on every keystroke.
 */
import { useForm, useWatch } from 'react-hook-form';
import { useDebouncedValue } from '@/shell/typing/useDebouncedValue';

export type SearchEntitiesForm = ReturnType<typeof useSearchEntitiesForm>;

export function useSearchEntitiesForm(initialText: string) {
  const { control, setValue } = useForm({ defaultValues: { search: initialText } });
  const search = useWatch({ control, name: 'search' });
  const debouncedSearch = useDebouncedValue(search, 500);
  // The length test uses the debounced text and needs three characters or more.
  return {
    control,
    search,
    debouncedSearch,
    debouncedSearchLengthIsGreaterThanMinimum: debouncedSearch.length > 2,
    clearSearch: () => setValue('search', ''),
  };
}
