import { withoutConsent, withoutSecretPaths } from './withoutSecrets';

test('a crash report names nobody to whom tickets are sent', () => {
  const url = '/orders/transfer-tickets/done?phoneNumber=%2B12125550198&recipient=Ben%20A&name=Ben&wasInvited=true';
  expect(withoutSecretPaths({ url }, 1)).toEqual({
    url: '/orders/transfer-tickets/done?phoneNumber=…&recipient=…&name=…&wasInvited=true',
  });
});

test("Spotify's answer reaches neither analytics nor a log", () => {
  const params = { code: 'secret', state: 'secret', t: 'flyer' };
  expect(withoutConsent(params)).toEqual({ t: 'flyer' });
  expect(withoutSecretPaths({ url: 'app.vexo://home?code=a.b-c&state=xyz&t=flyer' }, 1)).toEqual({
    url: 'app.vexo://home?code=…&state=…&t=flyer',
  });
});
