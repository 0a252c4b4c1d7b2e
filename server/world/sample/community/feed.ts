import { eventById, hasEnded } from '../../events/events';
import { knownEmoji } from '../../feed/emoji';
import type { Message, Post, PostKind, Reaction } from '../../feed/records';
import { storePost } from '../../feed/writing';
import { guestsOf } from '../../guests/guests';
import type { Id } from '../../ids';
import { minutesBefore, now } from '../../instants';
import type { World } from '../../world';
import { accountIdOf, eventIdOf, sampleId } from '../ids';
import { CONVERSATIONS, LONGEST_COMMENT } from './conversations';

const KINDS: Record<string, PostKind | undefined> = {
  BLAST: {
    verb: 'sms_blast',
    textBlastId: sampleId('text blast', 'last-tickets'),
    campaignNumber: 1,
    trackingLink: 'last-tickets',
  },
  ALERT: { verb: 'event_alert', alertId: sampleId('alert', 'north gate'), alertType: 'venue_change' },
};

/** The id of a post or a reply, by the number of its line in the conversation, from 0. */
export const messageIdOf = (url: string, line: number) => sampleId('post', `${url} ${line}`);

export function addFeed(world: World) {
  const named = new Set(['ada', 'cleo', 'dan', 'olivia', 'vera', 'petra'].map(accountIdOf));

  for (const [url, conversation] of Object.entries(CONVERSATIONS)) {
    const event = eventById(world, eventIdOf(url));
    event.enableEventActivity = true;
    const crowd = guestsOf(world, event._id).flatMap(({ accountId }) => (named.has(accountId) ? [] : accountId));
    const lines = conversation.trim().split('\n');
    const end = hasEnded(event) ? event.endUtc : now();
    let post: Post | undefined;

    for (const [index, line] of lines.entries()) {
      const [, indent, handle, text, reactions] = /^(\s*)([\w-]+): (.+?)(?: \| (.+))?$/.exec(line) ?? [];
      const _id = messageIdOf(url, index);
      const authorId = accountIdOf(KINDS[handle] ? 'olivia' : handle);
      const message: Message = {
        _id,
        authorId,
        text: text === 'LONGEST' ? LONGEST_COMMENT : text,
        // The talk quickens towards its end.
        createdAt: minutesBefore(end, 2 * (lines.length - index) ** 2),
        isByOrganizer: authorId === accountIdOf('olivia'),
        reactions: reactions ? readReactions(reactions, _id, [...crowd.slice(index % 20), ...crowd]) : [],
      };
      if (indent) post?.replies.push(message);
      else post = storePost(world, event._id, message, KINDS[handle]);
    }
  }
}

const readReactions = (reactions: string, messageId: Id, crowd: Id[]): Reaction[] =>
  reactions.split(', ').flatMap((group) => {
    const [character, ...who] = group.split(' ');
    const people = Number(who[0]) ? crowd.splice(0, Number(who[0])) : who.map(accountIdOf);
    return people.map((accountId) => ({
      _id: sampleId('reaction', `${messageId} ${character} ${accountId}`),
      accountId,
      ...knownEmoji(character),
    }));
  });
