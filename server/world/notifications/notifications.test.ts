import { type App, createApp } from '../../app';
import { callAs, callWith } from '../../test/callAs';
import { sampleRecords } from '../../test/sampleRecords';
import { accountIdOf, eventIdOf } from '../sample/ids';

let app: App;
const sample = sampleRecords(() => app.world);
beforeEach(() => {
  app = createApp({ secret: 'test', isDevelopment: true });
});

const unseenOf = async (who: string) => (await callAs(app, who).notifications.getNotifications.query()).unseen;
const post = (path: string, body?: string, headers?: HeadersInit) =>
  app.handle(new Request(`http://localhost:4000${path}`, { method: 'POST', body, headers }));

test('a follow and a like tell the other person once, however often they come and go', async () => {
  const { social, events } = callAs(app, 'cleo');
  const accountId = accountIdOf('dan');
  const like = { attendeeId: accountId, eventId: eventIdOf('neon-harbour') };
  for (let round = 0; round < 2; round++) {
    await social.account.unfollowAccount.mutate({ accountId });
    await social.account.followAccount.mutate({ accountId });
    await events.likeAttendee.mutate(like);
    await events.unlikeAttendee.mutate(like);
  }
  expect(await unseenOf('dan')).toMatchObject([
    { type: 'follow', followerName: 'Cleo Marchetti' },
    { type: 'likedNotification', likerName: 'Cleo Marchetti', eventUrl: 'neon-harbour' },
  ]);
});

test('a sell-out is told to the organizer with the last order, not while a cart holds a ticket', async () => {
  const ticket = sample.ticket('neon-harbour', 'General');
  Object.assign(ticket, { quantityAvailable: 2, price: 0 });
  app.world.notifications = [];
  const items = [{ resourceId: ticket.id, quantity: 1, resourceType: 'ticket' as const }];
  const hold = (who: string) => callAs(app, who).checkout.createCart.mutate({ eventId: ticket.eventId, items });
  const [first, last] = [await hold('ben'), await hold('cleo')];

  await callAs(app, 'ben').checkout.createFreeOrder.mutate({ cartId: first.cartId });
  expect(await unseenOf('olivia')).toEqual([]);
  await callAs(app, 'cleo').checkout.createFreeOrder.mutate({ cartId: last.cartId });
  expect(await unseenOf('olivia')).toMatchObject([{ type: 'ticketTierSoldOut', tierName: 'General' }]);
  expect(await unseenOf('walt')).toEqual([]);
});

test('disabled payouts are told to the owner, once', async () => {
  app.world.notifications = [];
  await post('/dev/groups/harbour-nights/disable-payouts');
  await post('/dev/groups/harbour-nights/disable-payouts');
  expect(app.world.notifications).toMatchObject([{ accountId: accountIdOf('olivia'), orgName: 'Harbour Nights' }]);
});

test('people mark only their own notifications as read', async () => {
  const [{ _id }] = await unseenOf('ada');
  await callAs(app, 'ben').notifications.updateNotificationsAsRead.mutate({ notificationIds: [_id] });
  expect(await unseenOf('ada')).toHaveLength(20);
  await callAs(app, 'ada').notifications.updateNotificationsAsRead.mutate({ notificationIds: [_id] });
  expect(await unseenOf('ada')).toHaveLength(19);
});

describe('push tokens', () => {
  const tokens = { expoToken: 'service', deviceToken: 'device' };
  const holders = () => app.world.pushTokens.map(({ holderId }) => holderId);

  test('belong to the last sign-in, until it ends', async () => {
    const [ada, ben] = [callAs(app, 'ada'), callAs(app, 'ben')];
    await ada.notifications.updatePushNotificationToken.mutate(tokens);
    await ben.notifications.updatePushNotificationToken.mutate(tokens);
    await callAs(app, 'ben').auth.logout.mutate(); // on another phone
    expect(holders()).toEqual([accountIdOf('ben')]);
    await ben.auth.logout.mutate();
    expect(holders()).toEqual([]);

    await ada.notifications.updatePushNotificationToken.mutate(tokens);
    await callWith(app, 'expired').notifications.updatePushNotificationToken.mutate(tokens);
    expect(holders()).toEqual([]);
  });

  test('are never answered with a renewed session', async () => {
    app = createApp({ secret: 'test', world: app.world, sessionLifetime: 60 });
    const headers = {
      'content-type': 'application/json',
      'x-jwt-token': app.sessions.issue({ id: accountIdOf('ada'), type: 'account' }),
    };
    const renews = async (procedure: string, input?: object) =>
      (await post(`/api/web/v2/trpc/${procedure}`, JSON.stringify(input), headers)).headers.has('x-renewed-jwt-token');
    expect(await renews('notifications.getNotifications')).toBe(true);
    expect(await renews('notifications.updatePushNotificationToken', tokens)).toBe(false);
  });
});
