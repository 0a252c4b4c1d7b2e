import assert from 'node:assert/strict';
import fs from 'node:fs';
import path from 'node:path';
import type { World } from '../server/world/world';

const folder = path.join(__dirname, '../src/routes');
const files = fs.readdirSync(folder, { recursive: true, encoding: 'utf8' }).filter((file) => file.endsWith('.tsx'));
export const screenFiles = files.filter((file) => !/_layout|unmatched/.test(file));

/** These addresses name an offer and an order of the attendee. Anybody else's account gets the error screen. */
export const ATTENDEES_OWN = /\/(waitlist|orders\/return)\//;

/** The address that opens a route's file, with something of the sample world in place of each parameter. */
export function toAddress(file: string, world: World) {
  const find = <Item extends { url: string }>(items: Map<string, Item>, url: string) => {
    const found = [...items.values()].find((item) => item.url === url);
    assert.ok(found, `The sample world has no ${url}`);
    return found;
  };
  const event = find(world.events, 'neon-harbour');
  const series = find(world.series, 'tuesday-jazz-nights');
  const group = find(world.groups, 'harbour-nights');
  const [transferId] = world.transfers.keys();
  const order = [...world.orders.values()].find(({ cartId }) => cartId);
  const [waitlistEntryId] = world.waitlistEntries.keys();

  const values: Record<string, string> = {
    url: file.includes('series/') ? series.url : file.includes('/f/') ? event.hexUrl : event.url,
    hexUrl: series.hexUrl,
    identifier: file.includes('/g/') ? group.url : 'ada',
    groupId: group._id,
    eventId: event._id,
    mseId: series._id,
    orderId: order?._id ?? '',
    receiptId: order?.cartId ?? '',
    transferId,
    waitlistEntryId,
    activityId: world.feeds.get(event._id)?.posts[0]._id ?? '',
    payoutMethodId: world.payoutAccounts.get(group._id)?.methods[1].id ?? '',
    id: group._id,
    slug: file.includes('/c/') ? 'rooftops' : 'food-and-drink',
    token: 'nobody',
  };
  const segments = file
    .replace(/(\/?index)?\.tsx$/, '')
    .split('/')
    .filter((segment) => !segment.startsWith('('))
    .map((segment) => segment.replace(/^\[(.+)\]$/, (_, name) => values[name] ?? assert.fail(`No sample of ${name}`)));
  if (file.endsWith('(orgTab)/create/index.tsx')) return `/create?pendingEventId=${[...world.pendingEvents.keys()][1]}`;
  if (segments[0] === 'explore') return '/explore?where=New%20York%20City';
  if (segments[0] === 'search') return `/${segments.join('/')}?q=pier`;
  if (file.includes('transfer-tickets')) {
    const sending = `itemIds=${order?.tickets[0].id}&numTicketsTotal=3&needsInvite=true&phoneNumber=%2B12125550199`;
    return `/${segments.join('/')}?${sending}&recipient=Ben&wasInvited=false`;
  }
  return `/${segments.join('/')}?isUsingShortLink=false${file.includes('[eventId]') ? '' : `&eventId=${event._id}`}`;
}
