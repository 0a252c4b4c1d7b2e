import { useSegments } from 'expo-router';
import { useEffect } from 'react';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { isPinAuth, useSession } from '@/services/session/SessionContext';

/** Door staff have no tab bar: on any other page of the tabs, where Back or a link can lead, they would be stuck. */
export function useKeepDoorStaffAtTheirEvent() {
  const { auth } = useSession();
  const { replace } = useSafeRouter();
  const segments: string[] = useSegments();
  const { groupId, eventId } = isPinAuth(auth) ? auth : { groupId: '', eventId: '' };
  const isAstray = !!eventId && segments.includes('(tabs)') && !segments.includes('[eventId]');

  useEffect(() => {
    if (isAstray) replace({ pathname: '/groups/[groupId]/event/[eventId]', params: { groupId, eventId } });
  }, [isAstray, replace, groupId, eventId]);
}
