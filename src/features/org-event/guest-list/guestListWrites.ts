import { useMutation } from '@tanstack/react-query';
import { happened } from '@/services/api/happened';
import { putBack } from '@/services/api/putBack';
import { queryClient, type RouterInputs, trpc } from '@/services/api/trpc';
import type { PrivateGuest } from './useGetEventGuestList';

type Handlers = { onSuccess?: () => void; onError?: (error: unknown) => void };

/** The id of a guest whom the server has not answered for yet. */
export const NO_ID_YET = '';

const keyOf = (eventId: string) => trpc.guestlist.getEventGuestList.queryKey({ eventId });

const editList = (eventId: string, edit: (guests: PrivateGuest[]) => PrivateGuest[]) =>
  queryClient.setQueryData(keyOf(eventId), (held) => held && { ...held, guestList: edit(held.guestList) });

/** Shows a write at once, and takes back that one alone when it fails: at the door several are under way. */
function shownAtOnce<Input extends { eventId: string }>(
  {
    idsOf,
    expect,
  }: { idsOf: (input: Input) => string[]; expect: (guests: PrivateGuest[], input: Input) => PrivateGuest[] },
  { onSuccess, onError }: Handlers = {},
) {
  return {
    onMutate(input: Input) {
      const before = queryClient.getQueryData(keyOf(input.eventId))?.guestList;
      // A first load goes on: nothing would start it again.
      if (before) void queryClient.cancelQueries({ queryKey: keyOf(input.eventId) });
      editList(input.eventId, (guests) => expect(guests, input));
      return { before };
    },
    onSuccess,
    onError(error: unknown, input: Input, context?: { before?: PrivateGuest[] }) {
      const before = context?.before;
      if (before) editList(input.eventId, (guests) => putBack(guests, before, idsOf(input)));
      onError?.(error);
    },
    onSettled(_answer: unknown, _error: unknown, { eventId }: Input) {
      // The last one asks: an earlier answer would undo on the screen what is still under way.
      const isLast = queryClient.isMutating({ mutationKey: trpc.guestlist.pathKey() }) <= 1;
      if (isLast) void happened('privateGuestsChanged', { eventId });
    },
  };
}

export const useAddToGuestList = (handlers?: Handlers) =>
  useMutation(
    trpc.guestlist.addToGuestList.mutationOptions(
      shownAtOnce<RouterInputs['guestlist']['addToGuestList']>(
        {
          idsOf: () => [NO_ID_YET],
          expect: (held, { guests }) => [...guests.map((guest) => ({ _id: NO_ID_YET, ...guest })), ...held],
        },
        handlers,
      ),
    ),
  );

export const useRemoveFromGuestList = (handlers?: Handlers) =>
  useMutation(
    trpc.guestlist.removeFromGuestList.mutationOptions(
      shownAtOnce<RouterInputs['guestlist']['removeFromGuestList']>(
        {
          idsOf: ({ guestIds }) => guestIds,
          expect: (held, { guestIds }) => held.filter(({ _id }) => !guestIds.includes(_id)),
        },
        handlers,
      ),
    ),
  );

export const useUpdateGuests = (handlers?: Handlers) =>
  useMutation(
    trpc.guestlist.updateGuests.mutationOptions(
      shownAtOnce<RouterInputs['guestlist']['updateGuests']>(
        {
          idsOf: ({ guests }) => guests.map(({ _id }) => _id),
          expect: (held, { guests }) => held.map((guest) => guests.find(({ _id }) => _id === guest._id) ?? guest),
        },
        handlers,
      ),
    ),
  );
