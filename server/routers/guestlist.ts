import { z } from 'zod';
import { PRIVATE_GUEST_NAME } from '@/domain';
import { objectId, router } from '../trpc';
import {
  addPrivateGuests,
  privateGuestList,
  removePrivateGuests,
  updatePrivateGuests,
} from '../world/organizer/privateGuests';
import { eventProcedure } from './eventProcedure';

const { required, minLength, maxLength } = PRIVATE_GUEST_NAME;
const guest = z.strictObject({
  name: z
    .string()
    .min(minLength.value, minLength.message)
    .max(maxLength.value, maxLength.message)
    .refine((name) => name.trim(), required),
  additionalGuests: z.int().min(0).optional(),
  isCheckedIn: z.boolean(),
});
const some = <Item extends z.ZodType>(item: Item) => z.array(item).min(1).max(500);

const listProcedure = eventProcedure('manage_private_guest_list');

export const guestlistRouter = router({
  getEventGuestList: listProcedure.query(({ ctx, input }) => ({
    guestList: privateGuestList(ctx.world, input.eventId),
  })),
  addToGuestList: listProcedure
    .input(z.object({ guests: some(guest), requestId: z.uuid().optional() }))
    .mutation(({ ctx, input: { eventId, guests, requestId } }) => {
      addPrivateGuests(ctx.world, eventId, guests, requestId);
      return { eventId };
    }),
  updateGuests: listProcedure
    .input(z.object({ guests: some(guest.extend({ _id: objectId })) }))
    .mutation(({ ctx, input: { eventId, guests } }) => ({
      eventId,
      alreadyInIds: updatePrivateGuests(ctx.world, eventId, guests, ctx.deviceId),
    })),
  removeFromGuestList: listProcedure
    .input(z.object({ guestIds: some(objectId) }))
    .mutation(({ ctx, input: { eventId, guestIds } }) => {
      removePrivateGuests(ctx.world, eventId, guestIds);
      return { eventId };
    }),
});
