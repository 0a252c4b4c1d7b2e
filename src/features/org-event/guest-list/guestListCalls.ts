import { useQuery } from '@tanstack/react-query';
import { type RouterInputs, type RouterOutputs, trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { shownIn } from '@/services/api/wishes';
import { useIsAppActiveAndFocused } from '@/shell/navigation/useIsAppActiveAndFocused';

export type PrivateGuest = RouterOutputs['guestlist']['getEventGuestList']['guestList'][number];

const POLL_MS = 5000;

/** The private guests, kept fresh while they are in sight: several doors tick them off, and the organizer adds some. */
export function useGetEventGuestList(
  input: RouterInputs['guestlist']['getEventGuestList'],
  options?: { retry?: false },
) {
  const isInSight = useIsAppActiveAndFocused();
  return useQuery(
    trpc.guestlist.getEventGuestList.queryOptions(input, {
      staleTime: 0,
      refetchInterval: isInSight && POLL_MS,
      ...options,
    }),
  );
}

type Handlers<Result = unknown> = { onSuccess?: (result: Result) => void; onError?: (error: unknown) => void };

/** The id of a guest whom the server has not answered for yet. */
export const NO_ID_YET = '';

type OfEvent = { eventId: string };

const changes = ({ eventId }: OfEvent) => ({ privateGuestsChanged: { eventId } });

/** What a write changes, so that a tick and the end of the same guest arrive in turn. */
const thingOf = ({ eventId }: OfEvent, ids: string[]) => `guests ${ids.join()} of ${eventId}`;

const shownOnList = ({ eventId }: OfEvent, edit: (guests: PrivateGuest[]) => PrivateGuest[]) => [
  shownIn(trpc.guestlist.getEventGuestList.queryKey({ eventId }), (held) => ({
    ...held,
    guestList: edit(held.guestList),
  })),
];

export const useAddToGuestList = ({ onSuccess, onError }: Handlers = {}) =>
  useWrite(trpc.guestlist.addToGuestList.mutationOptions({ onSuccess: (result) => onSuccess?.(result), onError }), {
    changes,
    // Nobody stands there twice when the list already knows of them, so a namesake comes with the next answer.
    shows: (input) =>
      shownOnList(input, (held) => [
        ...input.guests
          .filter(({ name }) => !held.some((guest) => guest.name === name))
          .map((guest) => ({ _id: NO_ID_YET, ...guest })),
        ...held,
      ]),
    thing: (input) => thingOf(input, [NO_ID_YET]),
  });

export const useRemoveFromGuestList = ({ onError }: Handlers = {}) =>
  useWrite(trpc.guestlist.removeFromGuestList.mutationOptions({ onError }), {
    changes,
    shows: (input) => shownOnList(input, (held) => held.filter(({ _id }) => !input.guestIds.includes(_id))),
    thing: (input) => thingOf(input, input.guestIds),
  });

export const useUpdateGuests = ({ onSuccess, onError }: Handlers<RouterOutputs['guestlist']['updateGuests']> = {}) =>
  useWrite(trpc.guestlist.updateGuests.mutationOptions({ onSuccess: (result) => onSuccess?.(result), onError }), {
    changes,
    shows: (input) =>
      shownOnList(input, (held) => held.map((guest) => input.guests.find(({ _id }) => _id === guest._id) ?? guest)),
    thing: ({ guests, ...event }) =>
      thingOf(
        event,
        guests.map(({ _id }) => _id),
      ),
  });
