import { randomUUID } from 'node:crypto';
import { z } from 'zod';
import { collectPushes, sendPush } from '../../world/notifications/pushes';
import type { SentPush } from '../../world/notifications/records';
import { samplePeople } from '../../world/sample/people';
import { html } from '../html';
import { page } from '../page';
import { get, post, type Route, type Site } from '../site';
import { CONTROLS_STYLE, personOptions, readForm } from './controls';

const pushForm = z.object({
  accountId: z.string(),
  arrival: z.enum(['received', 'tapped', 'starting']),
  title: z.string().default('Tickets are moving fast'),
  body: z.string().default('Neon Harbour is nearly sold out!'),
  path: z.string().default('/e/neon-harbour'),
  messageId: z.string().default(''),
});
const blankForm = pushForm.parse({ accountId: '', arrival: 'received' });

function pushPage(site: Site, form = blankForm, result?: string) {
  const { accounts, pushTokens, sentPushes } = site.world;
  const ids = new Set([
    ...pushTokens.map(({ holderId }) => holderId),
    ...samplePeople.map(({ account }) => account._id),
  ]);
  const people = [...ids].flatMap((id) => accounts.get(id) ?? []);
  const sent = sentPushes.map(
    ({ accountId, arrival, status, title, body }) =>
      html`<article><small>To ${accounts.get(accountId)?.firstName} · ${arrival} · ${status}</small><b>${title}</b><p>${body}</p></article>`,
  );
  const body = html`<main class="text"><h1>Push</h1>
<p>Stands in for the push service. It reaches the browsers in which a person is signed in and has allowed notifications: the app asks on the first run, and after a purchase.</p>
<form method="post">
<label>To <select name="accountId">${personOptions(people, form.accountId)}</select></label>
<label>Path <input name="path" value="${form.path}"></label>
<label>Title <input name="title" value="${form.title}"></label>
<label>Body <input name="body" value="${form.body}"></label>
<label>Identifier <input name="messageId" value="${form.messageId}" placeholder="A new one each time"></label>
<div>
<button name="arrival" value="received">Received</button>
<button name="arrival" value="tapped">Tapped</button>
<button name="arrival" value="starting">Starts the app</button>
</div>
</form>
${result && html`<p role="status">${result}</p>`}
${sent.reverse()}
</main>`;
  return page(site, { title: 'Push · Vexo', style: CONTROLS_STYLE, body });
}

/** A push in the form in which a campaign's reaches a phone. */
const asDelivery = ({ arrival, messageId, title, body, path }: SentPush) => ({
  isTapped: arrival !== 'received',
  push: {
    identifier: messageId,
    content: { title, body },
    payload: { vexoNotificationData: JSON.stringify({ deepLinking: { url: path } }), itbl: { messageId } },
  },
});

export const pushRoutes: Route[] = [
  get('/dev/push', ({ site }) => pushPage(site)),
  post('/dev/push', async ({ site, request }) => {
    const form = await readForm(request, pushForm);
    const reached = sendPush(site.world, { ...form, messageId: form.messageId || randomUUID() });
    return pushPage(site, form, reached ? 'On its way.' : 'No browser is registered for this person.');
  }),
  post('/dev/push/collect', async ({ site, request }) => {
    const asking = z.strictObject({ deviceToken: z.string(), isStarting: z.boolean() }).parse(await request.json());
    const { pushes, mustRestart } = collectPushes(site.world, asking.deviceToken, asking);
    return Response.json({ deliveries: pushes.map(asDelivery), mustRestart });
  }),
];
