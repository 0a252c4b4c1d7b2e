import { useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { isRefusal } from '@/services/api/errors';
import { useIsAppActiveAndFocused } from '@/shell/navigation/useIsAppActiveAndFocused';
import { useToast } from '@/ui/foundation/overlays/Toast';
import type { FeedViewer } from '../page/feedViewer';
import { createFeed, type Feed } from './createFeed';
import { callStream } from './streamCalls';

const POLL_MS = 30_000;
const TOKEN_RETRIES_MS = [2000, 5000, 15_000];

export type ActivityFeedState = ReturnType<typeof useActivityFeedState>;

/**
 * The feed of one event for one screen, which needs a new `key` for another event or another viewer.
 * Pages are asked for only while the feed itself is shown.
 */
export function useActivityFeedState({ eventId, currentAccountId, hasFeedAccess: isShown }: FeedViewer) {
  const { showToast } = useToast();
  const [feed] = useState(() => createFeed({ eventId, viewerId: currentAccountId, call: callStream, showToast }));
  const state = useSyncExternalStore(feed.subscribe, feed.getSnapshot, feed.getSnapshot);
  const { canAddComment: hasToken, isLoading, error } = state;
  const isUnauthorized = isRefusal(error);
  const isInUse = useIsAppActiveAndFocused();
  const mayRead = hasToken && isShown;

  useToken(feed, isInUse, hasToken || isUnauthorized ? undefined : error);

  useEffect(() => {
    if (mayRead) void feed.refreshActivities();
  }, [feed, mayRead]);

  useEffect(() => {
    if (!mayRead || !isInUse || isLoading) return;
    const timer = setTimeout(feed.refreshActivities, POLL_MS);
    return () => clearTimeout(timer);
  }, [feed, mayRead, isInUse, isLoading]);

  return { ...state, isUnauthorized, feed };
}

/** A lost request is repeated three times, and from then on whenever the viewer comes back to the screen. */
function useToken(feed: Feed, isInUse: boolean, failure: unknown) {
  const retries = useRef(0);

  useEffect(() => {
    void feed.requestToken();
  }, [feed]);

  useEffect(() => {
    if (isInUse && !isRefusal(feed.getSnapshot().error)) void feed.requestToken();
  }, [feed, isInUse]);

  useEffect(() => {
    const pause = TOKEN_RETRIES_MS[retries.current];
    if (!failure || !pause) return;
    const timer = setTimeout(() => {
      retries.current += 1;
      void feed.requestToken();
    }, pause);
    return () => clearTimeout(timer);
  }, [feed, failure]);
}
