import { StyleSheet, View } from 'react-native';
import { copyWithToast } from '@/shell/sharing/share';
import { IconButton } from '@/ui/controls/small-buttons/IconButton';
import { SwipeToDelete } from '@/ui/controls/swipe/SwipeToDelete';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { Header } from '@/ui/foundation/text/Header';
import { GlobalColors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, normalize, Spacing } from '@/ui/foundation/tokens/measures';
import type { EventPin } from './eventPins';

export const TICKET_SCANNER_ITEM_HEIGHT = normalize(50);

interface Props {
  eventPin: EventPin;
  /** Absent for who may only see the PINs. */
  deleteHandler?: (eventPin: EventPin) => void;
  shareHandler: (pin: string) => void;
}

export function TicketScannerItem({ eventPin, deleteHandler, shareHandler }: Props) {
  const { showToast } = useToast();
  const { _id, pin } = eventPin;
  const row = (
    <View style={styles.row}>
      <Header variants={['h5']} numberOfLines={1} style={styles.pin}>
        {pin}
      </Header>
      <View style={styles.buttons}>
        <IconButton variant="link" aria-label={`Copy ${pin}`} onPress={() => copyWithToast(pin, showToast)} />
        <IconButton
          variant="share"
          aria-label={`Share ${pin}`}
          mixpanelParams={{ eventName: 'Mobile-  Share Button Click-  Ticket Scanner Pins' }}
          onPress={() => shareHandler(pin)}
        />
      </View>
    </View>
  );
  return (
    <View style={styles.corners}>
      {deleteHandler ? (
        // The list reuses its rows, and an open one must not stay open for another PIN.
        <SwipeToDelete key={_id} deleteHandler={() => deleteHandler(eventPin)}>
          {row}
        </SwipeToDelete>
      ) : (
        row
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  corners: { overflow: 'hidden', borderRadius: BorderRadius.M },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: TICKET_SCANNER_ITEM_HEIGHT,
    paddingHorizontal: Spacing.XL,
    backgroundColor: GlobalColors.item,
  },
  pin: { maxWidth: '60%', letterSpacing: 1 },
  buttons: { flexDirection: 'row', gap: 24 },
});
