import { getThisDayOfWeekOrDate } from '@/domain/dates/relativeDates';

type Person = { firstName: string; isMe: boolean };
type Event = { name: string; startUtc: string; endUtc: string };

const LONG_SENTENCE = 30;

/** The card shows the event's name alone, in the size that would fit this sentence. */
export function getText({ name, startUtc, endUtc }: Event, { firstName, isMe }: Person) {
  const [going, went] = isMe
    ? ["You're going to", 'You went to']
    : [`${firstName} is going to`, `${firstName} went to`];
  const [start, end, now] = [new Date(startUtc), new Date(endUtc), new Date()];
  const text =
    start > now ? `${going} ${name} ${getThisDayOfWeekOrDate(start)}` : `${end < now ? went : going} ${name}`;
  return { text, headerVariant: text.length > LONG_SENTENCE ? ('h5' as const) : ('h4' as const) };
}

export const getButtonText = ({ isMe }: Person) => ({ buttonText: isMe ? 'View Event' : 'Get Tickets' });
