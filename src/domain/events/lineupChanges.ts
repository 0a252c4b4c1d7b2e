import type { EventLineUp } from './lineupSchema';

/** An act keeps its id through every edit, so that two organizers can work on one lineup. */
export type LineupAct = EventLineUp & { id: string };

/** What one person has done to the lineup, whatever others do to it meanwhile. */
export interface LineupChanges {
  /** New acts as a whole, of the others only the changed fields. */
  changed: (Partial<EventLineUp> & { id: string })[];
  removed: string[];
  /** All acts in their order, if that was changed. */
  order?: string[];
}

const isWhole = (act: Partial<LineupAct>): act is LineupAct =>
  act.name !== undefined && act.link !== undefined && act.avi !== undefined;

/** A new act may be there already: it was sent before, and the answer got lost. One that others removed stays away. */
export function applyLineupChanges(lineup: LineupAct[], { changed, removed, order = [] }: LineupChanges): LineupAct[] {
  const known = lineup.map(({ id }) => id);
  const placeOf = ({ id }: LineupAct) => (order.includes(id) ? order.indexOf(id) : order.length);
  return [
    ...lineup.map((act) => ({ ...act, ...changed.find(({ id }) => id === act.id) })),
    ...changed.filter((act) => !known.includes(act.id)).filter(isWhole),
  ]
    .filter(({ id }) => !removed.includes(id))
    .sort((one, other) => placeOf(one) - placeOf(other));
}
