import { useMixpanel } from '@/services/telemetry/useMixpanel';

/** `eventStartUtc` in milliseconds since the epoch. */
export type PageProperties = { orderId: string; numTicketsTotal: number; eventStartUtc?: number };
export type ActionProperties = { numTicketsSelected: number; recipient?: string; recipientNeedsInvite?: boolean };

export function useTrackTicketTransferMixpanelEvent(pageName: string, page: PageProperties) {
  const mixpanel = useMixpanel();
  return {
    trackEvent: (actionName: 'Continue' | 'Back', action: ActionProperties) =>
      void mixpanel.trackEvent({
        eventName: `Mobile-  ${pageName} ${actionName}-  Ticket Transfer`,
        mixpanelEventParams: {
          ...page,
          ...action,
          eventStartUtc: page.eventStartUtc ? new Date(page.eventStartUtc) : undefined,
        },
      }),
  };
}
