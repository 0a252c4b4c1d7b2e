import { isBlurHash } from '@/ui/foundation/media/isBlurHash';
import { parsePreRenderedEventDetails, writePreRenderedEventDetails } from './preRenderedEventDetails';

test('a preview with percent signs survives being decoded once too often', () => {
  const flyerBlurHash = 'LEHV6n%2d2yk8pyo0adR*.7kCMdn';
  const instant = '2030-01-05T02:00:00.000Z';
  const card = { name: '100%25', flyer: '', timezone: 'UTC', startUtc: instant, endUtc: instant, groupName: '' };
  const arrived = decodeURIComponent(writePreRenderedEventDetails({ ...card, flyerBlurHash }));

  expect(parsePreRenderedEventDetails(arrived)).toMatchObject({ ...card, flyerBlurHash });
  expect([flyerBlurHash, decodeURIComponent(flyerBlurHash)].map(isBlurHash)).toEqual([true, false]);
});
