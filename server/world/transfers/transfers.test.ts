import { type App, createApp } from '../../app';
import { callAs, refusalOf } from '../../test/callAs';
import { sampleRecords } from '../../test/sampleRecords';
import { everyMinute } from '../everyMinute';
import { accountIdOf } from '../sample/ids';

let app: App;
const sample = sampleRecords(() => app.world);
beforeEach(() => {
  app = createApp({ secret: 'test' });
});

/** Of Dan's six, the first two are free to send; then come a pending, a sent, a scanned and a personal one. */
function send(who: string, to: string, positions: number[]) {
  const { _id: orderId, tickets } = sample.order('dan', 'neon-harbour');
  const orderItems = positions.map((position) => tickets[position].id);
  return callAs(app, who).order.transfer.transferTickets.mutate({
    orderId,
    recipientAccountId: accountIdOf(to),
    orderItems,
  });
}
const answer = (who: string, transferId: string, status: 'accepted' | 'declined' | 'cancelled') =>
  callAs(app, who).order.transfer.updateTransferredOrder.mutate({ transferId, status });

test.each([
  ['somebody else’s tickets', 'ben', 'ada', [0], 'NOT_FOUND'],
  ['to oneself', 'dan', 'dan', [0], 'BAD_REQUEST'],
  ['to nobody', 'dan', 'nobody', [0], 'NOT_FOUND'],
  ['no ticket', 'dan', 'ben', [], 'BAD_REQUEST'],
  ['one ticket twice', 'dan', 'ben', [0, 0], 'BAD_REQUEST'],
  ['one that is on its way', 'dan', 'ben', [0, 2], 'CONFLICT'],
  ['one that is gone', 'dan', 'ben', [0, 3], 'CONFLICT'],
  ['one that was scanned', 'dan', 'ben', [0, 4], 'CONFLICT'],
  ['one that is personal', 'dan', 'ben', [0, 5], 'CONFLICT'],
])('nothing is sent of %s', async (_, who, to, positions, refusal) => {
  const { size } = app.world.transfers;
  expect(await refusalOf(send(who, to, positions))).toBe(refusal);
  expect(app.world.transfers.size).toBe(size);
});

test('nothing is sent past a block, whichever side has set it', async () => {
  const block = (who: string, other: string) =>
    callAs(app, who).social.account.blockAccount.mutate({ accountId: accountIdOf(other) });
  await block('ben', 'dan');
  await block('dan', 'vera');
  expect(await refusalOf(send('dan', 'ben', [0]))).toBe('NOT_FOUND');
  await expect(send('dan', 'vera', [0])).rejects.toThrow('Unblock Vera to send them tickets.');
});

test('the same tickets to the same person are one transfer, and what arrives can’t be returned for money', async () => {
  const { transferId } = await send('dan', 'ben', [0, 1]);
  expect(await send('dan', 'ben', [1, 0])).toEqual({ transferId });
  expect(await refusalOf(send('dan', 'cleo', [0, 1]))).toBe('CONFLICT');
  expect(app.world.outbox).toMatchObject([{ body: expect.stringContaining(`/orders?transfer=${transferId}`) }]);

  const { createdOrderId } = await answer('ben', transferId, 'accepted');
  expect(sample.orders('ben', 'neon-harbour')).toMatchObject([
    { _id: createdOrderId, tickets: [{ price: 0 }, { price: 0 }] },
  ]);
  await expect(answer('dan', transferId, 'cancelled')).rejects.toThrow('This transfer has been accepted.');
});

test('the order that a transfer has made is its code: the sender and strangers never learn it', async () => {
  const { transferId } = await send('dan', 'ben', [0]);
  const { createdOrderId: toOrderId } = await answer('ben', transferId, 'accepted');
  const asOrganizer = { status: 'accepted', transferRole: 'organizer' } as const;
  const read = (who: string) =>
    callAs(app, who).order.transfer.getTransferredOrder.query({ transferId, ...asOrganizer });
  expect((await read('olivia')).transfer).toMatchObject({ toOrderId });
  for (const who of ['dan', 'ben', 'ada']) expect(await refusalOf(read(who))).toBe('NOT_FOUND');

  const sent = { status: 'accepted', transferRole: 'sender' } as const;
  const { transfers } = await callAs(app, 'dan').order.transfer.getTransferredOrders.query(sent);
  expect(transfers.map(({ _id }) => _id)).toContain(transferId);
  expect(JSON.stringify(transfers)).not.toContain(toOrderId);
});

test('each side has its own answers, and the recipient learns of a cancellation', async () => {
  const { transferId } = await send('dan', 'ben', [0]);
  for (const wrong of [
    answer('dan', transferId, 'accepted'),
    answer('ben', transferId, 'cancelled'),
    answer('ada', transferId, 'declined'),
  ]) {
    expect(await refusalOf(wrong)).toBe('NOT_FOUND');
  }
  await answer('dan', transferId, 'cancelled');
  await expect(answer('ben', transferId, 'accepted')).rejects.toThrow('This transfer has been cancelled.');
  const question = { transferId, status: 'pending', transferRole: 'receiver' } as const;
  expect(await callAs(app, 'ben').order.transfer.getTransferredOrder.query(question)).toMatchObject({
    transfer: { status: 'cancelled', fromOrderId: '' },
  });
  expect(await refusalOf(send('dan', 'ada', [0]))).toBeUndefined();
});

test('after the event nothing is sent or accepted, and what was pending stays with its sender', async () => {
  const { transferId } = await send('dan', 'ben', [0]);
  sample.event('neon-harbour').endUtc = new Date().toISOString();
  await expect(answer('ben', transferId, 'accepted')).rejects.toThrow('This event has ended.');
  expect(await refusalOf(send('dan', 'ben', [1]))).toBe('CONFLICT');
  await everyMinute(app.world);
  expect(app.world.transfers.get(transferId)?.status).toBe('cancelled');
});

test('required questions are answered before anything changes hands', async () => {
  const transfer = sample.transferTo('cleo');
  await expect(answer('cleo', transfer._id, 'accepted')).rejects.toThrow('What will you write on your lantern?');
  expect(transfer).toMatchObject({ status: 'pending' });
  expect(transfer.toOrderId).toBeUndefined();
});

test.each([
  ['cleo', 'accepted', true],
  ['cleo', 'declined', false],
  ['dan', 'cancelled', false],
] as const)('when %s has %s, an uploaded answer is kept: %s', async (who, status, isKept) => {
  const { transferId } = await send('dan', 'cleo', [0]);
  const { _id: eventId, questions } = sample.event('neon-harbour');
  const question = { fieldId: '0'.repeat(24), type: 'file_upload' as const, prompt: 'Your pass', required: true };
  questions.push(question);
  const file = { cartId: transferId, eventId, fileName: 'pass.pdf', base64File: btoa('%PDF-1.7') };
  const upload = (person: string) =>
    callAs(app, person).customCheckoutFields.uploadCustomCheckoutFieldFile.mutate(file);
  expect(await refusalOf(upload('dan'))).toBe('NOT_FOUND');
  const url = await upload('cleo');

  const checkoutResponses = [{ ...question, url }];
  await callAs(app, who).order.transfer.updateTransferredOrder.mutate({ transferId, status, checkoutResponses });
  expect(app.world.checkoutFiles.has(url)).toBe(isKept);
});
