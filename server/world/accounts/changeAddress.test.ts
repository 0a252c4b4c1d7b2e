/** @jest-environment node */
import { type App, createApp } from '../../app';
import { callAs, refusalOf } from '../../test/callAs';
import { sampleRecords } from '../../test/sampleRecords';

const ADA = '+12125550141';
const FREE = '+12125550107';
const INVITED = '+12125550198';

let app: App;
const sample = sampleRecords(() => app.world);
const codeFor = (to: string) => app.world.outbox.findLast((message) => message.to === to)?.body.slice(0, 6) ?? '';
const wrong = (code: string) => (code === '000000' ? '000001' : '000000');

beforeEach(() => {
  app = createApp({ secret: 'test', isDevelopment: true });
});

/** Has both codes sent, and gives the input that would complete the change. */
async function startPhoneChange(who: string, phone: string) {
  const { auth, accounts } = callAs(app, who);
  await auth.sendTwoFactorAuthCode.mutate({ authIntention: 'change_phone_number_old' });
  await accounts.updatePhone.mutate({ phone });
  return { phone, token: codeFor(phone), twoFactorCode: codeFor(sample.account(who).phone ?? '') };
}
const verifyPhone = (who: string) => callAs(app, who).accounts.verifyUpdatePhone.mutate;

test("the current number's code goes to the stored number, whatever the caller names", async () => {
  app.world.outbox = [];
  await callAs(app, 'ada').auth.sendTwoFactorAuthCode.mutate({ authIntention: 'change_phone_number_old', phone: FREE });
  expect(app.world.outbox.map(({ to }) => to)).toEqual([ADA]);
});

test('a refusal names the wrong code and uses up neither; success uses up both', async () => {
  const proof = await startPhoneChange('ada', FREE);
  const verify = verifyPhone('ada');
  await expect(verify({ ...proof, twoFactorCode: undefined })).rejects.toThrow(/current number/);
  await expect(verify({ ...proof, twoFactorCode: wrong(proof.twoFactorCode) })).rejects.toThrow(/current number/);
  await expect(verify({ ...proof, token: wrong(proof.token) })).rejects.toThrow(/new number/);
  expect(await refusalOf(verify({ ...proof, phone: '+12125550108' }))).toBe('BAD_REQUEST');
  expect(sample.account('ada').phone).toBe(ADA);

  expect(await verify(proof)).toEqual({ updatedPhone: FREE });
  expect(sample.account('ada').phone).toBe(FREE);
  expect(app.world.codes.size).toBe(0);
});

test('a code that was sent for a payout method changes no number', async () => {
  const { auth, accounts } = callAs(app, 'ada');
  await auth.sendTwoFactorAuthCode.mutate({ authIntention: 'add_bank_account' });
  await accounts.updatePhone.mutate({ phone: FREE });
  const proof = { phone: FREE, token: codeFor(FREE), twoFactorCode: codeFor(ADA) };
  expect(await refusalOf(verifyPhone('ada')(proof))).toBe('BAD_REQUEST');
});

test('an account without a number needs one code, and gets the tickets that waited for the number', async () => {
  const { accounts } = callAs(app, 'mick');
  const waiting = sample.transferTo('invited');
  await accounts.updatePhone.mutate({ phone: '+1 212 555 0198' });
  await accounts.verifyUpdatePhone.mutate({ phone: INVITED, token: codeFor(INVITED) });

  expect(sample.transferTo('mick')).toBe(waiting);
  expect([...app.world.accounts.values()].filter(({ phone }) => phone === INVITED)).toEqual([sample.account('mick')]);
});

test('who confirms the number that they had sent tickets to has them back', async () => {
  const waiting = sample.transferTo('invited');
  await verifyPhone('dan')(await startPhoneChange('dan', INVITED));
  expect(waiting.status).toBe('cancelled');
});

test("another account's address is refused, also when it was taken after the code had been sent", async () => {
  const [ada, ben] = [callAs(app, 'ada').accounts, callAs(app, 'ben').accounts];
  expect(await refusalOf(ben.updatePhone.mutate({ phone: ADA }))).toBe('CONFLICT');

  const email = 'shared@example.com';
  await ben.updateEmail.mutate({ email });
  const token = codeFor(email);
  await expect(ada.verifyUpdateEmail.mutate({ email, token })).rejects.toThrow(/no longer valid/);
  await ada.updateEmail.mutate({ email: 'Shared@Example.com' });
  expect(await ada.verifyUpdateEmail.mutate({ email, token: codeFor(email) })).toEqual({ updatedEmail: email });
  expect(await refusalOf(ben.verifyUpdateEmail.mutate({ email, token }))).toBe('CONFLICT');
});

test.each<[string, (verify: (token: string) => Promise<unknown>, code: string) => unknown]>([
  ['five wrong tries', (verify, code) => Promise.allSettled(Array.from({ length: 5 }, () => verify(wrong(code))))],
  ['ten minutes', () => jest.useFakeTimers({ now: Date.now() + 10 * 60_000, advanceTimers: true })],
])('a code ends after %s', async (_, spoil) => {
  const { accounts } = callAs(app, 'ada');
  const email = 'new@example.com';
  const verify = (token: string) => accounts.verifyUpdateEmail.mutate({ email, token });
  await accounts.updateEmail.mutate({ email });
  await spoil(verify, codeFor(email));
  await expect(verify(codeFor(email))).rejects.toThrow(/no longer valid/);
});

test('asking for a code again brings no new tries, also by way of another number', async () => {
  const { accounts } = callAs(app, 'mick');
  const ask = (phone: string) => accounts.updatePhone.mutate({ phone });
  await ask(INVITED);
  const code = codeFor(INVITED);
  for (let tries = 0; tries < 5; tries++) {
    await refusalOf(verifyPhone('mick')({ phone: INVITED, token: wrong(code) }));
    await ask(FREE);
    if (tries < 4) await ask(INVITED);
  }
  expect(await refusalOf(ask(INVITED))).toBe('TOO_MANY_REQUESTS');
  expect(app.world.outbox.filter(({ to }) => to === INVITED).length).toBeLessThan(6);
});

afterEach(() => jest.useRealTimers());
