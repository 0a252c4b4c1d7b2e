import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { SearchBar } from '@/ui/foundation/forms/SearchBar';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { SEARCH_BAR_HEIGHT, type useTicketSearch } from './useTicketSearch';

type Props = ReturnType<typeof useTicketSearch>['bar'] & { top: number; isOpen: boolean };

export function TicketSearchBar({ top, isOpen, height, ...field }: Props) {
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

const styles = StyleSheet.create({ bar: { position: 'absolute', left: Spacing.S, right: Spacing.S, zIndex: 1 } });
