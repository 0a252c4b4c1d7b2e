import { StyleSheet, View } from 'react-native';
import type { TapToPayStateForGroup } from '@/features/tap-to-pay/useTapToPayStateForGroup';
import { explainFailure } from '@/services/api/errors';
import { PillButton } from '@/ui/controls/small-buttons/PillButton';
import { ContactlessCircle } from '@/ui/foundation/icons/brandGlyphs';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import {
  LocationPermissionButton,
  type SellAtTheDoorLocation,
  useSellAtTheDoorLocation,
  whyLocationIsNeeded,
} from '../reader/locationPermission';
import { DismissLink, ReaderSheet } from '../reader/ReaderSheet';
import { TapToPayReaderUpdatingIndicator } from '../reader/TapToPayReaderUpdatingIndicator';
import { useGetStripeLocationId } from '../reader/useGetStripeLocationId';
import { useTapToPayStripeTerminal } from '../reader/useTapToPayStripeTerminal';
import { VexoStripeTerminalProvider } from '../reader/VexoStripeTerminalProvider';

type Props = { state: TapToPayStateForGroup; isOpen: boolean; onClose: () => void };

/** Looks for the phone's reader as soon as an organization needs one, also while the sheet is closed. */
export const TapToPaySetupBottomSheet = (props: Props) =>
  props.state.renderSetupComponent && <TapToPaySetupBottomSheetInternal {...props} />;

function TapToPaySetupBottomSheetInternal(props: Props) {
  const { groupId } = props.state;
  const { data, error, isFetching } = useGetStripeLocationId({ groupId });
  return (
    <VexoStripeTerminalProvider groupId={groupId}>
      {(terminal) => (
        <TapToPaySetupBottomSheetTerminalLayer
          {...props}
          isStripeLoading={terminal.isLoading}
          locationId={data?.locationId}
          loadingLocationId={isFetching}
          startError={error ? explainFailure(error) : terminal.error}
        />
      )}
    </VexoStripeTerminalProvider>
  );
}

type LayerProps = Props & {
  isStripeLoading: boolean;
  locationId?: string;
  loadingLocationId: boolean;
  startError?: string;
};

function TapToPaySetupBottomSheetTerminalLayer({
  state,
  isOpen,
  onClose,
  isStripeLoading,
  locationId,
  loadingLocationId,
  startError,
}: LayerProps) {
  const { showToast } = useToast();
  const location = useSellAtTheDoorLocation();
  const { readerUpdate, clearReaderUpdate, canConnect, isConnecting, startConnecting } = useTapToPayStripeTerminal({
    locationId,
    hasLocationPermission: location.hasPermission,
    isLoadingData: isStripeLoading || loadingLocationId,
    merchantName: state.merchantName,
    merchantStripeAccountId: state.merchantStripeAccountId,
    onNoLocalReader: state.onNoLocalReader,
    onConnected: state.onSetupComplete,
    onConnectingError(title) {
      onClose();
      showToast({ type: 'error', title });
    },
  });

  return (
    <ReaderSheet
      isOpen={isOpen}
      onClose={onClose}
      height={{ part: 0.41, least: 320 }}
      backgroundColor={Colors.systemGray7}
      canBeDismissed={!readerUpdate && !isConnecting}
    >
      {readerUpdate ? (
        <TapToPayReaderUpdatingIndicator readerUpdate={readerUpdate} onReaderUpdateComplete={clearReaderUpdate} />
      ) : (
        <TapToPaySetupFlow
          location={location}
          isSettingUp={isConnecting}
          isLoading={!canConnect}
          startError={startError}
          onStartSetup={startConnecting}
          onDismiss={onClose}
        />
      )}
    </ReaderSheet>
  );
}

interface FlowProps {
  location: SellAtTheDoorLocation;
  isSettingUp: boolean;
  isLoading: boolean;
  startError?: string;
  onStartSetup: () => void;
  onDismiss: () => void;
}

function TapToPaySetupFlow({ location, isSettingUp, isLoading, startError, onStartSetup, onDismiss }: FlowProps) {
  const needsLocation = !location.isLoading && !location.hasPermission;
  const note =
    startError ?? 'Only available in the US and Canada and on Apple devices with NFC capabilities enabled. Learn more.';
  return (
    <>
      <View style={styles.texts}>
        <Paragraph role="heading" variants={['xl', 'semibold', 'center']}>
          Earn more by selling at the door
        </Paragraph>
        <Paragraph variants={['small', 'center', startError && !needsLocation ? 'red' : 'grey']}>
          {needsLocation ? whyLocationIsNeeded(location) : note}
        </Paragraph>
      </View>
      <View>
        {needsLocation ? (
          <LocationPermissionButton location={location} onSettingsUnavailable={onDismiss} />
        ) : (
          <PillButton
            textVariants={['bold']}
            icon={{
              component: <ContactlessCircle size={20} color={Colors.black} />,
              iconPosition: 'right',
              iconSpacing: Spacing.M,
            }}
            disabled={isSettingUp || isLoading}
            loading={isSettingUp || isLoading}
            loadingText={isSettingUp ? 'Enabling' : 'Loading'}
            onPress={onStartSetup}
          >
            Enable Tap to Pay
          </PillButton>
        )}
        <DismissLink onPress={onDismiss} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({ texts: { gap: Spacing.L } });
