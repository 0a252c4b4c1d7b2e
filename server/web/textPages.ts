import { eventByUrl } from '../world/events/events';
import { Refusal } from '../world/refusal';
import { html } from './html';
import { page } from './page';
import { get, type Route, type Site } from './site';

type Section = [heading: string, text: string];

const textPage = (site: Site, title: string, sections: Section[], status?: number) =>
  page(site, {
    title: `${title} · Vexo`,
    status,
    body: html`<main class="text"><h1>${title}</h1>${sections.map(
      ([heading, text]) => html`${heading && html`<h2>${heading}</h2>`}<p>${text}</p>`,
    )}</main>`,
  });

const terms: Section[] = [
  ['', 'Effective January 5, 2026. These terms are short so that you can read them in a queue.'],
  [
    'Your account',
    'It belongs to one person: you. Keep your password to yourself and your name real enough for the door.',
  ],
  [
    'Your tickets',
    'A ticket lets its holder in once. Pass it on through the app, never as a picture: only the person whose name stands on it can show it.',
  ],
  [
    'Money',
    'You pay the price you see, fees included. If an event is cancelled you get all of it back. Everything else is between you and the organizer, and we help both of you.',
  ],
  [
    'Organizers',
    'Organizers run their events, set their rules and answer for them. House rules hold at the door, also on your birthday.',
  ],
  ['Manners', 'No threats, no fakes, no bots. Who spoils the night for others loses the account.'],
];

const privacy: Section[] = [
  ['', 'We know what we need to get you through a door, and little more.'],
  ['What we keep', 'Your name, how to reach you, your orders, the events you looked at, and the people you follow.'],
  [
    'Who sees it',
    'Organizers see who comes to their own events. Guest lists show your name and picture unless you hide them in your settings.',
  ],
  ['What we never do', 'We never sell it, and we never keep your card number: our payment provider does.'],
  ['Your say', 'Ask for a copy, correct it or delete your account in the settings. It is gone within thirty days.'],
];

const inPersonPayments: Section[] = [
  ['', 'Your phone is the card reader: sell tickets to whoever turns up, in the US and in Canada.'],
  [
    'Setting up',
    'Your organization must be able to take payments. Then switch In-Person Payments on once from an iPhone, and allow your location. From then on Android phones can sell too.',
  ],
  [
    'Selling',
    'Open In-Person Payments on the page of your event, choose tickets or make up an amount, and let the buyer tap a card. The tickets are checked in at once. Door staff can sell with the PIN of the event.',
  ],
  [
    'When the network drops',
    'Press Charge again. A sale is never paid twice: if the first payment went through, you go straight to its receipt.',
  ],
];

function eventTerms(site: Site, url: string) {
  try {
    const event = eventByUrl(site.world, { url, isUsingShortLink: false });
    if (!event.termsOfService) return textPage(site, event.name, [['', 'This event has no terms of its own.']]);
    return textPage(site, `${event.name}: terms`, [['', event.termsOfService]]);
  } catch (error) {
    if (!(error instanceof Refusal)) throw error;
    return textPage(site, 'Party foul', [['', error.message]], 404);
  }
}

export const textPageRoutes: Route[] = [
  get('/terms', ({ site }) => textPage(site, 'Terms of Service', terms)),
  get('/tos', ({ site }) => textPage(site, 'Terms of Service', terms)),
  get('/privacy', ({ site }) => textPage(site, 'Privacy', privacy)),
  get('/help/in-person-payments', ({ site }) => textPage(site, 'Selling at the door', inPersonPayments)),
  get('/e/:url/tos', ({ site, params: [url] }) => eventTerms(site, url)),
];
