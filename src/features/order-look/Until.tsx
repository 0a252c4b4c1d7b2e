import { pluralize } from '@/domain/text';
import { DAY_MS, HOUR_MS, MINUTE_MS } from '@/domain/units';
import type { AccountOrder } from '@/features/order-data/AccountOrder';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Spacing } from '@/ui/foundation/tokens/measures';

type Times = Pick<AccountOrder, 'startUtc' | 'endUtc'>;

/** How far an event is away, or how long it is over. */
export function Until({ order }: { order: Times }) {
  const dates = getDates(order);
  return (
    dates && (
      <Paragraph variants="semibold" style={{ marginTop: Spacing.S }}>
        {dates.relative} {dates.diff}
      </Paragraph>
    )
  );
}

export function getDates({ startUtc, endUtc }: Times) {
  const now = Date.now();
  const [start, end] = [Date.parse(startUtc), Date.parse(endUtc)];
  if (now < start) return { relative: 'Starts in', diff: getDiff(start) };
  if (now > start && now < end) return { relative: 'Ends in', diff: getDiff(end) };
  if (now > end) return { relative: 'Event ended', diff: getDiff(end) };
}

const units = [
  ['Day', DAY_MS],
  ['Hour', HOUR_MS],
] as const;

function getDiff(time: number) {
  const distance = Math.abs(time - Date.now());
  const [unit, length] = units.find(([, length]) => distance >= length) ?? ['Minute', MINUTE_MS];
  const count = Math.floor(distance / length);
  return `${count} ${pluralize(unit, count)}`;
}
