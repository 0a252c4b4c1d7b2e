import { z } from 'zod';
import { PLATFORM_SMS_SHORT_CODE } from '@/domain';
import { receiveReply } from '../../world/opt-ins/replies';
import { html } from '../html';
import { page } from '../page';
import { get, post, type Route, type Site } from '../site';
import { CONTROLS_STYLE, option, personOptions, readForm } from './controls';

const replyForm = z.object({ accountId: z.string(), to: z.string(), reply: z.enum(['STOP', 'START']) });

function outboxPage(site: Site, sent?: z.infer<typeof replyForm>) {
  const { accounts, groups, outbox } = site.world;
  const people = [...accounts.values()].filter(({ phone, firstName }) => phone && firstName);
  const senders = [...groups.values()].flatMap(({ smsNumber, name }) =>
    smsNumber ? option(smsNumber, name, sent?.to) : [],
  );
  const messages = outbox.map(
    ({ kind, to, replyTo, subject, body, sentAt }) =>
      html`<article><small>${kind === 'mail' ? 'Mail' : 'Text'} to ${to}${replyTo && `, answers to ${replyTo}`} · ${sentAt}</small>${subject && html`<b>${subject}</b>`}<p>${body}</p></article>`,
  );
  const body = html`<main class="text"><h1>Outbox</h1>
<h2>Reply by text</h2>
<form method="post">
<label>From <select name="accountId">${personOptions(people, sent?.accountId)}</select></label>
<label>To <select name="to">${option(PLATFORM_SMS_SHORT_CODE, 'Vexo')}${senders}</select></label>
<div><button name="reply" value="STOP">STOP</button><button name="reply" value="START">START</button></div>
</form>
${sent && html`<p role="status">Texted "${sent.reply}" to ${sent.to}.</p>`}
<h2>Sent</h2>
${messages.length ? messages.reverse() : html`<p>Nothing has been sent yet.</p>`}
</main>`;
  return page(site, { title: 'Outbox · Vexo', style: CONTROLS_STYLE, body });
}

/** Every mail and text that the server would have sent, the last one first, and a way to reply. */
export const outboxRoutes: Route[] = [
  get('/dev/outbox', ({ site }) => outboxPage(site)),
  post('/dev/outbox', async ({ site, request }) => {
    const sent = await readForm(request, replyForm);
    if (!site.world.accounts.has(sent.accountId)) return new Response('Nobody has this id', { status: 404 });
    receiveReply(site.world, sent);
    return outboxPage(site, sent);
  }),
];
