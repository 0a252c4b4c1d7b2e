/** @jest-environment node */
import { createApp } from './app';
import { callAs } from './test/callAs';

test('what a crash says goes to the log, and the person gets plain words', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation(() => {});
  const app = createApp({ secret: 'test' });
  const crash = new TypeError('playlists is not iterable');
  jest.spyOn(app.world.playlists, 'get').mockImplementation(() => {
    throw crash;
  });

  await expect(callAs(app).events.playlists.getEventPlaylist.query({ slug: 'rooftops' })).rejects.toThrow(
    'The fault is on our side. Please try again.',
  );
  expect(log).toHaveBeenCalledWith('events.playlists.getEventPlaylist', crash);
});
