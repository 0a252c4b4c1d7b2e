/** The present organization, then the default one, then the others as they came. */
export function groupsInOrder<Group extends { _id: string; isDefault: boolean }>(groups: Group[], currentId?: string) {
  const rank = ({ _id, isDefault }: Group) => (_id === currentId ? 0 : isDefault ? 1 : 2);
  return [...groups].sort((a, b) => rank(a) - rank(b));
}
