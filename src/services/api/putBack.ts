/** Undoes one failed write in a list that others have changed since: only the entries with these ids are as before. */
export function putBack<Entry extends { _id: string }>(now: Entry[], before: Entry[], ids: string[]): Entry[] {
  const restored = now.filter(({ _id }) => !ids.includes(_id));
  before.forEach((entry, index) => {
    if (ids.includes(entry._id)) restored.splice(index, 0, entry);
  });
  return restored;
}
