import { Text } from '@/ui/foundation/text/Text';

export const EventNameAndStartTime = ({ eventName, eventStartDate }: { eventName: string; eventStartDate: string }) => (
  <>
    <Text numberOfLines={1} className="text-center font-sans-medium text-primary-foreground text-sm">
      {eventName}
    </Text>
    <Text numberOfLines={1} className="text-center text-primary-foreground text-xs">
      {eventStartDate}
    </Text>
  </>
);
