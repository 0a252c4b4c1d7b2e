import { useQuery, useQueryClient } from '@tanstack/react-query';
import { type PropsWithChildren, useEffect } from 'react';
import { trpc } from '@/services/api/trpc';
import { useSession } from '@/services/session/SessionContext';

const permissions = trpc.permissions.hasPermissionsEnabled.queryOptions({ permissions: '*' }, { enabled: false });

/** Has the permissions of the current session loading before the first organizer screen asks for them. */
export function PrefetchPermissionsWrapper({ children }: PropsWithChildren) {
  const queryClient = useQueryClient();
  const isSignedIn = useSession().auth !== null;
  const { refetch } = useQuery(permissions);

  useEffect(() => {
    if (isSignedIn) refetch();
    else queryClient.resetQueries({ queryKey: permissions.queryKey });
  }, [isSignedIn, refetch, queryClient]);

  return children;
}
