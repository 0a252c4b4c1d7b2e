import { minutesFromNow } from '../instants';
import type { World } from '../world';
import { eventIdOf, sampleId } from './ids';

export function addFeed(world: World) {
  world.organizerPosts.push({
    _id: sampleId('post', 'ferry'),
    eventId: eventIdOf('neon-harbour'),
    text: 'The last ferry back to Wall Street leaves at 1:30 AM and waits for nobody. Show your ticket, ride for free.',
    createdAt: minutesFromNow(-190),
  });
}
