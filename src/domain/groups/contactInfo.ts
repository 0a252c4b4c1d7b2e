import { z } from 'zod';
import { emailSchema } from '../fields';
import { phoneNumberSchema } from '../phone';

/** What remains in the field when a number is deleted key by key. */
const BARE_CALLING_CODE = /^(\+\d{0,3})?$/;

export const withoutBareCode = (phone: string) => (BARE_CALLING_CODE.test(phone) ? '' : phone);

export const groupContactSchema = z.object({
  contactEmail: z.literal('').or(emailSchema),
  contactPhone: z.string().regex(BARE_CALLING_CODE, { abort: true }).or(phoneNumberSchema),
});
