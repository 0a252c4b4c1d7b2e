import { createTRPCClient, httpLink, type TRPCClientError } from '@trpc/client';
import type { App } from '../app';
import type { AppRouter } from '../router';
import { findPerson } from '../world/sample/people';

/** The typed client of a server in the same process, with the session of a sample person, of a PIN, or with none. */
export function callAs(app: App, who?: string, headers?: Record<string, string>) {
  const account = who ? findPerson(app.world, who) : undefined;
  const pin = [...app.world.scannerPins.values()].find((candidate) => candidate.pin === who);
  if (who && !account && !pin) throw new Error(`The sample world has no ${who}`);
  const token = account
    ? app.sessions.issue({ id: account._id, type: 'account' })
    : pin && app.sessions.issue({ id: pin._id, type: 'pin' });
  return callWith(app, token, headers);
}

export const callWith = (app: App, token = '', headers: Record<string, string> = {}) =>
  createTRPCClient<AppRouter>({
    links: [
      httpLink({
        url: 'http://localhost:4000/api/web/v2/trpc',
        methodOverride: 'POST',
        headers: token ? { 'X-JWT-Token': token, ...headers } : headers,
        fetch: (address, init) => app.handle(new Request(address as string, init as RequestInit)),
      }),
    ],
  });

/** The code with which a call is refused. */
export const refusalOf = (call: Promise<unknown>): Promise<string | undefined> =>
  call.then(
    () => undefined,
    (error: TRPCClientError<AppRouter>) => error.data?.code,
  );
