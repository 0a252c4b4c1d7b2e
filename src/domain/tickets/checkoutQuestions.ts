import ObjectID from 'bson-objectid';
import { z } from 'zod';
import { zobjectId } from '../ids';

export const customCheckoutFieldTypeEnum = z.enum(['input', 'checkboxes', 'dropdown', 'file_upload']);
export type CustomCheckoutFieldType = z.output<typeof customCheckoutFieldTypeEnum>;

/** A question of an organizer to the buyers, as it is saved. */
export const saveCustomCheckoutFieldSchema = z.object({
  type: customCheckoutFieldTypeEnum,
  prompt: z.string().min(1),
  required: z.boolean(),
  options: z.array(z.string()).optional(),
  isNew: z.boolean().optional(),
  delete: z.boolean().optional(),
  id: z.string(),
  limitedToTickets: z.array(zobjectId).optional(),
});

const question = { fieldId: zobjectId.transform((id) => new ObjectID(id)), prompt: z.string() };
const options = z.array(z.string());

/** An answer as a cart keeps it, with the question that it answers. */
export const customCheckoutCartResponseSchema = z.discriminatedUnion('type', [
  z.object({ ...question, type: z.literal('file_upload'), required: z.boolean(), url: z.string() }),
  z.object({ ...question, type: z.literal('checkboxes'), required: z.boolean(), answers: options, options }),
  z.object({ ...question, type: z.literal('dropdown'), required: z.boolean(), answer: z.string(), options }),
  z.object({ ...question, type: z.literal('input'), required: z.boolean(), answer: z.string() }),
]);

export const fileOrderResponseSchema = z.object({
  type: z.literal('file_upload'),
  fileName: z.string(),
  url: z.string(),
  prompt: z.string(),
});
export const checkboxesOrderResponseSchema = z.object({
  type: z.literal('checkboxes'),
  answers: z.array(z.string()),
  prompt: z.string(),
});
export const textInputOrderResponseSchema = z.object({
  type: z.literal('input'),
  answer: z.string(),
  prompt: z.string(),
});
export const dropdownOrderResponseSchema = z.object({
  type: z.literal('dropdown'),
  answer: z.string(),
  prompt: z.string(),
});

/** An answer as an order keeps it. */
export const orderResponseSchema = z.discriminatedUnion('type', [
  fileOrderResponseSchema,
  checkboxesOrderResponseSchema,
  textInputOrderResponseSchema,
  dropdownOrderResponseSchema,
]);

type CheckoutFileKey = Partial<Record<'customCheckoutFields' | 'groupId' | 'eventId' | 'cartId' | 'fileName', string>>;

/** The parts of the key under which an uploaded answer is stored. */
export function parseS3AttendeeCheckoutFileKey(key?: string | null): CheckoutFileKey {
  const [customCheckoutFields, groupId, eventId, cartId, fileName] = key ? key.split('/') : ['', '', '', '', ''];
  return { customCheckoutFields, groupId, eventId, cartId, fileName };
}
