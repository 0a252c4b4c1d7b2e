import { type RouterInputs, trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { shownIn } from '@/services/api/wishes';
import { useGroupSearchParams } from '@/shell/navigation/params/organizer';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { haptic } from '@/ui/foundation/press/haptics';

type Save = RouterInputs['groups']['updateGroupSettings'];
export type GroupSettingsUpdate = Save['updates'];

export const SETTINGS_FAILED = 'Something went wrong updating your group settings.';

const { getGroup, updateGroupSettings } = trpc.groups;

/** Saves settings and tells how it went, also when the page has closed by then. */
export function useSubmitUpdateGroupSettings(givenGroupId?: string) {
  const route = useGroupSearchParams();
  const groupId = givenGroupId ?? route.groupId;
  const { showToast, showFailure } = useToast();

  const { mutate, mutateAsync, isPending, variables } = useUpdateGroupSettings({
    onSuccess() {
      haptic('success');
      showToast({ type: 'success', title: 'Group settings updated!' });
    },
    onError: (error) => showFailure(error, SETTINGS_FAILED),
  });

  return {
    mutate: (updates: GroupSettingsUpdate) => mutate({ groupId, updates }),
    /** `onError` is called for the latest save only. */
    mutateAsync: (updates: GroupSettingsUpdate, handlers?: { onError: () => void }) =>
      mutateAsync({ groupId, updates }, handlers),
    /** What was sent last, until the server has answered. */
    wish: isPending ? variables.updates : undefined,
  };
}

const useUpdateGroupSettings = (options: Parameters<typeof updateGroupSettings.mutationOptions>[0]) =>
  useWrite(updateGroupSettings.mutationOptions(options), {
    changes: ({ groupId, updates }) => ({
      groupSettingsChanged: { groupId },
      ...((updates.name || updates.aviLocation) && { groupLookChanged: {} }),
    }),
    shows: (save, result) => (result ? showUpdates(save) : []),
    thing: ({ groupId }) => `settings of ${groupId}`,
  });

const showUpdates = ({ groupId, updates }: Save) => [
  shownIn(getGroup.queryKey({ groupId }), ({ group }) => ({ group: { ...group, ...updates } })),
  shownIn(trpc.accounts.getAllGroups.queryKey(), ({ groups }) => ({
    groups: groups.map((group) => (group._id === groupId ? { ...group, ...updates } : group)),
  })),
];
