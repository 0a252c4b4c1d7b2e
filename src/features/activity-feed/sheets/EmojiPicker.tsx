import { Search, X } from 'lucide-react-native';
import { useRef, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { ActivityFeedColors } from '@/features/event-look/ActivityFeedColors';
import { FieldReach } from '@/ui/foundation/forms/FieldReach';
import { Icon } from '@/ui/foundation/icons/Icon';
import { useDimensions } from '@/ui/foundation/layout/useDimensions';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { BottomSheetFlatList } from '@/ui/foundation/sheets/BottomSheet';
import { useHandleKeyboardEvents } from '@/ui/foundation/sheets/useHandleKeyboardEvents';
import { Text } from '@/ui/foundation/text/Text';
import { cn } from '@/ui/foundation/tokens/cn';
import { Colors } from '@/ui/foundation/tokens/colors';
import { MAX_FONT_SCALE } from '@/ui/foundation/tokens/measures';
import type { EmojiChoice } from '../FeedItem';
import { EMOJI_PER_ROW, type EmojiRow, getFilteredEmojisGroupedByCategory, toRows } from './emojiData';

const SIDE_SPACE = 16;
const GAP = 2;

type Props = { lightMode: boolean; onSelect: (emoji: EmojiChoice) => void };

export function EmojiPicker({ lightMode, onSelect }: Props) {
  useHandleKeyboardEvents();
  const field = useRef<TextInput>(null);
  const [query, setQuery] = useState('');
  const { width } = useDimensions();
  const size = Math.floor((width - 2 * SIDE_SPACE - (EMOJI_PER_ROW - 1) * GAP) / EMOJI_PER_ROW);
  const textClassName = ActivityFeedColors.getBottomSheetSearchTextClassName(lightMode);

  const clear = () => {
    setQuery('');
    field.current?.focus();
  };

  return (
    <View className="flex-1 gap-2" style={{ paddingHorizontal: SIDE_SPACE }}>
      <View
        className={cn(
          'h-9 flex-row items-center gap-2 rounded-lg px-3',
          ActivityFeedColors.getBottomSheetBackgroundColorClassName(lightMode),
          ActivityFeedColors.getBottomSheetSearchContainerClassName(lightMode),
        )}
      >
        <FieldReach field={field} />
        <Icon as={Search} size={18} className={textClassName} />
        <TextInput
          ref={field}
          value={query}
          onChangeText={setQuery}
          aria-label="Search emoji"
          placeholder="Search"
          placeholderTextColor={ActivityFeedColors.getBottomSheetSearchTextColorRaw(lightMode)}
          returnKeyType="search"
          autoCorrect={false}
          spellCheck={false}
          keyboardAppearance={lightMode ? 'light' : 'dark'}
          maxFontSizeMultiplier={MAX_FONT_SCALE}
          className={cn('h-full min-w-0 flex-1 p-0 font-sans text-base leading-5 outline-none', textClassName)}
        />
        {query !== '' && (
          <Pressable role="button" aria-label="Clear search" onPress={clear}>
            <Icon as={X} size={16} className={textClassName} />
          </Pressable>
        )}
      </View>
      <BottomSheetFlatList<EmojiRow>
        // The matches and the whole list each begin at their top.
        key={query.trim() ? 'matches' : 'all'}
        data={toRows(getFilteredEmojisGroupedByCategory(query))}
        keyExtractor={({ rowId }) => rowId}
        renderItem={({ item }) => (
          <View style={styles.row}>
            {item.emojis.map((emoji) => (
              <EmojiButton key={emoji.slug} emoji={emoji} size={size} onPress={onSelect} />
            ))}
          </View>
        )}
        getItemLayout={(_, index) => ({ index, length: size + GAP, offset: index * (size + GAP) })}
        initialNumToRender={8}
        windowSize={7}
        removeClippedSubviews
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
        ListEmptyComponent={
          <Text className="py-8 text-center" style={{ color: Colors.greyLight }}>
            No emojis found
          </Text>
        }
      />
    </View>
  );
}

type EmojiButtonProps = { emoji: EmojiChoice; size: number; onPress: (emoji: EmojiChoice) => void };

function EmojiButton({ emoji, size, onPress }: EmojiButtonProps) {
  return (
    <Pressable
      role="button"
      aria-label={emoji.name}
      onPress={() => onPress(emoji)}
      className="items-center justify-center active:opacity-70"
      style={{ width: size, height: size }}
    >
      <Text allowFontScaling={false} style={[styles.emoji, { fontSize: Math.floor(size * 0.55), lineHeight: size }]}>
        {emoji.emoji}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: 0, paddingBottom: 20 },
  row: { flexDirection: 'row', gap: GAP, paddingBottom: GAP },
  emoji: { includeFontPadding: false },
});
