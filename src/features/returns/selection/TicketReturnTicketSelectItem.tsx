import { type Control, useController } from 'react-hook-form';
import { TicketSelectItem } from '@/features/checkout/TicketSelectItem';
import { getOrderCurrencySymbol } from '@/features/order-data/AccountOrder';
import { formatPrice } from '@/shell/text/money';
import { Text } from '@/ui/foundation/text/Text';
import type { ReturnsForm } from '../page/returnChoices';
import { NewNumberIncrementExpanding } from './NewNumberIncrementExpanding';

interface Props {
  ticketName: string;
  ticketPrice: number;
  currency: string;
  maxSelectableTickets: number;
  ticketIncrementAmount?: number;
  hideSelectionAmountText: boolean;
  control: Control<ReturnsForm>;
  name: `tickets.${string}`;
}

export function TicketReturnTicketSelectItem({ ticketName, maxSelectableTickets, control, name, ...row }: Props) {
  const { field } = useController({ control, name });
  const value = Math.min(field.value ?? 0, maxSelectableTickets);
  return (
    <TicketSelectItem
      ticketName={ticketName}
      containerClassName={value > 0 ? 'border-border bg-card' : 'border-transparent bg-muted'}
      priceContent={
        <Text className="font-sans-medium">{formatPrice(row.ticketPrice, getOrderCurrencySymbol(row.currency))}</Text>
      }
      actionContent={
        <NewNumberIncrementExpanding
          aria-label={ticketName}
          value={value}
          onChange={field.onChange}
          maxValue={maxSelectableTickets}
          increment={row.ticketIncrementAmount}
        />
      }
      footerContent={
        !row.hideSelectionAmountText && (
          <Text className="mt-2 text-muted-foreground text-xs">
            {value} of {maxSelectableTickets} selected for return
          </Text>
        )
      }
    />
  );
}
