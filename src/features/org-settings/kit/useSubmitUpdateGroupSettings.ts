import { saysTheSame } from '@/domain/objects';
import { getErrorCode } from '@/services/api/errors';
import { queryClient, type RouterInputs, trpc } from '@/services/api/trpc';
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

  const { mutate, isPending, variables } = useUpdateGroupSettings({
    meta: { endsRefusedSession: true },
    onMutate: () => findSettings(groupId),
    onSuccess() {
      haptic('success');
      showToast({ type: 'success', title: 'Group settings updated!' });
    },
    onError: (error) => showFailure(error, SETTINGS_FAILED),
  });

  return {
    /** `onError` is called for the latest save only. */
    mutate: (updates: GroupSettingsUpdate, handlers?: { onError: () => void }) =>
      mutate({ groupId, updates }, handlers),
    /** What was sent last, until the server has answered. */
    wish: isPending ? variables.updates : undefined,
  };
}

const useUpdateGroupSettings = (
  options: Parameters<typeof updateGroupSettings.mutationOptions<GroupSettingsUpdate | undefined>>[0],
) =>
  useWrite(updateGroupSettings.mutationOptions({ ...options, gcTime: Number.POSITIVE_INFINITY }), {
    changes: ({ groupId, updates }) => ({
      groupSettingsChanged: { groupId },
      ...((updates.name || updates.aviLocation) && { groupLookChanged: {} }),
    }),
    shows: (save, result) => (result ? showUpdates(save) : []),
    thing: ({ groupId }) => `settings of ${groupId}`,
  });

/** The held record, with each setting under the name that a save gives it. */
function findSettings(groupId: string): GroupSettingsUpdate | undefined {
  const group = queryClient.getQueryData(getGroup.queryKey({ groupId }))?.group;
  return group && { ...group, ...group.socials };
}

const showUpdates = ({ groupId, updates }: Save) => [
  shownIn(getGroup.queryKey({ groupId }), ({ group }) => ({ group: { ...group, ...updates } })),
  shownIn(trpc.accounts.getAllGroups.queryKey(), ({ groups }) => ({
    groups: groups.map((group) => (group._id === groupId ? { ...group, ...updates } : group)),
  })),
];

/**
 * What was typed on a page and did not get through, as far as nothing has replaced it since: no later save, and no
 * colleague. It is given back once.
 */
export function takeUnsavedSettings(groupId: string, names: string[]) {
  const unsaved: GroupSettingsUpdate = {};
  const settings = findSettings(groupId);
  const saves = queryClient.getMutationCache();
  for (const save of saves.findAll({ mutationKey: updateGroupSettings.mutationKey() })) {
    const { status, context } = save.state;
    const code = getErrorCode(save.state.error);
    const { updates, ...of } = save.state.variables as Save;
    const fields = Object.keys(updates) as (keyof GroupSettingsUpdate)[];
    if (of.groupId !== groupId || !fields.some((name) => names.includes(name))) continue;
    // What the server has refused would be refused again, along with what is sent beside it.
    const isLost = status === 'error' && (!code || code === 'INTERNAL_SERVER_ERROR');
    const before = context as GroupSettingsUpdate | undefined;
    for (const name of fields)
      if (isLost && saysTheSame(before?.[name], settings?.[name])) Object.assign(unsaved, { [name]: updates[name] });
      else delete unsaved[name];
    if (status === 'error') saves.remove(save);
  }
  return unsaved;
}
