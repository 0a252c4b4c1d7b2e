/** A profile by its public name, or by its id. */
export type ProfileReference = { url: string } | { id: string };
export type AccountProfileReference = ProfileReference & { guestlistEventId?: string };

const identify = (profile: ProfileReference) => ('url' in profile ? profile.url : `id:${profile.id}`);

export const getGroupProfileUrl = (profile: ProfileReference) => `/g/${identify(profile)}`;

export function getAccountProfileUrl(profile: AccountProfileReference) {
  const path = `/p/${identify(profile)}`;
  return profile.guestlistEventId ? `${path}?guestlistEventId=${profile.guestlistEventId}` : path;
}
