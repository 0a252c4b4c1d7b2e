import { loadSound, onVolumeChange, prepareSoundOutput } from './sound';

const mockPlayer = {
  isPlaying: false,
  keepAudioSessionActive: false,
  tell: (_status: object) => {},
  isInCall: false,
  play() {
    if (mockPlayer.isInCall) throw new Error('The audio session is taken'); // as on iOS
    mockPlayer.isPlaying = true;
  },
  pause() {
    mockPlayer.isPlaying = false;
    mockOutput.isActive = mockPlayer.keepAudioSessionActive; // as on iOS
  },
  seekTo: async () => {}, // as on Android, where it plays on from there
  remove() {}, // as on a phone, where it plays on
  release: jest.fn(),
  addListener(_: string, tell: (status: object) => void) {
    mockPlayer.tell = tell;
    return { remove() {} };
  },
};
const mockOutput = { playsInSilentMode: false, isActive: true };
let mockTurnVolume = (_change: object) => {};
jest.mock('expo-audio', () => ({
  createAudioPlayer: (_source: object, options: object) => Object.assign(mockPlayer, options),
  setAudioModeAsync: async (mode: object) => Object.assign(mockOutput, mode),
}));
jest.mock('react-native-volume-manager', () => ({
  VolumeManager: {
    addVolumeListener(listener: typeof mockTurnVolume) {
      mockTurnVolume = listener;
      mockOutput.playsInSilentMode = false; // as on iOS
      return { remove() {} };
    },
  },
}));

test('a silenced phone still plays once the volume keys are listened to', async () => {
  await prepareSoundOutput();
  onVolumeChange(() => {});
  expect(mockOutput.playsInSilentMode).toBe(true);
});

test('a phone call gets no song', async () => {
  const onChange = jest.fn();
  onVolumeChange(onChange);
  mockTurnVolume({ volume: 0.5, type: 'call' });
  expect(onChange).not.toHaveBeenCalled();
  mockTurnVolume({ volume: 0.5, type: 'music' });
  mockTurnVolume({ volume: 0.5 }); // an iPhone knows one volume
  expect(onChange).toHaveBeenCalledTimes(2);

  const loading = loadSound('song.mp3', { isLooping: true, onEnd() {} });
  mockPlayer.tell({ isLoaded: true });
  mockPlayer.isInCall = true;
  (await loading).play();
  mockPlayer.isInCall = false;
});

test("a phone's sound is silent once it is removed, and is not freed under its owner by a late error", async () => {
  const loading = loadSound('song.mp3', { isLooping: true, onEnd() {} });
  mockPlayer.tell({ isLoaded: true });
  const sound = await loading;
  sound.play();
  mockPlayer.tell({ error: 'The network is gone' });
  expect(mockPlayer.release).not.toHaveBeenCalled();

  sound.remove();
  expect(mockPlayer.isPlaying).toBe(false);
});

test('a paused sound leaves the output to the videos and the volume keys', async () => {
  const loading = loadSound('song.mp3', { isLooping: true, onEnd() {} });
  mockPlayer.tell({ isLoaded: true });
  (await loading).pause();
  expect(mockOutput.isActive).toBe(true);
});

test('a sound that has ended is silent at its start', async () => {
  const onEnd = jest.fn();
  const loading = loadSound('song.mp3', { isLooping: false, onEnd });
  mockPlayer.tell({ isLoaded: true });
  (await loading).play();
  mockPlayer.tell({ didJustFinish: true });
  await Promise.resolve();
  expect([mockPlayer.isPlaying, onEnd.mock.calls.length]).toEqual([false, 1]);
});
