import { MEGABYTE } from '@/domain';
import type { Account } from '../accounts/records';
import { demandOpen, ownCart } from '../carts/carts';
import { eventById } from '../events/events';
import type { Id } from '../ids';
import { notFound, Refusal } from '../refusal';
import type { World } from '../world';

const MAX_BYTES = 10 * MEGABYTE;

/** The first bytes of the files that are accepted. What a file calls itself doesn't count. */
const TYPES: [type: string, isType: (start: string) => boolean][] = [
  ['image/jpeg', (start) => start.startsWith('\xff\xd8\xff')],
  ['image/png', (start) => start.startsWith('\x89PNG\r\n\x1a\n')],
  ['image/heic', (start) => /^.{4}ftyp(hei[cmsx]|hev[cmsx]|mif1|msf1)/s.test(start)],
  ['application/pdf', (start) => start.startsWith('%PDF-')],
];

type Upload = { cartId: Id; eventId: Id; base64File: string; fileName: string };

/** Keeps a buyer's file and gives its key. Only answers of the same cart may name it. */
export function storeCheckoutFile(world: World, account: Account, { cartId, eventId, base64File, fileName }: Upload) {
  const isForEvent = eventOfUpload(world, account, cartId) === eventId;
  if (!isForEvent) throw notFound('cart');

  const body = Buffer.from(base64File.slice(base64File.indexOf(',') + 1), 'base64');
  if (body.length > MAX_BYTES) throw new Refusal('BAD_REQUEST', 'A file can have up to 10 MB.');
  const start = body.subarray(0, 16).toString('latin1');
  const type = TYPES.find(([, isType]) => isType(start))?.[0];
  if (!type) throw new Refusal('BAD_REQUEST', 'Please choose a picture (JPEG, PNG or HEIC) or a PDF.');

  const name =
    fileName
      .replace(/[^\p{L}\p{N}._-]+/gu, '-')
      .replace(/^\.+/, '')
      .slice(-80) || 'file';
  const { groupId } = eventById(world, eventId);
  const key = freeKey(world, ['customCheckoutFields', groupId, eventId, cartId].join('/'), name);
  world.checkoutFiles.set(key, { cartId, type, body });
  return key;
}

/** Buyers see the key's end as the name of their file, so only a second "image.jpg" gets a number. */
function freeKey(world: World, folder: string, name: string) {
  let key = `${folder}/${name}`;
  for (let copy = 2; world.checkoutFiles.has(key); copy += 1) key = `${folder}/${copy}-${name}`;
  return key;
}

/** People answer questions for a cart of their own, or for tickets that somebody sends them. */
function eventOfUpload(world: World, account: Account, id: Id) {
  const transfer = world.transfers.get(id);
  if (transfer?.recipientId !== account._id || transfer.status !== 'pending') {
    const cart = ownCart(world, account, id);
    demandOpen(cart);
    return cart.eventId;
  }
  return world.orders.get(transfer.fromOrderId)?.eventId;
}
