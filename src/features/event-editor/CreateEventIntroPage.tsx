import { useGetAllGroups } from '@/services/api/data/useGetAllGroups';
import { useGetGroup } from '@/services/api/data/useGetGroup';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { useSession } from '@/services/session/SessionContext';
import { useCreateEventSearchParams } from '@/shell/navigation/params/organizer';
import { useOverrideTabBar } from '@/shell/navigation/useOverrideTabBar';
import { CreateEventIntro } from './intro/CreateEventIntro';
import { useCreatePendingEventForCreateEvent } from './pending/useCreatePendingEvent';

/** The first step to an event: with tickets, or with RSVPs. */
export function CreateEventIntroPage() {
  const { groupId } = useCreateEventSearchParams();
  const { data } = useGetGroup({ groupId: groupId ?? '' }, { enabled: !!groupId });
  const { createPendingEvent, isCreatingEvent } = useCreatePendingEventForCreateEvent();
  useTabLeadsToOrganization();

  return (
    <CreateEventIntro
      onPressOption={createPendingEvent}
      isCreatingEvent={isCreatingEvent}
      shouldShowKickoffSessionLink={!data?.group.gmv}
      hasBackButton={!!groupId}
    />
  );
}

/** Who has none, or whose organizations have not come yet, is already where the tab would lead. */
function useTabLeadsToOrganization() {
  const { isAccountSession } = useSession();
  const { push } = useSafeRouter();
  const groups = useGetAllGroups(undefined, { enabled: isAccountSession, refetchOnMount: 'always' }).data?.groups;
  const home = groups?.find(({ isDefault }) => isDefault) ?? groups?.[0];
  useOverrideTabBar({
    route: '(orgTab)',
    onPress: () => home && push({ pathname: '/groups/[groupId]', params: { groupId: home._id } }),
  });
}
