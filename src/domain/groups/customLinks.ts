export type GroupLink = { title: string; url: string };

/** `was` is the link that the organizer saw at `index`: the list may have moved since. */
export type CustomLinkUpdate =
  | ({ action: 'create' } & GroupLink)
  | ({ action: 'update'; index: number; was?: GroupLink } & GroupLink)
  | { action: 'delete'; index: number; was?: GroupLink };

export function applyLinkUpdate(links: GroupLink[], update: CustomLinkUpdate): GroupLink[] {
  if (update.action === 'delete') return links.filter((_, index) => index !== update.index);
  const changed = { title: update.title, url: update.url };
  if (update.action === 'create') return [...links, changed];
  return links.map((link, index) => (index === update.index ? changed : link));
}
