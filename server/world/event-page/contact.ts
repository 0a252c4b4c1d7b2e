import type { ContactOrganizerMessage } from '@/domain';
import { eventById } from '../events/events';
import { writeToOrganizer } from '../groups/writeToOrganizer';
import type { Id } from '../ids';
import type { World } from '../world';

export function contactOrganizer(
  world: World,
  { eventId, fullName, email, reason, message }: ContactOrganizerMessage & { eventId: Id },
) {
  const event = eventById(world, eventId);
  const body = [reason, message, `${fullName}, ${email}`].filter(Boolean).join('\n\n');
  writeToOrganizer(world, event, { subject: `A message about ${event.name}`, body, replyTo: email });
}
