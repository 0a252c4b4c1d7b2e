import { act } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { MINUTE_MS } from '@/domain/units';

// Importing this file lets a test put the phone into a pocket.
const listeners = new Set<(state: AppStateStatus) => void>();

beforeEach(() => {
  listeners.clear();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((type, listener) => {
    if (type === 'change') listeners.add(listener);
    return { remove: () => void listeners.delete(listener) } as ReturnType<typeof AppState.addEventListener>;
  });
});

/** Somebody comes back to the app. The phone's timers stood still meanwhile, and its clock didn't. */
export function comeBackAfter(minutes: number) {
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + minutes * MINUTE_MS);
  act(() => {
    for (const listener of [...listeners]) listener('active');
  });
  clock.mockRestore();
}
