import { AppState, Linking } from 'react-native';
import { askSpotifyApp, buildNativeSpotifyAuthUrl, parseRedirectParams } from './askSpotifyApp';

const url = 'https://accounts.spotify.com/authorize?client_id=x';

test.each([
  [true, 'https://accounts.spotify.com/inapp-authorize?client_id=x'],
  [false, 'spotify-action://authorize?client_id=x'],
])('on Android (%s) the Spotify app gets %s', (isAndroid, link) =>
  expect(buildNativeSpotifyAuthUrl(url, isAndroid)).toBe(link),
);

test.each([
  ['app://home', {}],
  ['app://home?code=a+b%2Fc==&=x&state=1&state=2', { code: 'a+b/c==', state: '2' }],
  ['app://home?error=%E0%A4%A', { error: '%E0%A4%A' }],
])('%s carries %j', (link, params) => expect(parseRedirectParams(link)).toEqual(params));

describe('the wait for the Spotify app', () => {
  const remove = jest.fn();
  function ask() {
    const links = jest.spyOn(Linking, 'addEventListener').mockReturnValue({ remove } as never);
    const states = jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove });
    jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
    const outcome = askSpotifyApp({ url, redirectUri: 'app.vexo://home', state: 'ours' });
    return {
      outcome,
      receive: (link: string) => links.mock.lastCall?.[1]({ url: link }),
      comeBack: () => states.mock.lastCall?.[1]('active'),
    };
  }
  beforeEach(() => {
    jest.useFakeTimers();
    remove.mockClear();
  });
  afterEach(() => jest.useRealTimers());

  test('ends with the first link that knows its state', async () => {
    const { outcome, receive, comeBack } = ask();
    receive('app.vexo://home?code=planted&state=theirs');
    receive('app.vexo://elsewhere?code=astray&state=ours');
    comeBack();
    jest.advanceTimersByTime(1999);
    receive('APP.VEXO://HOME?code=real&state=ours');
    expect(await outcome).toMatchObject({ type: 'success', params: { code: 'real' } });
    expect(remove).toHaveBeenCalledTimes(2);
  });

  test('tells of a refusal', async () => {
    const { outcome, receive } = ask();
    receive('app.vexo://home?error=access_denied&state=ours');
    expect(await outcome).toMatchObject({ type: 'error', errorCode: 'access_denied' });
  });

  test('gives up two seconds after the person is back without an answer', async () => {
    const { outcome, comeBack } = ask();
    comeBack();
    jest.advanceTimersByTime(2000);
    expect(await outcome).toEqual({ type: 'dismiss' });
  });
});
