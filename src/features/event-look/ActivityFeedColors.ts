/** The classes that an event's feed is drawn in, wherever it shows. */
export const ActivityFeedColors = {
  getBackgroundColorClassName: (lightMode: boolean) => (lightMode ? 'bg-white' : 'bg-neutral-900'),
  getSecondaryBackgroundColorClassName: (lightMode: boolean) => (lightMode ? 'bg-neutral-100' : 'bg-neutral-800'),
  getTextColorClassName: (lightMode: boolean) => (lightMode ? 'text-neutral-900' : 'text-neutral-50'),
  getSecondaryTextClassName: (lightMode: boolean) => (lightMode ? 'text-neutral-900' : 'text-neutral-50/60'),
};
