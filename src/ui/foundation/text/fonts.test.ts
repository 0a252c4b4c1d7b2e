import { renderHook, waitFor } from '@testing-library/react-native';
import { LegacyCustomEventPageFonts, SelectableCustomEventPageFonts } from '@/domain/events/titleFonts';
import { requireCustomEventPageFonts } from './titleFamilies';
import { useLoadFonts } from './useLoadFonts';

test('loading ends when it fails, with one warning', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const load = jest.fn().mockRejectedValue(new Error('no file'));
  const { result, rerender } = renderHook(() => useLoadFonts(load));
  expect(result.current.loaded).toBe(false);
  await waitFor(() => expect(result.current.loaded).toBe(true));
  rerender({});
  expect(load).toHaveBeenCalledTimes(1);
  expect(warn).toHaveBeenCalledTimes(1);
});

test('every family that an event may name has its file', () => {
  const [, ...selectable] = SelectableCustomEventPageFonts;
  expect(Object.keys(requireCustomEventPageFonts())).toEqual([...selectable, ...LegacyCustomEventPageFonts]);
});
