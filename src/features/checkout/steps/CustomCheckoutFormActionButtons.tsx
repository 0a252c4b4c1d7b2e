import { EventPageButton } from '@/features/event-look/EventPageButton';
import { FooterLink } from './FooterLink';

interface Props {
  isValid: boolean;
  /** The answers are on their way, or the offer is being declined. */
  isDisabled: boolean;
  waitlistOffer: boolean;
  onSubmit: () => void;
  onClose: () => void;
}

/** Below the organizer's questions: the way on and the way back. */
export const CustomCheckoutFormActionButtons = ({ isValid, isDisabled, waitlistOffer, onSubmit, onClose }: Props) => (
  <>
    <EventPageButton
      usePrimaryColor
      loading={isDisabled}
      disabled={isDisabled || !isValid}
      mixpanelParams={{ eventName: 'Mobile-  Continue Clicked-  Event Page Custom Fields ' }}
      onPress={onSubmit}
    >
      Continue
    </EventPageButton>
    <FooterLink text={waitlistOffer ? 'Decline offer' : 'Back'} disabled={isDisabled} onPress={onClose} />
  </>
);
