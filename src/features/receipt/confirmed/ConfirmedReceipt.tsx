import { useIsFocused } from 'expo-router';
import { type RefObject, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { LinearTransition, useReducedMotion } from 'react-native-reanimated';
import { HIDDEN_LOCATION_COPY } from '@/domain/events/eventDefaults';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { buildEventUrl } from '@/shell/sharing/links';
import { VexoLogo } from '@/ui/foundation/icons/marks';
import { useDimensions } from '@/ui/foundation/layout/useDimensions';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { OrganizerTextsDialog } from '../alerts/OrganizerTextsDialog';
import { SmsAlertsSheet, useSmsAlerts } from '../alerts/SmsAlerts';
import { animations } from '../blocks/animations';
import { ConfirmationBanner } from '../blocks/ConfirmationBanner';
import { ReceiptPageFadedFlyer } from '../blocks/ReceiptPageFadedFlyer';
import { ReceiptTitle } from '../blocks/ReceiptTitle';
import type { ReceiptColors } from '../order/getReceiptColors';
import type { BuyerView } from '../order/useReceipt';
import { SharecutButton } from '../sharing/SharecutButton';
import { ShareModal } from '../sharing/ShareModal';
import { useReceiptPicture } from '../sharing/useReceiptPicture';
import { ReceiptActions } from './ReceiptActions';

interface Props {
  order: BuyerView;
  colors: ReceiptColors;
  /** The view that becomes the shared picture. */
  componentRef: RefObject<View | null>;
}

/** Tells buyers that it worked, and leads on. */
export function ConfirmedReceipt({ order, colors, componentRef }: Props) {
  const { eventInfo, orderInfo, pendingOrderInfo } = order;
  const { accentColor, textColor } = colors;
  const { width, height } = useDimensions();
  const { isSharing, image, captureScreen, stop } = useReceiptPicture(componentRef);
  const alerts = useSmsAlerts(eventInfo);
  const isFocused = useIsFocused();
  const moving = useReducedMotion() ? undefined : LinearTransition; // else Reanimated may leave the title where it was
  const showSharecut = !!orderInfo && eventInfo.eventHasPublicSharecutOffer;
  useTrackView({ optedIn: alerts.isOptedIn, sharecutEnabled: eventInfo.eventHasPublicSharecutOffer });

  const place = isSharing && eventInfo.isLocationHidden ? HIDDEN_LOCATION_COPY : eventInfo.address;
  const title = pendingOrderInfo ? 'REQUESTED TO GO' : "YOU'RE GOING";
  return (
    <>
      <ConfirmationBanner title={isSharing ? "I'M GOING" : title} textColor={textColor} />
      <View style={[styles.column, !isSharing && { paddingBottom: spaceForActions(height) }]}>
        <Animated.View entering={animations.title} layout={moving} style={styles.head}>
          <VexoLogo width={40} height={20} color={textColor} />
          <ReceiptTitle
            eventInfo={eventInfo}
            subtitle={pendingOrderInfo ? 'Your request to attend is pending' : place}
            textColor={textColor}
          />
          {showSharecut && <SharecutButton eventId={eventInfo.id} textColor={textColor} isHidden={isSharing} />}
        </Animated.View>
        {eventInfo.flyer ? (
          <ReceiptPageFadedFlyer
            accentColor={accentColor}
            flyer={eventInfo.flyer}
            flyerBlurHash={eventInfo.flyerBlurHash}
            height={showSharecut && !isSharing ? '45%' : '55%'}
          />
        ) : null}
      </View>
      {!isSharing && (
        <ReceiptActions
          order={order}
          colors={colors}
          alerts={alerts}
          showSharecut={showSharecut}
          onShare={captureScreen}
        />
      )}
      {alerts.isOffered && <SmsAlertsSheet alerts={alerts} />}
      <OrganizerTextsDialog eventInfo={eventInfo} isHeldBack={!isFocused || isSharing || alerts.isAsking} />
      <ShareModal
        isOpen={isSharing && !!image}
        onClose={stop}
        header="Share With Friends"
        image={image}
        imageAspectRatio={width / height}
        title={eventInfo.eventName}
        subtitle={eventInfo.groupName}
        link={buildEventUrl({ eventUrl: eventInfo.eventUrl }).href}
        smsPrefixMessage="Check out this event on Vexo:"
      />
    </>
  );
}

function useTrackView({ optedIn, sharecutEnabled }: { optedIn: boolean; sharecutEnabled: boolean }) {
  const { trackEvent } = useMixpanel();
  const track = useEffectEvent((mixpanelEventParams: object) =>
    trackEvent({ eventName: 'Mobile- Receipt Page View- Receipt Page', mixpanelEventParams }),
  );
  useEffect(() => void track({ optedIn, sharecutEnabled }), [optedIn, sharecutEnabled]);
}

/** The room for the buttons below, which would lie on the flyer's letters where the screen is short. */
const spaceForActions = (height: number) => Math.min(110, Math.max(Spacing.L, 800 - height));

const styles = StyleSheet.create({
  column: {
    width: '100%',
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.L,
    padding: Spacing.L,
  },
  head: { width: '100%', alignItems: 'center', gap: Spacing.L },
});
