import type { Control } from 'react-hook-form';
import { View } from 'react-native';
import type { AccountOrder } from '@/features/order-data/AccountOrder';
import { calculateColorsForOrderCard } from '@/features/order-look/calculateColorsForOrderCard';
import { DeprecatedNewOrderCard } from '@/features/order-look/DeprecatedNewOrderCard';
import { VexoList } from '@/ui/foundation/lists/VexoList';
import { Text } from '@/ui/foundation/text/Text';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import type { ReturnsForm, TicketsOfType } from '../page/returnChoices';
import { TicketReturnTicketSelectItem } from './TicketReturnTicketSelectItem';

interface Props {
  title: string;
  subtitle: string;
  order: AccountOrder;
  types: TicketsOfType[];
  control: Control<ReturnsForm>;
}

/** The order, and a row for each type of its tickets. */
export function TicketReturnsSelectContent({ title, subtitle, order, types, control }: Props) {
  const { backgroundColor, textColor } = calculateColorsForOrderCard(order);
  return (
    <VexoList
      data={types}
      keyExtractor={({ typeId }) => typeId}
      gap={Spacing.M}
      tabBarAwareFooter={false}
      ListHeaderComponent={
        <View className="gap-6 pt-4 pb-6">
          <View className="gap-2">
            <Text role="heading" className="text-center font-sans-medium text-primary text-xl">
              {title}
            </Text>
            <Text className="text-center text-sm opacity-60">{subtitle}</Text>
          </View>
          <DeprecatedNewOrderCard
            order={order}
            height={152}
            hideQrCode
            cutoutColor={Colors.black}
            accentColor={backgroundColor}
            textColor={textColor}
          />
        </View>
      }
      renderItem={({ item: { typeId, tickets } }) => (
        <TicketReturnTicketSelectItem
          key={typeId}
          ticketName={tickets[0].name}
          ticketPrice={tickets[0].price}
          currency={order.currency || 'USD'}
          maxSelectableTickets={tickets.length}
          ticketIncrementAmount={tickets[tickets.length - 1].sellInMultiplesAmount}
          hideSelectionAmountText={types.length === 1}
          control={control}
          name={`tickets.${typeId}`}
        />
      )}
    />
  );
}
