import { act, render, screen } from '@testing-library/react-native';
import { YouTube } from '@/platform/views/youtube';

const mockCommands: string[] = [];
jest.mock('react-native-webview', () => {
  const { useImperativeHandle } = require('react');
  const { View } = require('react-native');
  const postMessage = (message: string) => mockCommands.push(JSON.parse(message).eventName);
  return {
    WebView({ ref, ...props }: { ref: React.Ref<object> }) {
      useImperativeHandle(ref, () => ({ postMessage }));
      return <View testID="player" {...props} />;
    },
  };
});

const [PLAYING, PAUSED] = [1, 2];
const report = (eventType: string, data?: number) =>
  act(() =>
    screen.getByTestId('player').props.onMessage({ nativeEvent: { data: JSON.stringify({ eventType, data }) } }),
  );
const tell = (state: number) => report('playerStateChange', state);
const video = (isInSight: boolean) => <YouTube videoId="a" height={200} cornerRadius={8} isInSight={isInSight} />;

/** What the player was told since the last look. */
const orders = () => mockCommands.splice(0).filter((command) => /^(play|pause)Video$/.test(command));

test('a playing video is left alone while somebody looks for a place in it, and stops under another page for good', () => {
  render(video(true));
  report('playerReady');
  tell(PLAYING);
  orders();
  for (const state of [PAUSED, PLAYING, PAUSED]) tell(state);
  expect(orders()).toEqual([]);

  screen.rerender(video(false));
  expect(orders()).toEqual(['pauseVideo']);
  screen.rerender(video(true));
  expect(orders()).toEqual([]);

  screen.rerender(video(false));
  tell(PLAYING);
  expect(orders().at(-1)).toBe('pauseVideo');
});
