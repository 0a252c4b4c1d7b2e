import { z } from 'zod';
import { strictParams } from './routeParams';

// Each step of sending tickets hands on to the next what has been chosen so far.

const wholeNumber = z.string().regex(/^\d+$/).transform(Number);
const yesOrNo = z.enum(['true', 'false']);

const order = z.object({ orderId: z.string(), eventStartUtc: wholeNumber.optional() });
const chosenTickets = order.extend({
  itemIds: z.string().transform((ids) => ids.split(',')),
  numTicketsTotal: wholeNumber,
});
const addressedTickets = z.discriminatedUnion('needsInvite', [
  chosenTickets.extend({ needsInvite: z.literal('true'), phoneNumber: z.string() }),
  chosenTickets.extend({ needsInvite: z.literal('false'), accountId: z.string(), name: z.string() }),
]);
const sentTickets = chosenTickets.extend({ recipient: z.string(), wasInvited: yesOrNo });

export type ChosenTickets = z.output<typeof chosenTickets>;
export type AddressedTickets = z.output<typeof addressedTickets>;
export type SentTickets = z.output<typeof sentTickets>;

const FAULT = 'Invalid ticket transfer parameters';
export const useTransferTicketsParams = strictParams(order, FAULT);
export const useAddRecipientParams = strictParams(chosenTickets, FAULT);
export const useConfirmTransferParams = strictParams(addressedTickets, FAULT);
export const useTransferDoneParams = strictParams(sentTickets, FAULT);
