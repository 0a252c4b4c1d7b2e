import { useMutation } from '@tanstack/react-query';
import { happened } from '@/services/api/happened';
import { queryClient, type RouterInputs, trpc } from '@/services/api/trpc';
import { useGroupSearchParams } from '@/shell/navigation/params/organizer/useGroupSearchParams';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { haptic } from '@/ui/foundation/press/haptics';

export type GroupSettingsUpdate = RouterInputs['groups']['updateGroupSettings']['updates'];

export const SETTINGS_FAILED = 'Something went wrong updating your group settings.';

const { updateGroupSettings } = trpc.groups;

const useUpdateGroupSettings = (options: Parameters<typeof updateGroupSettings.mutationOptions>[0]) =>
  useMutation(updateGroupSettings.mutationOptions(options));

function patchListedGroup(groupId: string, updates: GroupSettingsUpdate) {
  queryClient.setQueryData(
    trpc.accounts.getAllGroups.queryKey(),
    (held) =>
      held && { groups: held.groups.map((group) => (group._id === groupId ? { ...group, ...updates } : group)) },
  );
}

/** Saves settings and tells how it went, also when the page has closed by then. */
export function useSubmitUpdateGroupSettings(givenGroupId?: string) {
  const route = useGroupSearchParams();
  const groupId = givenGroupId ?? route.groupId;
  const { showToast, showFailure } = useToast();

  const { mutate } = useUpdateGroupSettings({
    // One after the other: side by side, the earlier of two saves could arrive last.
    scope: { id: `settings of ${groupId}` },
    meta: { endsRefusedSession: true },
    onSuccess(_, { updates }) {
      haptic('success');
      showToast({ type: 'success', title: 'Group settings updated!' });
      void happened('groupSettingsChanged', { groupId });
      if (updates.name || updates.aviLocation) void happened('groupLookChanged');
      patchListedGroup(groupId, updates);
    },
    onError: (error) => showFailure(error, SETTINGS_FAILED),
  });

  return {
    /** `onError` is called for the latest save only. */
    mutate: (updates: GroupSettingsUpdate, handlers?: { onError: () => void }) =>
      mutate({ groupId, updates }, handlers),
  };
}
