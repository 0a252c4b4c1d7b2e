import { z } from 'zod';
import { zobjectId } from '../ids';
import { eventCategorySchema } from './eventCategories';
import { UpdateEventSchema } from './updateEvent';

/** An event that is still being created. */
export const pendingEventBaseSchema = z.object({
  _id: zobjectId,
  groupId: zobjectId.optional(),
  useCreateEventThreeSchema: z.boolean().optional(),
});

export const UpdatePendingEventSchema = UpdateEventSchema.extend(pendingEventBaseSchema.shape);

export const UpdatePendingEventWithDeprecatedSchema = UpdatePendingEventSchema.extend({
  locationName: z.string().optional(),
  country: z.string().optional(),
  address: z.string().optional(),
  paidEvent: z.boolean().optional(),
  approvalRequired: z.boolean().optional(),
  category: eventCategorySchema.optional(),
});
