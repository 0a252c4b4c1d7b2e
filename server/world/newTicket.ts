import { MAX_TICKET_QUANTITY, TICKET_AVAILABLE_FOR_SALE_VIA_DEFAULT } from '@/domain';
import type { Id, TicketType } from './records';

/** A free ticket that everybody may take, as many as they like. */
export const newTicket = (eventId: Id, id: Id): TicketType => ({
  id,
  eventId,
  name: '',
  description: null,
  price: 0,
  quantityAvailable: MAX_TICKET_QUANTITY,
  onSaleUtc: null,
  endSaleUtc: null,
  password: null,
  isHidden: false,
  purchaseLimit: null,
  purchaseMin: null,
  sellInMultiples: false,
  closed: false,
  disabled: false,
  approvalRequired: false,
  priceHidden: false,
  isTransferable: true,
  availableForSaleVia: [...TICKET_AVAILABLE_FOR_SALE_VIA_DEFAULT],
});
