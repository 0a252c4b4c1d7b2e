import { MEGABYTE } from '@/domain';
import type { Account } from '../accounts/records';
import { demandOpen, ownCart } from '../carts/carts';
import { eventById } from '../events/events';
import type { Id } from '../ids';
import { notFound, Refusal } from '../refusal';
import type { World } from '../world';

const MAX_BYTES = 10 * MEGABYTE;

type Upload = { cartId: Id; eventId: Id; base64File: string; fileName: string };

/** Keeps a buyer's file and gives its key. Only answers of the same cart may name it. */
export async function storeCheckoutFile(world: World, account: Account, upload: Upload) {
  demandCart(world, account, upload);
  const { cartId, eventId, base64File, fileName } = upload;
  const sent = Buffer.from(base64File.slice(base64File.indexOf(',') + 1), 'base64');
  if (sent.length > MAX_BYTES) throw new Refusal('BAD_REQUEST', 'A file can have up to 10 MB.');
  const { type, body } = await readFile(sent);
  demandCart(world, account, upload); // it may have been closed meanwhile

  const name =
    fileName
      .replace(/[^\p{L}\p{N}._-]+/gu, '-')
      .replace(/^\.+/, '')
      .replace(/\.hei[cf]$/i, '.jpg')
      .slice(-80) || 'file';
  const { groupId } = eventById(world, eventId);
  const key = freeKey(world, ['customCheckoutFields', groupId, eventId, cartId].join('/'), name);
  world.checkoutFiles.set(key, { cartId, type, body });
  return key;
}

function demandCart(world: World, account: Account, { cartId, eventId }: Upload) {
  if (eventOfUpload(world, account, cartId) !== eventId) throw notFound('cart');
}

/** A picture is written anew: the organizer needn't learn where it was taken. What a file calls itself doesn't count. */
async function readFile(body: Buffer) {
  if (body.toString('latin1', 0, 5) === '%PDF-') return { type: 'application/pdf', body };
  const { decodeUpload } = await import('../../pictures/decodeUpload');
  const picture = await decodeUpload(body);
  if (picture?.format !== 'jpeg' && picture?.format !== 'png') {
    throw new Refusal('BAD_REQUEST', 'Please choose a picture (JPEG, PNG or HEIC) or a PDF.');
  }
  return { type: `image/${picture.format}`, body: picture.body };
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
