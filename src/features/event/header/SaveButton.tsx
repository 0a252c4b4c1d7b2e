import { differenceInDays } from 'date-fns';
import { Bookmark } from 'lucide-react-native';
import { useSaveAfterSignIn } from '@/features/event-feeds/useSaveAfterSignIn';
import { useToggleEventLikeForEventPage } from '@/features/event-feeds/useToggleLike';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { useSession } from '@/services/session/SessionContext';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { PressableScaled } from '@/ui/foundation/press/PressableScaled';
import { Colors } from '@/ui/foundation/tokens/colors';
import { IconSizing } from '@/ui/foundation/tokens/measures';

interface Props {
  url: string;
  startUtc: string;
  isSaved: boolean;
}

/** The bookmark of an event. */
export function SaveButton({ url, startUtc, isSaved }: Props) {
  const { eventId, palette } = useEventPageContext();
  const { isAccountSession } = useSession();
  const { trackEvent } = useMixpanel();
  const { showToast } = useToast();

  const showFailure = () =>
    showToast({
      type: 'error',
      title: 'Failed to save event',
      subtitle: 'We were unable to save this event for you. Try again later.',
    });
  const { mutate: toggle } = useToggleEventLikeForEventPage({
    onSuccess: () =>
      void trackEvent({
        eventName: 'Mobile-  Save Event-  Event Page',
        mixpanelEventParams: { url, daysUntilEvent: differenceInDays(startUtc, new Date()) },
      }),
    onError: showFailure,
  });
  const saveAfterSignIn = useSaveAfterSignIn(toggle);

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
