import { type Control, useForm, useWatch } from 'react-hook-form';
import { View } from 'react-native';
import { pluralize } from '@/domain/text';
import type { AccountOrder } from '@/features/order-data/AccountOrder';
import { Button } from '@/ui/foundation/press/Button';
import { TicketReturnsSelectContent } from '../selection/TicketReturnsSelectContent';
import { chosenIds, listByType, pendingCounts, type ReturnsForm, type TicketsOfType } from './returnChoices';

interface Props {
  order: AccountOrder;
  /** Some tickets of the order are on the waitlist already. */
  isUpdating: boolean;
  isReturningTickets: boolean;
  /** Called with the tickets to return. Without ids all returns are withdrawn. */
  initiateReturnTickets: (ticketIds: string[]) => void;
  onCancel: () => void;
}

export function ReturnTicketsPageContent({ order, onCancel, ...submission }: Props) {
  const types = listByType(order.tickets);
  // React Hook Form compares `values` by their content: an order that is merely fetched again keeps what was chosen.
  const { control } = useForm<ReturnsForm>({ values: { tickets: pendingCounts(types) } });
  const listed = types.flatMap(({ tickets }) => tickets).length;

  return (
    <View className="mt-8 flex-1 px-4">
      <TicketReturnsSelectContent
        {...headingOf(listed, submission.isUpdating)}
        order={order}
        types={types}
        control={control}
      />
      <View className="gap-1 pt-3 pb-2">
        <SubmitButton {...submission} types={types} control={control} />
        <Button variant="ghost" size="lg" onPress={onCancel}>
          Cancel
        </Button>
      </View>
    </View>
  );
}

function headingOf(listed: number, isUpdating: boolean) {
  if (!isUpdating) {
    return {
      title: `Return ${pluralize('Ticket', listed)}`,
      subtitle: `Select ${pluralize('ticket', listed)} to return. If claimed by someone on the waitlist, you'll get a refund (minus fees).`,
    };
  }
  return {
    title: `Ticket ${pluralize('Return', listed)} Pending`,
    subtitle:
      listed > 1
        ? 'Your tickets are on the waitlist, waiting to be claimed. You can update which tickets you want to return below.'
        : 'Your ticket is on the waitlist, waiting to be claimed.',
  };
}

type SubmitProps = Omit<Props, 'order' | 'onCancel'> & { types: TicketsOfType[]; control: Control<ReturnsForm> };

function SubmitButton({ types, control, isUpdating, isReturningTickets, initiateReturnTickets }: SubmitProps) {
  const counts = useWatch({ control, name: 'tickets' });
  const ticketIds = chosenIds(types, counts);
  const hasTicketsSelected = ticketIds.length > 0;
  const hasTicketsChanged = Object.entries(pendingCounts(types)).some(
    ([typeId, pending]) => pending !== counts[typeId],
  );
  const withdrawsAll = isUpdating && !(hasTicketsChanged && hasTicketsSelected);

  const returnText = hasTicketsSelected ? 'Return to waitlist' : 'Select tickets to return';
  const updateText = withdrawsAll ? 'Cancel all returns' : 'Update ticket returns';
  return (
    <Button
      shape="pill"
      size="lg"
      loading={isReturningTickets}
      disabled={!isUpdating && !hasTicketsSelected}
      onPress={() => initiateReturnTickets(withdrawsAll ? [] : ticketIds)}
    >
      {isUpdating ? updateText : returnText}
    </Button>
  );
}
