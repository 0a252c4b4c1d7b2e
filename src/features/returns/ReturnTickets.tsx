import { useGetSingleOrder } from '@/features/order-data/useGetAccountOrders';
import { RequireAccount } from '@/features/order-look/RequireAccount';
import { isRefusal } from '@/services/api/errors';
import { useReturnTicketsParams } from '@/shell/navigation/params/orders';
import { Fallback } from '@/shell/page/Fallback';
import { failureOf } from '@/ui/foundation/loading/LoadFailure';
import { ReturnTicketsPage } from './page/ReturnTicketsPage';

/** Gives tickets of an order to the waitlist, or takes them back. */
export function ReturnTickets() {
  const { orderId } = useReturnTicketsParams();
  return (
    <RequireAccount>
      <ReturnTicketsScreen orderId={orderId} />
    </RequireAccount>
  );
}

function ReturnTicketsScreen({ orderId }: { orderId: string }) {
  // Others offer and buy these tickets while nobody looks, so each visit asks the server.
  const query = useGetSingleOrder(orderId, { refetchOnMount: 'always' });
  const order = query.data?.[0];
  if (!order && (query.data || isRefusal(query.error))) return <Fallback />;
  return <ReturnTicketsPage order={order} failure={failureOf(query)} />;
}
