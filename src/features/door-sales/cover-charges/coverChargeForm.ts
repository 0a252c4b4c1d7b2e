import { Decimal } from 'decimal.js';
import { z } from 'zod';
import { DOOR_CART_LIMIT } from '@/domain/money/doorSales';
import { readAmount, UNCLEAR_AMOUNT } from '@/domain/money/typedNumbers';

/** Turns what a seller has typed into a cover charge, in whole cents and with a name. */
export const coverChargeForm = ({
  currencySymbol,
  isLimitRaised,
}: {
  currencySymbol: string;
  isLimitRaised: boolean;
}) =>
  z
    .object({
      title: z.string(),
      amount: z
        .string()
        .transform((text) => (text.trim() ? readAmount(text) : 0))
        .pipe(
          z
            .number(UNCLEAR_AMOUNT)
            .min(0.01, 'Price must be above $0.')
            .refine((amount) => isLimitRaised || amount <= DOOR_CART_LIMIT, 'Amount must be $5,000 or less.'),
        ),
    })
    .transform(({ title, amount }) => {
      const rounded = new Decimal(amount).toFixed(2);
      return { amount: Number(rounded), title: title || `${currencySymbol}${rounded} Custom Amount` };
    });
