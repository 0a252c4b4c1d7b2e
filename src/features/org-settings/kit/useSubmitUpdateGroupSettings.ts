import { queryClient, type RouterInputs, trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { useGroupSearchParams } from '@/shell/navigation/params/organizer';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { haptic } from '@/ui/foundation/press/haptics';

export type GroupSettingsUpdate = RouterInputs['groups']['updateGroupSettings']['updates'];

export const SETTINGS_FAILED = 'Something went wrong updating your group settings.';

const { updateGroupSettings } = trpc.groups;

/** Saves settings and tells how it went, also when the page has closed by then. */
export function useSubmitUpdateGroupSettings(givenGroupId?: string) {
  const route = useGroupSearchParams();
  const groupId = givenGroupId ?? route.groupId;
  const { showToast, showFailure } = useToast();

  const { mutate } = useUpdateGroupSettings({
    meta: { endsRefusedSession: true },
    onSuccess(_, { updates }) {
      haptic('success');
      showToast({ type: 'success', title: 'Group settings updated!' });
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

const useUpdateGroupSettings = (options: Parameters<typeof updateGroupSettings.mutationOptions>[0]) =>
  useWrite(updateGroupSettings.mutationOptions({ ...options, gcTime: Number.POSITIVE_INFINITY }), {
    changes: ({ groupId, updates }) => ({
      groupSettingsChanged: { groupId },
      ...((updates.name || updates.aviLocation) && { groupLookChanged: {} }),
    }),
    thing: ({ groupId }) => `settings of ${groupId}`,
  });

function patchListedGroup(groupId: string, updates: GroupSettingsUpdate) {
  queryClient.setQueryData(
    trpc.accounts.getAllGroups.queryKey(),
    (held) =>
      held && { groups: held.groups.map((group) => (group._id === groupId ? { ...group, ...updates } : group)) },
  );
}

/** What was typed for an organization and did not get through, as far as no later save has replaced it. */
export function unsavedSettings(groupId: string) {
  const unsaved: GroupSettingsUpdate = {};
  for (const { state } of queryClient.getMutationCache().findAll({ mutationKey: updateGroupSettings.mutationKey() })) {
    const save = state.variables as RouterInputs['groups']['updateGroupSettings'];
    if (save.groupId !== groupId) continue;
    if (state.status === 'error') Object.assign(unsaved, save.updates);
    else for (const name of Object.keys(save.updates)) delete unsaved[name as keyof GroupSettingsUpdate];
  }
  return unsaved;
}
