import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { SearchBar } from '@/ui/foundation/forms/SearchBar';
import type { SearchEntitiesForm } from './useSearchEntitiesForm';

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
