import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { loadedWhenOpened } from '@/ui/foundation/loading/loadedWhenOpened';
import type { GuestlistProps } from './sheet/GuestlistSheet';

const GuestlistSheet = loadedWhenOpened(async () => (await import('./sheet/GuestlistSheet')).GuestlistSheet);

/** Everybody on an event's guest list, over the event's page. */
export function EventPageGuestlistModal(props: GuestlistProps) {
  // The sheet stays mounted until it has slid away. Each opening mounts it anew, also after its code failed to load.
  const [{ openings, isDrawn, wasOpen }, setSheet] = useState({ openings: 0, isDrawn: false, wasOpen: false });
  if (props.isOpen !== wasOpen)
    setSheet({ openings: openings + Number(props.isOpen), isDrawn: isDrawn || props.isOpen, wasOpen: props.isOpen });
  if (!isDrawn) return null;
  return (
    <View style={styles.layer}>
      <GuestlistSheet key={openings} {...props} onClosed={() => setSheet((sheet) => ({ ...sheet, isDrawn: false }))} />
    </View>
  );
}

const styles = StyleSheet.create({
  // The sheet lies over the buttons that float on the page.
  layer: { ...StyleSheet.absoluteFill, zIndex: 1000, pointerEvents: 'box-none' },
});
