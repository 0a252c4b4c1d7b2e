import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { ActivityFeedColors } from '@/features/event-look/ActivityFeedColors';
import {
  useFollowAccountFromActivityFeed,
  useUnfollowAccountFromActivityFeed,
} from '@/features/follows/useFollowAccountFromActivityFeed';
import type { QueryChoices } from '@/services/api/queryChoices';
import { type RouterInputs, trpc } from '@/services/api/trpc';
import { openInstagram } from '@/shell/sharing/openLinks';
import { failureOf, LoadFailure } from '@/ui/foundation/loading/LoadFailure';
import { BottomSheetFlatList } from '@/ui/foundation/sheets/BottomSheet';
import {
  type EmojiReactionSummary,
  type FeedItem,
  getActivityOrReplyIdFromFeedItem,
  isReplyFeedItem,
  type ReactorUser,
} from '../FeedItem';
import { ActivityFeedEmojiReactionButton } from '../list/buttons';
import { mapAndSortEmojiReactions } from '../model/reactions';
import { ActivityFeedBottomSheet, type FeedSheetProps } from './ActivityFeedBottomSheet';
import { ReactionUserRow } from './ReactionUserRow';

interface Props extends FeedSheetProps {
  eventId: string;
  activity: FeedItem;
  currentAccountId?: string;
  onProfilePressed: (accountId: string) => void;
}

/** Who reacted to a post or a reply, one emoji at a time. */
export function ActivityReactionsListBottomSheet({
  eventId,
  activity,
  currentAccountId,
  onProfilePressed,
  ...sheet
}: Props) {
  const { isOpen, onClose, lightMode } = sheet;
  const input = { eventId, activityId: getActivityOrReplyIdFromFeedItem(activity), isReply: isReplyFeedItem(activity) };
  const reactors = useGetEmojiReactors(input, { enabled: isOpen });
  const { mutate: followUser } = useFollowAccountFromActivityFeed(input);
  const { mutate: unfollowUser } = useUnfollowAccountFromActivityFeed(input);
  const failure = failureOf(reactors, { compact: true, onLightBackground: lightMode });

  const drawPerson = (userData: ReactorUser) => {
    const { accountId, isFollowing } = userData;
    return (
      <ReactionUserRow
        {...{ userData, currentAccountId, lightMode }}
        onInstagramIconPressed={openInstagram}
        onFollowButtonPressed={() => (isFollowing ? unfollowUser({ accountId }) : followUser({ accountId }))}
        onProfilePressed={() => {
          onClose();
          onProfilePressed(accountId);
        }}
      />
    );
  };

  return (
    <ActivityFeedBottomSheet {...sheet} snapPoints={['50%']} enableContentPanningGesture={false}>
      {failure ? (
        <LoadFailure {...failure} />
      ) : reactors.data ? (
        <Reactors
          emojiReactions={mapAndSortEmojiReactions(reactors.data.reactions)}
          lightMode={lightMode}
          drawPerson={drawPerson}
        />
      ) : (
        <ActivityIndicator className="flex-1" color={ActivityFeedColors.getTextColorRaw(lightMode)} />
      )}
    </ActivityFeedBottomSheet>
  );
}

/** Who reacted to a post or a reply. An answer is never fresh: who has just reacted expects to be among them. */
const useGetEmojiReactors = (input: RouterInputs['stream']['getEmojiReactors'], options?: QueryChoices) =>
  useQuery(trpc.stream.getEmojiReactors.queryOptions(input, { staleTime: 0, ...options }));

interface ReactorsProps {
  emojiReactions: EmojiReactionSummary[];
  lightMode: boolean;
  drawPerson: (person: ReactorUser) => React.ReactElement;
}

/** The list is made anew with each opening of the sheet, and so starts on the first emoji. */
function Reactors({ emojiReactions, lightMode, drawPerson }: ReactorsProps) {
  const [selectedSlug, setSelectedSlug] = useState<string>();
  const shown = selectedSlug ? emojiReactions.find(({ slug }) => slug === selectedSlug) : emojiReactions[0];
  return (
    <View className="flex-1">
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.tabs}
        contentContainerStyle={styles.tabRow}
      >
        {emojiReactions.map((reaction) => (
          <ActivityFeedEmojiReactionButton
            key={reaction.slug}
            emojiData={reaction}
            isActive={reaction === shown}
            lightMode={lightMode}
            onPress={() => setSelectedSlug(reaction.slug === selectedSlug ? undefined : reaction.slug)}
          />
        ))}
      </ScrollView>
      <BottomSheetFlatList<ReactorUser>
        data={shown?.usersData ?? []}
        keyExtractor={({ accountId }) => accountId}
        renderItem={({ item }) => drawPerson(item)}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.people}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  tabs: { height: 56, flexGrow: 0, flexShrink: 0 },
  tabRow: { alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  people: { gap: 12, paddingHorizontal: 16, paddingTop: 4, paddingBottom: 40 },
});
