import { getThisDayOfWeekOrDate } from '@/domain/dates/relativeDates';
import { dateInZone } from '@/domain/dates/timezones';

type Person = { firstName: string; isMe: boolean };
type Event = { name: string; startUtc: string; endUtc: string; timezone?: string };

const LONG_SENTENCE = 30;

/** The sentence about an event, and the header size that fits it, in which the card shows the name alone. */
export function getText({ name, startUtc, endUtc, timezone }: Event, { firstName, isMe }: Person, now: Date) {
  const [going, went] = isMe
    ? ["You're going to", 'You went to']
    : [`${firstName} is going to`, `${firstName} went to`];
  const start = dateInZone(startUtc, timezone);
  const text =
    start > now
      ? `${going} ${name} ${getThisDayOfWeekOrDate(start, now)}`
      : `${new Date(endUtc) < now ? went : going} ${name}`;
  return { text, headerVariant: text.length > LONG_SENTENCE ? ('h5' as const) : ('h4' as const) };
}

export const getButtonText = ({ isMe }: Person) => ({ buttonText: isMe ? 'View Event' : 'Get Tickets' });
