import { type App, createApp } from '../../app';
import { callAs, callWith, refusalOf } from '../../test/callAs';
import { sampleId } from '../sample/ids';

const DAY = 24 * 60 * 60;
const ada = { id: sampleId('account', 'ada'), type: 'account' } as const;

let app: App;
beforeEach(() => {
  app = createApp({ secret: 'test' });
});

const withBody = (token: string, change: object) => {
  const [header, body, signature] = token.split('.');
  const claims = JSON.parse(Buffer.from(body, 'base64url').toString());
  return [header, Buffer.from(JSON.stringify({ ...claims, ...change })).toString('base64url'), signature].join('.');
};

test.each<[string, () => string]>([
  ['missing', () => ''],
  ['no token at all', () => 'a.b.c'],
  ['signed with another key', () => createApp({ secret: 'other' }).sessions.issue(ada)],
  ['changed after signing', () => withBody(app.sessions.issue(ada), { id: sampleId('account', 'ben') })],
  ['too old', () => createApp({ secret: 'test', sessionLifetime: -1 }).sessions.issue(ada)],
  ['of a deleted account', () => app.sessions.issue({ id: sampleId('account', 'nobody'), type: 'account' })],
])('a token that is %s opens no account, and public pages all the same', async (_, token) => {
  const client = callWith(app, token());
  expect(await refusalOf(client.accounts.getAccount.query())).toBe('UNAUTHORIZED');
  const link = { url: 'neon-harbour', isUsingShortLink: false, buildAttendeeData: true };
  expect(await client.events.getEventByUrl.query(link)).toMatchObject({ attendeeData: { attendingCount: 120 } });
});

test('a logout ends the session with all its renewed tokens, and no other', async () => {
  app = createApp({ secret: 'test', sessionLifetime: 5 * DAY });
  const token = app.sessions.issue(ada);
  const call = (procedure: string) =>
    app.handle(
      new Request(`http://localhost:4000/api/web/v2/trpc/${procedure}`, {
        method: 'POST',
        headers: { 'X-JWT-Token': token, origin: 'http://localhost:8081', 'content-type': 'application/json' },
      }),
    );
  const { headers } = await call('accounts.getAccount');
  const renewed = headers.get('X-Renewed-JWT-Token') ?? '';
  expect(headers.get('access-control-expose-headers')).toContain('X-Renewed-JWT-Token');
  expect(await refusalOf(callWith(app, renewed).accounts.getAccount.query())).toBeUndefined();

  expect((await call('auth.logout')).headers.has('X-Renewed-JWT-Token')).toBe(false);
  for (const old of [token, renewed]) {
    expect(await refusalOf(callWith(app, old).accounts.getAccount.query())).toBe('UNAUTHORIZED');
  }
  expect(await refusalOf(callAs(app, 'ada').accounts.getAccount.query())).toBeUndefined();
});

test('a fresh token is not replaced', async () => {
  const request = new Request('http://localhost:4000/api/web/v2/trpc/accounts.getAccount', {
    method: 'POST',
    headers: { 'X-JWT-Token': app.sessions.issue(ada) },
  });
  expect((await app.handle(request)).headers.has('X-Renewed-JWT-Token')).toBe(false);
});

test('a PIN opens its event, and nothing that needs an account', async () => {
  await expect(callAs(app).ticketScanner.login.mutate({ pincode: 'WRONG1' })).rejects.toThrow("doesn't open any event");
  const { token, eventId, pin } = await callAs(app).ticketScanner.login.mutate({ pincode: 'door01' });
  const door = callWith(app, token);
  expect(pin).toBe('DOOR01');
  expect(await door.permissions.hasPermissionsEnabled.query({ permissions: '*' })).toEqual({
    [eventId]: expect.objectContaining({ scan_ticket: true, edit_event_settings: false }),
  });
  expect(await refusalOf(door.accounts.getAccount.query())).toBe('FORBIDDEN');
});

test('only the exact origin of the app reads answers', async () => {
  const ask = (origin: string) =>
    app.handle(
      new Request('http://localhost:4000/api/web/v2/trpc/accounts.getAccount', {
        method: 'OPTIONS',
        headers: { origin, 'access-control-request-headers': 'x-jwt-token,x-tracking-context' },
      }),
    );
  const { status, headers } = await ask('http://localhost:8081');
  expect([status, headers.get('access-control-allow-headers')]).toEqual([204, 'x-jwt-token,x-tracking-context']);
  expect((await ask('http://evil.example')).headers.has('access-control-allow-origin')).toBe(false);
});

test('the terms are accepted in their current version only', async () => {
  const maya = callAs(app, 'maya-lindqvist');
  const status = async () =>
    (await maya.termsAcceptance.getTermsAcceptanceStatusProcedure.query({ termsOfService: {} })).terms_of_service;
  const accept = (termsVersionId: string) =>
    maya.termsAcceptance.acceptTermsOfServiceProcedure.mutate({
      acceptances: [{ key: 'terms_of_service', termsVersionId }],
    });
  const terms = await maya.termsOfService.getTermsOfServiceProcedure.query({ keys: ['terms_of_service'] });

  expect(await status()).toEqual({ hasAcceptedLatestVersion: false });
  expect(await refusalOf(accept('terms-2019'))).toBe('CONFLICT');
  await accept(terms.terms_of_service.id);
  expect(await status()).toEqual({ hasAcceptedLatestVersion: true });
});
