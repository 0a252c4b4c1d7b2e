import { addDays, isBefore } from 'date-fns';
import { isNowBetween } from '@/domain/dates/relativeDates';
import { isAllowedTapToPayCountry } from '@/domain/groups/organizations';
import { TapToPayNotSetup } from '@/domain/money/payments';
import { settings } from '@/platform/device/settings';

type Finances = { needsStripeOnboarding?: boolean; canAcceptPayments?: boolean; canInitiatePayouts?: boolean };
type Group = Finances & { tapToPayState?: string; country?: string };
type NextEvent = { isFree: boolean; startUtc: string; endUtc: string };

/** The one banner of an organization's home. Without both records there is none: it would be a guess. */
export function whatNeedsAttention(group: Group | undefined, event: NextEvent | undefined, now: Date) {
  if (!group || !event) return undefined;

  const warning = !event.isFree && financeWarning(group);
  if (warning) return { kind: 'finance', text: warning } as const;

  const couldSellAtTheDoor = group.tapToPayState === TapToPayNotSetup && isAllowedTapToPayCountry(group.country);
  if (!couldSellAtTheDoor || !startsWithin(event, 7, now)) return undefined;
  const which = isHappeningNow(event, now) ? 'event' : 'next event';
  return { kind: 'tapToPay', text: `Tap here to start selling tickets at the door for your ${which}.` } as const;
}

function financeWarning({ needsStripeOnboarding, canAcceptPayments, canInitiatePayouts }: Finances) {
  if (needsStripeOnboarding) {
    if (!canAcceptPayments) return 'Hosting a paid event? Tap here to enable ticket sales with our payment processor.';
    if (!canInitiatePayouts) return 'Hosting a paid event? Tap here to enable payouts with our payment processor.';
    return 'Tap here to avoid future disruption in ticket sales and payouts.';
  }
  if (!canAcceptPayments) {
    return `Your ticket sales have been disabled. Reach out to ${settings.supportEmail} for more information.`;
  }
  return canInitiatePayouts ? undefined : 'Payouts are not enabled yet. Tap here to see what is missing.';
}

/** The title above the event's card. An event that is further away has none. */
export function nextEventTitle(event: NextEvent, now: Date) {
  if (isHappeningNow(event, now)) return 'Happening Now';
  return startsWithin(event, 2, now) ? 'Your Next Event' : undefined;
}

/** The list may be from before the event's end. */
const startsWithin = ({ startUtc, endUtc }: NextEvent, days: number, now: Date) =>
  isBefore(startUtc, addDays(now, days)) && isBefore(now, endUtc);
const isHappeningNow = ({ startUtc, endUtc }: NextEvent, now: Date) => isNowBetween(now, startUtc, endUtc);
