import * as Clipboard from 'expo-clipboard';
import { Platform, Share } from 'react-native';
import { copyWithToast, shareWithToast } from './share';

jest.mock('expo-clipboard', () => ({ setStringAsync: jest.fn() }));
const write = jest.mocked(Clipboard.setStringAsync);

const showToast = jest.fn();
const toasts = () => showToast.mock.calls.map(([{ title }]) => title);
beforeEach(() => jest.clearAllMocks());

test('says that a text is copied only when it is', async () => {
  let finish = (_: boolean) => {};
  write.mockReturnValueOnce(new Promise((resolve) => (finish = resolve)));
  const copying = copyWithToast('DOOR01', showToast, 'Scanner PIN');
  expect(toasts()).toEqual([]);
  finish(true);
  await copying;
  expect(showToast).toHaveBeenCalledWith({ title: 'Copied to clipboard', subtitle: 'Scanner PIN', type: 'info' });

  write.mockRejectedValueOnce(new Error('not allowed'));
  await copyWithToast('DOOR01', showToast);
  write.mockResolvedValueOnce(false);
  await copyWithToast('DOOR01', showToast);
  expect(toasts().slice(1)).toEqual(['There was a problem copying', 'There was a problem copying']);
});

describe('sharing in a browser', () => {
  const browserShare = jest.fn();
  afterEach(() => Reflect.deleteProperty(globalThis, 'navigator'));

  test('copies the link where there is no share sheet', async () => {
    await shareWithToast('https://vexo.test/e/neon', showToast);
    expect(write).toHaveBeenCalledWith('https://vexo.test/e/neon');
    expect(toasts()).toEqual(['Copied to clipboard']);
  });

  test('is silent about success and a change of mind, not about a failure', async () => {
    Object.defineProperty(globalThis, 'navigator', { value: { share: browserShare }, configurable: true });
    browserShare.mockRejectedValueOnce(Object.assign(new Error(), { name: 'AbortError' }));
    await shareWithToast('text', showToast);
    await shareWithToast('text', showToast);
    expect(toasts()).toEqual([]);
    browserShare.mockRejectedValueOnce(new Error('broken'));
    await shareWithToast('text', showToast);
    expect(toasts()).toEqual(['There was a problem sharing']);
  });
});

test('Android gets the link as its message', async () => {
  const open = jest.spyOn(Share, 'share').mockResolvedValue({ action: 'sharedAction' });
  const { share } = jest.requireActual('../../platform/other-apps/share');
  jest.replaceProperty(Platform, 'OS', 'android');
  await share({ title: 'Neon', url: 'https://vexo.test' });
  expect(open).toHaveBeenCalledWith(
    { title: 'Neon', url: 'https://vexo.test', message: 'https://vexo.test' },
    undefined,
  );
});
