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
