import type { EventDetails } from '../events/newEvent';
import { Refusal } from '../refusal';
import type { DetailsEdit } from './edits';

type Present<Fields> = { [Name in keyof Fields]?: Exclude<Fields[Name], undefined> };

export const present = <Fields extends object>(fields: Fields) =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined)) as Present<Fields>;

/** The event as the edit would leave it. Nothing is stored. */
export function editDetails<Details extends EventDetails>(known: Details, { venue, lineup, ...fields }: DetailsEdit) {
  const edited: Details = { ...known, ...present(fields) };
  if (lineup !== undefined) edited.lineup = lineup ?? [];
  if (venue) edited.venue = { name: '', address: '', ...known.venue, ...present(venue) };
  if (edited.flyer !== known.flyer) Object.assign(edited, { flyerBlurHash: '', flyerPalette: undefined });

  if (edited.startUtc && edited.endUtc && edited.endUtc <= edited.startUtc)
    throw new Refusal('BAD_REQUEST', 'End date must be after start date');
  if (edited.passwordEnabled && !edited.password)
    throw new Refusal('BAD_REQUEST', 'Please choose a password for the event page.');
  return edited;
}
