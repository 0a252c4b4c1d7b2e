import { connectDebitCard, sharecutEligibility } from '../world/sharecuts/sharecuts';
import { html } from './html';
import { page } from './page';
import { get, post, type Route, type Site } from './site';
import { signedInAccountId } from './webSession';

const PATH = '/dashboard/sharecut';

const STYLE = `
button { width: 100%; max-width: 360px; height: 54px; margin-top: 28px; border: 0; border-radius: 27px; background: #fff; color: #000; font: inherit; font-weight: 700; cursor: pointer }
small { display: block; margin-top: 12px; color: #8b8b95 }
`;

const connect = html`<p>Connect a debit card to be paid out.</p>
<form method="post"><button>Connect card</button></form>
<small>A sample card stands in for yours. No money moves.</small>`;

const connected = html`<p role="status">Your card is connected. Go back to Vexo to share your links.</p>`;

const sharecutPage = (site: Site, accountId: string) =>
  page(site, {
    title: 'Sharecut · Vexo',
    isFramed: true,
    style: STYLE,
    body: html`<main class="text"><h1>Your share</h1>
<p>Friends who buy through your link earn you a part of the price.</p>
${sharecutEligibility(site.world, accountId).payoutsEnabled ? connected : connect}</main>`,
  });

/** Where a person says how to be paid. */
export const sharecutRoutes: Route[] = [
  get(PATH, ({ site, request, url }) => {
    const accountId = signedInAccountId(site, request);
    return accountId ? sharecutPage(site, accountId) : Response.redirect(new URL(`/login?r=${PATH}`, url), 302);
  }),
  post(PATH, ({ site, request, url }) => {
    // Pages on other ports of this host could post this form with the person's cookie, so their origin is checked.
    if (request.headers.get('origin') !== url.origin) return new Response('Forbidden', { status: 403 });
    const accountId = signedInAccountId(site, request);
    if (accountId) connectDebitCard(site.world, accountId);
    return Response.redirect(new URL(PATH, url), 303);
  }),
];
