import type { Account } from '../accounts/records';
import { type EventSummary, feedPage } from '../discover/eventSummary';
import { trendingRank } from '../discover/findEvents';
import type { Event } from '../events/records';
import type { Paging } from '../pages';
import type { World } from '../world';
import { type HomeFilter, nearbyEvents } from './nearby';
import type { Taste } from './records';

export type TasteQuestion = HomeFilter & Paging & { isDateFilterSelected: boolean };

const wordsOf = (text: string) => ` ${text.toLowerCase().replace(/[^\p{L}\p{N}]+/gu, ' ')} `;

/** An artist on the bill, else a genre that the event's own words name. */
function matchOf({ lineup, name, shortDescription }: Event, taste: Taste): EventSummary['spotifyMatch'] {
  const playing = taste.artists.filter((artist) => lineup.some((act) => wordsOf(act.name) === wordsOf(artist.name)));
  if (playing.length) {
    // The app matches pictures to artists by position, so the artists that have one come first.
    const artists = [...playing.filter(({ image }) => image), ...playing.filter(({ image }) => !image)];
    const label = artists.map((artist) => artist.name).join(', ');
    return { type: 'artist', label, artistImages: artists.flatMap(({ image }) => image ?? []) };
  }
  const told = wordsOf(`${name} ${shortDescription ?? ''}`);
  const genres = taste.genres.filter((genre) => told.includes(wordsOf(genre)));
  return genres.length ? { type: 'genre', label: genres.join(', '), artistImages: [] } : undefined;
}

/** Events with a liked artist, then those of a liked genre. They are rare, so only a chosen window has an end. */
export function tasteFeed(world: World, question: TasteQuestion, viewer?: Account) {
  const taste = viewer && world.spotifyLinks.get(viewer._id)?.taste;
  const end = question.isDateFilterSelected ? question.end : undefined;
  const events = taste ? nearbyEvents(world, { ...question, end }) : [];
  const matches = new Map(events.map((event) => [event._id, taste && matchOf(event, taste)]));

  const page = feedPage(
    world,
    events.filter(({ _id }) => matches.get(_id)),
    {
      ...question,
      viewer,
      rankOf: (event) => [Number(matches.get(event._id)?.type === 'genre'), ...trendingRank(world, event)],
    },
  );
  for (const card of page.events) card.spotifyMatch = matches.get(card.id);
  return page;
}
