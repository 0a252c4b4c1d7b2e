import { useBottomSheetScrollableCreator } from '@gorhom/bottom-sheet';
import { useInfiniteQuery } from '@tanstack/react-query';
import { CircleUserRound } from 'lucide-react-native';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { getNextPageParam } from '@/services/api/getNextPageParam';
import { happened } from '@/services/api/happened';
import { trpc } from '@/services/api/trpc';
import { VexoInfiniteList } from '@/ui/controls/page-lists/VexoInfiniteList';
import { useDimensions } from '@/ui/foundation/layout/useDimensions';
import { ListEmptyPlaceholder } from '@/ui/foundation/lists/ListEmptyPlaceholder';
import { failureOf } from '@/ui/foundation/loading/LoadFailure';
import { LegacyBottomSheet } from '@/ui/foundation/sheets/LegacyBottomSheet';
import { Sizing } from '@/ui/foundation/tokens/measures';
import { Guest } from './Guest';
import { GuestlistHeader, SheetBackground, SheetHandle } from './SheetFrame';

const COLUMNS = 3;

export interface GuestlistProps {
  /** Absent for people who aren't signed in. */
  viewerId?: string;
  isOpen: boolean;
  onClose: () => void;
  /** False while another screen lies over the event's page. */
  isOnEventPage: boolean;
}

/** `onClosed` tells that the sheet has left the screen, whoever closed it. */
export function GuestlistSheet({
  viewerId,
  isOpen,
  onClose,
  isOnEventPage,
  onClosed,
}: GuestlistProps & { onClosed: () => void }) {
  const { eventId, palette } = useEventPageContext();
  const { backgroundLight, textPrimary } = palette;
  const { width } = useDimensions();
  const renderScrollComponent = useBottomSheetScrollableCreator();
  const { guests, failure, isLoading, hasNextPage, isFetchingNextPage, fetchNextPage } = useGuestlist({
    eventId,
    viewerId,
    isOpen,
  });

  const loader = (
    <View style={styles.loader}>
      <ActivityIndicator size="large" color={textPrimary} aria-label="Loading" />
    </View>
  );

  return (
    <LegacyBottomSheet
      isOpen={isOpen}
      onClose={() => {
        onClosed();
        if (!isOpen) return;
        onClose();
        void happened('guestlistClosed', { eventId });
      }}
      snapPoints={['70%', '90%']}
      enablePanDownToClose
      dismissOnTapOutside
      handleComponent={() => <SheetHandle color={backgroundLight} />}
      backgroundComponent={({ style }) => <SheetBackground color={backgroundLight} style={style} />}
    >
      <VexoInfiniteList
        inPageUsingCustomHeader
        renderScrollComponent={renderScrollComponent}
        tabBarAwareFooter={false}
        numColumns={COLUMNS}
        gap={0}
        data={guests}
        keyExtractor={({ accountProfile }) => accountProfile.accountId}
        renderItem={({ item }) => (
          <Guest
            guest={item}
            diameter={width / COLUMNS - Sizing.L}
            isMe={item.accountProfile.accountId === viewerId}
            canOpenProfile={isOnEventPage}
          />
        )}
        onEndReachedThreshold={0.5}
        {...{ hasNextPage, isFetchingNextPage, fetchNextPage }}
        FetchingNextPageComponent={loader}
        onLightBackground={palette.lightMode}
        failure={failure && { ...failure, onLightBackground: palette.lightMode }}
        loading={isLoading}
        SkeletonComponent={loader}
        numSkeleton={1}
        EmptyComponent={
          <ListEmptyPlaceholder
            visual={<CircleUserRound size={50} strokeWidth={1} color={textPrimary} />}
            title="No guests to show"
            titleVariants={['large', 'center', ...(palette.lightMode ? (['black'] as const) : [])]}
            ctaText="Close"
            ctaHandler={onClose}
          />
        }
        ListHeaderComponent={<GuestlistHeader color={textPrimary} onClose={onClose} />}
        ListFooterComponent={!isFetchingNextPage && <View style={styles.end} />}
      />
    </LegacyBottomSheet>
  );
}

const GUESTS_PER_PAGE = 24;

/** The whole guest list of an event, page by page. */
function useGuestlist({ isOpen, ...viewing }: { eventId: string; viewerId?: string; isOpen: boolean }) {
  const query = useInfiniteQuery(
    trpc.events.fetchEventGuestlist.infiniteQueryOptions(
      { ...viewing, limit: GUESTS_PER_PAGE },
      { enabled: isOpen, getNextPageParam },
    ),
  );
  return { ...query, failure: failureOf(query), guests: query.data?.pages.flatMap(({ guestlist }) => guestlist) };
}

const styles = StyleSheet.create({
  loader: { height: 300, marginTop: 40, alignItems: 'center', justifyContent: 'center' },
  end: { height: 100 },
});
