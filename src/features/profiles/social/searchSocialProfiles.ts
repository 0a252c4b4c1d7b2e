import type { SocialProfile } from '@/features/follows/SocialProfile';

export function searchSocialProfiles(profiles: SocialProfile[], search: string) {
  const wanted = search.toLowerCase();
  // A row shows its handle behind an "@", and people type it so.
  return profiles.filter(({ name, handle }) =>
    [name, `@${handle}`].some((text) => text.toLowerCase().includes(wanted)),
  );
}
