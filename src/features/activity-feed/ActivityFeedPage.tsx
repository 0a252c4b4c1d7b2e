import { useIsFocused } from 'expo-router';
import { useEffect, useRef } from 'react';
import { useGetEventByUrl } from '@/features/event-data/useGetEventByUrl';
import { useThemeWhileFocused } from '@/features/event-look/useThemeWhileFocused';
import { getErrorCode } from '@/services/api/errors';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { useSession } from '@/services/session/SessionContext';
import { useTrackRudderStackEvent } from '@/services/telemetry/useTrackRudderStackEvent';
import { useNavigateToEvent } from '@/shell/navigation/go/event';
import { useNavigateToAccountProfile, useNavigateToGroupProfile } from '@/shell/navigation/go/people';
import { useActivityFeedSearchParams } from '@/shell/navigation/params/event/useActivityFeedSearchParams';
import { usePublicEventPageSearchParams } from '@/shell/navigation/params/event/usePublicEventPageSearchParams';
import { failureOf, LoadFailure } from '@/ui/foundation/loading/LoadFailure';
import { ActivityFeedFrame } from './chrome/ActivityFeedFrame';
import { ActivityFeedLoading, ActivityFeedNotAttendee, ActivityFeedPlaceholder } from './chrome/states';
import { describeFeedViewer, type FeedViewer, trackedFacts } from './page/feedViewer';
import { OpenFeed, type OpenFeedProps } from './page/OpenFeed';
import { useActivityFeedState } from './state/useActivityFeedState';

/** An event's feed. With an "activityId" in its address it opens that post's thread. */
export function ActivityFeedPage() {
  const { url, isUsingShortLink } = usePublicEventPageSearchParams();
  const params = useActivityFeedSearchParams();
  const event = useGetEventByUrl({ url, isUsingShortLink }, { enabled: !!url });
  const { auth } = useSession();
  const accountId = auth?.type === 'account' ? auth.userId : undefined;
  const lightMode = params.lightMode || !!event.data?.eventType.lightMode;

  useThemeWhileFocused(lightMode ? 'light' : 'dark');

  const router = useSafeRouter();
  const navigateToEvent = useNavigateToEvent();
  const navigateToAccountProfile = useNavigateToAccountProfile();
  const navigateToGroupProfile = useNavigateToGroupProfile();
  const frame = {
    lightMode,
    // The event takes the feed's place: on top of the feed, its own back button would lead here again.
    onBackPress: () => (router.canGoBack() ? router.back() : navigateToEvent({ url, replace: true })),
  };

  const failure = failureOf(event, { onLightBackground: lightMode });
  if (failure && getErrorCode(failure.error) === 'NOT_FOUND') return <ActivityFeedPlaceholder {...frame} />;
  if (failure) {
    return (
      <ActivityFeedFrame {...frame}>
        <LoadFailure {...failure} />
      </ActivityFeedFrame>
    );
  }
  if (!event.data) return <ActivityFeedLoading {...frame} />;

  const viewer = describeFeedViewer(event.data, accountId);
  return (
    <FeedOfEvent
      key={`${viewer.eventId} ${accountId}`}
      {...frame}
      viewer={viewer}
      linkedId={params.activityId}
      autoFocus={params.openCommentModal}
      openAccount={(id) => navigateToAccountProfile({ id })}
      openGroup={(id) => navigateToGroupProfile({ id })}
    />
  );
}

function FeedOfEvent({ linkedId, ...props }: Omit<OpenFeedProps, 'state'> & { linkedId?: string }) {
  const { viewer, lightMode, onBackPress } = props;
  const state = useActivityFeedState(viewer);
  const { feed } = state;
  useTrackFeedView(viewer, state.canAddComment && !state.isLoading);

  useEffect(() => {
    if (linkedId) feed.openThread(linkedId);
  }, [feed, linkedId]);

  if (viewer.hasNoFeed) return <ActivityFeedPlaceholder {...{ lightMode, onBackPress }} />;
  if (!viewer.hasFeedAccess)
    return <ActivityFeedNotAttendee {...{ lightMode, onBackPress }} isRSVPEvent={viewer.isRSVPEvent} />;
  return <OpenFeed {...props} state={state} />;
}

/** Counts a view each time that the screen comes to the front, as soon as the feed is ready. */
function useTrackFeedView(viewer: FeedViewer, isReady: boolean) {
  const { trackActivityFeedViewed } = useTrackRudderStackEvent();
  const isFocused = useIsFocused();
  const isRecorded = useRef(false);

  useEffect(() => {
    if (!isFocused) isRecorded.current = false;
    if (!isFocused || !isReady || isRecorded.current) return;
    isRecorded.current = true;
    void trackActivityFeedViewed({ params: { ...trackedFacts(viewer), canInteract: viewer.canInteract } });
  }, [isFocused, isReady, viewer, trackActivityFeedViewed]);
}
