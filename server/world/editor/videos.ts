import { createHmac, randomUUID, timingSafeEqual } from 'node:crypto';
import { DEFAULT_EVENT_FLYER_URL, getWebOrigins, HOUR_MS, MAX_VIDEO_FLYER_BYTES, MAX_VIDEO_FLYER_MS } from '@/domain';
import type { Id } from '../ids';
import { minutesFromNow, now, secondsFromNow } from '../instants';
import { Refusal } from '../refusal';
import type { World } from '../world';
import { readFilm } from './readFilm';
import type { Video, VideoPlace } from './records';

// Stands in for a video service: it takes a film, is busy with it for a while, and then hands out signed addresses.

const PROCESSING_SECONDS = 5;
const UPLOAD_MINUTES = 10;

const addressOf = (path: string) => `${getWebOrigins().production}/video-flyers/${path}`;
const nameOf = ({ videoFlyer }: VideoPlace) => videoFlyer?.split('/').at(-1) ?? '';

/** `ownerId` is of an event or a pending event. */
export function openVideoUpload(world: World, ownerId: Id) {
  for (const [key, { expiresAt }] of world.videoUploads) if (expiresAt <= now()) world.videoUploads.delete(key);
  const key = randomUUID();
  world.videoUploads.set(key, { ownerId, expiresAt: minutesFromNow(UPLOAD_MINUTES) });
  return { uploadURL: addressOf(`uploads/${key}`) };
}

/** A film that arrives after its pending event was launched goes to the event or series that came of it. */
function placesOf(world: World, ownerId: Id): VideoPlace[] {
  const pending = world.pendingEvents.get(ownerId);
  if (pending && !pending.confirmation) return [pending.details];
  const id = pending?.confirmation?._id ?? ownerId;
  return [...world.events.values()].filter(({ _id, seriesId }) => _id === id || seriesId === id);
}

export function takeVideo(world: World, key: string, body: Uint8Array) {
  const upload = world.videoUploads.get(key);
  world.videoUploads.delete(key);
  if (!upload || upload.expiresAt <= now()) throw new Refusal('FORBIDDEN', 'This address takes no video.');
  const film = readFilm(body);
  if (!film) throw new Refusal('BAD_REQUEST', 'This is not a video.');
  if (body.length > MAX_VIDEO_FLYER_BYTES) throw new Refusal('BAD_REQUEST', 'The video is too large.');
  if (!(film.seconds * 1000 <= MAX_VIDEO_FLYER_MS)) throw new Refusal('BAD_REQUEST', 'The video is too long.');

  const name = randomUUID();
  world.videos.set(name, {
    body,
    type: film.type,
    readyAt: secondsFromNow(PROCESSING_SECONDS),
    signingKey: randomUUID(),
  });
  for (const place of placesOf(world, upload.ownerId)) setVideo(world, place, addressOf(name));
}

const placesShowing = (world: World, name: string) =>
  [...world.events.values(), ...[...world.pendingEvents.values()].map(({ details }) => details)].filter(
    (place) => nameOf(place) === name,
  );

/** Gives the place another video, or none. A film that nothing shows any more is dropped. */
export function setVideo(world: World, place: VideoPlace, address?: string) {
  const old = nameOf(place);
  place.videoFlyer = address;
  if (old && !placesShowing(world, old).length) world.videos.delete(old);
}

const sign = ({ signingKey }: Video, expires: number) =>
  createHmac('sha256', signingKey).update(String(expires)).digest('hex');

/** The address stays the same for an hour, and is good for one more. */
export function signedVideoUrl(world: World, place: VideoPlace) {
  const video = world.videos.get(nameOf(place));
  if (!video) return place.videoFlyer ?? null;
  if (video.readyAt > now()) return null;
  const expires = (Math.floor(Date.now() / HOUR_MS) + 2) * HOUR_MS;
  return `${place.videoFlyer}?expires=${expires}&signature=${sign(video, expires)}`;
}

/** Nothing here decodes a film, so the flyer stands for its first picture. */
export const signedThumbnailUrl = (world: World, place: VideoPlace) =>
  signedVideoUrl(world, place) && (place.flyer || DEFAULT_EVENT_FLYER_URL);

/** The film of a live event is for everybody, any other for who has a signed address. */
export function playableVideo(world: World, name: string, query: URLSearchParams) {
  const video = world.videos.get(name);
  if (!video) return undefined;
  const expires = Number(query.get('expires'));
  const [given, expected] = [query.get('signature') ?? '', sign(video, expires)].map((text) => Buffer.from(text));
  const isSigned = expires > Date.now() && given.length === expected.length && timingSafeEqual(given, expected);
  const isPublic = () => placesShowing(world, name).some((place) => 'status' in place && place.status === 'live');
  return isSigned || isPublic() ? video : undefined;
}
