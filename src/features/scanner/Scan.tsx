/*
 * Puts the door's page together around one scanner state. Codes from the camera or the test field
 * and tags from the NFC reader feed that state, which in turn decides whether the camera runs and
 * which panel lies over it: a membership check, the notice about the refused camera, or the order
 * with its tickets. The options sheet starts the reading of a tag or a sale at the door. Orders
 * open on top of the scanner, so it stays mounted and keeps its state.
 */
import { Search } from 'lucide-react-native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FeatureFlag } from '@/domain/featureFlags';
import { RequirePermissions } from '@/features/permissions/RequirePermissions';
import { type DoorSalesAccess, useDoorSalesAccess } from '@/features/tap-to-pay/useDoorSalesAccess';
import { alert } from '@/platform/dialogs/alert';
import { useFeatureGate } from '@/services/flags/useFeatureGate';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import {
  useNavigateToOrgOrder,
  useNavigateToScannerOrders,
  useNavigateToTapToPayCheckout,
} from '@/shell/navigation/go/organizer';
import { useEventGroupSearchParams } from '@/shell/navigation/params/organizer';
import { Page } from '@/shell/page/Page';
import { haptic } from '@/ui/foundation/press/haptics';
import { PressableScaled } from '@/ui/foundation/press/PressableScaled';
import { Colors } from '@/ui/foundation/tokens/colors';
import { CameraRefused, useCameraPermissions } from './camera/cameraPermission';
import { ScannerCamera } from './camera/ScannerCamera';
import { TestCodeField } from './camera/TestCodeField';
import { NFCMembershipScannerBody } from './nfc/NFCMembershipScannerBody';
import { useNFC } from './nfc/useNFC';
import { ScannerBody } from './panel/ScannerBody';
import { CameraOverlay } from './scan/CameraOverlay';
import { DoorOptionsSheet } from './scan/DoorOptionsSheet';
import { useScanner } from './scan/useScanner';

/** The door of one event: reads codes and tags, and lets their guests in. */
export function Scan() {
  const { groupId, eventId } = useEventGroupSearchParams();
  const { openOrders, openOrder } = useNavigateToScannerOrders({ groupId, eventId });
  const { navigateToOrgOrder } = useNavigateToOrgOrder();
  const doorSalesAccess = useDoorSalesAccess({ groupId, eventId });
  // The same access object also gives the camera overlay its group, so both work from one answer.
  const sellTickets = useSellTickets({ groupId, eventId }, doorSalesAccess);
  // Check-In appears in the sheet only if this gate is on and the device supports NFC; if either
  // is missing, the sheet gets no handler for it.
  const { value: mayReadTags } = useFeatureGate({ featureFlagKey: FeatureFlag.NFC_MEMBERSHIP_SCAN });
  // A refused camera takes over the panel only while the scanner can scan. An order that is
  // already open, for instance one that came from a tag, stays visible.
  const { hasPermission, isRefused } = useCameraPermissions();
  const [isSheetOpen, setSheetOpen] = useState(false);

  const scanner = useScanner(eventId);
  const { membership, scanning, errorMsg, resumeScanningHandler } = scanner;
  // The handlers for orders and memberships are withheld while the scanner can't scan, so a tag
  // that arrives late doesn't replace the order on the screen. The handler for unreadable tags is
  // passed in both cases, so what it does then is decided in the scanner.
  const nfc = useNFC({
    onDetectOrderId: scanner.canScan ? scanner.onDetectOrderId : undefined,
    onDetectMembershipTag: scanner.canScan ? scanner.onDetectMembershipTag : undefined,
    onInvalidTag: scanner.onInvalidTag,
    onTagScanned() {
      setSheetOpen(false);
      // The callback refers to the very constant that is being initialised here. That works
      // because it runs on a later tag; if it were called during useNFC itself, reading nfc would
      // throw.
      nfc.setMessageInIOSModal('A tag was scanned!');
    },
    onNFCNotSupported: () => console.warn('NFC not supported on this device'),
  });

  const openSheet = () => {
    haptic('medium');
    setSheetOpen(true);
  };

  // What both panels need. They share one error and one way to resume, so either can hand the page
  // back to scanning.
  const body = { eventId, scanning, errorMsg, resumeScanningHandler };

  return (
    <Page
      headerTitle={membership ? 'Scan NFC Membership' : 'Scan Tickets'}
      rightIcon={<SearchButton groupId={groupId} eventId={eventId} onPress={openOrders} />}
      headerTransparent
      useSafeArea={false}
    >
      <ScannerCamera
        isActive={scanner.isCameraActive}
        hasPermission={hasPermission}
        onCodeScanned={scanner.onCodeScanned}
      >
        <CameraOverlay
          eventId={eventId}
          group={doorSalesAccess.group}
          isCameraActive={scanner.isCameraActive}
          onOpenOptions={openSheet}
        />
        {scanner.isCameraActive && <TestCodeField onCodeScanned={scanner.onCodeScanned} />}
      </ScannerCamera>
      <View style={styles.body}>
        {membership ? (
          <NFCMembershipScannerBody {...body} nfcTagPayload={membership.payload} nfcTagSerial={membership.serial} />
        ) : isRefused && scanner.canScan ? (
          <CameraRefused />
        ) : (
          <ScannerBody
            {...body}
            orderId={scanner.orderId}
            isSubmitting={scanner.isSubmitting}
            unansweredTicketIds={scanner.unansweredTicketIds}
            recentlyScannedTicketIds={scanner.recentlyScannedTicketIds}
            ticketSubmitHandler={scanner.ticketSubmitHandler}
            onGetOrderError={({ message }) => scanner.showError(message || 'Invalid ticket')}
            onOpenOrder={openOrder}
            onOpenTransferredOrder={(orderId) => navigateToOrgOrder(groupId, eventId, orderId)}
          />
        )}
      </View>
      <DoorOptionsSheet
        isOpen={isSheetOpen}
        onClose={() => setSheetOpen(false)}
        onCheckIn={nfc.supportsNfc && mayReadTags ? nfc.scanForNFCTag : undefined}
        onSellTickets={() => {
          // Leads to the checkout or to an alert that says why not; the sheet closes in both
          // cases.
          sellTickets();
          setSheetOpen(false);
        }}
      />
    </Page>
  );
}

type Ids = { groupId: string; eventId: string };

/**
 * Returns the handler for a press on selling tickets. It goes by the access of the latest render,
 * so an answer that arrives while the sheet is open counts at the next press.
 */
function useSellTickets(ids: Ids, { eventState, isKnown }: DoorSalesAccess) {
  const { trackEvent } = useMixpanel();
  const openCheckout = useNavigateToTapToPayCheckout(ids);

  return () => {
    // Refuses only on knowledge. With isKnown false, as when the group couldn't be loaded, the
    // press goes on to the checkout, so a failed request doesn't stop sales at the door.
    if (isKnown && !eventState.sellAtTheDoorAvailable) {
      // The general sentence stands in where the validation gives no message of its own.
      const reason = eventState.validationData.failureMessage ?? 'In-Person Payments are disabled for this event';
      return alert('In-Person Payments Unavailable', reason);
    }
    // Counts just the presses that go on to the checkout, since a refusal has returned above. It
    // isn't awaited, so the checkout doesn't wait for telemetry.
    void trackEvent({
      eventName: 'Mobile- Access Point - In Person Payments',
      mixpanelEventParams: { entryPoint: 'Ticket Scanner Camera' },
    });
    openCheckout();
  };
}

/**
 * The rest pattern leaves groupId and eventId in ids for the permission check. The button is built
 * in a function child, so RequirePermissions decides whether it is rendered.
 */
const SearchButton = ({ onPress, ...ids }: Ids & { onPress: () => void }) => (
  <RequirePermissions {...ids} requiredPermissions={['view_attendee']} ticketScannerOverride unlessRefused>
    {() => (
      <PressableScaled aria-label="Search orders" onPress={onPress}>
        <Search size={24} color={Colors.primary} />
      </PressableScaled>
    )}
  </RequirePermissions>
);

/**
 * The panel's container covers the whole page, camera included. With box-none it takes no touches
 * itself, so the controls of the overlay beneath stay usable while the panel's own content still
 * reacts.
 */
const styles = StyleSheet.create({ body: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' } });
