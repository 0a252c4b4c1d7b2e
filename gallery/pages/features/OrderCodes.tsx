/*
 * Shows the ticket code card in its different conditions, the bare code, and the order actions in
 * three arrangements. The sample orders are built once, outside the component, while the action
 * rows are built in render because their handlers need report.
 */
import { CircleCheck, Info, MapPin } from 'lucide-react-native';
import { VexoQRCode } from '@/features/order-look/VexoQRCode';
import type { ActionSheetItem } from '@/features/orders/actions/Action';
import { ActionSheet } from '@/features/orders/actions/ActionSheet';
import { OrderQRCodeCard } from '@/features/orders/sheet/OrderQRCodeCard';
import { Colors } from '@/ui/foundation/tokens/colors';
import { orderFor, ticket } from '../../orders';
import { useReport } from '../../report';
import { Specimen } from '../../Specimen';

/**
 * Used for the order's code and for the bare one, so both encode the same text and can be
 * compared.
 */
const ADDRESS = 'https://vexo.example/tickets/0123456789abcdef01234567';

const order = orderFor('neon-harbour', { showQRCode: true, qrPayload: ADDRESS });
/**
 * This order and the unpaid one are copied with showQRCode set to false where they are drawn, so
 * the card has to show the reason in place of a code. The shared objects stay unchanged.
 */
const sent = orderFor('neon-harbour', { tickets: [ticket('General', { sentToTransferDocId: 'a transfer' })] });
const unpaid = orderFor('neon-harbour', { paymentPlans: [{ date: 'Mar 4', status: 'upcoming', price: 200 }] });

export function OrderCodes() {
  const report = useReport();
  // The key doubles as the row's data and as the word reported on a press, so keys must differ
  // within a list. Extra fields are spread last and can replace the defaults, as loading and
  // textColor do below.
  const row = (key: string, Glyph: typeof Info, more?: Partial<ActionSheetItem>): ActionSheetItem => ({
    key,
    data: key,
    icon: <Glyph size={22} color={Colors.white} />,
    isVisible: true,
    onPress: () => report(key),
    ...more,
  });
  // The same array feeds the first two arrangements. The side-by-side one takes slice(0, 2), which
  // leaves out "Get Directions".
  const actions = [
    row('View Event', Info),
    row('Add to Calendar', CircleCheck, { loading: true, loadingText: 'Adding...' }),
    row('Get Directions', MapPin, { textColor: Colors.grey }),
  ];
  return (
    <>
      <Specimen name="at the door">
        <OrderQRCodeCard order={order} height={358} />
      </Specimen>
      <Specimen name="on a small phone">
        <OrderQRCodeCard order={order} height={288} />
      </Specimen>
      <Specimen name="sent to somebody else">
        <OrderQRCodeCard order={{ ...sent, showQRCode: false }} height={200} />
      </Specimen>
      <Specimen name="not paid yet">
        <OrderQRCodeCard order={{ ...unpaid, showQRCode: false }} height={200} />
      </Specimen>
      <Specimen name="a code by itself">
        <VexoQRCode data={ADDRESS} />
      </Specimen>
      <Specimen name="actions as a panel, one by one, side by side">
        <ActionSheet.Connected actions={actions} />
        <ActionSheet actions={actions} />
        <ActionSheet.Minimal actions={actions.slice(0, 2)} />
      </Specimen>
    </>
  );
}
