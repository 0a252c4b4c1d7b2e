import { useQueryClient } from '@tanstack/react-query';
import { differenceInDays } from 'date-fns';
import { Bookmark } from 'lucide-react-native';
import { type EventLink, eventByUrlOptions } from '@/features/event-data/useGetEventByUrl';
import { useSaveAfterSignIn } from '@/features/event-feeds/useSaveAfterSignIn';
import { useToggleEventLikeForEventPage } from '@/features/event-feeds/useToggleEventLikeForEventPage';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { useSession } from '@/services/session/SessionContext';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { PressableScaled } from '@/ui/foundation/press/PressableScaled';
import { Colors } from '@/ui/foundation/tokens/colors';
import { IconSizing } from '@/ui/foundation/tokens/measures';

interface Props {
  getEventByUrlParams: EventLink;
  url: string;
  startUtc: string;
  isSaved: boolean;
}

/** The bookmark of an event. */
export function SaveButton({ getEventByUrlParams, url, startUtc, isSaved }: Props) {
  const { eventId, palette } = useEventPageContext();
  const { isAccountSession } = useSession();
  const { trackEvent } = useMixpanel();
  const { showToast } = useToast();
  const client = useQueryClient();

  const showFailure = () =>
    showToast({
      type: 'error',
      title: 'Failed to save event',
      subtitle: 'We were unable to save this event for you. Try again later.',
    });
  const { mutate: toggle } = useToggleEventLikeForEventPage(getEventByUrlParams, {
    onSuccess: () =>
      void trackEvent({
        eventName: 'Mobile-  Save Event-  Event Page',
        mixpanelEventParams: { url, daysUntilEvent: differenceInDays(startUtc, new Date()) },
      }),
    onError: showFailure,
  });

  // The sign-in loads the event anew. That record would show the event unsaved if it came after the save.
  const saveAfterSignIn = useSaveAfterSignIn(
    (wish) => void client.prefetchQuery(eventByUrlOptions(getEventByUrlParams)).then(() => toggle(wish)),
  );

  const savedColor = palette.lightMode ? palette.textPrimary : Colors.white;
  const color = isSaved ? savedColor : Colors.grey;
  return (
    <PressableScaled
      aria-label="Save event"
      aria-pressed={isSaved}
      disabled={!eventId}
      scaleTo={0.9}
      withHaptic
      onPress={() => (isAccountSession ? toggle({ eventId, liked: !isSaved }) : saveAfterSignIn(eventId))}
    >
      <Bookmark size={IconSizing.L} color={color} fill={isSaved ? color : 'none'} />
    </PressableScaled>
  );
}
