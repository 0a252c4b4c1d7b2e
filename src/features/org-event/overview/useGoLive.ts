import { useUpdateEvent } from '@/features/series-editor/useUpdateEvent';
import { alert } from '@/platform/dialogs/alert';
import { useToast } from '@/ui/foundation/overlays/Toast';

export function useGoLive(eventId: string) {
  const { showFailure } = useToast();
  const { mutate } = useUpdateEvent({ onError: (error) => showFailure(error) });

  const showGoLiveAlert = () =>
    alert(
      'Go live?',
      'Going live will make your event visible to your team, the Vexo ecosystem, and our partner marketplaces unless the event is private.',
      [
        { text: 'Cancel', style: 'cancel' },
        { text: 'Go live', isPreferred: true, onPress: () => mutate({ _id: eventId, status: 'live' }) },
      ],
    );
  return { showGoLiveAlert };
}
