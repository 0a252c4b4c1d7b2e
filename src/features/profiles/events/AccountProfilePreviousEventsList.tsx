import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AccountPublicProfile, ProfileIdentifier } from '@/services/api/data/useGetAccountPublicProfile';
import { NextPageSpinner } from '@/ui/controls/page-lists/NextPageSpinner';
import { VexoInfiniteList } from '@/ui/controls/page-lists/VexoInfiniteList';
import { useDimensions } from '@/ui/foundation/layout/useDimensions';
import { Skeletons } from '@/ui/foundation/lists/VexoList';
import { failureOf } from '@/ui/foundation/loading/LoadFailure';
import { LegacySkeleton } from '@/ui/foundation/media/skeletons';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { PreviousEventTile } from './PreviousEventTile';
import { type ProfilePreviousEvent, useGetAccountProfilePreviousEvents } from './useGetAccountProfilePreviousEvents';

const COLUMNS = 3;

interface Props extends Pick<AccountPublicProfile, 'permissions' | 'isMe'> {
  identifier: ProfileIdentifier;
  profileFirstName: string;
  /** All that stands above the grid, and scrolls with it. */
  HeaderComponent: ReactElement;
  onRefresh: () => Promise<unknown>;
}

/** The body of a profile: its header, and below it the grid of past events, as far as the viewer may see them. */
export function AccountProfilePreviousEventsList(props: Props) {
  const { identifier, permissions, isMe, profileFirstName, HeaderComponent, onRefresh } = props;
  const isPrivate = !permissions.isPublicProfile && !isMe;
  const showsGrid = isMe || (permissions.isPublicProfile && permissions.showGoingToEvents);
  const grid = useGetPreviousEventListProps(identifier, profileFirstName, isMe, { enabled: showsGrid });
  const noGrid = { data: [], loading: false, failure: undefined, EmptyComponent: isPrivate && <PrivateNotice /> };

  return (
    <VexoInfiniteList
      {...grid}
      {...(!showsGrid && noGrid)}
      ListHeaderComponent={HeaderComponent}
      FetchingNextPageComponent={<NextPageSpinner />}
      refresh={onRefresh}
      tabBarAwareFooter={false}
      scrollToTopOnTabPress={isMe}
    />
  );
}

function useGetPreviousEventListProps(
  identifier: ProfileIdentifier,
  firstName: string,
  isMe: boolean,
  { enabled }: { enabled: boolean },
) {
  const events = useGetAccountProfilePreviousEvents(identifier, { enabled });
  const tileWidth = useDimensions().width / COLUMNS;
  return {
    data: events.previousEvents,
    keyExtractor: ({ _id }: ProfilePreviousEvent) => _id,
    renderItem: ({ item }: { item: ProfilePreviousEvent }) => <PreviousEventTile event={item} width={tileWidth} />,
    numColumns: COLUMNS,
    gap: 0,
    failure: failureOf(events, { compact: true, retryText: 'Retry' }),
    loading: events.isPending,
    EmptyComponent: getEmptyComponent(firstName, isMe),
    hasNextPage: enabled && events.hasNextPage,
    isFetchingNextPage: events.isFetchingNextPage,
    fetchNextPage: events.fetchNextPage,
  };
}

const getEmptyComponent = (firstName: string, isMe: boolean) => (
  <Paragraph variants={['medium', 'center', 'italic']} style={styles.empty}>
    {isMe ? "You haven't been to any public events" : `${firstName} hasn't attended any public events`}
  </Paragraph>
);

const PrivateNotice = () => (
  <Paragraph variants="center" style={styles.private}>
    This profile is private.
  </Paragraph>
);

AccountProfilePreviousEventsList.Skeleton = function PreviousEventsSkeleton() {
  const side = useDimensions().width / COLUMNS - 2;
  return (
    <View style={styles.skeleton}>
      <Skeletons count={9}>
        <LegacySkeleton width={side} height={side} />
      </Skeletons>
    </View>
  );
};

const styles = StyleSheet.create({
  empty: { marginVertical: Spacing.XXL, marginHorizontal: Spacing.S },
  private: { marginTop: '33%' },
  skeleton: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 1 },
});
