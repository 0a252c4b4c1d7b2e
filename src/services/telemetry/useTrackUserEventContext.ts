import { type RouterInputs, trpc } from '../api/trpc';
import { useWrite } from '../api/useWrite';
import { getSession } from '../session/session';

type Viewed = Omit<RouterInputs['recommendations']['trackUserEventContext'], 'timeSpentMS'> & { timeViewedAt: number };

/** Tells the server's recommendations for how long somebody has looked at an event. */
export function useTrackUserEventContext(
  options?: Parameters<typeof trpc.recommendations.trackUserEventContext.mutationOptions>[0],
) {
  const { mutate } = useWrite(trpc.recommendations.trackUserEventContext.mutationOptions(options), {
    changes: 'nothing',
  });

  function trackUserEventContext({ timeViewedAt, ...viewed }: Viewed) {
    // Listeners call this long after they were made: the session is read only now, as the page is left.
    const { auth } = getSession();
    if (!auth) {
      console.warn(
        `User is not authenticated, cannot track user event context for ${viewed.eventId} added at ${timeViewedAt}, auth: ${auth}`,
      );
      return;
    }
    mutate({ ...viewed, timeSpentMS: Date.now() - timeViewedAt });
  }

  return { trackUserEventContext };
}
