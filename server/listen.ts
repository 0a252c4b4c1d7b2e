import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { App } from './app';

const MAX_BODY_BYTES = 16 * 1024 * 1024;

/** A request that the app never gets to see. */
class Unfit extends Error {
  constructor(readonly status: number) {
    super();
  }
}

const LOOPBACK = /^(::1|(::ffff:)?127\.[\d.]+)$/;

async function readBody(message: IncomingMessage) {
  const chunks: Buffer[] = [];
  let size = 0;
  for await (const chunk of message) {
    size += chunk.length;
    if (size > MAX_BODY_BYTES) throw new Unfit(413);
    chunks.push(chunk);
  }
  return Buffer.concat(chunks);
}

async function toRequest(message: IncomingMessage) {
  const { method = 'GET', headers, url = '/' } = message;
  const hasBody = method !== 'GET' && method !== 'HEAD';
  const address = `http://${headers.host ?? 'localhost'}${url}`;
  if (!URL.canParse(address)) throw new Unfit(400);
  return new Request(address, {
    method,
    headers: Object.entries(headers).flatMap(([name, value]) =>
      [value ?? []].flat().map((text): [string, string] => [name, text]),
    ),
    body: hasBody ? await readBody(message) : undefined,
  });
}

async function send(response: Response, reply: ServerResponse) {
  const body = Buffer.from(await response.arrayBuffer());
  reply.writeHead(response.status, { ...Object.fromEntries(response.headers), 'content-length': body.length });
  reply.end(body);
}

/** Serves the app on each of these addresses of the machine. */
export function listen(app: App, port: number, hosts: string[]) {
  return Promise.all(
    hosts.map((host) => {
      const server = createServer(async (message, reply) => {
        try {
          const isRemote = !LOOPBACK.test(message.socket.remoteAddress ?? '');
          await send(await app.handle(await toRequest(message), { isRemote }), reply);
        } catch (error) {
          if (!(error instanceof Unfit)) console.error(message.method, error);
          reply.writeHead(error instanceof Unfit ? error.status : 500).end();
        }
      });
      return new Promise<void>((resolve, reject) => {
        server.once('error', (error: NodeJS.ErrnoException) =>
          error.code === 'EADDRNOTAVAIL' || error.code === 'EAFNOSUPPORT' ? resolve() : reject(error),
        );
        server.listen(port, host, resolve);
      });
    }),
  );
}
