import { View } from 'react-native';
import type { WaitlistEntry } from '@/features/order-data/waitlistEntry';
import { useNavigateToEvent } from '@/shell/navigation/go/event';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { Text } from '@/ui/foundation/text/Text';
import { useLeaveWaitlist } from './data/useLeaveWaitlist';
import { useUpdateWaitlistEntry } from './data/useUpdateWaitlistEntry';
import { WaitlistEntryWaitingView } from './sheets/WaitlistEntryWaitingView';

interface Props {
  title?: string;
  waitlistEntry?: WaitlistEntry;
  dismissBottomSheet: () => void;
  onUpdateWaitlistEntry: () => void;
  onLeaveWaitlist: () => void;
}

/** The sheet of somebody who waits: another number of tickets, or no longer. */
export function WaitlistEntryWaitingViewBottomSheetContent({
  title = "You're on the Waitlist",
  waitlistEntry,
  dismissBottomSheet,
  onUpdateWaitlistEntry,
  onLeaveWaitlist,
}: Props) {
  const navigateToEvent = useNavigateToEvent();
  const { showFailure } = useToast();
  const onError = (error: unknown) => showFailure(error);
  const leaving = useLeaveWaitlist({ onError });
  const update = useUpdateWaitlistEntry({ onError });

  return (
    <View className="mt-2 gap-4">
      <Text role="heading" className="text-center font-sans-medium text-base" allowFontScaling={false}>
        {title}
      </Text>
      {waitlistEntry && (
        <WaitlistEntryWaitingView
          waitlistEntry={waitlistEntry}
          buttonLoading={leaving.isPending || update.isPending}
          onViewEventPressed={() => {
            dismissBottomSheet();
            navigateToEvent({ url: waitlistEntry.contextInfo.eventUrl });
          }}
          // TanStack Query drops these callbacks with the sheet: a late answer must not close the next entry's.
          onLeaveWaitlistPressed={() =>
            leaving.mutate({ waitlistEntryId: waitlistEntry.uniqueId }, { onSuccess: () => onLeaveWaitlist() })
          }
          onUpdateWaitlistQuantity={(requestedQuantity) =>
            update.mutate(
              { waitlistEntryId: waitlistEntry.uniqueId, requestedQuantity },
              { onSuccess: () => onUpdateWaitlistEntry() },
            )
          }
          onCancelPressed={dismissBottomSheet}
        />
      )}
    </View>
  );
}
