import { CircleCheck, Hourglass } from 'lucide-react-native';
import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import Animated, { FadeInDown, SlideOutDown } from 'react-native-reanimated';
import { FeatureFlag } from '@/domain/featureFlags';
import { pluralize } from '@/domain/text';
import type { SaleList } from '@/features/event-data/useGetEventPageTickets';
import { EventPageButton } from '@/features/event-look/EventPageButton';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { EventPageFooterButtonsWrapper } from '@/features/event-look/EventPageFooterButtonsWrapper';
import { useAuthAnywhereModal } from '@/features/sign-in/useAuthAnywhereModal';
import { onLeaving } from '@/platform/input/onLeaving';
import { useFeatureGate } from '@/services/flags/useFeatureGate';
import { Alert, AlertDescription, AlertTitle } from '@/ui/controls/alert/AlertBanner';
import { Icon } from '@/ui/foundation/icons/Icon';
import { ScopedTheme } from '@/ui/foundation/tokens/ThemeProvider';
import { type TicketPassword, TicketPasswordField } from './TicketPasswordField';

export type ButtonAction = NonNullable<SaleList['eventPageButtonInfo']>['action'];

interface Props {
  eventTickets?: SaleList;
  /** Told whether the main button can be pressed. */
  onUpdateCanViewerPurchaseTickets: (canPurchase: boolean) => void;
  onPressButton: (action?: ButtonAction) => void;
  buttonIsLoading: boolean;
  password: TicketPassword;
  /** Stands above the button of who has, or had, an offer. */
  waitlistOfferAlert?: ReactNode;
  isOfferOpen: boolean;
  isRSVPEventForWaitlistOffer: boolean;
}

const entering = FadeInDown.duration(300).damping(3);
const exiting = onLeaving(SlideOutDown.duration(700).damping(3));

/** One button that always says the right thing: the server chooses its words and what it does. */
export function PurchaseRow({
  eventTickets,
  onUpdateCanViewerPurchaseTickets,
  onPressButton,
  buttonIsLoading,
  password,
  waitlistOfferAlert,
  isOfferOpen,
  isRSVPEventForWaitlistOffer,
}: Props) {
  const { palette } = useEventPageContext();
  const { openAuthAnywhereModal } = useAuthAnywhereModal();
  const waitlists = useFeatureGate({ featureFlagKey: FeatureFlag.WAITLIST_USER_FACING });
  const showsOffers = waitlists.value || !waitlists.isKnown;
  const hasOffer = isOfferOpen && showsOffers;
  const button = eventTickets?.eventPageButtonInfo;
  const offerText = isRSVPEventForWaitlistOffer ? 'RSVP' : 'View Offer';
  const text = hasOffer ? offerText : button?.text;
  const canPurchase = hasOffer || !!button?.enabled;

  const report = useEffectEvent(onUpdateCanViewerPurchaseTickets);
  useEffect(() => report(canPurchase), [canPurchase]);

  const press = () =>
    openAuthAnywhereModal({
      callbacks: { onAuthSuccess: () => onPressButton(button?.action) },
      presentation: { title: button?.authPromptText, subtitle: 'Log in or create an account to get started' },
      mixpanelProps: { pageTitle: 'Event Page', mixpanelEventParams: { triggeredBy: 'Buy Now' } },
    });

  // The right password leads on to the tickets without another press.
  const isWaitingForPassword = useRef(false);
  const submitPassword = () => {
    isWaitingForPassword.current = true;
    password.onSubmit();
  };
  const goOn = useEffectEvent(press);
  useEffect(() => {
    if (password.result !== 'valid' || !isWaitingForPassword.current) return;
    isWaitingForPassword.current = false;
    goOn();
  }, [password.result]);

  return (
    <EventPageFooterButtonsWrapper palette={palette}>
      <Animated.View entering={entering} exiting={exiting} className="gap-3">
        {button?.shouldShowPasswordInput && !hasOffer && (
          <TicketPasswordField {...password} onSubmit={submitPassword} />
        )}
        {showsOffers && waitlistOfferAlert}
        <EventPageButton
          usePrimaryColor
          withHaptic
          loading={buttonIsLoading}
          disabled={buttonIsLoading || !canPurchase}
          mixpanelParams={{
            eventName: 'Mobile-  RSVP/Buy Now Click-  Event Page',
            mixpanelEventParams: { buttonText: text ?? '' },
          }}
          onPress={press}
        >
          {text}
        </EventPageButton>
      </Animated.View>
    </EventPageFooterButtonsWrapper>
  );
}

type AlertProps = { minutes: number; hasRunOut: boolean };

/** Tells who has an offer how long it holds. The notice is dark on a light page, so that it stands out. */
export function WaitlistOfferAlert({ minutes, hasRunOut }: AlertProps) {
  const { lightMode } = useEventPageContext().palette;
  return (
    <ScopedTheme theme={lightMode ? 'dark' : 'light'}>
      <Alert icon={<Icon as={hasRunOut ? Hourglass : CircleCheck} size={20} />} className="bg-card">
        <AlertTitle>{hasRunOut ? 'Your offer has run out' : "You're off the waitlist!"}</AlertTitle>
        <AlertDescription>
          {hasRunOut ? 'The tickets go to whoever is next in line.' : describeTime(minutes)}
        </AlertDescription>
      </Alert>
    </ScopedTheme>
  );
}

const describeTime = (minutes: number) =>
  minutes > 0
    ? `Claim your ticket in the next ${minutes} ${pluralize('minute', minutes)}`
    : 'Claim your ticket in less than a minute';
