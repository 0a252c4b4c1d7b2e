type Fields = Record<string, unknown>;

/** A write that the screen shows ahead of its answer, with what its fields go back to if it fails. */
export type ShownAhead<Before extends Fields = Fields> = { thing: string; before: Before; next?: ShownAhead };

/** The last write to each thing, until it is settled. */
const lastShown = new Map<string, ShownAhead>();

/** Remembers what the fields were that a write changes. Writes to the same `thing` have to be sent in turn. */
export function showAhead<Before extends Fields>(thing: string, before: Before) {
  const shown: ShownAhead<Before> = { thing, before };
  const previous = lastShown.get(thing);
  if (previous) previous.next = shown;
  lastShown.set(thing, shown);
  return shown;
}

/**
 * Ends a write: the server now holds `fields`, which are the old ones after a failure. Returns those that the screen
 * has to show. Where a later write has changed a field too, its wish stays, and it goes back to this if it fails.
 */
export function settle<Before extends Fields>(shown?: ShownAhead<Before>, fields = shown?.before) {
  if (shown && lastShown.get(shown.thing) === shown) lastShown.delete(shown.thing);
  const ownFields = Object.entries(fields ?? {}).filter(([name, value]) => {
    let later = shown?.next;
    while (later && !(name in later.before)) later = later.next;
    if (later) later.before[name] = value;
    return !later;
  });
  return Object.fromEntries(ownFields) as Partial<Before>;
}
