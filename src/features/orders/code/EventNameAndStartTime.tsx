import { Text } from '@/ui/foundation/text/Text';
import { cn } from '@/ui/foundation/tokens/cn';

interface Props {
  eventName: string;
  eventStartDate: string;
  eventNameClassName?: string;
  eventStartDateClassName?: string;
}

/** The texts have a fixed size: larger letters would reach into the code below, which must stay readable. */
export const EventNameAndStartTime = ({
  eventName,
  eventStartDate,
  eventNameClassName,
  eventStartDateClassName,
}: Props) => (
  <>
    <Text
      numberOfLines={1}
      allowFontScaling={false}
      className={cn('text-center font-sans-medium text-sm', eventNameClassName)}
    >
      {eventName}
    </Text>
    <Text numberOfLines={1} allowFontScaling={false} className={cn('text-center text-xs', eventStartDateClassName)}>
      {eventStartDate}
    </Text>
  </>
);
