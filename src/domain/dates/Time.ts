const SECOND = 1000;
const DAY = 24 * 60 * 60 * SECOND;
const UNITS = {
  seconds: SECOND,
  minutes: 60 * SECOND,
  hours: 60 * 60 * SECOND,
  days: DAY,
  weeks: 7 * DAY,
  months: 30 * DAY,
};

/** A length of time: `new Time('24 hours').toMilliseconds()`. A month has 30 days. */
export class Time {
  constructor(private readonly text: `${number} ${keyof typeof UNITS}`) {}

  toMilliseconds(): number {
    const [count, unit] = this.text.split(' ');
    return Number(count) * UNITS[unit as keyof typeof UNITS];
  }
}
