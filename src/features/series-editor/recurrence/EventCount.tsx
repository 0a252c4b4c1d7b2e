import type { TextStyle } from 'react-native';
import { calculateNumberOfOccurences } from '@/domain/events/recurrence/dates';
import type { EventRecurrence } from '@/domain/events/recurrence/schema';
import { pluralize } from '@/domain/text';
import { Paragraph } from '@/ui/foundation/text/Paragraph';

/** Says how many events lie before an end date. Any other ending says it itself. */
export function EventCount({ recurrence, style }: { recurrence: EventRecurrence; style?: TextStyle }) {
  if (!recurrence.ending.hasEndDate) return null;
  const count = calculateNumberOfOccurences(recurrence);
  return (
    <Paragraph variants={['medium', 'center']} style={style}>{`(${count} ${pluralize('event', count)})`}</Paragraph>
  );
}
