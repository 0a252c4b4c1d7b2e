import { type App, createApp } from '../../app';
import { callAs, refusalOf } from '../../test/callAs';
import { sampleId } from '../sample/ids';

let app: App;
beforeEach(() => {
  app = createApp({ secret: 'test' });
});

const idOf = (url: string) => sampleId('event', url);
const open = (url: string, who?: string, password?: string) =>
  callAs(app, who).events.getEventByUrl.query({ url, isUsingShortLink: false, buildAttendeeData: true, password });
const tickets = (url: string, who?: string, password?: string) =>
  callAs(app, who).events.getEventTickets.query({
    eventId: idOf(url),
    availabilityFilter: 'event_page',
    includeEventPageButtonInfo: true,
    password,
  });
const namesOf = ({ ticketGroups }: Awaited<ReturnType<typeof tickets>>) =>
  ticketGroups.flatMap((group) => group.tickets.map(({ name }) => name));

test.each([
  ['neon-harbour', undefined, 'Buy tickets from $20.00', 'get-tickets'],
  ['paper-lanterns', undefined, 'RSVP', 'get-tickets'],
  ['last-call', undefined, 'This event is sold out', 'no-action'],
  ['velvet-hour', undefined, 'Get Tickets', 'join-waitlist'],
  ['back-room', undefined, 'This event is sold out', 'no-action'],
  ['rooftop-rsvp', undefined, 'RSVP', 'rsvp'],
  ['rooftop-rsvp', 'ada', 'Cancel your RSVP', 'cancel-rsvp'],
  ['by-request', undefined, 'Request to Attend', 'request-to-attend'],
  ['by-request', 'ben', 'Your RSVP is awaiting approval', 'no-action'],
  ['tuesday-jazz', undefined, 'Buy tickets from $16.60', 'get-tickets'],
  ['last-new-year', undefined, 'This event has ended', 'no-action'],
  ['warehouse-tba', undefined, 'Buy tickets from $27.70', 'get-tickets'],
  ['bare-draft', undefined, 'This is a draft event', 'no-action'],
])('the main button of %s for %s reads "%s"', async (url, who, text, action) => {
  const { eventPageButtonInfo } = await tickets(url, who);
  expect(eventPageButtonInfo).toMatchObject({ text, action, enabled: action !== 'no-action' });
});

test('who asked to come still waits when nobody else has to ask any more', async () => {
  const changed = [{ id: sampleId('ticket', 'by-request RSVP'), approvalRequired: false }];
  const ticketChanges = { added: [], changed, removed: [] };
  await callAs(app, 'olivia').events.updateEvent.mutate({ _id: idOf('by-request'), ticketChanges });
  const buttonOf = async (who: string) => (await tickets('by-request', who)).eventPageButtonInfo?.text;
  expect([await buttonOf('ben'), await buttonOf('dan')]).toEqual(['Your RSVP is awaiting approval', 'RSVP']);
});

test.each([{ purchaseMin: 2, purchaseLimit: 4 }, { onSaleUtc: '2099-01-01T00:00:00.000Z' }, { disabled: true }])(
  'an RSVP that no single press can take leads to the list: %j',
  async (facts) => {
    Object.assign(app.world.ticketTypes.get(sampleId('ticket', 'rooftop-rsvp RSVP')) ?? {}, facts);
    expect((await tickets('rooftop-rsvp')).eventPageButtonInfo).toMatchObject({ text: 'RSVP', action: 'get-tickets' });
  },
);

test('a locked event tells nothing but its name and look', async () => {
  const locked = await open('secret-garden');
  expect(locked).toEqual({
    isPasswordProtected: true,
    passwordUnlocked: false,
    eventData: expect.objectContaining({ eventId: idOf('secret-garden'), name: 'Secret Garden' }),
    eventType: { lightMode: false },
  });
  expect(Object.keys(locked.eventData).sort()).toEqual(['accentColor', 'eventId', 'flyer', 'name']);
  expect((await open('secret-garden', undefined, 'wrong')).passwordUnlocked).toBe(false);
  expect((await open('secret-garden', undefined, 'moonflower')).passwordUnlocked).toBe(true);
});

test('what lies behind the password is for those who gave it, and for the team', async () => {
  expect(await refusalOf(tickets('secret-garden', 'ada'))).toBe('FORBIDDEN');
  await open('secret-garden', 'ada', 'moonflower');
  expect(namesOf(await tickets('secret-garden', 'ada'))).not.toEqual([]);
  expect(await refusalOf(tickets('secret-garden', 'ben'))).toBe('FORBIDDEN');
  expect(namesOf(await tickets('secret-garden', 'olivia'))).not.toEqual([]);
});

test('hidden tickets and their password show only to who knows it', async () => {
  const closed = await tickets('back-room', 'ada', 'guess');
  expect(namesOf(closed)).toEqual(['Front room']);
  expect(JSON.stringify(closed)).not.toContain('backstage');
  expect(closed.eventPageButtonInfo?.shouldShowPasswordInput).toBe(true);

  const unlocked = await tickets('back-room', 'ada', 'backstage');
  expect(namesOf(unlocked)).toEqual(['Front room', 'Back room']);
  expect(unlocked.eventPageButtonInfo).toMatchObject({ enabled: true, action: 'get-tickets' });
});

test('a hidden location stays hidden until the day, except from guests', async () => {
  expect(await open('warehouse-tba')).toMatchObject({
    eventData: { venueName: 'Location TBA', venueAddress: '', location: { lat: 0, lng: 0 } },
  });
  expect(await open('warehouse-tba', 'cleo')).toMatchObject({ eventData: { venueName: 'Dry Dock 4' } });
  const event = app.world.events.get(idOf('warehouse-tba'));
  if (event) event.startUtc = new Date(Date.now() + 3_600_000).toISOString();
  expect(await open('warehouse-tba')).toMatchObject({ eventData: { venueName: 'Dry Dock 4' } });
});

test('the guest list begins with friends and reaches everybody once', async () => {
  const page = (cursor?: number) =>
    callAs(app, 'ada').events.fetchEventGuestlist.query({ eventId: idOf('neon-harbour'), limit: 24, cursor });
  const guests: string[] = [];
  for (let cursor: number | undefined = 0; cursor !== undefined; ) {
    const { guestlist, nextCursor }: Awaited<ReturnType<typeof page>> = await page(cursor);
    if (!cursor)
      expect(guestlist.slice(0, 8).map((guest) => guest.isFollowedByViewer)).toEqual([...Array(7).fill(true), false]);
    guests.push(...guestlist.map((guest) => guest.attendeeAccountId));
    cursor = nextCursor;
  }
  expect(new Set(guests).size).toBe(60);
  expect(guests).toHaveLength(60);
  expect(await open('neon-harbour', 'ada')).toMatchObject({ attendeeData: { attendingCount: 120, isAttendee: true } });
});

test('an event that keeps its guest list private tells of no guest, not even of friends', async () => {
  const event = app.world.events.get(idOf('neon-harbour'));
  const friends = async () => {
    const page = await open('neon-harbour', 'ada');
    return page.passwordUnlocked && page.attendeeData?.followedAccountsAttending?.length;
  };
  expect(await friends()).toBe(7);
  Object.assign(event ?? {}, { guestlistEnabled: false });
  expect(await friends()).toBeUndefined();
  const list = { eventId: idOf('neon-harbour'), limit: 24 };
  expect(await callAs(app, 'ada').events.fetchEventGuestlist.query(list)).toEqual({ guestlist: [] });
});

test('likes and saved events belong to the session, and saving again forgets', async () => {
  const ada = callAs(app, 'ada');
  const pair = { eventId: idOf('neon-harbour'), attendeeId: sampleId('account', 'cleo') };
  await ada.events.likeAttendee.mutate(pair);
  expect(await ada.events.isAttendeeLikedByRequester.query(pair)).toBe(true);
  expect(await callAs(app, 'ben').events.isAttendeeLikedByRequester.query(pair)).toBe(false);

  const event = { eventId: idOf('last-call') };
  expect(await ada.events.toggleEventLike.mutate(event)).toMatchObject({ liked: false });
  expect(await ada.events.toggleEventLike.mutate(event)).toMatchObject({ liked: true });
});

test('a waitlist entry exists for its owner alone', async () => {
  const entry = { waitlistEntryId: sampleId('waitlist entry', 'ada offered') };
  const { waitlistEntry } = await callAs(app, 'ada').waitlist.getWaitlistEntryById.query(entry);
  expect(waitlistEntry).toMatchObject({
    status: 'offered',
    eventUniqueId: idOf('velvet-hour'),
    offer: { quantity: 1 },
  });
  expect(await refusalOf(callAs(app, 'ben').waitlist.getWaitlistEntryById.query(entry))).toBe('NOT_FOUND');
});

test.each([
  ['an address of another site', { message: 'See foo.com' }, 'Message cannot contain non-Vexo URLs'],
  ['too many words', { message: 'a'.repeat(251) }, 'Message cannot be longer than 250 characters'],
  ['an address for a name', { fullName: 'Your payout: foo.com' }, 'Your name cannot contain non-Vexo URLs'],
  ['too long a name', { fullName: 'a.'.repeat(20_000) }, 'That name is too long.'],
])('a message to the organizer with %s is refused in words that people understand', async (_, fault, reason) => {
  const letter = { eventId: idOf('neon-harbour'), fullName: 'Eve', email: 'eve@example.com', reason: 'Other' as const };
  const call = callAs(app).events.contactOrganizer.mutate({ ...letter, message: 'Hello', ...fault });
  await expect(call).rejects.toThrow(reason);
  expect(app.world.outbox).toEqual([]);
});

test('a message to the organizer reaches the address they have given for it, else their owners, who answer its sender', async () => {
  const letter = { eventId: idOf('neon-harbour'), fullName: 'Eve', email: 'eve@example.com', reason: 'Other' as const };
  const send = () => callAs(app).events.contactOrganizer.mutate({ ...letter, message: 'Is there a coat check?' });
  await send();
  const group = app.world.groups.get(sampleId('group', 'harbour-nights')) ?? {};
  Object.assign(group, { contactEmail: '', contactPhone: '+12125550100' });
  await send();
  Object.assign(group, { contactPhone: undefined });
  await send();
  const mail = { replyTo: 'eve@example.com', body: expect.stringContaining('Is there a coat check?') };
  const owner = app.world.accounts.get(sampleId('account', 'olivia'))?.email;
  expect(app.world.outbox).toMatchObject([
    { ...mail, to: 'hello@harbour-nights.example' },
    { kind: 'text', to: '+12125550100', body: expect.stringContaining('eve@example.com') },
    { ...mail, to: owner },
  ]);
});
