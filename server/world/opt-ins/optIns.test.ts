import { PLATFORM_SMS_SHORT_CODE } from '@/domain';
import { type App, createApp } from '../../app';
import { callAs, refusalOf } from '../../test/callAs';
import { accountIdOf, groupIdOf } from '../sample/ids';

let app: App;
beforeEach(() => {
  app = createApp({ secret: 'test', isDevelopment: true });
});

const recordsOf = async (who: string) =>
  (await callAs(app, who).optIns.getAccountOptIns.query({ fields: ['optIns'] })).data;
const groupRecordsOf = async (who: string) =>
  (await recordsOf(who)).filter((record) => record.optInType === 'group-sms');
const choicesOf = async (who: string) => (await groupRecordsOf(who)).map(({ optIns }) => optIns.smsOptIn);

function text(who: string, reply: string, to: string) {
  const body = new URLSearchParams({ accountId: accountIdOf(who), to, reply }).toString();
  return app.handle(new Request('http://localhost:4000/dev/outbox', { method: 'POST', body }));
}

test('only a reply sets or lifts a block, whatever record the app sends', async () => {
  const { optIns } = callAs(app, 'ada');
  const [harbour] = await groupRecordsOf('ada');
  await optIns.updateGroupOptIn.mutate({ ...harbour, optIns: { smsOptIn: 'no-subaccount' } });
  expect(await choicesOf('ada')).toEqual(['yes', 'no-application', 'no-subaccount']);

  await text('ada', 'STOP', '+12125550100');
  await optIns.updateGroupOptIn.mutate(harbour);
  await optIns.createGroupOptIn.mutate({ groupId: harbour.group.id, smsOptIn: true });
  expect(await choicesOf('ada')).toEqual(['no-subaccount', 'no-application', 'no-subaccount']);

  await text('ada', 'START', '+12125550100');
  expect(await choicesOf('ada')).toEqual(['yes', 'no-application', 'no-subaccount']);
});

test("a reply to the platform's number is also about the organizations that send from it", async () => {
  await callAs(app, 'ada').optIns.createGroupOptIn.mutate({ groupId: groupIdOf('small-hours'), smsOptIn: true });
  for (const [reply, smsOptIn] of [
    ['STOP', 'no-subaccount'],
    ['START', 'yes'],
  ]) {
    await text('ada', reply, PLATFORM_SMS_SHORT_CODE);
    expect((await recordsOf('ada'))[0].optIns).toEqual({ marketing: { smsOptIn }, transactional: { smsOptIn } });
    expect(await choicesOf('ada')).toEqual(['yes', 'no-application', 'no-subaccount', smsOptIn]);
  }
});

test('"START" brings back what was chosen before "STOP", and nothing else', async () => {
  const before = await recordsOf('cleo');
  expect(before[0].optIns).toMatchObject({ marketing: { smsOptIn: 'no-application' } });
  for (const reply of ['STOP', 'STOP', 'START']) await text('cleo', reply, PLATFORM_SMS_SHORT_CODE);
  expect(await recordsOf('cleo')).toEqual(before);

  for (const reply of ['STOP', 'START']) await text('cleo', reply, '+12125550100');
  expect(await choicesOf('cleo')).toEqual(['no-application']);
});

test("nobody changes another's record, and a person gets none", async () => {
  const { optIns } = callAs(app, 'ben');
  const [harbour] = await groupRecordsOf('ada');
  expect(await refusalOf(optIns.updateGroupOptIn.mutate(harbour))).toBe('NOT_FOUND');
  await optIns.createGroupOptIn.mutate({ groupId: accountIdOf('ada'), smsOptIn: true });
  expect(await choicesOf('ben')).toEqual([]);
});

test("the platform's texts are chosen kind by kind, and only by their receiver", async () => {
  const [{ id }] = await recordsOf('ada');
  const change = { id, optInType: 'vexo-sms', optIns: { marketing: { smsOptIn: 'no-application' } } } as const;
  expect(await refusalOf(callAs(app, 'ben').optIns.updateAccountOptIn.mutate(change))).toBe('NOT_FOUND');
  await callAs(app, 'ada').optIns.updateAccountOptIn.mutate(change);
  expect((await recordsOf('ada'))[0].optIns).toEqual({ ...change.optIns, transactional: { smsOptIn: 'yes' } });
});
