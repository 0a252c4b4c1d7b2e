import { Landmark } from 'lucide-react-native';
import { useEffect } from 'react';
import { ActivityIndicator } from 'react-native';
import { alert } from '@/platform/dialogs/alert';
import { type AccountGroup, useGetAllGroups } from '@/services/api/data/useGetAllGroups';
import { trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { useSafeEventGroupSearchParams } from '@/shell/navigation/params/organizer';
import { ListEmptyPlaceholder } from '@/ui/foundation/lists/ListEmptyPlaceholder';
import { failureOf, LoadFailure } from '@/ui/foundation/loading/LoadFailure';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { Button } from '@/ui/foundation/press/Button';
import { haptic } from '@/ui/foundation/press/haptics';
import {
  BottomSheetContent,
  BottomSheetFooter,
  BottomSheetScrollView,
  useBottomSheet,
} from '@/ui/foundation/sheets/BottomSheet';
import { Text } from '@/ui/foundation/text/Text';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { GroupRow } from './GroupRow';

const useUpdateDefaultGroup = (options?: Parameters<typeof trpc.accounts.updateDefaultGroup.mutationOptions>[0]) =>
  useWrite(trpc.accounts.updateDefaultGroup.mutationOptions(options), {
    changes: 'defaultGroupChanged',
    thing: () => 'default organization',
  });

/** The account's organizations: to change to one, to make one the default, or to begin another. */
export function GroupSwitcherModal({ isOpen, onClose }: { isOpen: boolean; onClose: () => void }) {
  const { groupId: currentId } = useSafeEventGroupSearchParams();
  const router = useSafeRouter();
  const { trackEvent } = useMixpanel();
  const { showToast, showFailure } = useToast();
  const { ref, close, onOpenChange } = useBottomSheet();
  useEffect(() => void onOpenChange(isOpen), [isOpen, onOpenChange]);

  const list = useGetAllGroups();
  const failure = failureOf(list);
  const { mutate: updateDefaultGroup } = useUpdateDefaultGroup({
    onSuccess: () => showToast({ type: 'success', title: 'Default group updated' }),
    onError: (error) => showFailure(error, 'Failed to update your default group...'),
  });

  const leave = (eventName: string) => {
    void trackEvent({ eventName });
    haptic('light');
    close();
    onClose();
  };
  const openGroup = ({ _id: groupId }: AccountGroup) => {
    leave('Mobile-  Existing Organization Click-  Organizer Selection');
    if (groupId !== currentId) router.replace({ pathname: '/groups/[groupId]', params: { groupId } });
  };
  const createGroup = () => {
    leave('Mobile-  New Organization Create-  Organizer Selection');
    router.push('/groups/create');
  };
  const askToPin = ({ _id: groupId, name }: AccountGroup) => {
    haptic('medium');
    alert('Set Default', `Set "${name}" as your default organization?`, [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Confirm', onPress: () => updateDefaultGroup({ groupId }) },
    ]);
  };

  return (
    <BottomSheetContent
      ref={ref}
      snapPoints={['80%']}
      onDismiss={onClose}
      footerComponent={(footer) => (
        <BottomSheetFooter bottomSheetFooterProps={footer}>
          <Button variant="secondary" size="lg" onPress={createGroup}>
            Create Organization
          </Button>
        </BottomSheetFooter>
      )}
    >
      <BottomSheetScrollView contentContainerStyle={{ paddingHorizontal: Spacing.XL, gap: Spacing.XS }}>
        <Text variant="h3" className="mb-2">
          Organizations
        </Text>
        {list.isLoading && <ActivityIndicator aria-label="Loading" color={Colors.white} />}
        {failure && <LoadFailure {...failure} />}
        {groupsInOrder(list.data?.groups ?? [], currentId).map((group) => (
          <GroupRow
            key={group._id}
            group={group}
            isCurrent={group._id === currentId}
            onPress={() => openGroup(group)}
            onPin={() => askToPin(group)}
          />
        ))}
        {list.data?.groups.length === 0 && (
          <ListEmptyPlaceholder
            title="You have no organizations."
            visual={<Landmark size={50} strokeWidth={1.25} color={Colors.white} />}
          />
        )}
      </BottomSheetScrollView>
    </BottomSheetContent>
  );
}

/** The present organization, then the default one, then the others as they came. */
function groupsInOrder<Group extends { _id: string; isDefault: boolean }>(groups: Group[], currentId?: string) {
  const rank = ({ _id, isDefault }: Group) => (_id === currentId ? 0 : isDefault ? 1 : 2);
  return [...groups].sort((a, b) => rank(a) - rank(b));
}
