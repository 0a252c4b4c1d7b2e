import { useMutation } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';
import { useController } from 'react-hook-form';
import { getTimezoneInformation, keepWallClock } from '@/domain/dates/timezones';
import type { EventVisualsControl } from '@/features/event-visuals/EventVisualsFormValues';
import { trpc } from '@/services/api/trpc';
import type { PlaceDetails } from '@/services/places/googlePlaces';
import { useToast } from '@/ui/foundation/overlays/Toast';

const useGetTimezoneMutation = () => useMutation(trpc.utils.getTimezoneMutation.mutationOptions());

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

  // `data` is the answer for the last place alone, however late those for earlier ones come.
  const { mutate, data } = useGetTimezoneMutation();
  useEffect(() => {
    if (data) moveTo(data.timezone);
  }, [data]);

  return ({ geometry: { location } }: PlaceDetails) => mutate({ lat: location.lat, lon: location.lng });
}
