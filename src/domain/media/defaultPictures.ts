import { assetUrl } from '../origins';

/** What the server gives to accounts without a picture: compare with it to tell a default picture from a real one. */
export const DEFAULT_ACCOUNT_AVI = assetUrl('/default-avi.jpg');
export const DEFAULT_EVENT_FLYER_URL = assetUrl('/BlankEvent.png');
export const DEFAULT_GROUP_AVI = assetUrl('/b2/BlankGroup.png');

export const getGroupAvi = (group?: { aviLocation?: string | null } | null): string =>
  group?.aviLocation || DEFAULT_GROUP_AVI;
