/*
 * Merges an organizer's edit into the details of an event and checks the outcome, returning a new
 * object while the top-level fields of the known one stay untouched. A value the edit leaves
 * undefined keeps its old one. The checks read the merged event, because a new end can clash with
 * a start that was not sent.
 */
import { applyLineupChanges, definedFields, readPassword } from '@/domain';
import type { EventDetails } from '../events/newEvent';
import { checkOwnPicture, lookOfPicture } from '../pictures/pictures';
import { Refusal } from '../refusal';
import type { World } from '../world';
import type { DetailsEdit } from './edits';

const picturesOf = ({ flyer, displayGroupImage, venue, lineup }: EventDetails) =>
  [flyer, displayGroupImage ?? '', ...(venue?.images ?? []), ...lineup.map(({ avi }) => avi)].filter(Boolean);

/** The event as the edit would leave it. Nothing is stored. */
export function editDetails<Details extends EventDetails>(world: World, known: Details, edit: DetailsEdit) {
  const { venue, lineup, lineupChanges, ...fields } = edit;
  const edited: Details = { ...known, ...definedFields(fields) };
  if (lineup !== undefined) edited.lineup = lineup ?? [];
  if (lineupChanges) edited.lineup = applyLineupChanges(edited.lineup, lineupChanges);
  if (venue) edited.venue = { name: '', address: '', ...known.venue, ...definedFields(venue) };
  // Runs after the merge, so what the new flyer yields wins over the same fields in the edit.
  if (edited.flyer !== known.flyer) Object.assign(edited, lookOfPicture(world, edited.flyer));

  const shown = picturesOf(known);
  // Pictures the event showed before are not checked again, whoever edits it now.
  for (const picture of picturesOf(edited)) if (!shown.includes(picture)) checkOwnPicture(world, picture);
  if (fields.flyer === '') throw new Refusal('BAD_REQUEST', 'Flyer is required');
  if (edited.startUtc && edited.endUtc && edited.endUtc <= edited.startUtc)
    throw new Refusal('BAD_REQUEST', 'End date must be after start date');
  if (edited.passwordEnabled && !readPassword(edited.password))
    throw new Refusal('BAD_REQUEST', 'Please choose a password for the event page.');
  return edited;
}
