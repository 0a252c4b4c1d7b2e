import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';
import type { ProfileIdentifier, useGetAccountPublicProfile } from '@/services/api/data/useGetAccountPublicProfile';
import { trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { useSession } from '@/services/session/SessionContext';
import { useTrackRudderStackEvent } from '@/services/telemetry/useTrackRudderStackEvent';

type ProfileQuery = ReturnType<typeof useGetAccountPublicProfile>;

const useAddProfileView = () => useWrite(trpc.accounts.addProfileView.mutationOptions(), { changes: 'nothing' });

/** Counts each visit to somebody else's profile, and brings the own one up to date when one comes back to it. */
export function useProfileVisits(identifier: ProfileIdentifier, query: ProfileQuery) {
  const { data, dataUpdatedAt, isFetchedAfterMount, isStale, refetch } = query;
  const account = data?.accountPublicProfile;
  const { isAccountSession } = useSession();
  const { mutate: addProfileView } = useAddProfileView();
  const { trackAttendeeProfileView } = useTrackRudderStackEvent();

  const visit = useEffectEvent(() => {
    if (account?.isMe) return void (isStale && refetch({ cancelRefetch: false }));
    // The server counts only accounts' views, and its refusal would sign door staff out.
    if (isAccountSession) addProfileView(identifier);
  });
  const visitedId = useIsFocused() ? account?.accountId : undefined;
  useEffect(() => {
    if (visitedId) visit();
  }, [visitedId]);

  const trackFetch = useEffectEvent(() => {
    if (!account || !isFetchedAfterMount) return;
    const params = { isProfileOwner: account.isMe, numberOfMutualContactsVisible: account.mutualContacts?.length ?? 0 };
    void trackAttendeeProfileView(account.accountId, { params });
  });
  useEffect(() => {
    if (dataUpdatedAt) trackFetch();
  }, [dataUpdatedAt]);
}
