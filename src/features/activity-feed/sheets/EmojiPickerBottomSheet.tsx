import { loadedWhenShown } from '@/ui/foundation/loading/loadedWhenShown';
import type { EmojiChoice } from '../FeedItem';
import { ActivityFeedBottomSheet, type FeedSheetProps } from './ActivityFeedBottomSheet';

// The list of all emoji weighs more than the rest of the feed, so it loads when it is first shown.
const EmojiPicker = loadedWhenShown(async () => (await import('./EmojiPicker')).EmojiPicker, 160);

type Props = FeedSheetProps & { onEmojiSelect: (emoji: EmojiChoice) => void };

export function EmojiPickerBottomSheet({ onEmojiSelect, ...sheet }: Props) {
  const select = (emoji: EmojiChoice) => {
    onEmojiSelect(emoji);
    sheet.onClose();
  };
  return (
    <ActivityFeedBottomSheet {...sheet} snapPoints={['40%']} enableContentPanningGesture={false}>
      <EmojiPicker lightMode={sheet.lightMode} onSelect={select} />
    </ActivityFeedBottomSheet>
  );
}
