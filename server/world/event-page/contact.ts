import type { ContactOrganizerMessage } from '@/domain';
import { eventById } from '../events/events';
import type { Id } from '../ids';
import { now } from '../instants';
import type { World } from '../world';

export function contactOrganizer(world: World, message: ContactOrganizerMessage & { eventId: Id }) {
  eventById(world, message.eventId);
  world.contactMessages.push({ ...message, sentAt: now() });
}
