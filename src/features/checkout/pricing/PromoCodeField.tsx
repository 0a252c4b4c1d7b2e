import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { LegacyInput } from '@/ui/foundation/forms/LegacyInput';
import { Sizing } from '@/ui/foundation/tokens/measures';
import type { PromoCode } from './usePromoCode';

export function PromoCodeField({ control, send }: PromoCode) {
  const { lightMode, inputBackground, textPrimary } = useEventPageContext().palette;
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
      onEnter={send}
    />
  );
}
