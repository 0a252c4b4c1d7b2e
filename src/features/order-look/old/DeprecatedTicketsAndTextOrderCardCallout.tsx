import type { LucideIcon } from 'lucide-react-native';
import { View } from 'react-native';
import type { OrderTicket } from '@/features/order-data/AccountOrder';
import { PressableLine } from '../card/PressableLine';
import { getTicketCountsAndNames, getTicketsListForDisplay } from '../card/ticketLabels';
import { OldVexoOrderLikeCardLeftIconAndText } from '../cornerTexts';
import { OldVexoOrderLikeCardMultipleTickets } from './OldVexoOrderLikeCardMultipleTickets';

interface Props {
  leftIcon: LucideIcon;
  leftText: string;
  tickets: OrderTicket[];
  textColor: string;
  onPress?: () => void;
  disabled?: boolean;
}

/** A strip under a card that says what happens to some of its tickets. */
export const DeprecatedTicketsAndTextOrderCardCallout = ({
  leftIcon: Icon,
  leftText,
  tickets,
  textColor,
  ...press
}: Props) => (
  <PressableLine {...press} className="min-h-11 flex-row items-center gap-3 px-3 py-2">
    <OldVexoOrderLikeCardLeftIconAndText
      icon={<Icon size={16} color={textColor} />}
      text={leftText}
      textColor={textColor}
    />
    <View className="flex-1">
      <OldVexoOrderLikeCardMultipleTickets
        tickets={getTicketsListForDisplay(getTicketCountsAndNames(tickets))}
        textColor={textColor}
      />
    </View>
  </PressableLine>
);
