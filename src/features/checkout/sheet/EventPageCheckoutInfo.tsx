import { View } from 'react-native';
import { EventGroup } from '@/features/event-look/EventGroup';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { EventPageTitle } from '@/features/event-look/EventPageTitle';
import { useDimensions } from '@/ui/foundation/layout/useDimensions';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Spacing } from '@/ui/foundation/tokens/measures';

export interface EventPageCheckoutInfoProps {
  eventName: string;
  orgName: string;
  groupImage?: string;
  isVerified?: boolean;
  venueName: string;
  formattedDate: string;
}

/** Keeps in sight for what people are about to pay. */
export function EventPageCheckoutInfo({
  eventName,
  orgName,
  groupImage,
  isVerified,
  venueName,
  formattedDate,
}: EventPageCheckoutInfoProps) {
  const { textSecondary, textTertiary } = useEventPageContext().palette;
  const isShort = useDimensions().height < 640;
  return (
    <View className={isShort ? 'items-center gap-2 pb-4' : 'items-center gap-6 pb-8'} style={{ paddingTop: Spacing.M }}>
      <EventGroup groupInfo={{ name: orgName, aviUri: groupImage, verified: isVerified }} textColor={textSecondary} />
      <EventPageTitle title={eventName} headerVariants={['center']} />
      <View className="gap-1">
        {[venueName, formattedDate].filter(Boolean).map((line) => (
          <Paragraph key={line} variants={['small', 'bold', 'center']} style={{ color: textTertiary }}>
            {line}
          </Paragraph>
        ))}
      </View>
    </View>
  );
}
