import { useInfiniteQuery } from '@tanstack/react-query';
import { ShoppingBag } from 'lucide-react-native';
import { useForm, useWatch } from 'react-hook-form';
import { ListSearch } from '@/features/org-look/ListSearch';
import { listStyles } from '@/features/org-look/listStyles';
import { FullPageNoPermissionComponent, isForbidden } from '@/features/permissions/PageFailure';
import { getNextPageParam } from '@/services/api/getNextPageParam';
import { trpc } from '@/services/api/trpc';
import { defaultOrderUrlBuilder, type OrderUrlBuilder } from '@/shell/navigation/go/organizer';
import { useEventGroupSearchParams } from '@/shell/navigation/params/organizer';
import { useFreshOnReturn } from '@/shell/page/useFreshOnReturn';
import { useDebouncedValue } from '@/shell/typing/useDebouncedValue';
import { NextPageSpinner } from '@/ui/controls/page-lists/NextPageSpinner';
import { VexoInfiniteList } from '@/ui/controls/page-lists/VexoInfiniteList';
import { ListEmptyPlaceholder } from '@/ui/foundation/lists/ListEmptyPlaceholder';
import { failureOf } from '@/ui/foundation/loading/LoadFailure';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { useFetchEventTicketProgress } from '../useFetchEventTicketProgress';
import { OrderRow } from './OrderRow';

/** An event's orders, the newest first. The server does the searching. */
export function OrgOrdersList({ buildOrderUrl }: { buildOrderUrl?: OrderUrlBuilder }) {
  const { groupId, eventId } = useEventGroupSearchParams();
  const urlOf = buildOrderUrl ?? defaultOrderUrlBuilder(groupId, eventId);
  const { control, reset } = useForm({ defaultValues: { search: '' } });
  const text = useWatch({ control, name: 'search' });
  const search = useDebouncedValue(text, 500);

  const progress = useFetchEventTicketProgress({ eventId });
  const query = useInfiniteQuery(
    trpc.events.fetchEventOrders.infiniteQueryOptions(
      { eventId, search, limit: 50 },
      // Who was not found a minute ago may have bought a ticket at the door since.
      { getNextPageParam, staleTime: 0 },
    ),
  );
  useFreshOnReturn(query);
  const refresh = async () => [await query.refetch(), await progress.refetch()];

  if (isForbidden(query.error)) return <FullPageNoPermissionComponent />;
  return (
    <VexoInfiniteList
      data={query.data?.pages.flatMap(({ orders }) => orders)}
      keyExtractor={({ orderId }) => orderId}
      renderItem={({ item }) => <OrderRow order={item} href={urlOf(item.orderId)} />}
      gap={Spacing.S}
      loading={query.isPending}
      failure={failureOf(query)}
      refresh={refresh}
      hasNextPage={query.hasNextPage}
      isFetchingNextPage={query.isFetchingNextPage}
      fetchNextPage={query.fetchNextPage}
      FetchingNextPageComponent={<NextPageSpinner />}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={listStyles.content}
      ListHeaderComponent={
        <ListSearch control={control} placeholder="Search by Name, Email, Order #" onClear={reset} />
      }
      EmptyComponent={
        <ListEmptyPlaceholder
          title="No orders"
          subtitle={
            text || search ? 'There are no orders that match your input.' : 'There are no orders for this event yet.'
          }
          visual={<ShoppingBag size={50} strokeWidth={1.25} color={Colors.white} />}
          style={listStyles.empty}
        />
      }
    />
  );
}
