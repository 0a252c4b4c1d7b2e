import { Bookmark, Share, Volume2, VolumeX } from 'lucide-react-native';
import { View } from 'react-native';
import { useSaveAfterSignIn } from '@/features/event-feeds/useSaveAfterSignIn';
import { useToggleEventLikeForExplore } from '@/features/event-feeds/useToggleLike';
import { MusicalNotes } from '@/features/song/MusicalNotes';
import { queryClient, trpc } from '@/services/api/trpc';
import { useSession } from '@/services/session/SessionContext';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { buildEventUrl } from '@/shell/sharing/links';
import { shareOrCopy } from '@/ui/controls/links/shareOrCopy';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { PressableScaled } from '@/ui/foundation/press/PressableScaled';
import { useOneAtATime } from '@/ui/foundation/press/useOneAtATime';
import { Colors } from '@/ui/foundation/tokens/colors';
import { IconSizing } from '@/ui/foundation/tokens/measures';
import type { ExploreCardProps, ExploreTabValue } from '../useExploreCard';

export function SaveToggle({ card: { event, selectedTab } }: { card: ExploreCardProps }) {
  const { trackSaveEvent } = useTrackInteractionsMixpanelEvents(selectedTab);
  const { mutate, mutateAsync } = useToggleEventLikeForExplore({
    onSuccess: ({ liked }) => trackSaveEvent(liked),
  });
  const saveAfterSignIn = useSaveAfterSignIn(mutate);
  const { run } = useOneAtATime();
  const { isAccountSession } = useSession();

  // The saved list changes only with its next answer. Until then another press would save the event again.
  const takeFromSaved = () =>
    run(async () => {
      await mutateAsync({ eventId: event.id, liked: !event.liked });
      await queryClient.refetchQueries(trpc.events.getLikedEvents.pathFilter(), { cancelRefetch: false });
    }).catch(() => {});

  function toggle() {
    if (!isAccountSession) saveAfterSignIn(event.id);
    else if (selectedTab === 'saved') void takeFromSaved();
    else mutate({ eventId: event.id, liked: !event.liked });
  }

  const color = event.liked ? Colors.white : Colors.grey;
  return (
    <PressableScaled aria-label="Save event" aria-pressed={event.liked} scaleTo={0.9} withHaptic onPress={toggle}>
      <Bookmark size={IconSizing.L} color={color} fill={event.liked ? color : 'none'} />
    </PressableScaled>
  );
}

export function ShareEventButton({ card: { event, selectedTab } }: { card: ExploreCardProps }) {
  const { trackShareEvent } = useTrackInteractionsMixpanelEvents(selectedTab);
  const { showToast } = useToast();

  async function shareLink() {
    const { action } = await shareOrCopy({ url: buildEventUrl({ eventUrl: event.url }).href }, showToast);
    if (action === 'sharedAction') trackShareEvent();
  }

  return (
    <PressableScaled
      aria-label="Share event"
      scaleTo={0.9}
      withHaptic
      onPress={() => void shareLink().catch(() => showToast({ title: 'Error sharing event', type: 'error' }))}
    >
      <Share size={IconSizing.L} color={Colors.grey} />
    </PressableScaled>
  );
}

type MuteProps = { inViewport: boolean; isMuted: boolean; onMuteToggle: () => void };

export function MuteToggleComponent({ inViewport, isMuted, onMuteToggle }: MuteProps) {
  const Speaker = isMuted ? VolumeX : Volume2;
  return (
    <View>
      {inViewport && !isMuted && <MusicalNotes />}
      <PressableScaled
        aria-label="Sound"
        aria-pressed={!isMuted}
        scaleTo={0.95}
        mass={0.01}
        withHaptic
        onPress={onMuteToggle}
      >
        <Speaker size={IconSizing.L} color={Colors.grey} />
      </PressableScaled>
    </View>
  );
}

function useTrackInteractionsMixpanelEvents(selectedTab: ExploreTabValue) {
  const { trackEvent } = useMixpanel();
  const track = (eventName: string) => void trackEvent({ eventName, mixpanelEventParams: { selectedTab } });
  return {
    trackSaveEvent: (liked: boolean) => liked && track('Mobile-  Save Event-  Explore Page'),
    trackShareEvent: () => track('Mobile-  Share-  Explore Page'),
    trackReportFeedbackEvent: () => track('Mobile-  Send Feedback / Report-  Explore Page'),
  };
}
