// A birthday is a day of the calendar, the same in every time zone. The server keeps it as that day's midnight in UTC.

export const toStoredDay = (day: Date) =>
  new Date(Date.UTC(day.getFullYear(), day.getMonth(), day.getDate())).toISOString();

export function fromStoredDay(stored: string) {
  const instant = new Date(stored);
  return new Date(instant.getUTCFullYear(), instant.getUTCMonth(), instant.getUTCDate());
}
