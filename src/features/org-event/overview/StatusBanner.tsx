import { useUpdateEvent } from '@/features/event-data/useUpdateEvent';
import { OverviewStatusBanner } from '@/features/org-look/OverviewStatusBanner';
import { alert } from '@/platform/dialogs/alert';
import { useToast } from '@/ui/foundation/overlays/Toast';

interface Props {
  needsPayments: boolean;
  isDraft: boolean;
  isInProgress: boolean;
  groupId: string;
  eventId: string;
}

/** The one thing that the event needs next. */
export function StatusBanner({ needsPayments, isDraft, isInProgress, groupId, eventId }: Props) {
  const showGoLiveAlert = useGoLive(eventId);
  if (needsPayments)
    return <OverviewStatusBanner.FinanceWarning groupId={groupId} text="Tap here to enable ticket sales." />;
  if (isDraft) return <OverviewStatusBanner.GoLive onPress={showGoLiveAlert} />;
  return isInProgress ? <OverviewStatusBanner.InProgress groupId={groupId} eventId={eventId} /> : null;
}

function useGoLive(eventId: string) {
  const { showFailure } = useToast();
  const { mutate } = useUpdateEvent({ onError: (error) => showFailure(error) });

  return () =>
    alert(
      'Go live?',
      'Going live will make your event visible to your team, the Vexo ecosystem, and our partner marketplaces unless the event is private.',
      [
        { text: 'Cancel', style: 'cancel' },
        { text: 'Go live', isPreferred: true, onPress: () => mutate({ _id: eventId, status: 'live' }) },
      ],
    );
}
