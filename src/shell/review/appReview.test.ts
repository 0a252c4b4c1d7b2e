import { act, renderHook } from '@testing-library/react-native';
import * as store from '@/platform/other-apps/storeReview';
import { useDetermineIfShouldShowAppReviewModal } from './appReview';

test('asks for a review on the 2nd, 5th, 10th and 20th occasion', async () => {
  jest.useFakeTimers();
  const ask = jest.spyOn(store, 'requestStoreReview').mockResolvedValue();
  const { result } = renderHook(() => useDetermineIfShouldShowAppReviewModal('viewed-receipt'));

  const occasions: number[] = [];
  for (let occasion = 1; occasion <= 21; occasion++) {
    await act(() => result.current.showAppStoreModalIfNecessary(800));
    jest.advanceTimersByTime(799);
    expect(ask).not.toHaveBeenCalled();
    jest.advanceTimersByTime(1);
    if (ask.mock.calls.length) occasions.push(occasion);
    ask.mockClear();
  }
  expect(occasions).toEqual([2, 5, 10, 20]);
});
