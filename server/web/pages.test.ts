import { type App, createApp } from '../app';
import { callAs, callWith } from '../test/callAs';
import { sampleId } from '../world/sample/ids';
import { SAMPLE_PASSWORD } from '../world/sample/people';

const ORIGIN = 'http://127.0.0.1:4000';

let app: App;
beforeEach(() => {
  app = createApp({ secret: 'test' });
});

const get = (path: string, init?: RequestInit) => app.handle(new Request(ORIGIN + path, init));
async function post(path: string, form: object | string) {
  const response = await get(path, { method: 'POST', body: typeof form === 'string' ? form : JSON.stringify(form) });
  return { status: response.status, ...(await response.json()) };
}
const signUp = (email: string, code?: string, link = '/signup') =>
  post(link, { firstName: 'Zed', lastName: '', email, code, password: 'a night out by the harbour' });

test('the login page gives a session for the right password only', async () => {
  const { token, accountId } = await post('/login', { name: ' Ada ', password: SAMPLE_PASSWORD });
  expect((await callWith(app, token).accounts.getAccount.query()).account._id).toBe(accountId);

  const refused = [{ name: 'ada', password: 'guess' }, { name: 'maya-lindqvist', password: '' }, { name: 'ada' }, '{'];
  const answers = await Promise.all(refused.map((form) => post('/login', form)));
  expect(answers.map(({ status, token }) => token ?? status)).toEqual([403, 403, 400, 400]);
});

test('its texts are text, and its message goes to the app alone', async () => {
  const title = encodeURIComponent(encodeURIComponent('<b>Ada & co'));
  const page = await (await get(`/login?title=${title}`, { headers: { referer: 'https://evil.example/' } })).text();
  expect(page).toContain('&lt;b&gt;Ada &amp; co');
  expect(page).toContain('const appOrigin = "http://localhost:8081"');
  expect(page).not.toContain(SAMPLE_PASSWORD);
});

test('signing up claims an invitation with the mailed code, and no other account', async () => {
  const email = 'zed@example.com';
  const invited = await callAs(app, 'ada').accounts.inviteAccount.mutate({ email, invitedFrom: 'ticketTransfers' });
  expect(await signUp(email)).toMatchObject({ status: 403, needsCode: true });
  const [code] = app.world.outbox.find(({ to }) => to === email)?.body.split(' ') ?? [];
  expect((await signUp(email, 'guess')).status).toBe(403);
  expect(await signUp(email, code)).toMatchObject(invited);

  const withoutPassword = [...app.world.accounts.values()].find(({ username }) => username === 'maya-lindqvist');
  for (const taken of [email, withoutPassword?.email ?? '']) expect((await signUp(taken)).status).toBe(403);
});

test('an invitation’s link names who sent it, and counts for the first sign-up only', async () => {
  const { attributionId } = await callAs(app, 'ada').social.getSignupAttribution.mutate({
    contact: '+12125550107',
    contactType: 'phone',
    source: 'contact-import',
  });
  const link = `/signup?a=${attributionId}`;
  expect(await (await get(link)).text()).toContain('Ada has invited you');

  expect((await signUp('eve@example.com', undefined, '/signup?a=unknown')).status).toBe(200);
  const { accountId } = await signUp('sam@example.com', undefined, link);
  await signUp('zed@example.com', undefined, link);
  expect(app.world.signupAttributions).toMatchObject([{ invitedId: accountId }]);
  expect(await (await get(link)).text()).not.toContain('Ada has invited you');
});

test('an own e-mail beside somebody else’s number does not lead to what is sent to that number', async () => {
  const { inviteAccount } = callAs(app, 'ada').accounts;
  const [email, phone] = ['eve@example.com', '+12125550199'];
  await inviteAccount.mutate({ email, phone, invitedFrom: 'ticketTransfers' });
  const { accountId } = await signUp(email);
  const invited = await inviteAccount.mutate({ phone: '+1 (212) 555-0199', invitedFrom: 'ticketTransfers' });
  expect(accountId).toBeDefined();
  expect(invited.accountId).not.toBe(accountId);
  expect(await inviteAccount.mutate({ phone, invitedFrom: 'doorSales' })).toEqual(invited);
});

test.each([
  ['/dashboard/sharecut?next=/a', `${ORIGIN}/dashboard/sharecut?next=/a`],
  ['https://evil.example/', 400],
  ['//evil.example', 400],
  ['http://', 400],
])('a signed-in link to %s gives %s', async (path, expected) => {
  const token = btoa(app.sessions.issue({ id: sampleId('account', 'ada'), type: 'account' }));
  const { headers, status } = await get(`/magic/${token}?r=${path}`);
  expect(headers.get('location') ?? status).toBe(expected);
});

test('no picture is fetched from elsewhere', async () => {
  expect((await get('/cdn-cgi/image/width=10/https://evil.example/a.png')).status).toBe(403);
});
