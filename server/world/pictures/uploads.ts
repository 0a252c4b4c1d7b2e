import { randomUUID } from 'node:crypto';
import { getWebOrigins, type ImageType, ImageTypeToFileSizeLimitMb, MEGABYTE, newObjectId } from '@/domain';
import type { Id } from '../ids';
import { Refusal } from '../refusal';
import type { World } from '../world';
import { paletteOf } from './pictures';
import type { StoredPicture, Upload } from './records';

const OPEN_FOR = 10 * 60 * 1000;

/** What the form of an event asks for, which visitors may fill. */
const TYPES_FOR_VISITORS: ImageType[] = ['event-flyer', 'lineup-photo', 'venue-photo'];

/** Each account has this much room, and all visitors together. An open upload counts as if it were full. */
const ROOM = 500 * MEGABYTE;

const addressOf = (id: Id) => `${getWebOrigins().production}/pictures/uploads/${id}`;

function bytesHeldBy(world: World, accountId: Id | undefined) {
  const own = [...world.uploads.values()].filter((upload) => upload.accountId === accountId);
  return own.reduce((sum, { picture, maxBytes }) => sum + (picture?.body.length ?? maxBytes), 0);
}

/** Opens a place for one picture. Whoever knows its key may try to fill it, once. */
export function openUpload(world: World, accountId: Id | undefined, imageType: ImageType) {
  if (!accountId && !TYPES_FOR_VISITORS.includes(imageType)) {
    throw new Refusal('FORBIDDEN', 'Please sign in to upload this picture.');
  }
  for (const [id, { picture, expiresAt }] of world.uploads) {
    if (!picture && expiresAt <= Date.now()) world.uploads.delete(id);
  }
  if (bytesHeldBy(world, accountId) >= ROOM) throw new Refusal('CONFLICT', 'There is no room for more pictures.');

  const id = newObjectId();
  const key = randomUUID();
  const maxBytes = ImageTypeToFileSizeLimitMb[imageType] * MEGABYTE;
  world.uploads.set(id, { accountId, key, maxBytes, expiresAt: Date.now() + OPEN_FOR });
  return { id, presignedUrl: `${addressOf(id)}?key=${key}`, url: addressOf(id) };
}

/** Uses up the key. Nothing comes back for one that is wrong, used or too old. */
export function claimUpload(world: World, id: Id, key: string | null): Upload | undefined {
  const upload = world.uploads.get(id);
  if (!upload?.key || upload.key !== key || upload.expiresAt <= Date.now()) return undefined;
  upload.key = undefined;
  return upload;
}

/** A person's or an organization's picture must have arrived, and from this account. */
export function demandOwnUpload(world: World, accountId: Id, address: string) {
  const upload = world.uploads.get(address.slice(address.lastIndexOf('/') + 1));
  if (upload?.accountId !== accountId || !world.pictureLooks.has(address)) {
    throw new Refusal('BAD_REQUEST', 'Please upload the picture again.');
  }
}

export type DecodedPicture = StoredPicture & { blurHash: string; vibrant?: string };

export function fillUpload(world: World, id: Id, upload: Upload, { blurHash, vibrant, ...picture }: DecodedPicture) {
  world.uploads.set(id, { ...upload, picture });
  world.pictureLooks.set(addressOf(id), { blurHash, palette: paletteOf(vibrant) });
}
