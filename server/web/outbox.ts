import { html } from './html';
import { page } from './page';
import { get, type Route } from './site';

const STYLE = `
article { margin-top: 16px; padding: 16px; border-radius: 14px; background: #16161a; overflow-wrap: anywhere }
article b { color: #fff }
small { display: block; color: #9a9aa4 }
`;

/** Every mail and text that the server would have sent, the last one first. */
export const outboxRoutes: Route[] = [
  get('/dev/outbox', ({ site }) => {
    const messages = site.world.outbox.map(
      ({ kind, to, subject, body, sentAt }) =>
        html`<article><small>${kind === 'mail' ? 'Mail' : 'Text'} to ${to} · ${sentAt}</small>${subject && html`<b>${subject}</b>`}<p>${body}</p></article>`,
    );
    const list = messages.length ? messages.reverse() : html`<p>Nothing has been sent yet.</p>`;
    return page(site, {
      title: 'Outbox · Vexo',
      style: STYLE,
      body: html`<main class="text"><h1>Outbox</h1>${list}</main>`,
    });
  }),
];
