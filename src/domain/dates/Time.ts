import { DAY_MS, HOUR_MS, MINUTE_MS, SECOND_MS } from '../units';

const UNITS = {
  seconds: SECOND_MS,
  minutes: MINUTE_MS,
  hours: HOUR_MS,
  days: DAY_MS,
  weeks: 7 * DAY_MS,
  months: 30 * DAY_MS,
};

/** A length of time: `new Time('24 hours').toMilliseconds()`. A month has 30 days. */
export class Time {
  constructor(private readonly text: `${number} ${keyof typeof UNITS}`) {}

  toMilliseconds(): number {
    const [count, unit] = this.text.split(' ');
    return Number(count) * UNITS[unit as keyof typeof UNITS];
  }
}
