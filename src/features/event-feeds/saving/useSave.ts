import type { Happening } from '@/services/api/happened';
import { type ShownAhead, settle, showAhead } from '@/services/api/shownAhead';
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
  /** While another press on the same event is under way, its wish is on the screen and stays: this one isn't the last. */
  onSuccess?: (result: Saved, wish: Wish, isLast: boolean) => void;
  onError?: () => void;
}

const { mutationFn, mutationKey } = trpc.events.toggleEventLike.mutationOptions();

const saveOf = ({ eventId }: Wish) => `save of ${eventId}`;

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
  useWrite<Saved, unknown, Wish, { held: Held; shown: ShownAhead<{ liked: boolean }> }>(
    {
      mutationKey,
      mutationFn,
      async onMutate(wish) {
        const shown = showAhead(saveOf(wish), { liked: !wish.liked });
        const held = await prepare();
        show(wish, held);
        return { held, shown };
      },
      onSuccess(result, wish, { shown }) {
        const { liked } = settle(shown, { liked: result.liked });
        onSuccess?.(result, wish, liked !== undefined);
      },
      onError(_error, { eventId }, context) {
        onError?.();
        const { liked } = settle(context?.shown);
        if (liked !== undefined) show({ eventId, liked }, context?.held);
      },
    },
    { changes: () => readWithLast(happening), thing: saveOf },
  );

export const savedLists = [trpc.events.getLikedEvents.pathFilter(), trpc.events.getLikedEventIds.pathFilter()];

export const withLiked = <Event extends { id: string; liked: boolean }>(events: Event[], { eventId, liked }: Wish) =>
  events.map((event) => (event.id === eventId ? { ...event, liked } : event));
