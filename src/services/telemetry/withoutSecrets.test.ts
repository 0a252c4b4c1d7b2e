import { withoutConsent, withoutSecretPaths } from './withoutSecrets';

test("Spotify's answer reaches neither analytics nor a log", () => {
  const params = { code: 'secret', state: 'secret', t: 'flyer' };
  expect(withoutConsent(params)).toEqual({ t: 'flyer' });
  expect(withoutSecretPaths({ url: 'app.vexo://home?code=a.b-c&state=xyz&t=flyer' }, 1)).toEqual({
    url: 'app.vexo://home?code=…&state=…&t=flyer',
  });
});
