import { useForm } from 'react-hook-form';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { LegacyInput } from '@/ui/foundation/forms/LegacyInput';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { haptic } from '@/ui/foundation/press/haptics';
import { Sizing } from '@/ui/foundation/tokens/measures';
import { useUpdateCart } from '../cart';

/** Sends a code as it is typed: whether it holds, and for whom, is the server's business. */
export function PromoCodeField({ cartId }: { cartId: string }) {
  const { lightMode, inputBackground, textPrimary } = useEventPageContext().palette;
  const { control, handleSubmit, getValues, reset } = useForm({ defaultValues: { promoCode: '' } });
  const { showToast, hideErrorToast } = useToast();
  const { trackEvent } = useMixpanel();

  const { mutate } = useUpdateCart({
    onSuccess({ promoCodeIsValid }, { promoCodeValue: code }) {
      void trackEvent({
        eventName: `Mobile-  Promo Code Submit ${promoCodeIsValid ? 'Success' : 'Failed'} -  Event Checkout Page`,
        mixpanelEventParams: { code },
      });
      haptic(promoCodeIsValid ? 'success' : 'error');
      // Meanwhile a better one may have been typed.
      if (getValues('promoCode') === code) reset();
      if (promoCodeIsValid) hideErrorToast();
      else showToast({ type: 'error', title: 'Invalid or expired promo code' });
    },
    onError: () =>
      showToast({
        type: 'error',
        title: 'There was a problem entering your promo code',
        subtitle: 'Please try again',
      }),
  });

  return (
    <LegacyInput
      name="promoCode"
      control={control}
      placeholder="Enter Promo Code"
      aria-label="Promo code"
      wrapperVariants={['no-border', 'small-corners']}
      wrapperStyles={{ backgroundColor: inputBackground }}
      isLightMode={lightMode}
      style={{ color: textPrimary, fontSize: Sizing.M }}
      autoCorrect={false}
      onEnter={handleSubmit(({ promoCode }) => mutate({ cartId, promoCodeValue: promoCode }))}
    />
  );
}
