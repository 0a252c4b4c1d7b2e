import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EventPagePalette } from '@/features/event-look/getEventPagePalette';
import { alert } from '@/platform/dialogs/alert';
import { getCurrencySymbol } from '@/shell/text/money';
import { useSafeGoBack } from '@/ui/controls/header/useSafeGoBack';
import { LoadFailure } from '@/ui/foundation/loading/LoadFailure';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Sizing } from '@/ui/foundation/tokens/measures';
import { TapToPayCheckoutFlow } from '../flow/TapToPayCheckoutFlow';
import { TapToPayLocationPermissionBottomSheet, useSellAtTheDoorLocation } from '../reader/locationPermission';
import { TapToPayReaderUpdatingIndicator } from '../reader/TapToPayReaderUpdatingIndicator';
import { useConnectedReader } from '../reader/useConnectedReader';
import { VexoStripeTerminalProvider } from '../reader/VexoStripeTerminalProvider';
import { SwitchedOff, TapToPayLoadingIndicator, WithClose } from './notices';
import { type SaleData, useSaleData } from './useSaleData';

type Props = { groupId: string; eventId: string; palette: EventPagePalette };

export function TapToPayCheckout({ groupId, eventId, palette }: Props) {
  const sale = useSaleData({ groupId, eventId });
  return (
    <VexoStripeTerminalProvider groupId={groupId} eventId={eventId}>
      {(terminal) => (
        <TapToPayCheckoutTerminalAndLoadingLayer eventId={eventId} palette={palette} sale={sale} terminal={terminal} />
      )}
    </VexoStripeTerminalProvider>
  );
}

type LayerProps = Omit<Props, 'groupId'> & { sale: SaleData; terminal: { isLoading: boolean; error?: string } };

function TapToPayCheckoutTerminalAndLoadingLayer({ eventId, palette, sale, terminal }: LayerProps) {
  const { groupData, eventData, eventTickets, failure } = sale;
  const isLoading = terminal.isLoading || sale.isLoading;
  // Who was let in stays, or a buyer who is paying would be asked for the money again. The server refuses the next sale.
  const [isOpen, setOpen] = useState(false);
  if (!isOpen && !isLoading && !sale.switchedOffMessage) setOpen(true);
  const switchedOffMessage = isOpen ? undefined : sale.switchedOffMessage;
  const { safeGoBack } = useSafeGoBack();
  const location = useSellAtTheDoorLocation();
  const merchantName = eventData?.displayGroupName ?? groupData?.name ?? '';
  const reader = useConnectedReader({
    merchantName,
    merchantStripeAccountId: groupData?.connectId,
    locationId: sale.locationId,
    hasLocationPermission: location.hasPermission,
    isLoadingData: terminal.isLoading || sale.isLoadingData || !!switchedOffMessage,
    canAcceptAppleToS: false,
    startError: sale.locationError ?? terminal.error,
    onNoLocalReader: useNoReaderAlert(safeGoBack),
  });

  if (failure) {
    return (
      <WithClose onClose={safeGoBack}>
        <LoadFailure {...failure} />
      </WithClose>
    );
  }
  if (isLoading || !groupData || !eventData || !eventTickets) {
    return (
      <WithClose onClose={safeGoBack}>
        <TapToPayLoadingIndicator
          loadingText="Loading Event data..."
          backgroundStyle={{ backgroundColor: palette.backgroundLighter }}
        />
      </WithClose>
    );
  }
  if (switchedOffMessage) {
    return (
      <WithClose onClose={safeGoBack}>
        <SwitchedOff message={switchedOffMessage} />
      </WithClose>
    );
  }

  const { readerUpdate } = reader;
  return (
    <>
      {/* The sale waits beneath an update: it may be one that is being paid. */}
      <View aria-hidden={!!readerUpdate} style={styles.sale}>
        <TapToPayCheckoutFlow
          eventId={eventId}
          eventEndTime={eventData.endUtc}
          currencySymbol={getCurrencySymbol(groupData.currency)}
          showFeesInPrice={false}
          groupDisplayName={merchantName}
          palette={palette}
          eventTickets={eventTickets}
          refetchEventTickets={sale.refetchEventTickets}
          onCheckoutAborted={safeGoBack}
          readerState={reader.readerState}
          readerProblem={reader.readerProblem}
          tryReaderReconnect={reader.startConnecting}
        />
      </View>
      {readerUpdate && (
        <View style={styles.cover}>
          <WithClose onClose={safeGoBack}>
            <TapToPayReaderUpdatingIndicator
              readerUpdate={readerUpdate}
              progressContainerStyle={{ backgroundColor: palette.contrastingGrey, borderRadius: Sizing.M }}
              onReaderUpdateComplete={reader.clearReaderUpdate}
            />
          </WithClose>
        </View>
      )}
      <TapToPayLocationPermissionBottomSheet
        location={location}
        backgroundColor={palette.backgroundLighter}
        onDismiss={safeGoBack}
      />
    </>
  );
}

/** Tells once a visit that the phone has no reader: each "OK" leaves a page. */
function useNoReaderAlert(leave: () => void) {
  const wasShown = useRef(false);
  return () => {
    if (wasShown.current) return;
    wasShown.current = true;
    alert('No NFC Reader Found', 'Your device does not have a compatible NFC reader. Please use another device.', [
      { text: 'OK', onPress: leave },
    ]);
  };
}

const styles = StyleSheet.create({
  sale: { flex: 1, zIndex: 0 },
  cover: { ...StyleSheet.absoluteFill, backgroundColor: Colors.black },
});
