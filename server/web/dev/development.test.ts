import { createApp } from '../../app';

const app = createApp({ secret: 'test', isDevelopment: true });
const HERE = 'http://localhost:4000';
const switchFrom = (origin: string, body = '{}') => ({ method: 'POST', headers: { origin }, body });

test.each<[string, string, RequestInit, boolean, number]>([
  ['this machine', `${HERE}/dev/people`, {}, false, 200],
  ['a phone in the network', `${HERE}/dev/people`, {}, true, 403],
  ["a stranger's name for this machine", 'http://evil.example:4000/dev/people', {}, false, 403],
  ['the app', `${HERE}/dev/switches`, switchFrom('http://localhost:8081'), false, 200],
  ["a stranger's page", `${HERE}/dev/switches`, switchFrom('https://evil.example'), false, 403],
  ['broken JSON', `${HERE}/dev/switches`, switchFrom(HERE, '{'), false, 400],
  ['JSON of another shape', `${HERE}/dev/revoke`, switchFrom(HERE, '[]'), false, 400],
])('the controls, asked by %s', async (_, address, init, isRemote, status) => {
  expect((await app.handle(new Request(address, init), { isRemote })).status).toBe(status);
});

test('a phone in the network reaches the payment sheet', async () => {
  const request = new Request('http://192.168.1.20:4000/stand-ins/payments/read', { method: 'POST', body: '{}' });
  expect((await app.handle(request, { isRemote: true })).status).toBe(400);
});
