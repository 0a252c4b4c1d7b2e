import { FeedLook } from '@/ui/foundation/tokens/feedLook';

const byMode =
  <Value>(light: Value, dark: Value) =>
  (lightMode: boolean) =>
    lightMode ? light : dark;

const { light, dark, sheetHandle } = FeedLook;

/** What an event's feed is drawn in, wherever it shows. */
export const ActivityFeedColors = {
  getBackgroundColorClassName: byMode('bg-white', 'bg-neutral-900'),
  getSecondaryBackgroundColorClassName: byMode('bg-neutral-100', 'bg-neutral-800'),
  getTextColorRaw: byMode(light.text, dark.text),
  getTextColorClassName: byMode('text-neutral-900', 'text-neutral-50'),
  getSecondaryTextClassName: byMode('text-neutral-900', 'text-neutral-50/60'),
  getBorderColorClassName: byMode('border-black/10', 'border-white/10'),
  getIconBackgroundColorClassName: byMode('bg-neutral-900', 'bg-neutral-50'),
  getIconClassName: byMode('text-neutral-50', 'text-neutral-900'),
  getEmojiActiveBackgroundClassName: byMode('bg-neutral-200', 'bg-white/15'),
  getReplyThreadBorderClassName: byMode('border-b border-black/10', 'border-b border-white/10'),
  getBottomSheetSearchContainerClassName: byMode(
    'border border-neutral-200 bg-white',
    'border border-white/15 bg-white/4.5',
  ),
  getBottomSheetSearchTextColorRaw: byMode(light.searchText, dark.searchText),
  getBottomSheetSearchTextClassName: byMode('text-neutral-500', 'text-neutral-400'),
  getBottomSheetBackgroundColor: byMode(light.sheet, dark.sheet),
  getBottomSheetBackgroundColorClassName: byMode('bg-neutral-50', 'bg-neutral-900'),
  getBottomSheetHandleColor: byMode(sheetHandle, sheetHandle),
  getBottomSheetBorderColor: byMode(light.sheetBorder, dark.sheetBorder),
  getOptionsBottomSheetBorderColorClassName: byMode('border-b-neutral-200', 'border-b-white/10'),
  getOptionsBottomSheetBackgroundColorClassName: byMode('bg-neutral-100', 'bg-neutral-800'),
};
