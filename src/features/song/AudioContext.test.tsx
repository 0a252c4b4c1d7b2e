import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { router } from 'expo-router';
import { Text } from 'react-native';
import { renderInApp } from '../../../test/localServer';
import { useAudioContext } from './AudioContext';
import { SpotifySongComponent } from './SpotifySongComponent';

/** The browser's player, as far as a song needs it. */
class FakeAudio {
  static all: FakeAudio[] = [];
  paused = true;
  loop = false;
  currentTime = 0;
  isRemoved = false;
  onloadedmetadata?: () => void;
  onerror?: () => void;
  onended?: () => void;
  constructor(readonly uri: string) {
    FakeAudio.all.push(this);
  }
  async play() {
    this.paused = false;
  }
  pause() {
    this.paused = true;
  }
  removeAttribute() {
    this.isRemoved = true;
  }
  load() {}
}

const mockVolumeListeners = new Set<() => void>();
jest.mock('@/platform/media/sound', () => ({
  ...jest.requireActual('@/platform/media/sound'),
  onVolumeChange(listener: () => void) {
    mockVolumeListeners.add(listener);
    return () => mockVolumeListeners.delete(listener);
  },
}));
const pressVolumeKey = () =>
  act(() => {
    for (const listener of mockVolumeListeners) listener();
  });

beforeEach(() => {
  FakeAudio.all = [];
  Object.assign(globalThis, { Audio: FakeAudio });
});

let player: ReturnType<typeof useAudioContext>;
function Player() {
  player = useAudioContext();
  return <Text>Player</Text>;
}

const loaded = async (event: 'onloadedmetadata' | 'onerror' = 'onloadedmetadata', sound = FakeAudio.all.at(-1)) => {
  await act(async () => sound?.[event]?.());
};

it('turns the song of an event on, and off where songs have no place', async () => {
  renderInApp(<SpotifySongComponent inViewport uri="song.mp3" />, { route: 'e/[url]', url: '/e/neon-harbour' });
  await screen.findByRole('button', { name: 'Song' });
  await loaded();
  const [song] = FakeAudio.all;
  expect(song).toMatchObject({ uri: 'song.mp3', loop: true, paused: true });

  fireEvent.press(screen.getByRole('button', { name: 'Song' }));
  expect(song.paused).toBe(false);
  act(() => router.push('/e/paper-lanterns'));
  expect(song.paused).toBe(false);
  act(() => router.push('/orders'));
  expect(song.paused).toBe(true);
  pressVolumeKey();
  expect(song.paused).toBe(true);

  act(() => router.back());
  pressVolumeKey();
  expect(song.paused).toBe(false);
  expect(FakeAudio.all).toHaveLength(1);
});

it('plays the song that was asked for last, and keeps the one it has when another cannot be had', async () => {
  renderInApp(<Player />, { route: 'explore', url: '/explore' });
  await screen.findByText('Player');
  act(() => player.play());
  act(() => void player.setSourceUri('slow.mp3'));
  act(() => void player.setSourceUri('quick.mp3'));
  const [slow, quick] = FakeAudio.all;
  await loaded('onloadedmetadata', quick);
  await loaded('onloadedmetadata', slow);
  expect([quick.paused, slow.isRemoved]).toEqual([false, true]);

  act(() => void player.setSourceUri('missing.mp3'));
  await loaded('onerror');
  expect(quick).toMatchObject({ paused: false, isRemoved: false });

  act(() => quick.onended?.());
  expect(player.isPlaying).toBe(false);

  act(() => player.play());
  await act(() => player.setSourceUri());
  expect([quick.isRemoved, player.isPlaying]).toEqual([true, true]);
});

it('loads a song that could not be had once it is turned on, and again until it is here', async () => {
  renderInApp(<SpotifySongComponent inViewport uri="song.mp3" />, { route: 'e/[url]', url: '/e/neon-harbour' });
  await screen.findByRole('button', { name: 'Song' });
  await loaded('onerror');
  expect(FakeAudio.all).toHaveLength(1);

  fireEvent.press(screen.getByRole('button', { name: 'Song' }));
  expect(FakeAudio.all).toHaveLength(2);
  await loaded('onerror');
  await waitFor(() => expect(FakeAudio.all).toHaveLength(3), { timeout: 5000 });
  await loaded();
  expect(FakeAudio.all[2]).toMatchObject({ paused: false, loop: true });
});
