import { type LucideIcon, Ticket } from 'lucide-react-native';
import type { ReactElement, ReactNode } from 'react';
import { View } from 'react-native';
import type { OrderTicket } from '@/features/order-data/AccountOrder';
import { Icon } from '@/ui/foundation/icons/Icon';
import { Text } from '@/ui/foundation/text/Text';
import { cn } from '@/ui/foundation/tokens/cn';
import { PressableLine } from './card/PressableLine';
import { getTicketCountsAndNames, getTicketListDisplayStrings } from './card/ticketLabels';

/** A row is an element, not a component: a component made anew with each draw would be mounted anew. */
export type EventCardRow = ReactElement;

type Press = [onPress?: () => void, disabled?: boolean];

export const getRegularTicketsRow = (tickets: OrderTicket[], topBorder = false): EventCardRow => (
  <RegularTicketsRow texts={labelsOf(tickets)} topBorder={topBorder} />
);

export const getBelowCardRow = (
  texts: string[],
  icon: LucideIcon,
  text: string,
  ...[onPress, disabled]: Press
): EventCardRow => <BelowCardGenericRow texts={texts} icon={icon} text={text} onPress={onPress} disabled={disabled} />;

export const getStandardBelowCardRow = (tickets: OrderTicket[], icon: LucideIcon, text: string, ...press: Press) =>
  getBelowCardRow(labelsOf(tickets), icon, text, ...press);

const labelsOf = (tickets: OrderTicket[]) => getTicketListDisplayStrings(getTicketCountsAndNames(tickets));

const RegularTicketsRow = ({ texts, topBorder }: { texts: string[]; topBorder: boolean }) => (
  <EventCardBottomRow
    topBorder={topBorder}
    leftComponent={<EventCardIconText icon={Ticket} text="Your tickets" />}
    rightComponent={<EventCardTextList texts={texts} />}
  />
);

interface BelowCardRowProps {
  texts: string[];
  icon: LucideIcon;
  text: string;
  onPress?: () => void;
  disabled?: boolean;
}

const BelowCardGenericRow = ({ texts, icon, text, ...press }: BelowCardRowProps) => (
  <EventCardBottomRow
    {...press}
    topBorder
    leftComponent={<EventCardIconText icon={icon} text={text} />}
    rightComponent={<EventCardTextList texts={texts} />}
  />
);

interface RowProps {
  leftComponent: ReactNode;
  rightComponent: ReactNode;
  topBorder?: boolean;
  onPress?: () => void;
  disabled?: boolean;
}

/** A line of an `EventCard`, under the event. */
export const EventCardBottomRow = ({ leftComponent, rightComponent, topBorder, ...press }: RowProps) => (
  <PressableLine
    {...press}
    className={cn(
      'flex-row items-start justify-between gap-4 bg-primary-foreground p-4',
      topBorder && 'border-border border-t',
    )}
  >
    {leftComponent}
    {rightComponent}
  </PressableLine>
);

export const EventCardIconText = ({ icon, text }: { icon: LucideIcon; text: string }) => (
  <View className="flex-row items-center gap-2">
    <Icon as={icon} size={16} className="text-muted-foreground" />
    <Text className="text-muted-foreground text-xs">{text}</Text>
  </View>
);

const EventCardTextList = ({ texts }: { texts: string[] }) => (
  <View className="max-w-[50%] shrink items-end gap-2 overflow-hidden">
    {texts.map((text, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: two ticket types may have one name
      <Text key={index} numberOfLines={1} className="text-right text-muted-foreground text-xs">
        {text}
      </Text>
    ))}
  </View>
);
