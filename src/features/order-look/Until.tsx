import { pluralize } from '@/domain/text';
import { DAY_MS, HOUR_MS, MINUTE_MS } from '@/domain/units';
import type { AccountOrder } from '@/features/order-data/AccountOrder';
import { useNow } from '@/platform/device/useNow';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Spacing } from '@/ui/foundation/tokens/measures';

type Times = Pick<AccountOrder, 'startUtc' | 'endUtc'>;

/** How far an event is away, or how long it is over. */
export function Until({ order }: { order: Times }) {
  const dates = getDates(order, useNow());
  return (
    dates && (
      <Paragraph variants="semibold" style={{ marginTop: Spacing.S }}>
        {dates.relative} {dates.diff}
      </Paragraph>
    )
  );
}

export function getDates({ startUtc, endUtc }: Times, now: Date) {
  const [start, end] = [new Date(startUtc), new Date(endUtc)];
  if (now < start) return { relative: 'Starts in', diff: getDiff(start, now) };
  if (now > start && now < end) return { relative: 'Ends in', diff: getDiff(end, now) };
  if (now > end) return { relative: 'Event ended', diff: getDiff(end, now) };
}

const units = [
  ['Day', DAY_MS],
  ['Hour', HOUR_MS],
] as const;

function getDiff(time: Date, now: Date) {
  const distance = Math.abs(+time - +now);
  const [unit, length] = units.find(([, length]) => distance >= length) ?? ['Minute', MINUTE_MS];
  const count = Math.floor(distance / length);
  return `${count} ${pluralize(unit, count)}`;
}
