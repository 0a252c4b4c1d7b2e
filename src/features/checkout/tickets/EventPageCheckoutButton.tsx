import { EventPageButton, type EventPageButtonProps } from '@/features/event-look/EventPageButton';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { EventPageFooterButtonsWrapper } from '@/features/event-look/EventPageFooterButtonsWrapper';
import { type EventPrice, getEventPageMixpanelEventParams } from '@/services/telemetry/getEventPageMixpanelEventParams';
import { formatPrice } from '@/shell/text/money';
import { FooterLink } from '../steps/FooterLink';

interface Props extends Omit<EventPageButtonProps, 'mixpanelParams'> {
  totalPrice: number;
  currencySymbol: string;
  numTicketsSelected: number;
  mixpanelParams: EventPrice;
  onClose: () => void;
}

/** Leads from the chosen tickets to the checkout. */
export function EventPageCheckoutButton({
  totalPrice,
  currencySymbol,
  numTicketsSelected,
  mixpanelParams,
  onClose,
  disabled,
  ...button
}: Props) {
  const { palette } = useEventPageContext();
  return (
    <EventPageFooterButtonsWrapper palette={palette}>
      <EventPageButton
        usePrimaryColor
        {...button}
        disabled={disabled || button.loading || numTicketsSelected === 0}
        mixpanelParams={{
          eventName: 'Mobile-  Checkout Button Clicked-  Event Page',
          mixpanelEventParams: {
            numTicketsSelected,
            currencySymbol,
            totalPrice,
            isLightMode: palette.lightMode,
            ...mixpanelParams,
            ...getEventPageMixpanelEventParams(mixpanelParams),
          },
        }}
      >
        {numTicketsSelected === 0
          ? 'Select tickets to checkout'
          : `Checkout – ${formatPrice(totalPrice, currencySymbol)}`}
      </EventPageButton>
      <FooterLink text="Close" onPress={onClose} />
    </EventPageFooterButtonsWrapper>
  );
}
