import { parseStripeOnboardingRequirements } from '@/domain';
import { finishOnboarding, ONBOARDING_PATH, onboardingLinkAt, requirementsOf } from '../../world/finance/onboarding';
import { groupById } from '../../world/groups/groups';
import { html, scriptValue } from '../html';
import { page } from '../page';
import { get, post, type Route, type Site } from '../site';

const TITLE = 'Get paid · Vexo';

const STYLE = `
main.text { padding-block: 40px }
h1 { font-size: 32px; overflow-wrap: anywhere }
ul { margin-top: 12px; padding-left: 20px; color: #fff }
button, a.later { display: block; width: 100%; height: 54px; border: 0; border-radius: 27px; font: inherit; font-weight: 700; line-height: 54px; text-align: center; text-decoration: none; cursor: pointer }
button { margin-top: 28px; background: #fff; color: #000 }
a.later { margin-top: 8px; color: #fff }
small { display: block; margin-top: 12px; color: #8b8b95; text-align: center }
`;

const notice = (site: Site, title: string, text: string, more: { script?: string; status?: number }) =>
  page(site, {
    title: TITLE,
    isFramed: true,
    style: STYLE,
    body: html`<main class="text"><h1>${title}</h1><p>${text}</p></main>`,
    ...more,
  });

const expired = (site: Site) =>
  notice(site, 'This link has expired', 'Please close this page and start again in Vexo.', { status: 404 });

/** Where the provider sends people when they are done. The message holds no secret, so any frame may hear it. */
export const closeWebViewRoutes: Route[] = [
  get('/closeWebView', ({ site }) =>
    notice(site, 'Back to Vexo', 'You can close this page.', {
      script: `
if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage('closeWebView');
else if (parent !== window) parent.postMessage('closeWebView', '*');
else close();`,
    }),
  ),
];

/** Stands in for the provider's questions to an organization that wants to be paid. */
export const payoutOnboardingRoutes: Route[] = [
  get(`${ONBOARDING_PATH}/:key`, ({ site, params: [key] }) => {
    const link = onboardingLinkAt(site.world, key);
    if (!link) return expired(site);
    const group = groupById(site.world, link.groupId);
    const questions = parseStripeOnboardingRequirements(requirementsOf(group));
    const body = html`<main class="text">
<h1>Get paid as ${group.name}</h1>
<p>Here the payment provider would ask for:</p>
<ul>${questions.map((question) => html`<li>${question}</li>`)}</ul>
<form method="post"><button>Finish</button></form>
<a class="later" href="${link.redirectUrl}">Later</a>
<small>This page stands in for the provider's. No money moves.</small>
</main>`;
    return page(site, { title: TITLE, isFramed: true, style: STYLE, body });
  }),
  post(`${ONBOARDING_PATH}/:key`, ({ site, params: [key] }) => {
    const link = onboardingLinkAt(site.world, key);
    if (!link) return expired(site);
    finishOnboarding(site.world, link.groupId);
    return notice(site, 'All set', 'You can sell tickets now.', {
      script: `location.replace(${scriptValue(link.redirectUrl)});`,
    });
  }),
];
