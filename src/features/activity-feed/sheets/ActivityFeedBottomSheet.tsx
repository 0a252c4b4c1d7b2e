import { type PropsWithChildren, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { ActivityFeedColors } from '@/features/event-look/ActivityFeedColors';
import { BottomSheet, BottomSheetContent, useBottomSheet } from '@/ui/foundation/sheets/BottomSheet';
import { Spacing } from '@/ui/foundation/tokens/measures';
import type { FeedItem } from '../FeedItem';

export interface FeedSheetProps {
  isOpen: boolean;
  /** Called also when `isOpen` has turned false. */
  onClose: () => void;
  lightMode: boolean;
}

interface Props extends FeedSheetProps, PropsWithChildren {
  snapPoints: (string | number)[];
  enableContentPanningGesture?: boolean;
}

/** The frame of every sheet of the feed. */
export function ActivityFeedBottomSheet({ isOpen, onClose, lightMode, ...sheet }: Props) {
  const { ref, onOpenChange } = useBottomSheet();
  useEffect(() => {
    onOpenChange(isOpen);
  }, [isOpen, onOpenChange]);

  const borderColor = ActivityFeedColors.getBottomSheetBorderColor(lightMode);
  return (
    <BottomSheet lightMode={lightMode}>
      <BottomSheetContent
        {...sheet}
        ref={ref}
        onDismiss={onClose}
        backgroundStyle={{
          backgroundColor: ActivityFeedColors.getBottomSheetBackgroundColor(lightMode),
          borderRadius: Spacing.L,
          borderWidth: borderColor ? 1 : 0,
          borderColor,
        }}
        handleStyle={styles.handle}
        handleIndicatorStyle={[
          styles.indicator,
          { backgroundColor: ActivityFeedColors.getBottomSheetHandleColor(lightMode) },
        ]}
      />
    </BottomSheet>
  );
}

/**
 * The properties of a sheet about one item, once it has been opened, and the function that opens it.
 * The sheet keeps its item while it slides away, so that its content doesn't change on the way.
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

const styles = StyleSheet.create({
  handle: { paddingVertical: 6 },
  indicator: { width: 40, height: 3, marginTop: 8, marginBottom: 6 },
});
