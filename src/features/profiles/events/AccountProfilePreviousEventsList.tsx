import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AccountPublicProfile, ProfileIdentifier } from '@/services/api/useGetAccountPublicProfile';
import { VexoInfiniteList } from '@/ui/controls/page-lists/VexoInfiniteList';
import { failureOf } from '@/ui/foundation/layout/LoadFailure';
import { useDimensions } from '@/ui/foundation/layout/useDimensions';
import { Skeletons } from '@/ui/foundation/layout/VexoList';
import { LegacySkeleton } from '@/ui/foundation/media/skeletons';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { NextPageSpinner } from '../kit/NextPageSpinner';
import { PreviousEventTile } from './PreviousEventTile';
import { useGetAccountProfilePreviousEvents } from './useGetAccountProfilePreviousEvents';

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
  const events = useGetAccountProfilePreviousEvents(identifier, { enabled: showsGrid });
  const tileWidth = useDimensions().width / COLUMNS;

  const grid = showsGrid && {
    data: events.previousEvents,
    failure: failureOf(events, { compact: true, retryText: 'Retry' }),
    loading: events.isPending,
    EmptyComponent: getEmptyComponent(profileFirstName, isMe),
    hasNextPage: events.hasNextPage,
    isFetchingNextPage: events.isFetchingNextPage,
    fetchNextPage: events.fetchNextPage,
  };

  return (
    <VexoInfiniteList
      data={[]}
      EmptyComponent={isPrivate && <PrivateNotice />}
      {...grid}
      keyExtractor={({ _id }) => _id}
      renderItem={({ item }) => <PreviousEventTile event={item} width={tileWidth} />}
      numColumns={COLUMNS}
      gap={0}
      ListHeaderComponent={HeaderComponent}
      FetchingNextPageComponent={<NextPageSpinner />}
      refresh={onRefresh}
      tabBarAwareFooter={false}
    />
  );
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
