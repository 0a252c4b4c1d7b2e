import { differenceInMonths } from 'date-fns';
import { pluralize } from '@/domain/text';

/** How long somebody has had their account: in months for the first year, then in half years. */
export function timeOnPlatformFormatter(since: Date | string | undefined, now: Date) {
  const months = Math.abs(differenceInMonths(now, since ?? Number.NaN));
  if (Number.isNaN(months)) return '';
  if (months === 0) return 'New to Vexo';
  if (months < 12) return `${months} ${pluralize('month', months)}`;
  if (months >= 60) return '5+ years on Vexo';
  const years = Math.floor(months / 6) / 2;
  return `${years} ${pluralize('year', years)} on Vexo`;
}
