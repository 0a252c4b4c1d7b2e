import { useIsFocused } from 'expo-router';
import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useFetchAndSetTabBarProfilePictureUrl } from '@/services/api/data/useFetchAndSetTabBarProfilePictureUrl';
import { useTrackRudderStackEvent } from '@/services/telemetry/useTrackRudderStackEvent';
import { useBackButton } from '@/ui/foundation/overlays/useBackButton';
import { skipClick } from '@/ui/foundation/press/skipClick';
import { ActivityFeedFrame, type FrameProps } from '../chrome/ActivityFeedFrame';
import { ActivityFeedStatus } from '../chrome/states';
import { useHeaderMeasures } from '../chrome/VexoCoolNewLeftAlignedPageHeader';
import { Composer } from '../composer/Composer';
import { type FeedItem, getActivityOrReplyIdFromFeedItem as idOf, isReplyFeedItem } from '../FeedItem';
import type { ItemGestures } from '../list/ActivityItemFooter';
import { ActivityList, type ActivityListRef } from '../list/ActivityList';
import { ActivityThreadContent } from '../list/ActivityThreadContent';
import { useItemSheet } from '../sheets/ActivityFeedBottomSheet';
import { ActivityItemOptionsSheet } from '../sheets/ActivityItemOptionsSheet';
import { ActivityReactionsListBottomSheet } from '../sheets/ActivityReactionsListBottomSheet';
import { EmojiPickerBottomSheet } from '../sheets/EmojiPickerBottomSheet';
import type { ActivityFeedState } from '../state/useActivityFeedState';
import { type FeedViewer, trackedFacts } from './feedViewer';
import { ThreadSlide } from './ThreadSlide';
import { useFeedActions } from './useFeedActions';

export interface OpenFeedProps extends FrameProps {
  state: ActivityFeedState;
  viewer: FeedViewer;
  autoFocus: boolean;
  openAccount: (accountId: string) => void;
  openGroup: (groupId: string) => void;
}

/** Acts a moment later, when what has just been asked for is on the screen. */
const shortly = (action: () => void) => void setTimeout(action, 100);

/** The feed as its guests see it: the posts, a thread, the composer and the sheets. */
export function OpenFeed({ state, viewer, lightMode, autoFocus, onBackPress, openAccount, openGroup }: OpenFeedProps) {
  const { feed, activities, threadItem, isLoading, hasMore, error, isUnauthorized } = state;
  const { eventId, groupId, organizerInfo, canInteract, isOrganizer, currentAccountId } = viewer;
  const threadId = threadItem && idOf(threadItem);
  const actions = useFeedActions(feed, viewer);
  const track = useTrackRudderStackEvent();
  const ownPicture = useFetchAndSetTabBarProfilePictureUrl();
  const isFocused = useIsFocused();

  const input = useRef<TextInput>(null);
  const mainList = useRef<ActivityListRef>(null);
  const threadList = useRef<ActivityListRef>(null);
  const [composerHeight, setComposerHeight] = useState(0);
  const { bottom } = useSafeAreaInsets();
  const contentInset = { top: useHeaderMeasures().height, bottom: (canInteract ? composerHeight : bottom) + 4 };

  const [options, openOptions] = useItemSheet();
  const [picker, openPicker] = useItemSheet();
  const [reactors, openReactors] = useItemSheet();

  const startReply = (item: FeedItem) => {
    feed.openThread(idOf(item), item);
    shortly(() => input.current?.focus());
  };

  const closeThread = () => {
    feed.closeThread();
    input.current?.blur();
  };
  // The latest listener has the phone's Back button: a sheet before the thread, the thread before the screen.
  useBackButton(closeThread, isFocused && !!threadItem);

  const loadReactions = (item: FeedItem) => feed.loadMoreEmojiReactions(idOf(item), isReplyFeedItem(item));

  const showReactors = (item: FeedItem) => {
    openReactors(item);
    void loadReactions(item);
  };

  const gestures: ItemGestures = {
    onViewRepliesPressed(item) {
      feed.openThread(idOf(item));
      const numberOfReplies = item.replies?.length ?? 0;
      void track.trackActivityFeedViewRepliesClicked({ params: { ...trackedFacts(viewer), numberOfReplies } });
    },
    onNewReplyPressed: startReply,
    onNewEmojiReactionPressed(item) {
      openPicker(item);
      const params = { ...trackedFacts(viewer), isReply: isReplyFeedItem(item), triggerSource: 'add_button' } as const;
      void track.trackActivityFeedEmojiPickerOpened(true, { params });
    },
    onEmojiReactionPressed(item, reaction) {
      if (!canInteract) showReactors(item);
      else if (reaction.userHasReacted) actions.handleRemoveEmojiReaction(item, reaction);
      else actions.handleAddEmojiReaction(item, reaction);
    },
    onLoadMoreEmojiReactionsPressed: loadReactions,
    openEmojiReactorsBottomSheet(item) {
      skipClick();
      showReactors(item);
    },
    openCommentOptionsBottomSheet(item) {
      skipClick();
      openOptions(item);
    },
    handleProfilePress: ({ isByOrganizer, author }) =>
      isByOrganizer && groupId ? openGroup(groupId) : openAccount(author.id),
  };

  // The arrival of the new text would cut a scroll short, so the scroll waits for it.
  const showLastReply = () => shortly(() => threadList.current?.scrollToEnd());
  const showNewestPost = () => shortly(() => mainList.current?.scrollToTop());
  const send = (text: string) =>
    threadId
      ? actions.handleReplySubmit(threadId, text, showLastReply)
      : actions.handleCommentSubmit(text, showNewestPost);

  const list = { gestures, lightMode, organizerInfo, canInteract, contentInset };
  const thread = threadItem && (
    <ActivityThreadContent
      {...list}
      ref={threadList}
      activity={threadItem}
      loadMoreReplies={() => feed.loadMoreReplies(idOf(threadItem), true)}
    />
  );

  return (
    <ActivityFeedFrame
      lightMode={lightMode}
      title={thread ? 'Replies' : undefined}
      isLoading={isLoading}
      onBackPress={thread ? closeThread : onBackPress}
    >
      <ThreadSlide thread={thread}>
        <ActivityList
          {...{ ...list, activities, isLoading, hasMore, error }}
          ref={mainList}
          onLoadMore={feed.loadMoreActivities}
          onRefresh={feed.refreshActivities}
          ListHeaderComponent={
            <ActivityFeedStatus
              {...{ error, lightMode }}
              onRetry={isUnauthorized ? undefined : feed.refreshActivities}
            />
          }
        />
      </ThreadSlide>
      {canInteract && (
        <Composer
          {...{ input, eventId, threadId, lightMode, autoFocus }}
          viewerId={currentAccountId}
          avatar={isOrganizer ? organizerInfo?.image : ownPicture}
          onSend={send}
          onHeightSet={setComposerHeight}
        />
      )}
      {options && (
        <ActivityItemOptionsSheet
          {...{ ...options, lightMode, isOrganizer }}
          isOwnComment={options.activity.author.id === currentAccountId}
          showReplyOption={canInteract && !thread}
          onReply={startReply}
          onReport={actions.handleReport}
          onDelete={actions.handleDeleteActivity}
        />
      )}
      {picker && (
        <EmojiPickerBottomSheet
          isOpen={picker.isOpen}
          onClose={picker.onClose}
          lightMode={lightMode}
          onEmojiSelect={(emoji) => actions.handleAddEmojiReaction(picker.activity, emoji)}
        />
      )}
      {reactors && (
        <ActivityReactionsListBottomSheet
          {...{ ...reactors, eventId, lightMode, currentAccountId }}
          onProfilePressed={openAccount}
        />
      )}
    </ActivityFeedFrame>
  );
}
