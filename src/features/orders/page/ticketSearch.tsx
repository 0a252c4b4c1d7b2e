import { Search } from 'lucide-react-native';
import { useEffect, useRef, useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { StyleSheet, type TextInput, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { keepFocus } from '@/ui/foundation/forms/keepFocus';
import { SearchBar } from '@/ui/foundation/forms/SearchBar';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Colors } from '@/ui/foundation/tokens/colors';
import { IconSizing, Spacing } from '@/ui/foundation/tokens/measures';

const SEARCH_BAR_HEIGHT = 50;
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

interface SearchButtonProps {
  isOpen: boolean;
  /** The lists are filtered, also while the field is hidden. */
  isSearching: boolean;
  onPress: () => void;
}

export const SearchButton = ({ isOpen, isSearching, onPress }: SearchButtonProps) => (
  <Pressable
    role="button"
    aria-label="Search tickets"
    aria-expanded={isOpen}
    onPress={onPress}
    style={styles.button}
    {...keepFocus}
  >
    <View>
      <Search size={IconSizing.L} color={Colors.white} />
      {isSearching && <SearchActiveIndicator />}
    </View>
  </Pressable>
);

const SearchActiveIndicator = () => <View style={styles.dot} />;

type SearchBarProps = ReturnType<typeof useTicketSearch>['bar'] & { top: number; isOpen: boolean };

export function TicketSearchBar({ top, isOpen, height, ...field }: SearchBarProps) {
  const folding = useAnimatedStyle(() => ({
    height: height.get(),
    opacity: height.get() / SEARCH_BAR_HEIGHT,
    transform: [{ translateY: height.get() / 4 }],
  }));
  return (
    <Animated.View
      aria-hidden={!isOpen}
      // A browser's Tab key would reach the field while it is folded away.
      {...{ inert: !isOpen }}
      style={[styles.bar, { top, pointerEvents: isOpen ? 'auto' : 'none' }, folding]}
    >
      <SearchBar name="search" placeholder="Search tickets..." {...field} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  dot: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: Colors.primary,
  },
  bar: { position: 'absolute', left: Spacing.S, right: Spacing.S, zIndex: 1 },
});
