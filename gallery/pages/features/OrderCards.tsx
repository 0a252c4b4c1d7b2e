/*
 * Shows the order card for each sample state, once in its past look and once for each sample
 * flyer. One set of props supplies the cutout colour and the handlers, which report the part that
 * was pressed.
 */
import { OrderCard } from '@/features/order-look/OrderCard';
import { Colors } from '@/ui/foundation/tokens/colors';
import { flyerNames, orderFor, orderStates } from '../../orders';
import { useReport } from '../../report';
import { Specimen } from '../../Specimen';

export function OrderCards() {
  const report = useReport();
  // Shared by all the cards. In the past sample the background class and the top border follow
  // this spread, so they would win if the same props were added here.
  const card = {
    cutoutColor: Colors.black,
    ticketReturnsFeatureFlagEnabled: true,
    onPress: () => report('onPress'),
    onPendingTransferPress: () => report('onPendingTransferPress'),
    onPendingReturnPress: () => report('onPendingReturnPress'),
  };
  return (
    <>
      {Object.entries(orderStates).map(([name, order]) => (
        <Specimen key={name} name={name}>
          <OrderCard order={order} {...card} />
        </Specimen>
      ))}
      <Specimen name="past">
        <OrderCard
          order={orderStates['two types']}
          {...card}
          solidBackgroundColorClassName="bg-primary-foreground"
          topRowBorder
        />
      </Specimen>
      <Specimen name="every sample flyer">
        {flyerNames.map((flyer) => (
          <OrderCard key={flyer} order={orderFor(flyer)} {...card} />
        ))}
      </Specimen>
    </>
  );
}
