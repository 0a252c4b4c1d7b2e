import { type App, createApp } from '../app';
import { callAs, callWith } from '../test/callAs';
import { sampleRecords } from '../test/sampleRecords';
import { sampleId } from '../world/sample/ids';
import { SAMPLE_PASSWORD } from '../world/sample/people';

const ORIGIN = 'http://127.0.0.1:4000';

let app: App;
const sample = sampleRecords(() => app.world);
beforeEach(() => {
  app = createApp({ secret: 'test' });
});

const get = (path: string, init?: RequestInit) => app.handle(new Request(ORIGIN + path, init));
async function post(path: string, form: object | string) {
  const response = await get(path, { method: 'POST', body: typeof form === 'string' ? form : JSON.stringify(form) });
  return { status: response.status, ...(await response.json()) };
}
type Person = { email: string; phone?: string; phoneCode?: string; emailCode?: string; password?: string };
const signUp = (person: Person, link = '/signup') =>
  post(link, { firstName: 'Zed', lastName: '', password: 'a night out by the harbour', ...person });
const codeFor = (address?: string) => app.world.outbox.findLast(({ to }) => to === address)?.body.slice(0, 6);

/** Signs up, and enters what was texted and mailed. */
async function join(person: Person, link?: string) {
  await signUp(person, link);
  return signUp({ ...person, phoneCode: codeFor(person.phone), emailCode: codeFor(person.email) }, link);
}
const invite = async (contact: { email?: string; phone?: string }) =>
  callAs(app, 'ada').accounts.inviteAccount.mutate({ ...contact, invitedFrom: 'ticketTransfers' });

test('the login page gives a session for the right password only', async () => {
  const { token, accountId } = await post('/login', { name: ' @Ada ', password: SAMPLE_PASSWORD });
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

const ZED = { email: 'zed@example.com', phone: '+12125550107' };

test('who signs up has what was sent to their number and their e-mail before, and friends find them by both', async () => {
  const [byPhone, byEmail] = [await invite({ phone: ZED.phone }), await invite({ email: ZED.email })];
  const sent = sample.transferTo('cleo');
  sent.recipientId = byEmail.accountId;
  expect(await signUp({ ...ZED, phone: '(212) 555-0107' }, '/signup?region=US')).toEqual({
    status: 403,
    codesFor: ['phone', 'email'],
    message: 'We have texted a code to +1 212 555 0107 and mailed a code to zed@example.com.',
  });
  expect(await join(ZED)).toMatchObject(byPhone);
  expect(sent.recipientId).toBe(byPhone.accountId);
  const contacts = { emails: [], phoneNumbers: [ZED.phone] };
  expect(await callAs(app, 'ada').social.getAccountsFromContactImport.mutate(contacts)).toMatchObject({
    accounts: [{ _id: byPhone.accountId }],
  });
});

test('who signs up twice, as no answer came, is in', async () => {
  const { accountId } = await join(ZED);
  expect(await signUp(ZED)).toMatchObject({ status: 200, accountId });
  expect(await signUp({ ...ZED, password: 'another night out by the harbour' })).toMatchObject({ status: 403 });
});

test('a number or an e-mail that somebody has opens no second account', async () => {
  const [withoutPassword] = [...app.world.accounts.values()].filter(({ username }) => username === 'maya-lindqvist');
  await join(ZED);
  for (const person of [
    { ...ZED, phone: '+12125550108' },
    { ...ZED, email: 'eve@example.com' },
    { ...ZED, email: withoutPassword.email ?? '' },
  ]) {
    expect(await signUp(person)).toMatchObject({ status: 403, message: expect.stringContaining('already') });
  }
});

test('nobody opens an account with somebody else’s e-mail, or floods a phone with codes', async () => {
  await signUp(ZED);
  expect(await signUp({ ...ZED, phoneCode: codeFor(ZED.phone) })).toMatchObject({ status: 403, codesFor: ['email'] });

  for (let presses = 0; presses < 20; presses++) await signUp(ZED);
  expect((await signUp(ZED)).message).toMatch(/can't send it again/);
  expect(app.world.outbox.filter(({ to }) => to === ZED.phone).length).toBeLessThan(6);
  expect((await join(ZED)).status).toBe(200);
});

test('a wrong code has five tries, also when it is sent again, and a late one is replaced', async () => {
  const enter = (phoneCode?: string) => signUp({ ...ZED, phoneCode, emailCode: phoneCode && codeFor(ZED.email) });
  await enter();
  const code = codeFor(ZED.phone);
  for (let tries = 0; tries < 4; tries++) expect((await enter('guess')).message).toMatch(/not the code/);
  await enter();
  expect(codeFor(ZED.phone)).toBe(code);
  await enter('guess');
  expect((await enter(code)).message).toMatch(/no longer valid/);
  expect((await enter()).message).toMatch(/ten minutes/);

  jest.useFakeTimers({ now: Date.now() + 10 * 60_000, advanceTimers: true });
  expect((await join(ZED)).status).toBe(200);
  jest.useRealTimers();
});

test.each([
  ['+44 7913 123456', 'US', 'texted a code to +44 7913 123456'],
  ['07913 123456', 'GB', 'texted a code to +44 7913 123456'],
  ['07913 123456', 'US', 'enter a valid mobile number'],
  ['', 'US', 'We have mailed a code'],
])('the number "%s" on a phone in %s: "%s"', async (phone, region, told) => {
  expect((await signUp({ ...ZED, phone }, `/signup?region=${region}`)).message).toContain(told);
});

test('an invitation’s link names who sent it, and counts for the first sign-up only', async () => {
  const { attributionId } = await callAs(app, 'ada').social.getSignupAttribution.mutate({
    contact: '+12125550107',
    contactType: 'phone',
    source: 'contact-import',
  });
  const link = `/signup?a=${attributionId}`;
  expect(await (await get(link)).text()).toContain('Ada has invited you');

  expect((await join({ email: 'eve@example.com' }, '/signup?a=unknown')).status).toBe(200);
  await signUp({ email: 'eve@example.com' }, link); // is here already
  const { accountId } = await join({ email: 'sam@example.com' }, link);
  await join({ email: 'zed@example.com' }, link);
  expect(app.world.signupAttributions).toMatchObject([{ invitedId: accountId }]);
  expect(await (await get(link)).text()).not.toContain('Ada has invited you');
});

test('an own e-mail beside somebody else’s number does not lead to what is sent to that number', async () => {
  const { inviteAccount } = callAs(app, 'ada').accounts;
  const [email, phone] = ['eve@example.com', '+12125550199'];
  await inviteAccount.mutate({ email, phone, invitedFrom: 'ticketTransfers' });
  const { accountId } = await join({ email });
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
