import { ChevronDown } from 'lucide-react-native';
import type { ComponentType, PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { DropdownContent } from '@/ui/controls/dropdown/DropdownContent';
import { useDropdownAnimation } from '@/ui/controls/dropdown/useDropdownAnimation';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { PressableScaled } from '@/ui/foundation/press/PressableScaled';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Spacing, TOUCH_SIZE } from '@/ui/foundation/tokens/measures';

interface Props<Item extends string> {
  items: readonly Item[];
  selectedItem?: Item;
  onSelectItem: (item: Item) => void;
  placeholder: string;
  /** The colour of the placeholder and the arrow. */
  selectedColor: string;
  isExpandedByDefault?: boolean;
  selectedItemWrapper: (item: Item) => ReactNode;
  listItemWrapper: (item: Item) => ReactNode;
  /** The boxes around the choice and around the list. */
  DropdownWrapper: ComponentType<PropsWithChildren>;
  DropdownItemsWrapper: ComponentType<PropsWithChildren>;
}

/** What is chosen, over a list to choose from that folds away. */
export function DropDown<Item extends string>({
  items,
  selectedItem,
  onSelectItem,
  placeholder,
  selectedColor,
  isExpandedByDefault,
  selectedItemWrapper,
  listItemWrapper,
  DropdownWrapper,
  DropdownItemsWrapper,
}: Props<Item>) {
  const dropdown = useDropdownAnimation({
    dropdownAnimationDurationMs: 300,
    arrowRotationDegrees: 180,
    isExpandedByDefault,
  });
  const { isExtended, toggleExtended, arrowAnimatedStyle } = dropdown;

  const choose = (item: Item) => {
    onSelectItem(item);
    toggleExtended();
  };
  return (
    <View style={isExtended && styles.spaced}>
      <PressableScaled scaleTo={0.99} aria-expanded={isExtended} onPress={() => toggleExtended()}>
        <DropdownWrapper>
          {selectedItem ? (
            selectedItemWrapper(selectedItem)
          ) : (
            <Paragraph variants="medium" style={{ color: selectedColor }}>
              {placeholder}
            </Paragraph>
          )}
          <Animated.View style={arrowAnimatedStyle}>
            <ChevronDown size={16} color={selectedColor} />
          </Animated.View>
        </DropdownWrapper>
      </PressableScaled>
      <DropdownContent dropdown={dropdown}>
        <DropdownItemsWrapper>
          <ScrollView role="radiogroup" showsVerticalScrollIndicator={false} style={styles.list}>
            {items.map((item) => (
              <Pressable
                key={item}
                role="radio"
                aria-checked={item === selectedItem}
                disabled={!isExtended}
                onPress={() => choose(item)}
                style={styles.item}
              >
                {listItemWrapper(item)}
              </Pressable>
            ))}
          </ScrollView>
        </DropdownItemsWrapper>
      </DropdownContent>
    </View>
  );
}

const styles = StyleSheet.create({
  spaced: { gap: Spacing.S },
  list: { maxHeight: 4.5 * TOUCH_SIZE },
  // The last row in sight is cut, which tells that there are more.
  item: { minHeight: TOUCH_SIZE, justifyContent: 'center' },
});
