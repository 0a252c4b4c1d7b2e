import { Text } from '@/ui/foundation/text/Text';
import { cn } from '@/ui/foundation/tokens/cn';

interface Props {
  eventName: string;
  eventStartDate: string;
  eventNameClassName?: string;
  eventStartDateClassName?: string;
}

/** Two centred lines. */
export const EventNameAndStartTime = (props: Props) => (
  <>
    <Text
      numberOfLines={1}
      className={cn('text-center font-sans-medium text-primary-foreground text-sm', props.eventNameClassName)}
    >
      {props.eventName}
    </Text>
    <Text
      numberOfLines={1}
      className={cn('text-center text-primary-foreground text-xs', props.eventStartDateClassName)}
    >
      {props.eventStartDate}
    </Text>
  </>
);
