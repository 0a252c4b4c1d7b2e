import { View } from 'react-native';
import { Text } from '@/ui/foundation/text/Text';
import { cn } from '@/ui/foundation/tokens/cn';

interface Props {
  countdownDisplayString: string;
  className?: string;
  textClassName?: string;
}

/** The time left to take up a waitlist offer. */
export const WaitlistCountdownChip = ({ countdownDisplayString, className, textClassName }: Props) => (
  <View role="timer" className={cn('rounded-full px-3 py-1', className)}>
    <Text className={cn('text-xl', textClassName)}>{countdownDisplayString}</Text>
  </View>
);
