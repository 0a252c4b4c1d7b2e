import type { Happening } from '@/services/api/happened';
import { queryClient, type RouterOutputs, trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';

/** The bookmark as it shall be: a press sends what the person then sees, however often it arrives. */
export type Wish = { eventId: string; liked: boolean };
type Saved = RouterOutputs['events']['toggleEventLike'];

export type SaveChoices = { onSuccess?: (result: { liked: boolean }) => void; onError?: () => void };

interface Screen<Held> {
  /** Keeps answers from before the save off the screen. What it finds there goes to `show`. */
  prepare: () => Promise<Held>;
  /** Draws the bookmark ahead of the answer, and again as it was when the save fails. */
  show: (wish: Wish, held?: Held) => void;
  onSuccess?: (result: Saved, wish: Wish) => void;
  onError?: () => void;
}

const { mutationFn, mutationKey } = trpc.events.toggleEventLike.mutationOptions();

/** While another press on the same event is under way, its wish is on the screen and stays. */
export const isLastSave = (eventId: string) =>
  queryClient.isMutating({
    mutationKey,
    predicate: ({ state }) => (state.variables as Wish | undefined)?.eventId === eventId,
  }) === 1;

/** Whether the server has an event saved, for those that were pressed here. */
const savedOnServer = new Map<string, boolean>();

/** What was saved since the lists were last read. Answers from between two saves would show the older wishes. */
const unread = new Set<Happening>();

function readWithLast(happening: Happening) {
  unread.add(happening);
  if (queryClient.isMutating({ mutationKey }) > 1) return 'nothing';
  const changes = [...unread];
  unread.clear();
  return changes;
}

/** Every bookmark saves through here. */
export const useSave = <Held>(happening: Happening, { prepare, show, onSuccess, onError }: Screen<Held>) =>
  useWrite<Saved, unknown, Wish, Held>(
    {
      mutationKey,
      mutationFn,
      async onMutate(wish) {
        const { eventId, liked } = wish;
        if (isLastSave(eventId)) savedOnServer.set(eventId, !liked);
        const held = await prepare();
        show(wish, held);
        return held;
      },
      onSuccess(result, wish) {
        savedOnServer.set(wish.eventId, result.liked);
        onSuccess?.(result, wish);
      },
      onError(_error, { eventId }, held) {
        onError?.();
        if (isLastSave(eventId)) show({ eventId, liked: !!savedOnServer.get(eventId) }, held);
      },
    },
    { changes: () => readWithLast(happening), thing: ({ eventId }) => `save of ${eventId}` },
  );

export const savedLists = [trpc.events.getLikedEvents.pathFilter(), trpc.events.getLikedEventIds.pathFilter()];

export const withLiked = <Event extends { id: string; liked: boolean }>(events: Event[], { eventId, liked }: Wish) =>
  events.map((event) => (event.id === eventId ? { ...event, liked } : event));
