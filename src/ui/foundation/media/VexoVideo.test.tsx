import { act, render } from '@testing-library/react-native';
import { comeBackAfter } from '../../../../test/pocket';
import { VexoVideo } from './VexoVideo';

const mockPlayers: { status: string; play: jest.Mock }[] = [];
let mockStatus = 'error';

jest.mock('expo-video', () => ({
  useVideoPlayer: () =>
    require('react').useState(() => {
      const listeners = { addListener: () => ({ remove() {} }), pause() {} };
      const player = { ...listeners, status: mockStatus, play: jest.fn() };
      mockPlayers.push(player);
      return player;
    })[0],
  VideoView: require('react-native').View,
}));

test('while a film should play, it is tried again every 3 seconds until it loads, and goes on when the app comes back', () => {
  jest.useFakeTimers();
  const onLoadStart = jest.fn();
  const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));
  const film = (shouldPlay: boolean) => <VexoVideo source="film.mp4" {...{ shouldPlay, onLoadStart }} />;
  const { rerender } = render(film(false));
  pass(10);
  expect(mockPlayers).toHaveLength(1);

  rerender(film(true));
  pass(3);
  mockStatus = 'readyToPlay';
  pass(3);
  expect(mockPlayers).toHaveLength(3);
  pass(10);
  expect(mockPlayers).toHaveLength(3);
  expect(mockPlayers[2].play).toHaveBeenCalledTimes(1);
  comeBackAfter(1); // the player pauses when the app is left
  expect(mockPlayers[2].play).toHaveBeenCalledTimes(2);
  rerender(film(false));
  comeBackAfter(1);
  expect(mockPlayers[2].play).toHaveBeenCalledTimes(2);
  expect(onLoadStart).toHaveBeenCalledTimes(1);
});
