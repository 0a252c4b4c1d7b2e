import { useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useState } from 'react';
import { useController } from 'react-hook-form';
import { getTimezoneInformation, keepWallClock } from '@/domain/dates/timezones';
import type { EventVisualsControl } from '@/features/event-visuals/EventVisualsFormValues';
import { trpc, trpcClient } from '@/services/api/trpc';
import type { PlaceDetails } from '@/services/places/googlePlaces';
import { failureOf } from '@/ui/foundation/loading/LoadFailure';
import { useToast } from '@/ui/foundation/overlays/Toast';

type Place = { lat: number; lon: number };

/** The server offers this as a write, but changes nothing. As a query, a lost answer is asked for again. */
const useGetTimezone = (place?: Place) =>
  useQuery({
    queryKey: [...trpc.utils.getTimezoneMutation.mutationKey(), place],
    queryFn: () => trpcClient.utils.getTimezoneMutation.mutate(place as Place),
    enabled: !!place,
    staleTime: Number.POSITIVE_INFINITY,
  });

/** Moves the event into the zone of a place. Its start, its end and its sets keep their times of day. */
export function useTimezoneOfVenue(control: EventVisualsControl) {
  const { showToast } = useToast();
  const { field: timezone } = useController({ control, name: 'timezone' });
  const { field: start } = useController({ control, name: 'startUtc' });
  const { field: end } = useController({ control, name: 'endUtc' });
  const { field: lineup } = useController({ control, name: 'lineup' });

  const moveTo = useEffectEvent((next: string) => {
    const last = timezone.value;
    if (!last || !next || next === last) return;
    timezone.onChange(next);
    const move = (instant?: string | null) => (instant ? keepWallClock(instant, last, next) : undefined);
    for (const { value, onChange } of [start, end]) if (value) onChange(move(value));
    if (lineup.value?.some(({ time }) => time)) {
      lineup.onChange(
        lineup.value.map(({ time, ...act }) => ({
          ...act,
          time: time && { start: move(time.start), end: move(time.end) },
        })),
      );
    }
    const { friendlyName } = getTimezoneInformation(next);
    const subtitle = `Since you changed the location of your event, we've updated the timezone to ${friendlyName}`;
    showToast({ type: 'info', title: 'Timezone Updated', subtitle }, 6000);
  });

  const [place, setPlace] = useState<Place>();
  const zone = useGetTimezone(place);
  const next = zone.data?.timezone;
  useEffect(() => {
    if (place && next) moveTo(next);
  }, [place, next]);

  return {
    followTimezoneOf: ({ geometry: { location } }: PlaceDetails) => setPlace({ lat: location.lat, lon: location.lng }),
    /** Until the zone is known, the event's times may be hours off. */
    failure: failureOf(zone, { title: "Couldn't look up this place's timezone", compact: true }),
  };
}
