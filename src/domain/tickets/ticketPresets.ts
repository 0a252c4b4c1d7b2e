/** Stands for an unlimited quantity. */
export const MAX_TICKET_QUANTITY = 9999999;

export const PAID_TICKET_PRESET = {
  name: 'Default Ticket',
  price: 10,
  isTransferable: true,
  approvalRequired: false,
  quantityAvailable: MAX_TICKET_QUANTITY,
};

export const RSVP_TICKET_PRESET = { ...PAID_TICKET_PRESET, name: 'RSVP', price: 0 };

export const getPaidTicketPreset = (ticket?: { price?: number }) => ({
  ...PAID_TICKET_PRESET,
  price: ticket?.price ?? PAID_TICKET_PRESET.price,
});

/** No card can be charged ten forints. */
export const startingPriceIn = (currency?: string) => (currency === 'HUF' ? 4000 : PAID_TICKET_PRESET.price);

type NameAndPrice = { name: string; price: number };

/** A preset's price is what the buyer pays. */
export const isTicketPreset = (ticket: NameAndPrice & { totalPrice?: number }, preset: NameAndPrice) =>
  ticket.name === preset.name && (ticket.totalPrice ?? ticket.price) === preset.price;

export const isRsvpOnly = (tickets: NameAndPrice[] = []) =>
  tickets.length === 1 && isTicketPreset(tickets[0], RSVP_TICKET_PRESET);
