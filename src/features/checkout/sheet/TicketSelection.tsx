import type { ReactNode } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import type { SaleList, TicketOnSale } from '@/features/event-data/useGetEventPageTickets';
import { useNow } from '@/platform/device/useNow';
import type { EventPrice } from '@/services/telemetry/getEventPageMixpanelEventParams';
import type { CartItemInput } from '../cart/records';
import { EventPageCheckoutButton } from '../tickets/EventPageCheckoutButton';
import { GroupedTickets } from '../tickets/GroupedTickets';
import type { TicketQuantities } from '../tickets/records';
import { chooseTickets, minTicketPrice } from '../tickets/selection';
import type { PasswordControl } from '../tickets/TicketPasswordField';
import type { PasswordResult } from '../tickets/useAnimateTicketsView';

interface Props {
  eventTickets: SaleList;
  currencySymbol: string;
  passwordControl: PasswordControl;
  passwordResult: PasswordResult;
  isFetchingTickets: boolean;
  onPasswordSubmit: () => void;
  onWaitlistButtonPressed: (ticket: TicketOnSale) => void;
  mixpanelEventParams: EventPrice;
  isLoading: boolean;
  header: ReactNode;
  onSubmit: (items: CartItemInput[]) => void;
  onClose: () => void;
}

/** The list of tickets, with the sum of what is chosen on its button. */
export function TicketSelection({ mixpanelEventParams, isLoading, header, onSubmit, onClose, ...list }: Props) {
  const { control } = useForm<TicketQuantities>();
  const { ticketGroups } = list.eventTickets;
  const { items, quantity, price } = chooseTickets(useWatch({ control }), ticketGroups, useNow());
  return (
    <>
      <GroupedTickets ticketsControl={control} {...list}>
        {header}
      </GroupedTickets>
      <EventPageCheckoutButton
        numTicketsSelected={quantity}
        totalPrice={price}
        currencySymbol={list.currencySymbol}
        mixpanelParams={{ ...mixpanelEventParams, minTicketPrice: minTicketPrice(ticketGroups) }}
        loading={isLoading}
        onPress={() => onSubmit(items)}
        onClose={onClose}
      />
    </>
  );
}
