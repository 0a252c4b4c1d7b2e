import { plain } from '@/domain';

/** A name as part of an address that nothing else has yet. */
export function freeSlug(name: string, taken: Iterable<{ url: string }>, fallback: string) {
  const words = plain(name)
    .slice(0, 60)
    .match(/[a-z0-9]+/g);
  const slug = words?.join('-') ?? fallback;
  const urls = new Set([...taken].map(({ url }) => url));
  let free = slug;
  for (let number = 2; urls.has(free); number++) free = `${slug}-${number}`;
  return free;
}
