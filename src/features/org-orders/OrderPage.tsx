import { StyleSheet, View } from 'react-native';
import { formatDate } from '@/domain/dates/format';
import { dateFromObjectId } from '@/domain/ids';
import { listStyles } from '@/features/org-look/listStyles';
import { useEventOrComplain } from '@/features/org-look/useEventOrComplain';
import { FullPageRequirePermissions } from '@/features/permissions/FullPageRequirePermissions';
import { isForbidden, NoPermissionPage } from '@/features/permissions/PageFailure';
import { GATE_FRESHNESS, useCheckPermissions } from '@/features/permissions/useCheckPermissions';
import { useNow } from '@/platform/device/useNow';
import { useNavigateToOrgOrder } from '@/shell/navigation/go/organizer';
import { useEventGroupSearchParams, useOrderSearchParams } from '@/shell/navigation/params/organizer';
import { Page } from '@/shell/page/Page';
import { PageList } from '@/ui/controls/page-lists/PageList';
import { failureOf } from '@/ui/foundation/loading/LoadFailure';
import { LegacySkeleton } from '@/ui/foundation/media/skeletons';
import { ChangeGuard } from '@/ui/foundation/press/DoubleTapGuard';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { normalize, Spacing } from '@/ui/foundation/tokens/measures';
import { AccountCard, NoAssociatedAccountCard } from './AccountCard';
import { getScanningState } from './getScanningState';
import { useCheckInsByHand } from './order/useCheckInsByHand';
import { usePolledOrder } from './order/usePolledOrder';
import { SelectableItem } from './SelectableItem';
import { OrderTransferredCallout, TicketsSentCallout } from './TransferCallouts';
import type { OrderAndAccountData, StaffOrder } from './useGetOrderAndAccountData';

const pressEvent = { eventName: 'Mobile-  Attendee Order Check-in-  Event Orders' };

/** One order for the event's staff, who can check its tickets in and out by hand. */
export function OrderPage() {
  const { orderId } = useOrderSearchParams();
  return (
    <FullPageRequirePermissions usePathParams requiredPermissions={['view_attendee']} ticketScannerOverride>
      {() => <Order key={orderId} orderId={orderId} />}
    </FullPageRequirePermissions>
  );
}

function Order({ orderId }: { orderId: string }) {
  const now = useNow();
  const { groupId, eventId } = useEventGroupSearchParams();
  const { pushToOrgOrder } = useNavigateToOrgOrder();
  const eventTimezone = useEventOrComplain(eventId).data?.timezone ?? '';
  const { query, isServersWord } = usePolledOrder({ orderId, eventId });
  const order = query.data?.order;
  const { isTicked, toggle } = useCheckInsByHand({ order, isServersWord });
  const checkIn = useCheckPermissions(['scan_ticket'], groupId, eventId, GATE_FRESHNESS);
  const mayCheckIn = checkIn.hasPermission || !checkIn.isKnown;
  const failure = failureOf(query);

  if (isForbidden(query.error)) return <NoPermissionPage />;
  return (
    <Page headerTitle={`Order #${order?.number ?? ''}${order?.isTapToPayOrder ? ' (In-Person)' : ''}`}>
      <PageList
        data={order?.items}
        keyExtractor={({ _id }) => _id}
        renderItem={({ item }) => (
          <View>
            <SelectableItem.OverridingDisableStates
              item={{ ...item, scanningState: getScanningState(item, [], now), eventTimezone }}
              isSelected={isTicked(item)}
              toggleTicket={mayCheckIn ? toggle : undefined}
              mixpanelParams={pressEvent}
            />
            {/* Another door may scan the ticket just before the finger comes down. */}
            <ChangeGuard key={item._id} meaning={item.scanned} />
          </View>
        )}
        gap={Spacing.S}
        failure={failure}
        refresh={query.refetch}
        contentContainerStyle={listStyles.content}
        ListHeaderComponent={failure ? null : <Buyer record={query.data} />}
        ListFooterComponent={order && <History order={order} onOpen={(id) => pushToOrgOrder(groupId, eventId, id)} />}
      />
    </Page>
  );
}

const Buyer = ({ record }: { record?: OrderAndAccountData }) => (
  <View style={styles.buyer}>
    {!record && <LegacySkeleton height={normalize(88)} borderRadius={12} />}
    {record && (record.account ? <AccountCard account={record.account} disablePress /> : <NoAssociatedAccountCard />)}
  </View>
);

const History = ({ order, onOpen }: { order: StaffOrder; onOpen: (orderId: string) => void }) => (
  <View style={styles.history}>
    {!!order.fromTransferDocId && <OrderTransferredCallout fromTransferId={order.fromTransferDocId} onPress={onOpen} />}
    <TicketsSentCallout transferredTickets={order.transferredTickets} onPress={onOpen} />
    <Paragraph variants={['xs', 'grey', 'center', 'margin']}>
      Order created on {formatDate(dateFromObjectId(order._id), 'MMM Do YYYY [at] hh:mmA')}
    </Paragraph>
  </View>
);

const styles = StyleSheet.create({
  buyer: { paddingTop: Spacing.S, paddingBottom: Spacing.L },
  history: { gap: Spacing.S, paddingTop: Spacing.L },
});
