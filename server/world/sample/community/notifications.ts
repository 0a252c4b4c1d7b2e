import { followerIdsOf } from '../../accounts/follows';
import { eventById } from '../../events/events';
import { sortedGuests } from '../../guests/guests';
import { DAY_IN_MINUTES, minutesFromNow } from '../../instants';
import { followNotice, likeNotice, payoutsNotice, soldOutNotice } from '../../notifications/notices';
import type { Notice } from '../../notifications/records';
import type { World } from '../../world';
import { accountIdOf, eventIdOf, sampleId } from '../ids';
import { gleisNeun } from '../organizations';

const SEEN_DAYS_AGO = [0, 1, 5, 20, 60];

/** Ada has every kind and every age. Olivia has those of an organizer, and the rights to follow their links. */
export function addNotifications(world: World) {
  const adaId = accountIdOf('ada');
  const neonHarbour = eventById(world, eventIdOf('neon-harbour'));
  const velvetHour = eventById(world, eventIdOf('velvet-hour'));

  const likers = sortedGuests(world, neonHarbour, world.accounts.get(adaId))
    .flatMap(({ account }) => (account._id === adaId ? [] : account))
    .slice(0, 10);
  for (const { _id } of likers)
    world.attendeeLikes.push({ accountId: _id, attendeeId: adaId, eventId: neonHarbour._id });

  const likes = likers.map((liker) => likeNotice(liker, neonHarbour));
  const follows = followerIdsOf(world, adaId)
    .flatMap((id) => world.accounts.get(id) ?? [])
    .map(followNotice)
    .reverse();
  const ofOrganizers = [
    soldOutNotice(velvetHour, 'Balcony'),
    payoutsNotice(gleisNeun),
    soldOutNotice(velvetHour, 'Front table'),
  ];
  const mixed = follows.flatMap((follow, index) => [follow, likes[index], ofOrganizers[index]].filter(Boolean));

  function add(handle: string, notice: Notice, minutesAgo: number, { isRead = false } = {}) {
    const createdAt = minutesFromNow(-minutesAgo);
    const _id = sampleId('notification', `${handle} ${minutesAgo}`);
    world.notifications.push({
      ...notice,
      _id,
      accountId: accountIdOf(handle),
      createdAt,
      ...(isRead && { readAt: createdAt }),
    });
  }

  const seen = mixed.splice(-SEEN_DAYS_AGO.length);
  for (const [index, notice] of mixed.entries()) add('ada', notice, 45 * (index + 1));
  for (const [index, notice] of seen.entries())
    add('ada', notice, SEEN_DAYS_AGO[index] * DAY_IN_MINUTES, { isRead: true });
  for (const [index, notice] of ofOrganizers.entries()) add('olivia', notice, 90 * (index + 1));
}
