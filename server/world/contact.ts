import type { ContactOrganizerMessage } from '@/domain';
import { eventById } from './events';
import { now } from './instants';
import type { Id } from './records';
import type { World } from './world';

export function contactOrganizer(world: World, message: ContactOrganizerMessage & { eventId: Id }) {
  eventById(world, message.eventId);
  world.contactMessages.push({ ...message, sentAt: now() });
}
