import { useEffect, useRef, useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import type { TextInput } from 'react-native';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { Spacing } from '@/ui/foundation/tokens/measures';

export const SEARCH_BAR_HEIGHT = 50;
/** The room for the search bar, which slides down a little as it opens. */
export const SEARCH_BAR_SPACE = SEARCH_BAR_HEIGHT * 1.25 + Spacing.S;

/** The search field that folds out below the header. Folded in, it keeps its text, and the lists stay filtered. */
export function useTicketSearch() {
  const { control, reset } = useForm({ defaultValues: { search: '' } });
  const search = useWatch({ control, name: 'search' });
  const [isOpen, setIsOpen] = useState(false);
  const inputRef = useRef<TextInput>(null);
  const height = useSharedValue(0);

  useEffect(() => {
    height.set(withTiming(isOpen ? SEARCH_BAR_HEIGHT : 0, { duration: 200 }));
    if (isOpen) inputRef.current?.focus();
    else inputRef.current?.blur();
  }, [isOpen, height]);

  return {
    search,
    isOpen,
    toggle: () => setIsOpen((wasOpen) => !wasOpen),
    bar: {
      control,
      inputRef,
      height,
      onClear: () => reset(),
      onBlur: () => {
        if (!search) setIsOpen(false);
      },
    },
  };
}
