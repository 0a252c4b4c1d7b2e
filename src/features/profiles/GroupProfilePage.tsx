import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { getErrorCode } from '@/services/api/errors';
import { useTrackScreenshotMixpanelEvent } from '@/services/telemetry/useMixpanel';
import { useTrackRudderStackEvent } from '@/services/telemetry/useTrackRudderStackEvent';
import { useGroupProfilePageSearchParams } from '@/shell/navigation/params/people';
import { buildGroupProfileUrl } from '@/shell/sharing/links';
import { NextPageSpinner } from '@/ui/controls/page-lists/NextPageSpinner';
import { VexoInfiniteList } from '@/ui/controls/page-lists/VexoInfiniteList';
import { failureOf } from '@/ui/foundation/loading/LoadFailure';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { GroupProfileEvent } from './group/GroupProfileEvent';
import { GroupProfileHeader, GroupProfileSkeleton } from './group/GroupProfileHeader';
import { type GroupProfile, useGetGroupProfile, useGetGroupProfileEvents } from './group/useGetGroupProfile';
import { ProfileFailure, ProfileNotFound } from './kit/ProfileFailure';
import { ProfileScroller } from './kit/ProfileScroller';
import { profilePageStyles } from './kit/profilePageStyles';
import { ProfileWrapper } from './ProfileWrapper';

export const GroupProfilePage = () => (
  <ProfileWrapper>
    <GroupProfilePageInternal />
  </ProfileWrapper>
);

function GroupProfilePageInternal() {
  const identifier = useGroupProfilePageSearchParams();
  const query = useGetGroupProfile(identifier);
  const events = useGetGroupProfileEvents(identifier);
  const profile = query.data;
  useTrackView(profile, query.dataUpdatedAt);
  useTrackScreenshotMixpanelEvent('Organizer Profile');

  if (getErrorCode(query.error) === 'NOT_FOUND') return <ProfileNotFound kind="group" />;
  const failure = failureOf(query, { onRetry: () => Promise.all([query.refetch(), events.refetch()]) });
  if (failure) return <ProfileFailure {...failure} />;

  return (
    <ProfileScroller>
      <VexoInfiniteList
        data={events.groupProfileEvents}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <GroupProfileEvent event={item} />}
        ListHeaderComponent={
          <View style={[profilePageStyles.header, styles.header]}>
            {profile ? (
              <GroupProfileHeader profile={profile} shareableUrl={profile.url && buildGroupProfileUrl(profile.url)} />
            ) : (
              <GroupProfileSkeleton />
            )}
          </View>
        }
        failure={failureOf(events, { compact: true, retryText: 'Retry' })}
        hasNextPage={events.hasNextPage}
        isFetchingNextPage={events.isFetchingNextPage}
        fetchNextPage={events.fetchNextPage}
        FetchingNextPageComponent={<NextPageSpinner />}
        drawDistance={1000}
        tabBarAwareFooter={false}
      />
    </ProfileScroller>
  );
}

/** Counts a view when the record is there, and again for a reload that brings another. A follow is no reload. */
function useTrackView(profile: GroupProfile | undefined, loadedAt: number) {
  const { trackGroupProfileView } = useTrackRudderStackEvent();
  const tracked = useRef<GroupProfile>(undefined);
  const track = useEffectEvent(() => {
    if (!profile || profile === tracked.current) return;
    tracked.current = profile;
    void trackGroupProfileView(profile.groupId);
  });
  useEffect(() => {
    if (loadedAt) track();
  }, [loadedAt]);
}

const styles = StyleSheet.create({ header: { paddingBottom: Spacing.XL } });
