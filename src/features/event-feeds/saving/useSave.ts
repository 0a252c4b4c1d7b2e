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

/** Every bookmark saves through here. */
export const useSave = <Held>(changes: Happening, { prepare, show, onSuccess, onError }: Screen<Held>) =>
  useWrite<Saved, unknown, Wish, Held>(
    {
      mutationKey,
      mutationFn,
      async onMutate(wish) {
        const held = await prepare();
        show(wish, held);
        return held;
      },
      onSuccess,
      onError(_error, { eventId, liked }, held) {
        onError?.();
        if (isLastSave()) show({ eventId, liked: !liked }, held);
      },
    },
    { changes, thing: () => 'saved events' },
  );

/** While another press is under way, its wish is on the screen and stays. A press counts even before its call is made. */
export const isLastSave = () => queryClient.isMutating({ mutationKey }) === 1;

export const savedLists = [trpc.events.getLikedEvents.pathFilter(), trpc.events.getLikedEventIds.pathFilter()];

export const withLiked = <Event extends { id: string; liked: boolean }>(events: Event[], { eventId, liked }: Wish) =>
  events.map((event) => (event.id === eventId ? { ...event, liked } : event));
