/** The ticket type of custom amounts that are charged at the door. */
export const COVER_CHARGE_TICKET_TYPE_ID_STRING = '6764823a2c5db7d012f832b5';

export const isCustomAmountTicketTypeId = (id?: string | null): boolean => id === COVER_CHARGE_TICKET_TYPE_ID_STRING;
