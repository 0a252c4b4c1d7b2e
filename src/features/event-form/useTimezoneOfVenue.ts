import { queryOptions, useQuery } from '@tanstack/react-query';
import { dequal } from 'dequal';
import { useEffect, useEffectEvent, useState } from 'react';
import type { UseFormReturn } from 'react-hook-form';
import { getTimezoneInformation, keepWallClock } from '@/domain/dates/timezones';
import type { EventVisualsFormValues } from '@/features/event-visuals/EventVisualsFormValues';
import { whenTimesAreSet } from '@/features/event-visuals/timesBeingSet';
import { alert } from '@/platform/dialogs/alert';
import { queryClient } from '@/services/api/queryClient';
import { trpc, trpcClient } from '@/services/api/trpc';
import type { PlaceDetails } from '@/services/places/googlePlaces';
import { failureOf } from '@/ui/foundation/loading/LoadFailure';
import { useToast } from '@/ui/foundation/overlays/Toast';

type Place = { lat: number; lon: number };

const FAILED = "Couldn't look up this place's timezone";

/** The server offers this as a write, but changes nothing. As a query, a lost answer is asked for again. */
const timezoneOptions = (place?: Place) =>
  queryOptions({
    queryKey: [...trpc.utils.getTimezoneMutation.mutationKey(), place],
    queryFn: () => trpcClient.utils.getTimezoneMutation.mutate(place as Place),
    enabled: !!place,
    staleTime: Number.POSITIVE_INFINITY,
  });

/** Moves the event into the zone of a place. Its start, its end and its sets keep their times of day. */
export function useTimezoneOfVenue({ getValues, setValue }: UseFormReturn<EventVisualsFormValues>, firstPlace?: Place) {
  const { showToast } = useToast();

  /** A colleague may have chosen another place since. */
  const isStillAt = ({ lat, lon }: Place) => dequal(getValues('location.coordinates'), [lon, lat]);

  const moveTo = (chosen: Place, next: string) => {
    const { timezone: last, startUtc, endUtc, lineup } = getValues();
    if (!last || !next || next === last || !isStillAt(chosen)) return;
    const change: typeof setValue = (name, value) => setValue(name, value, { shouldDirty: true });
    const move = (instant?: string | null) => (instant ? keepWallClock(instant, last, next) : undefined);
    change('timezone', next);
    if (startUtc) change('startUtc', move(startUtc));
    if (endUtc) change('endUtc', move(endUtc));
    if (lineup?.some(({ time }) => time)) {
      change(
        'lineup',
        lineup.map(({ time, ...act }) => ({ ...act, time: time && { start: move(time.start), end: move(time.end) } })),
      );
    }
    const { friendlyName } = getTimezoneInformation(next);
    const subtitle = `Since you changed the location of your event, we've updated the timezone to ${friendlyName}`;
    showToast({ type: 'info', title: 'Timezone Updated', subtitle }, 6000);
  };

  const [place, setPlace] = useState(firstPlace);
  const zone = useQuery(timezoneOptions(place));
  const next = zone.data?.timezone;
  const follow = useEffectEvent(moveTo);
  useEffect(() => {
    if (place && next) return whenTimesAreSet(() => follow(place, next));
  }, [place, next]);

  /** Waits for the zone of the chosen place, and asks for it once more if it was lost. Tells whether to save. */
  async function settleTimezone(): Promise<boolean> {
    if (!place || !isStillAt(place)) return true;
    try {
      const { timezone } = await queryClient.fetchQuery(timezoneOptions(place));
      await new Promise<void>(whenTimesAreSet);
      moveTo(place, timezone);
      return true;
    } catch {
      return mayKeepTimezone(getValues('timezone'));
    }
  }

  return {
    followTimezoneOf: ({ geometry: { location } }: PlaceDetails) => setPlace({ lat: location.lat, lon: location.lng }),
    settleTimezone,
    /** Until the zone is known, the event's times may be hours off. */
    failure: failureOf(zone, { title: FAILED, compact: true }),
  };
}

export type TimezoneOfVenue = ReturnType<typeof useTimezoneOfVenue>;

const mayKeepTimezone = (timezone = '') =>
  new Promise<boolean>((answer) =>
    alert(
      FAILED,
      `Are the event's times right in ${getTimezoneInformation(timezone).friendlyName}?`,
      [
        { text: 'Cancel', style: 'cancel', onPress: () => answer(false) },
        { text: 'Save anyway', onPress: () => answer(true) },
      ],
      { onDismiss: () => answer(false) },
    ),
  );
