import { MINUTE_MS } from '../units';

type Order = {
  canceled: boolean;
  scanned: boolean;
  refunded: boolean;
  disputeId?: string | null;
  paymentPlan?: { status: string }[] | null;
  isComplimentaryOrder: boolean;
};

type OrderTicket = {
  id: string;
  typeID: string;
  price: number;
  scanned: boolean;
  cancellationMetadata?: object | null;
  refundMetadata?: object | null;
  sentToTransferDocId?: string | null;
  returnMetadata?: { status: string } | null;
};

type TicketRules = {
  isTransferable: boolean;
  approvalRequired: boolean;
  waitlistMetadata?: { minsBeforeEventToStopReturns?: number | null } | null;
};

type Input = {
  now: Date;
  order: Order;
  orderTicket: OrderTicket;
  event: { startUtc: Date };
  eventTicket?: TicketRules | null;
  /** The status of each ticket's transfer, by ticket id. */
  transferStatusMap: ReadonlyMap<string, string>;
  hasActiveWaitlist: (ticketTypeId: string) => boolean;
  defaultMinsBeforeEventToStopReturns: number;
  statusValues: {
    transferCompletedStatus: string;
    transferPendingStatus: string;
    returnCompletedStatus: string;
    returnPendingStatus: string;
    returnIsOfferedStatus: string;
    paymentPlanCompletedStatus: string;
  };
};

/** What has happened to a ticket of an order, and what its holder may still do with it. */
export function getOrderTicketStatuses(input: Input) {
  const { order, orderTicket, eventTicket, statusValues } = input;
  const transferStatus = input.transferStatusMap.get(orderTicket.id);
  const returnStatus = orderTicket.returnMetadata?.status;

  const isReturnOffered = returnStatus === statusValues.returnIsOfferedStatus;
  const past = {
    isCancelled: Boolean(orderTicket.cancellationMetadata),
    isRefunded: Boolean(orderTicket.refundMetadata),
    isTransferred: Boolean(orderTicket.sentToTransferDocId) || transferStatus === statusValues.transferCompletedStatus,
    isPendingTransfer: transferStatus === statusValues.transferPendingStatus,
    isReturned: returnStatus === statusValues.returnCompletedStatus,
    isPendingReturn: returnStatus === statusValues.returnPendingStatus || isReturnOffered,
    isReturnOffered,
  };
  const isPendingOrCompletedAction = Object.values(past).some(Boolean);

  const isUntouched =
    isOrderValid(order, statusValues.paymentPlanCompletedStatus) && !isPendingOrCompletedAction && !orderTicket.scanned;

  return {
    ...past,
    isPendingOrCompletedAction,
    isScanned: orderTicket.scanned,
    isTransferable: isUntouched && Boolean(eventTicket?.isTransferable && !eventTicket.approvalRequired),
    isReturnable:
      isUntouched &&
      !order.isComplimentaryOrder &&
      orderTicket.price !== 0 &&
      Boolean(eventTicket) &&
      +input.now <= getReturnDeadline(input) &&
      input.hasActiveWaitlist(orderTicket.typeID),
  };
}

const isOrderValid = (order: Order, paidStatus: string) =>
  !order.canceled &&
  !order.scanned &&
  !order.refunded &&
  !order.disputeId &&
  (order.paymentPlan ?? []).every(({ status }) => status === paidStatus);

function getReturnDeadline({ event, eventTicket, defaultMinsBeforeEventToStopReturns }: Input) {
  const minutes = eventTicket?.waitlistMetadata?.minsBeforeEventToStopReturns ?? defaultMinsBeforeEventToStopReturns;
  return event.startUtc.getTime() - minutes * MINUTE_MS;
}
