import { z } from 'zod';
import { emailSchema } from '../fields';
import { formatPhoneNumber_Legacy, phoneNumberSchema } from '../phone';

/** What remains in the field when a number is deleted key by key. */
const BARE_CALLING_CODE = /^(\+\d{0,3})?$/;
const noPhone = z
  .string()
  .regex(BARE_CALLING_CODE, { abort: true })
  .overwrite(() => '');

/** The number is stored as pages show it. */
export const groupContactSchema = z.object({
  contactEmail: z.string().trim().pipe(z.literal('').or(emailSchema)),
  contactPhone: noPhone.or(phoneNumberSchema.overwrite((phone) => formatPhoneNumber_Legacy(phone))),
});
