import { useState } from 'react';
import type { FeedItem } from '../FeedItem';

/**
 * The properties of a sheet about one item, once it has been opened, and the function that opens it.
 * It keeps its item while it slides away, so that its content doesn't change on the way.
 */
export function useItemSheet() {
  const [activity, setActivity] = useState<FeedItem>();
  const [isOpen, setOpen] = useState(false);
  const open = (item: FeedItem) => {
    setActivity(item);
    setOpen(true);
  };
  return [activity && { activity, isOpen, onClose: () => setOpen(false) }, open] as const;
}
