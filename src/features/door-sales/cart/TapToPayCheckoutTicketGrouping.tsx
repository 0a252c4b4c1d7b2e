import type { Control } from 'react-hook-form';
import { View } from 'react-native';
import { EventPageTicketSection } from '@/features/checkout/EventPageTicketSection';
import type { CoverCharges } from '../cover-charges/coverCharges';
import { type CoverChargeRowProps, CoverChargeTicketItem } from './CoverChargeTicketItem';
import type { DoorTicketGroups, Quantities } from './doorCart';
import { TapToPayExistingTicketItem } from './TapToPayExistingTicketItem';

interface Props extends Omit<CoverChargeRowProps, 'control'> {
  ticketGroups: DoorTicketGroups;
  coverCharges: CoverCharges;
  ticketsControl: Control<Quantities>;
}

/** Everything that a seller can put into a cart: their own amounts first, then the event's tickets. */
export function TapToPayCheckoutTicketGrouping({
  ticketGroups,
  coverCharges,
  deleteCoverCharge,
  ticketsControl: control,
  ...prices
}: Props) {
  return (
    <>
      {coverCharges.size > 0 && (
        <CoverChargeTicketSection
          coverCharges={coverCharges}
          deleteCoverCharge={deleteCoverCharge}
          control={control}
          {...prices}
        />
      )}
      <EventPageTicketSection
        ticketGroups={ticketGroups}
        EventPageTicketItem={TapToPayExistingTicketItem}
        control={control}
        {...prices}
      />
    </>
  );
}

const CoverChargeTicketSection = ({ coverCharges, ...row }: CoverChargeRowProps & { coverCharges: CoverCharges }) => (
  <View className="mb-3 gap-3">
    {[...coverCharges]
      .sort(([, one], [, other]) => other.createdAt - one.createdAt)
      .map(([id, charge]) => (
        <CoverChargeTicketItem key={id} coverCharge={{ id, ...charge }} {...row} />
      ))}
  </View>
);
