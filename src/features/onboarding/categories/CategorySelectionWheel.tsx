import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import type { DiscoverCategory } from '@/features/event-feeds/useListCategories';
import { mayPressAgain } from '@/ui/foundation/press/countsAsPress';
import { haptic } from '@/ui/foundation/press/haptics';
import { EASE_OUT } from '../kit/entrance';
import { CategorySelectionWheelItem } from './CategorySelectionWheelItem';
import { PAN_SENSITIVITY_FACTOR, SNAP_DURATION_MS, snapToNearest, WHEEL_HEIGHT, WHEEL_WIDTH, wrap } from './wheel';

const SNAP = { duration: SNAP_DURATION_MS, easing: EASE_OUT };

interface Props {
  categories: DiscoverCategory[];
  /** The chosen categories, by their `internalTag`. */
  selectedCategories: string[];
  onToggleCategory: (tag: string) => void;
}

/** A ring of cards that a drag turns. The card in front can be chosen, and its neighbours come forward when tapped. */
export function CategorySelectionWheel({ categories, selectedCategories, onToggleCategory }: Props) {
  const currentIndex = useSharedValue(0);
  const startIndex = useSharedValue(0);
  // A mouse ends every drag with a press on the card beneath it, which must not count.
  const wasDragged = useSharedValue(false);

  const pan = Gesture.Pan()
    .onBegin(() => wasDragged.set(false))
    .onStart(() => {
      wasDragged.set(true);
      startIndex.set(currentIndex.get());
    })
    .onUpdate(({ translationX }) => currentIndex.set(startIndex.get() - translationX * PAN_SENSITIVITY_FACTOR))
    .onEnd(({ velocityX }) => {
      currentIndex.set(withTiming(snapToNearest(currentIndex.get(), -velocityX * PAN_SENSITIVITY_FACTOR), SNAP));
    });

  function press(index: number) {
    if (wasDragged.get()) return wasDragged.set(false);
    const front = Math.round(currentIndex.get());
    const distance = wrap(index - front, categories.length);
    if (distance === 0) {
      haptic('light');
      return onToggleCategory(categories[index].internalTag);
    }
    mayPressAgain(); // to turn further, or to choose what has come
    if (distance === 1) currentIndex.set(withTiming(front + 1, SNAP));
    else if (distance === categories.length - 1) currentIndex.set(withTiming(front - 1, SNAP));
  }

  return (
    <GestureDetector gesture={pan}>
      <View collapsable={false} style={styles.wheel}>
        {categories.map((category, index) => (
          <CategorySelectionWheelItem
            key={category.slug}
            category={category}
            index={index}
            totalItems={categories.length}
            currentIndex={currentIndex}
            isSelected={selectedCategories.includes(category.internalTag)}
            onPress={() => press(index)}
          />
        ))}
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  wheel: {
    width: WHEEL_WIDTH,
    height: WHEEL_HEIGHT,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
