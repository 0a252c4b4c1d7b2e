/*
 * Turns an event as the server gives it into the values that the form holds. Both exported
 * functions go through toFormValues, which lays the record over a set of empty values and then
 * derives the fields whose shape differs. The pending event's version adds gallery images and a
 * default time zone on top.
 */
import { DEFAULT_TIMEZONE } from '@/domain/dates/timezones';
import type { LineupAct } from '@/domain/events/lineupChanges';
import { newObjectId } from '@/domain/ids';
import { buildYoutubeVideoUrl } from '@/domain/links/youtube';
import { saysTheSame } from '@/domain/objects';
import type { EventVisualsFormValues } from '@/features/event-visuals/EventVisualsFormValues';
import type { PendingEvent } from '../create/pendingEvent';
import type { EventForVisualEditor } from '../edit/useGetEventForVisualEditor';

/** The create form's values, which each update sends whole. */
export type UpdatePendingEventInput = EventVisualsFormValues;

/**
 * The names of the fields that accept null. The -? takes undefined out of the optional ones, so
 * that the union holds field names alone.
 */
type Emptiable = {
  [Field in keyof EventVisualsFormValues]-?: null extends EventVisualsFormValues[Field] ? Field : never;
}[keyof EventVisualsFormValues];

/**
 * What fields hold, and send, once they are emptied. React Hook Form gives one that becomes absent its very first value
 * again.
 */
export const NOTHING_SET: Partial<EventVisualsFormValues> & Record<Exclude<Emptiable, 'lineup' | 'recurrence'>, null> =
  {
    song: null,
    youtubeLink: null,
    description: null,
    shortDescription: null,
    displayGroupName: null,
    displayGroupImage: null,
    password: '',
  };

/** Not every server gives acts an id. The form does so then, and knows them again by what they show. */
function withIds(lineup: LineupAct[], known: LineupAct[]): LineupAct[] {
  // Ids already given out in this pass. Without them two acts that show the same would share one:
  // with known ids a and b for equal acts, the first gets a and the second b.
  const ids: string[] = [];
  return lineup.map((act) => {
    const same = known.find(({ id, ...shown }) => !ids.includes(id) && saysTheSame(shown, act));
    // The server's own id wins, then that of a known act that looks alike, and only then a new
    // one.
    const id = act.id ?? same?.id ?? newObjectId();
    ids.push(id);
    return { ...act, id };
  });
}

/**
 * Order matters in the result: a key that the record lacks keeps its empty value, and the derived
 * keys at the end replace what the record brought. Held values are searched from last to first, so
 * the latest ids are found before older ones.
 */
function toFormValues(
  record: PendingEvent | EventForVisualEditor,
  held: EventVisualsFormValues[] = [],
): EventVisualsFormValues {
  const { eventId, location, song, eventCategory, venueName, venueAddress, youtubeVideoId } = record;
  return {
    ...NOTHING_SET,
    ...record,
    ...eventCategory,
    _id: eventId,
    location: { type: 'Point', coordinates: [location.lng, location.lat] },
    song: song ? { ...song, albumCover: song.albumCover ?? '' } : null,
    venue: { name: venueName, address: venueAddress },
    lineup:
      record.lineup &&
      withIds(
        record.lineup,
        [...held].reverse().flatMap(({ lineup }) => lineup ?? []),
      ),
    youtubeLink: youtubeVideoId ? buildYoutubeVideoUrl(youtubeVideoId) : null,
    passwordEnabled: record.isPasswordProtected,
  };
}

export const transformGetEventForVisualEditorOutputToUpdateEventInput = (
  event: EventForVisualEditor,
  held?: EventVisualsFormValues[],
) => toFormValues(event, held);

/**
 * The venue is built anew to take the images in. An empty time zone falls back to the default as
 * well as an absent one, because of the ||.
 */
export const transformGetPendingEventOutputToUpdatePendingEventInput = (
  event: PendingEvent,
): UpdatePendingEventInput => ({
  ...toFormValues(event),
  venue: { name: event.venueName, address: event.venueAddress, images: event.gallery },
  timezone: event.timezone || DEFAULT_TIMEZONE,
});
