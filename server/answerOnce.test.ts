import { CALL_ID_HEADER_KEY } from '@/domain';
import { type App, createApp } from './app';
import { callAs, refusalOf } from './test/callAs';
import { sampleId } from './world/sample/ids';

let app: App;
beforeEach(() => {
  app = createApp({ secret: 'test' });
});

/** Calls with the same id are one call whose answers got lost. */
const calling = (who: string, callId: string) => callAs(app, who, { [CALL_ID_HEADER_KEY]: callId });

test('a repeated write gets its first answer, and leaves alone what was done since', async () => {
  const accountId = sampleId('account', 'maya-lindqvist');
  const follows = () => app.world.accountFollows.length;
  const before = follows();
  const follow = (who: string, callId: string) =>
    calling(who, callId).social.account.followAccount.mutate({ accountId });

  const answer = await follow('ada', 'a press');
  await callAs(app, 'ada').social.account.unfollowAccount.mutate({ accountId });
  expect(await follow('ada', 'a press')).toEqual(answer);
  expect(follows()).toBe(before);

  await follow('ada', 'another press');
  await follow('ben', 'another press');
  expect(follows()).toBe(before + 2);
});

test('a refusal stays one: nobody pays a new price because the news of it got lost', async () => {
  const [eventId, resourceId] = [sampleId('event', 'neon-harbour'), sampleId('ticket', 'neon-harbour General')];
  const items = [{ resourceId, quantity: 1, resourceType: 'ticket' as const }];
  const { cartId } = await callAs(app, 'ben').checkout.createCart.mutate({ eventId, items });
  await callAs(app, 'ben').checkout.getCheckoutSummary.query({ cartId });
  Object.assign(app.world.ticketTypes.get(resourceId) ?? {}, { price: 99 });

  const pay = (callId: string) =>
    refusalOf(calling('ben', callId).checkout.updateCartWithPaymentIntent.mutate({ cartId }));
  expect([await pay('a press'), await pay('a press'), await pay('another press')]).toEqual([
    'CONFLICT',
    'CONFLICT',
    undefined,
  ]);
});

test('a crash is forgotten, and a deleted account may still ask how its deletion ended', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const deletion = () => calling('ben', 'a press').accounts.deleteOwnAccount;
  const ben = deletion();
  const { accounts } = app.world;
  jest.spyOn(accounts, 'delete').mockImplementationOnce(() => {
    throw new Error('A crash');
  });
  expect(await refusalOf(ben.mutate())).toBe('INTERNAL_SERVER_ERROR');
  expect([await refusalOf(ben.mutate()), await refusalOf(ben.mutate())]).toEqual([undefined, undefined]);
});

test('each answer says that calls are known by their ids, and a browser may read it', async () => {
  const address = 'http://localhost:4000/api/web/v2/trpc/auth.logout';
  const { headers } = await app.handle(
    new Request(address, { method: 'POST', headers: { origin: 'http://localhost:8081' } }),
  );
  expect(headers.has(CALL_ID_HEADER_KEY)).toBe(true);
  expect(headers.get('access-control-expose-headers')).toContain(CALL_ID_HEADER_KEY);
});
