import { applyLinkUpdate, type CustomLinkUpdate, type GroupLink } from '@/domain/groups/customLinks';
import { queryClient, trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { SETTINGS_FAILED } from '../kit/useSubmitUpdateGroupSettings';

type Change = { groupId: string; update: CustomLinkUpdate };
type Options = { onSuccess?: () => void; onError?: (error: unknown, change: Change) => void };

const { getGroup, updateGroupCustomLinks } = trpc.groups;

/** Each organization's links as the server last told them. While changes are under way, the screen is ahead of them. */
const confirmedLinks = new Map<string, GroupLink[]>();

/**
 * Adds, edits or deletes a link. The list shows each change at once, on top of those before it. When the last one has
 * its answer, the list goes back to what the server has: without the changes that failed, and with all others.
 */
export function useUpdateGroupCustomLinks({ onSuccess, onError }: Options = {}) {
  const { showFailure } = useToast();

  return useWrite(
    updateGroupCustomLinks.mutationOptions({
      onMutate({ groupId, update }) {
        const links = queryClient.getQueryData(getGroup.queryKey({ groupId }))?.group.links;
        if (!links) return;
        if (!confirmedLinks.has(groupId)) confirmedLinks.set(groupId, links);
        showLinks(groupId, applyLinkUpdate(links, update));
      },
      onSuccess({ groupId, links }) {
        confirmedLinks.set(groupId, links);
        onSuccess?.();
      },
      onError(error, change) {
        showFailure(error, SETTINGS_FAILED);
        onError?.(error, change);
      },
      onSettled(_result, _error, { groupId }) {
        const isLast = changesUnderWay(groupId) === 1; // this one still counts
        if (!isLast) return;
        // Without a network no new record comes to put the list right, so the last one that came does.
        const links = confirmedLinks.get(groupId);
        if (links) showLinks(groupId, links);
        confirmedLinks.delete(groupId);
      },
    }),
    {
      changes: ({ groupId }) => ({ groupLinksChanged: { groupId } }),
      // A change names its link by the place in the list that the change before has left, so they go in turn.
      thing: ({ groupId }) => `links of ${groupId}`,
    },
  );
}

function showLinks(groupId: string, links: GroupLink[]) {
  queryClient.setQueryData(getGroup.queryKey({ groupId }), (held) => held && { group: { ...held.group, links } });
}

const changesUnderWay = (groupId: string) =>
  queryClient.isMutating({
    mutationKey: updateGroupCustomLinks.mutationKey(),
    predicate: ({ state }) => (state.variables as Change).groupId === groupId,
  });
