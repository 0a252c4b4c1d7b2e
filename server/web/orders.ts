import { orderView } from '../world/orders/orderView';
import { answerFileAt } from '../world/organizer/answerFiles';
import { html } from './html';
import { page } from './page';
import { get, type Route } from './site';

export const orderRoutes: Route[] = [
  // Where a ticket's code leads when somebody reads it with a phone's own camera.
  get('/tickets/:orderId', ({ site, params: [orderId] }) => {
    const order = site.world.orders.get(orderId);
    if (!order)
      return page(site, {
        title: 'No such ticket',
        status: 404,
        body: html`<main class="text"><h1>No such ticket</h1></main>`,
      });
    const { name, date, timeRange, number, flyer } = orderView(site.world, order);
    return page(site, {
      title: `${name} · Vexo`,
      style: 'img { display: block; width: 100%; max-width: 320px; border-radius: 14px; margin-bottom: 28px }',
      body: html`<main class="text">
${flyer && html`<img src="/cdn-cgi/image/width=640,format=auto${new URL(flyer).pathname}" alt="">`}
<h1>${name}</h1>
<p>${date}, ${timeRange}</p>
<p>Order #${number}, ${order.tickets.length} ${order.tickets.length === 1 ? 'ticket' : 'tickets'}</p>
<p><a href="${site.appOrigins[0]}/orders?accountOrderId=${order._id}">Open in Vexo</a></p>
</main>`,
    });
  }),
  get('/payment-plans', ({ site }) =>
    page(site, {
      title: 'Payment plans · Vexo',
      body: html`<main class="text">
<h1>Payment plans</h1>
<p>The next instalment is taken from the card that you paid with. To use another one, write to hello@vexo.example.</p>
</main>`,
    }),
  ),
  // A file with which a buyer has answered the organizer.
  get('/answer-files/:token', ({ site, params: [token] }) => {
    const file = answerFileAt(site.world, token);
    if (!file) return new Response('This link has expired. Open the file in the app again.', { status: 404 });
    const headers = { 'content-type': file.type, 'x-content-type-options': 'nosniff', 'cache-control': 'no-store' };
    return new Response(new Uint8Array(file.body), { headers });
  }),
];
