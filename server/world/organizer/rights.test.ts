import { createApp } from '../../app';
import { callAs, refusalOf } from '../../test/callAs';
import { sampleRecords } from '../../test/sampleRecords';

type Client = ReturnType<typeof callAs>;

const app = createApp({ secret: 'test', isDevelopment: true });
const { world } = app;
const sample = sampleRecords(() => world);

// All six are asked about one event, which has requests, a file, a series and a PIN.
const event = sample.event('quayside-supper');
const { _id: eventId, groupId } = event;
const mseId = sample.series('tuesday-jazz-nights')._id;
const [key] = [...world.checkoutFiles.keys()].filter((path) => path.includes(eventId));
sample.pin('DOOR01').eventId = eventId;
world.memberships.push({ accountId: sample.account('cleo')._id, groupId, role: 'host', isDefault: true });

const people = { owner: 'olivia', doorman: 'walt', host: 'cleo', eventHost: 'jules', pin: 'DOOR01', stranger: 'ben' };
type Who = keyof typeof people;

const guest = { name: 'Anna', isCheckedIn: false };
function listedGuest() {
  const _id = sample.account('ada')._id;
  world.privateGuests = [{ ...guest, _id, eventId }];
  return _id;
}

const members: Who[] = ['owner', 'doorman', 'host', 'eventHost'];
const cases: [string, (client: Client) => Promise<unknown>, Who[]][] = [
  ['events.getEvent', (c) => c.events.getEvent.query({ eventId }), [...members, 'pin']],
  ['groups.getGroup', (c) => c.groups.getGroup.query({ groupId }), [...members, 'pin']],
  ['groups.getGroupEvents', (c) => c.groups.getGroupEvents.query({ groupId, status: 'active' }), members],
  ['groups.getGroupAnalytics', (c) => c.groups.getGroupAnalytics.query({ groupId }), members],
  ['accounts.updateDefaultGroup', (c) => c.accounts.updateDefaultGroup.mutate({ groupId }), members],
  ['events.getEventAnalytics', (c) => c.events.getEventAnalytics.query({ eventId }), ['owner', 'host']],
  ['events.fetchEventOrders', (c) => c.events.fetchEventOrders.query({ eventId, limit: 50 }), [...members, 'pin']],
  [
    'getTrackingLinks',
    (c) => c.events.trackingLinks.getTrackingLinks.query({ eventId }),
    ['owner', 'host', 'eventHost'],
  ],
  ['createTrackingLink', (c) => c.events.trackingLinks.createTrackingLink.mutate({ eventId, value: 'a' }), ['owner']],
  ['getEventGuestList', (c) => c.guestlist.getEventGuestList.query({ eventId }), ['owner', 'host', 'pin']],
  ['addToGuestList', (c) => c.guestlist.addToGuestList.mutate({ eventId, guests: [guest] }), ['owner', 'host', 'pin']],
  [
    'updateGuests',
    (c) => c.guestlist.updateGuests.mutate({ eventId, guests: [{ ...guest, _id: listedGuest() }] }),
    ['owner', 'host', 'pin'],
  ],
  [
    'removeFromGuestList',
    (c) => c.guestlist.removeFromGuestList.mutate({ eventId, guestIds: [listedGuest()] }),
    ['owner', 'host', 'pin'],
  ],
  ['getPendingApprovals', (c) => c.order.getPendingApprovals.query({ eventId }), ['owner', 'eventHost']],
  ['getApprovalStatuses', (c) => c.order.getApprovalStatuses.query({ eventId }), ['owner', 'eventHost']],
  [
    'updatePendingApprovals',
    (c) => c.order.updatePendingApprovals.mutate({ eventId, updates: [] }),
    ['owner', 'eventHost'],
  ],
  [
    'downloadCustomCheckoutFieldFileV2',
    (c) => c.customCheckoutFields.downloadCustomCheckoutFieldFileV2.mutate({ eventId, key }),
    ['owner'],
  ],
  [
    'getMultiSessionSectionalData',
    (c) => c.multiSessionEvents.getMultiSessionSectionalData.query({ groupId, mseId, dataPoints: ['mseRevenue'] }),
    ['owner'],
  ],
  ['getEventForVisualEditor', (c) => c.events.getEventForVisualEditor.query({ eventId }), ['owner']],
  ['updateEvent', (c) => c.events.updateEvent.mutate({ _id: eventId, name: 'Supper' }), ['owner']],
];

test.each(cases)('%s is for those who may, and for no visitor', async (name, call, allowed) => {
  const answers: Record<string, unknown> = {};
  const expected: Record<string, unknown> = {};
  for (const [who, handle] of Object.entries(people)) {
    answers[who] = (await refusalOf(call(callAs(app, handle)))) ?? 'answered';
    expected[who] = allowed.includes(who as Who) ? 'answered' : 'FORBIDDEN';
  }
  expect(answers).toEqual(expected);
  expect(await refusalOf(call(callAs(app)))).toBe(name === 'groups.getGroup' ? 'FORBIDDEN' : 'UNAUTHORIZED');
});

test.each(['DOOR01', 'jules'])('%s reaches no other event of the organization', async (who) => {
  const { events } = callAs(app, who);
  const other = { eventId: sample.event('neon-harbour')._id };
  expect(await refusalOf(events.getEvent.query(other))).toBe('FORBIDDEN');
  expect(await refusalOf(events.fetchEventOrders.query({ ...other, limit: 50 }))).toBe('FORBIDDEN');
});

test('the door learns no password and no amount of money', async () => {
  const told = JSON.stringify([
    await callAs(app, 'DOOR02').events.getEvent.query({ eventId: sample.event('neon-harbour')._id }),
    await callAs(app, 'DOOR02').groups.getGroup.query({ groupId }),
    await callAs(app, 'walt').groups.getGroupEvents.query({ groupId, status: 'active' }),
    await callAs(app, 'walt').groups.getGroupAnalytics.query({ groupId }),
  ]);
  expect(told).toContain('Secret Garden');
  expect(told).not.toMatch(/backstage|moonflower|revenue|gmv|totalAttendees/i);
});

test('a role is asked for in the organization or for one event', async () => {
  const roleRequests = {
    [groupId]: { scope: 'group' as const, roles: ['owner', 'host'] },
    [eventId]: { scope: 'event' as const, roles: ['owner', 'host'] },
  };
  const rolesOf = async (who: string) =>
    Object.values((await callAs(app, who).permissions.hasRole.query({ roleRequests })).roleResults);
  expect(await rolesOf('olivia')).toEqual([true, true]);
  expect(await rolesOf('jules')).toEqual([false, true]);
  expect(await rolesOf('walt')).toEqual([false, false]);
  expect(await rolesOf('DOOR01')).toEqual([false, false]);
});
