import { LinearGradient } from 'expo-linear-gradient';
import { Search } from 'lucide-react-native';
import { type ReactElement, type ReactNode, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { filterBySearch } from '@/features/contacts/useContactsData';
import { Input } from '@/ui/foundation/forms/Input';
import { VexoList } from '@/ui/foundation/lists/VexoList';
import { toRGBA } from '@/ui/foundation/tokens/colorMath';
import { Colors } from '@/ui/foundation/tokens/colors';

interface Props<Person> {
  people: Person[];
  keyOf: (person: Person, index: number) => string;
  renderPerson: (person: Person) => ReactElement;
  /** Stands beside the search field. */
  action?: ReactNode;
}

/** A search field over a list that fades out towards each end that has more to come. */
export function SearchableContacts<Person extends { name: string }>({
  people,
  keyOf,
  renderPerson,
  action,
}: Props<Person>) {
  const [search, setSearch] = useState('');
  const [isAtTop, setAtTop] = useState(true);
  const [isAtEnd, setAtEnd] = useState(false);

  function followScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    setAtTop(contentOffset.y <= 10);
    setAtEnd(contentSize.height - contentOffset.y - layoutMeasurement.height <= 50);
  }

  return (
    <View className="flex-1">
      <View className="flex-row items-center gap-2">
        <View className="flex-1">
          <Input
            variant="secondary"
            className="h-11"
            aria-label="Search your contacts"
            placeholder="Search your contacts"
            leftContent={<Search size={16} color={Colors.grey} />}
            returnKeyType="done"
            autoComplete="off"
            spellCheck={false}
            keyboardAppearance="dark"
            value={search}
            onChangeText={setSearch}
          />
        </View>
        {action}
      </View>
      <View className="flex-1">
        <VexoList
          data={filterBySearch(people, search)}
          search={search}
          keyExtractor={keyOf}
          renderItem={({ item }) => renderPerson(item)}
          contentContainerStyle={styles.rows}
          tabBarAwareFooter={false}
          keyboardShouldPersistTaps="handled"
          onScroll={followScroll}
          onEndReached={() => setAtEnd(true)}
          onEndReachedThreshold={0.1}
        />
        <Fade edge="top" isShown={!isAtTop} />
        <Fade edge="bottom" isShown={!isAtEnd} />
      </View>
    </View>
  );
}

const [OPAQUE, CLEAR] = [toRGBA(Colors.black, 1), toRGBA(Colors.black, 0)];

function Fade({ edge, isShown }: { edge: 'top' | 'bottom'; isShown: boolean }) {
  const fading = useAnimatedStyle(() => ({ opacity: withTiming(isShown ? 1 : 0) }));
  return (
    <Animated.View style={[styles.fade, { [edge]: 0 }, fading]} pointerEvents="none">
      <LinearGradient colors={edge === 'top' ? [OPAQUE, CLEAR] : [CLEAR, OPAQUE]} style={StyleSheet.absoluteFill} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  rows: { paddingTop: 16, paddingBottom: 16, paddingHorizontal: 0 },
  fade: { position: 'absolute', left: 0, right: 0, height: 100 },
});
