import { useIsMutating, useQuery } from '@tanstack/react-query';
import { cancelRefetches } from '@/services/api/cancelRefetches';
import { putBack } from '@/services/api/putBack';
import { type ShownAhead, settle, showAhead } from '@/services/api/shownAhead';
import { queryClient, type RouterInputs, type RouterOutputs, trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { useIsAppActiveAndFocused } from '@/shell/navigation/useIsAppActiveAndFocused';

export type PrivateGuest = RouterOutputs['guestlist']['getEventGuestList']['guestList'][number];

const POLL_MS = 5000;

/** The private guests, kept fresh while they are in sight: several doors tick them off, and the organizer adds some. */
export function useGetEventGuestList(
  input: RouterInputs['guestlist']['getEventGuestList'],
  options?: { retry?: false },
) {
  const isInSight = useIsAppActiveAndFocused();
  // An answer from before our own ticks would take them off the screen again.
  const isWriting = useIsMutating({ mutationKey: trpc.guestlist.pathKey() }) > 0;
  return useQuery(
    trpc.guestlist.getEventGuestList.queryOptions(input, {
      staleTime: 0,
      refetchInterval: isInSight && !isWriting && POLL_MS,
      ...options,
    }),
  );
}

type Handlers<Result = unknown> = { onSuccess?: (result: Result) => void; onError?: (error: unknown) => void };

/** The id of a guest whom the server has not answered for yet. */
export const NO_ID_YET = '';

const keyOf = (eventId: string) => trpc.guestlist.getEventGuestList.queryKey({ eventId });

const editList = (eventId: string, edit: (guests: PrivateGuest[]) => PrivateGuest[]) =>
  queryClient.setQueryData(keyOf(eventId), (held) => held && { ...held, guestList: edit(held.guestList) });

type Shown = ShownAhead<{ before?: PrivateGuest[] }>;

const idsIn = (guests: { _id: string }[]) => guests.map(({ _id }) => _id);

/** What a write changes, so that a tick and the end of the same guest arrive in turn. */
const thingOf = ({ eventId }: { eventId: string }, ids: string[]) => `guests ${ids.join()} of ${eventId}`;

/** Shows a write at once, and takes back that one alone when it fails: at the door several are under way. */
function shownAtOnce<Input extends { eventId: string }, Result>(
  {
    idsOf,
    expect,
  }: { idsOf: (input: Input) => string[]; expect: (guests: PrivateGuest[], input: Input) => PrivateGuest[] },
  { onSuccess, onError }: Handlers<Result> = {},
) {
  return {
    onMutate(input: Input) {
      const before = queryClient.getQueryData(keyOf(input.eventId))?.guestList;
      void cancelRefetches({ queryKey: keyOf(input.eventId) });
      editList(input.eventId, (guests) => expect(guests, input));
      return showAhead(thingOf(input, idsOf(input)), { before });
    },
    onSuccess(result: Result, _input: Input, shown: Shown) {
      settle(shown, {});
      onSuccess?.(result);
    },
    onError(error: unknown, input: Input, shown?: Shown) {
      const { before } = settle(shown);
      if (before) editList(input.eventId, (guests) => putBack(guests, before, idsOf(input)));
      onError?.(error);
    },
  };
}

/** Only the last write asks for the list: an earlier answer would undo on the screen what is still under way. */
function changes({ eventId }: { eventId: string }) {
  const isLast = queryClient.isMutating({ mutationKey: trpc.guestlist.pathKey() }) <= 1;
  return isLast ? { privateGuestsChanged: { eventId } } : 'nothing';
}

export const useAddToGuestList = (handlers?: Handlers) =>
  useWrite(
    trpc.guestlist.addToGuestList.mutationOptions(
      shownAtOnce<RouterInputs['guestlist']['addToGuestList'], unknown>(
        {
          idsOf: () => [NO_ID_YET],
          expect: (held, { guests }) => [...guests.map((guest) => ({ _id: NO_ID_YET, ...guest })), ...held],
        },
        handlers,
      ),
    ),
    { changes, thing: (input) => thingOf(input, [NO_ID_YET]) },
  );

export const useRemoveFromGuestList = (handlers?: Handlers) =>
  useWrite(
    trpc.guestlist.removeFromGuestList.mutationOptions(
      shownAtOnce<RouterInputs['guestlist']['removeFromGuestList'], unknown>(
        {
          idsOf: ({ guestIds }) => guestIds,
          expect: (held, { guestIds }) => held.filter(({ _id }) => !guestIds.includes(_id)),
        },
        handlers,
      ),
    ),
    { changes, thing: (input) => thingOf(input, input.guestIds) },
  );

export const useUpdateGuests = (handlers?: Handlers<RouterOutputs['guestlist']['updateGuests']>) =>
  useWrite(
    trpc.guestlist.updateGuests.mutationOptions(
      shownAtOnce<RouterInputs['guestlist']['updateGuests'], RouterOutputs['guestlist']['updateGuests']>(
        {
          idsOf: ({ guests }) => idsIn(guests),
          expect: (held, { guests }) => held.map((guest) => guests.find(({ _id }) => _id === guest._id) ?? guest),
        },
        handlers,
      ),
    ),
    {
      changes,
      thing: (input) => thingOf(input, idsIn(input.guests)),
    },
  );
