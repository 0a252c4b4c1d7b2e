import { customCheckoutCartResponseSchema, parseS3AttendeeCheckoutFileKey } from '../tickets/checkoutQuestions';
import { formatLineupNamesForEventPage, formatLineupTime } from './lineup';
import { groupEventsByMultiSessionEvent, isMultiSessionEventOver } from './series';

test('a lineup in words', () => {
  const names = ['Ada', 'Ben', 'Cleo', 'Dan', 'Eve', 'Fay', 'Gus', 'Hal', 'Ida', 'Jo', 'Kim'];
  const lineups = [0, 1, 2, 3, 10, 11].map((count) => formatLineupNamesForEventPage(names.slice(0, count)));
  expect(lineups).toEqual([
    '',
    'Ada',
    'Ada and Ben',
    'Ada, Ben, and Cleo',
    'Ada, Ben, Cleo, Dan, Eve, Fay, Gus, Hal, Ida, and Jo',
    'Ada, Ben, Cleo, Dan, Eve, Fay, Gus, Hal, Ida, Jo, and 1 more',
  ]);
});

test('a set time', () => {
  const start = '2025-03-08T02:00:00Z';
  const end = '2025-03-08T03:30:00Z';
  expect(formatLineupTime({ start, end }, 'America/New_York')).toBe('9:00 pm - 10:30 pm');
  expect([{ end }, {}, undefined].map((time) => formatLineupTime(time))).toEqual(['3:30 am', null, null]);
  const log = jest.spyOn(console, 'error').mockImplementation();
  expect(formatLineupTime({ start: 'late' })).toBe('late');
  expect(log).toHaveBeenCalledWith('Error formatting time:', expect.anything());
  log.mockRestore();
});

test('the events of a series become one item where the first of them stood', () => {
  const multiSessionEvent = { id: 's', name: 'Tuesday Jazz Nights', total: 2 };
  const [neon, jazz1, rooftop, jazz2] = ['neon', 'jazz', 'rooftop', 'jazz'].map((name, _id) => ({
    _id,
    multiSessionEvent: name === 'jazz' ? multiSessionEvent : undefined,
  }));
  expect(groupEventsByMultiSessionEvent([neon, jazz1, rooftop, jazz2])).toEqual([
    { ...neon, isMultiSessionGroup: false },
    { isMultiSessionGroup: true, multiSessionEvent, events: [jazz1, jazz2] },
    { ...rooftop, isMultiSessionGroup: false },
  ]);
});

test('a series is over when its last event is', () => {
  const now = new Date('2026-01-01T00:00:00Z');
  const past = { endUtc: '2025-12-31T23:59:59Z' };
  const future = { endUtc: new Date('2026-01-01T00:00:01Z') };
  expect([[past], [past, future], []].map((events) => isMultiSessionEventOver({ events }, now))).toEqual([
    true,
    false,
    false,
  ]);
});

test('answers at checkout', () => {
  const answer = {
    type: 'dropdown',
    fieldId: '6764823A2C5DB7D012F832B5',
    prompt: 'Size?',
    required: true,
    answer: 'M',
  };
  expect(customCheckoutCartResponseSchema.safeParse(answer).success).toBe(false);
  expect(customCheckoutCartResponseSchema.parse({ ...answer, options: ['M', 'L'] }).fieldId.toHexString()).toBe(
    '6764823a2c5db7d012f832b5',
  );
  expect(parseS3AttendeeCheckoutFileKey('customCheckoutFields/g/e/c/id.jpg')).toMatchObject({
    cartId: 'c',
    fileName: 'id.jpg',
  });
  expect(parseS3AttendeeCheckoutFileKey(undefined).fileName).toBe('');
});
