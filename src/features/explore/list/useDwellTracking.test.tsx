import { renderHook } from '@testing-library/react-native';
import { useDwellTracking } from './useDwellTracking';

let mockPath = '/explore';
const mockTrack = jest.fn();
jest.mock('expo-router', () => ({ usePathname: () => mockPath }));
jest.mock('@/services/telemetry/useTrackUserEventContext', () => ({
  useTrackUserEventContext: () => ({ trackUserEventContext: mockTrack }),
}));

test("each look at a card is told once, and the time on other screens and tabs is nobody's", () => {
  const clock = jest.spyOn(Date, 'now').mockReturnValue(0);
  const { rerender } = renderHook(useDwellTracking, { initialProps: { eventId: 'a', isActiveTab: true } });
  const steps: [path: string, eventId: string, isActiveTab: boolean][] = [
    ['/explore', 'b', true],
    ['/e/b', 'b', true],
    ['/e/b/activity-feed', 'b', true],
    ['/explore', 'b', true],
    ['/search', 'b', true],
    ['/e/other', 'b', true],
    ['/explore', 'b', true],
    ['/explore', 'b', false],
    ['/explore', 'c', false],
  ];
  for (const [index, [path, eventId, isActiveTab]] of steps.entries()) {
    clock.mockReturnValue(index + 1);
    mockPath = path;
    rerender({ eventId, isActiveTab });
  }
  expect(mockTrack.mock.calls.map(([{ eventId, timeViewedAt }]) => `${eventId} since ${timeViewedAt}`)).toEqual([
    'a since 0',
    'b since 1',
    'b since 7',
  ]);
  clock.mockRestore();
});
