import { useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { FeatureFlag } from '@/domain/featureFlags';
import { CARD_RADIUS } from '@/features/org-look/CardWithImage';
import { GROUP_EVENT_CARD_HEIGHT } from '@/features/org-look/GroupEventCard';
import { ListSearch } from '@/features/org-look/ListSearch';
import { listStyles } from '@/features/org-look/listStyles';
import { TabbedPage } from '@/features/org-look/TabbedPage';
import { FullPageNoPermissionComponent, isForbidden } from '@/features/permissions/PageFailure';
import { useFeatureGate } from '@/services/flags/useFeatureGate';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { useGroupSearchParams } from '@/shell/navigation/params/organizer';
import { useDebounce } from '@/shell/typing/useDebounce';
import { NextPageSpinner } from '@/ui/controls/page-lists/NextPageSpinner';
import { VexoInfiniteList } from '@/ui/controls/page-lists/VexoInfiniteList';
import { ListEmptyPlaceholder } from '@/ui/foundation/lists/ListEmptyPlaceholder';
import { failureOf } from '@/ui/foundation/loading/LoadFailure';
import { LegacySkeleton } from '@/ui/foundation/media/skeletons';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { MultiSessionEventGroup } from './events/MultiSessionEventGroup';
import { OrgEventCard } from './events/OrgEventCard';
import { type EventStatusTab, type Item, keyOf, useEventItems } from './events/useEventItems';

const tabs = [
  {
    key: 'active',
    header: 'Upcoming',
    TabComponent: () => <EventsList eventStatus="active" nothing="You have no upcoming events" />,
  },
  {
    key: 'past',
    header: 'Past',
    TabComponent: () => <EventsList eventStatus="past" nothing="You have no past events" />,
  },
];

/** All events of an organization. */
export const EventsPage = () => <TabbedPage tabs={tabs} />;

interface Props {
  eventStatus: EventStatusTab;
  /** The title of the empty list. */
  nothing: string;
}

function EventsList({ eventStatus, nothing }: Props) {
  const { groupId } = useGroupSearchParams();
  const { push } = useSafeRouter();

  const { control, reset } = useForm({ defaultValues: { search: '' } });
  const text = useWatch({ control, name: 'search' });
  const [search, setSearch] = useState('');
  if (text.length === 1 && search !== text) setSearch(text);
  useDebounce(300, () => setSearch(text), [text]);

  const { query, items } = useEventItems({ groupId, status: eventStatus, search });

  // Each card's figures cost a call, so only those ask that were on the screen.
  const { value: showsFigures } = useFeatureGate({ featureFlagKey: FeatureFlag.EVENT_ANALYTICS_SNAPSHOT });
  const [seen, setSeen] = useState<ReadonlySet<string>>(new Set());
  const noteSeen = ({ viewableItems }: { viewableItems: { item: Item }[] }) =>
    setSeen((known) => {
      const added = viewableItems.map(({ item }) => keyOf(item)).filter((key) => !known.has(key));
      return added.length ? new Set([...known, ...added]) : known;
    });

  if (isForbidden(query.error)) return <FullPageNoPermissionComponent />;
  return (
    <VexoInfiniteList
      data={items}
      keyExtractor={keyOf}
      getItemType={(item) => (item.isMultiSessionGroup ? 'series' : 'event')}
      renderItem={({ item }) =>
        item.isMultiSessionGroup ? (
          <MultiSessionEventGroup multiSessionEventGroup={item} groupId={groupId} />
        ) : (
          <OrgEventCard
            event={item}
            status={eventStatus === 'past' ? 'ended' : 'upcoming'}
            renderMetrics={showsFigures && seen.has(item._id)}
          />
        )
      }
      onViewableItemsChanged={noteSeen}
      gap={Spacing.L}
      loading={query.isPending}
      SkeletonComponent={<LegacySkeleton height={GROUP_EVENT_CARD_HEIGHT} borderRadius={CARD_RADIUS} />}
      numSkeleton={2}
      failure={failureOf(query)}
      refresh={query.refetch}
      hasNextPage={query.hasNextPage}
      isFetchingNextPage={query.isFetchingNextPage}
      fetchNextPage={query.fetchNextPage}
      FetchingNextPageComponent={<NextPageSpinner />}
      onEndReachedThreshold={0.5}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={listStyles.content}
      ListHeaderComponent={
        <ListSearch control={control} placeholder="Search by name, description, or venue" onClear={reset} />
      }
      EmptyComponent={
        <ListEmptyPlaceholder
          title={text || search ? 'No events matched that search' : nothing}
          subtitle="Create an event to get started"
          ctaText="Create event"
          ctaHandler={() => push({ pathname: '/create/intro', params: { groupId } })}
          style={listStyles.empty}
        />
      }
    />
  );
}
