import type { ReactNode } from 'react';
import { FullPageRequirePermissions } from '@/features/permissions/FullPageRequirePermissions';
import { isForbidden, NoPermissionPage, PageFailure } from '@/features/permissions/PageFailure';
import { useGetGroup } from '@/services/api/data/useGetGroup';
import type { RouterOutputs } from '@/services/api/trpc';
import { useGroupSearchParams } from '@/shell/navigation/params/organizer';
import { NativeHeader } from '@/shell/page/NativeHeader';
import { failureOf } from '@/ui/foundation/loading/LoadFailure';

export type Group = RouterOutputs['groups']['getGroup']['group'];

/** An organization comes without the texts and links that it has left empty. */
const NOTHING_SET = { bio: '', contactEmail: '', contactPhone: '', links: [] };
const NO_SOCIALS = { instagram: '', twitter: '', linkedIn: '', website: '' };

interface Props {
  children: (group: Group, refetch: () => Promise<unknown>) => ReactNode;
}

/** Holds a settings page back until the route's organization is there: a form that started empty would overwrite it. */
export function EditableGroup({ children }: Props) {
  const { groupId } = useGroupSearchParams();
  const query = useGetGroup({ groupId }, { refetchOnMount: 'always' });
  const failure = failureOf(query);

  if (isForbidden(query.error)) return <NoPermissionPage />;
  if (failure) return <PageFailure {...failure} />;
  if (!query.data) return <NativeHeader headerTransparent />;
  const { group } = query.data;
  return (
    <FullPageRequirePermissions groupId={groupId} requiredPermissions={['edit_group_settings']}>
      {() => children({ ...NOTHING_SET, ...group, socials: { ...NO_SOCIALS, ...group.socials } }, query.refetch)}
    </FullPageRequirePermissions>
  );
}
