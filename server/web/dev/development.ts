import { z } from 'zod';
import { disablePayouts } from '../../world/finance/onboarding';
import { practiceOrders } from '../../world/sample/organizers/door';
import { pendingEventIdOf, samplePendingEvents } from '../../world/sample/organizers/editor';
import { findPerson, samplePeople } from '../../world/sample/people';
import { get, post, type Route, type Site } from '../site';
import { spotifyRoutes } from '../stand-ins/spotify';
import { outboxRoutes } from './outbox';
import { pushRoutes } from './pushes';

const signInPath = ({ sessions }: Site, id: string) =>
  `/magic/${Buffer.from(sessions.issue({ id, type: 'account' })).toString('base64')}`;

/** For the people who build the app, and for its browser tests. */
export const developmentRoutes: Route[] = [
  ...spotifyRoutes,
  ...outboxRoutes,
  ...pushRoutes,
  get('/dev/people', ({ site, url }) =>
    Response.json(
      samplePeople.map(({ handle, about, account: { _id, firstName } }) => ({
        handle,
        name: firstName,
        about,
        path: signInPath(site, _id),
        link: new URL(`/dev/people/${handle}`, url).href,
      })),
    ),
  ),
  // Signs in as anybody, guests included. Unlike a printed token, the link still works after the person has signed out.
  get('/dev/people/:handle', ({ site, params: [handle] }) => {
    const person = findPerson(site.world, handle);
    if (!person) return new Response('Nobody has this name', { status: 404 });
    return new Response(null, {
      status: 302,
      headers: { location: site.appOrigins[0] + signInPath(site, person._id) },
    });
  }),
  get('/dev/pending-events', ({ site }) =>
    Response.json(
      samplePendingEvents.map((name) => {
        const _id = pendingEventIdOf(name);
        return { name, _id, link: `${site.appOrigins[0]}/create?pendingEventId=${_id}` };
      }),
    ),
  ),
  get('/dev/codes', ({ site }) => Response.json(practiceOrders(site.world))),
  // What the payment provider does to an organization whose details it no longer trusts.
  post('/dev/groups/:url/disable-payouts', ({ site, params: [url] }) => {
    const group = [...site.world.groups.values()].find((candidate) => candidate.url === url);
    if (!group) return new Response('No organization has this name', { status: 404 });
    disablePayouts(site.world, group);
    return new Response(null, { status: 204 });
  }),
  post('/dev/revoke', async ({ request, site }) => {
    const { token } = z.strictObject({ token: z.string() }).parse(await request.json());
    const claims = site.sessions.read(token);
    if (claims) site.sessions.revoke(claims);
    return Response.json({ revoked: !!claims });
  }),
  post('/dev/switches', async ({ request, site }) => {
    const { gates, experiments, dynamicConfigs } = z
      .strictObject({
        gates: z.record(z.string(), z.boolean()).optional(),
        experiments: z.record(z.string(), z.unknown()).optional(),
        dynamicConfigs: z.record(z.string(), z.record(z.string(), z.unknown())).optional(),
      })
      .parse(await request.json());
    Object.assign(site.world.switches.gates, gates);
    Object.assign(site.world.switches.experiments, experiments);
    Object.assign(site.world.switches.dynamicConfigs, dynamicConfigs);
    return Response.json(site.world.switches);
  }),
];
