import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import type { WaitlistEntry } from '@/features/order-data/waitlistEntry';
import { Text } from '@/ui/foundation/text/Text';

/** Tells somebody for which event they wait. */
export const WaitlistEntrySummary = ({
  contextInfo,
  children,
}: PropsWithChildren<Pick<WaitlistEntry, 'contextInfo'>>) => (
  <>
    <Text variant="h4" className="text-center" allowFontScaling={false}>
      You're on the Waitlist
    </Text>
    <View className="items-center gap-1 rounded-lg bg-muted p-4">
      <Text className="text-center font-sans-bold">{contextInfo.eventName}</Text>
      <Text variant="muted" className="text-center">
        {contextInfo.displayDate}
      </Text>
      {children}
    </View>
  </>
);
