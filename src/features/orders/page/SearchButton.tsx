import { Search } from 'lucide-react-native';
import { StyleSheet, View } from 'react-native';
import { keepFocus } from '@/ui/foundation/forms/keepFocus';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Colors } from '@/ui/foundation/tokens/colors';
import { IconSizing } from '@/ui/foundation/tokens/measures';

interface Props {
  isOpen: boolean;
  /** The lists are filtered, also while the field is hidden. */
  isSearching: boolean;
  onPress: () => void;
}

export const SearchButton = ({ isOpen, isSearching, onPress }: Props) => (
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
});
