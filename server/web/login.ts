import { z } from 'zod';
import { getCountryOfLocale } from '@/domain';
import { signIn } from '../world/accounts/signIn';
import { CodesNeeded, newAccountIn, openedBefore, signUp } from '../world/accounts/signUp';
import { creditSignup, inviterOf } from '../world/profiles/contacts';
import { Refusal } from '../world/refusal';
import { SAMPLE_PASSWORD, samplePeople } from '../world/sample/people';
import { isAppOrigin } from './allowedOrigins';
import { html, scriptValue } from './html';
import { page } from './page';
import { get, post, type Route, type Site } from './site';
import { returnAddress } from './webSession';

const STYLE = `
body { display: flex; flex-direction: column }
.scene { position: fixed; inset: 0 0 auto; height: 52dvh; background: url(/cdn-cgi/image/width=1200,quality=80,format=webp/pictures/panoramas/harbour-nights.jpg) center / cover; --fade: linear-gradient(#0002 28px, #000 min(96px, 30%) 30%, transparent); -webkit-mask: var(--fade); mask: var(--fade) }
main { position: relative; width: 100%; max-width: 440px; margin: auto auto 0; padding: 25dvh 24px 28px }
@media (min-height: 900px) { main { margin: auto } }
@media (max-height: 600px) { main { padding-top: 64px } }
h1 { text-shadow: 0 2px 24px #0009 }
.lead { color: #d8d8de; margin: 10px 0 26px; text-shadow: 0 1px 12px #000 }
form { display: grid; gap: 12px }
[hidden] { display: none !important }
.fields { display: grid; gap: 12px }
.names { display: grid; grid-template-columns: 1fr 1fr; gap: 12px }
label span { position: absolute; clip-path: inset(50%) }
input { width: 100%; height: 54px; padding: 0 18px; border: 1px solid #ffffff2e; border-radius: 16px; background: #16161acc; color: #fff; font: inherit; backdrop-filter: blur(12px) }
input::placeholder { color: #9a9aa4 }
input:focus-visible, button:focus-visible, a:focus-visible { outline: 2px solid #fff; outline-offset: 2px }
button { font: inherit; cursor: pointer }
.go { height: 54px; border: 0; border-radius: 27px; background: #fff; color: #000; font-weight: 700; transition: opacity .15s, transform .15s }
.go:active { transform: scale(.98) }
.go:disabled { opacity: .5 }
.switch { display: block; width: 100%; min-height: 48px; margin-top: 8px; border: 0; background: none; color: #d8d8de }
.switch b { color: #fff; font-weight: 700 }
.error { color: #ff8f9c }
.error:empty { display: none }
.small { color: #8b8b95; font-size: 13px; text-align: center; margin-top: 10px }
#why-phone { margin: -4px 8px 2px }
.people { display: flex; gap: 6px; justify-content: center; flex-wrap: wrap; margin-top: 14px; padding-top: 14px; border-top: 1px solid #ffffff1f }
.people button { display: flex; align-items: center; gap: 8px; min-height: 44px; padding: 4px 14px 4px 5px; border: 1px solid #ffffff2e; border-radius: 22px; background: #111; color: #fff }
.people img { width: 34px; height: 34px; border-radius: 50% }
`;

// One message leaves the page: to the app's web view, or to the frame around it and to that origin alone.
const SCRIPT = `
const $ = (id) => document.getElementById(id);
function tell(message) {
  const text = JSON.stringify(message);
  if (returnPath) location.replace('/magic/' + btoa(message.token) + '?r=' + returnPath);
  else if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
  else if (parent !== window) parent.postMessage(text, appOrigin);
  else location.replace(appOrigin + '/magic/' + btoa(message.token));
}
/** The sign-up has two steps: the person, then the codes for the addresses that must be proved. */
function showStep(codesFor) {
  const form = $('signup');
  form.querySelector('.error').textContent = '';
  $('details').hidden = codesFor.length > 0;
  $('proof').hidden = !codesFor.length;
  for (const kind of ['phone', 'email']) {
    const field = form.elements[kind + 'Code'];
    field.value = '';
    field.required = codesFor.includes(kind);
    field.parentElement.hidden = !field.required;
  }
  form.querySelector('input:required:not([hidden] *)').focus();
}
async function send(form, path) {
  const button = form.querySelector('.go');
  const error = form.querySelector('.error');
  button.disabled = true;
  error.textContent = '';
  try {
    const response = await fetch(path, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify(Object.fromEntries(new FormData(form))),
    });
    const answer = await response.json();
    if (response.ok) return tell({ success: true, ...answer });
    if (answer.codesFor) {
      $('sent').textContent = answer.message;
      showStep(answer.codesFor);
    } else error.textContent = answer.message;
  } catch {
    error.textContent = "We can't reach Vexo. Please check your connection.";
  }
  button.disabled = false;
}
const signUpPath = '/signup' + location.search;
for (const [id, path] of [['login', '/login'], ['signup', signUpPath]]) {
  $(id).addEventListener('submit', (event) => { event.preventDefault(); send(event.target, path); });
}
$('change').addEventListener('click', () => showStep([]));
$('again').addEventListener('click', () => {
  for (const name of ['phoneCode', 'emailCode']) $('signup').elements[name].value = '';
  send($('signup'), signUpPath);
});
function show(id) {
  for (const name of ['login', 'signup']) for (const part of document.querySelectorAll('[data-in=' + name + ']')) part.hidden = name !== id;
  scrollTo(0, 0);
  $(id).querySelector('input').focus({ preventScroll: true });
}
for (const button of document.querySelectorAll('[data-show]')) button.addEventListener('click', () => show(button.dataset.show));
for (const button of document.querySelectorAll('[data-person]')) button.addEventListener('click', () => {
  $('login').elements.name.value = button.dataset.person;
  $('login').elements.password.value = samplePassword;
  $('login').requestSubmit();
});
`;

/** The app writes the texts into its query encoded twice. */
function readText(url: URL, name: string) {
  const text = url.searchParams.get(name) ?? '';
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

const field = (name: string, label: string, more: unknown) =>
  html`<label><span>${label}</span><input name="${name}" placeholder="${label}" ${more}></label>`;

const CODE_FIELD = html`inputmode="numeric" autocomplete="one-time-code"`;

const SHOWN_PEOPLE = 5;

const samples = html`<div class="people" data-in="login">${samplePeople
  .slice(0, SHOWN_PEOPLE)
  .map(
    ({ account: { username, firstName, avi } }) =>
      html`<button type="button" data-person="${username}"><img src="/cdn-cgi/image/width=68/${new URL(avi).pathname.slice(1)}" alt="">${firstName}</button>`,
  )}</div>`;

function loginPage(site: Site, request: Request, url: URL, mode: 'login' | 'signup') {
  const isHidden = (name: string) => (name === mode ? '' : html`hidden`);
  const referrer = request.headers.get('referer') ?? '';
  const framedBy = URL.canParse(referrer) ? new URL(referrer).origin : '';
  const appOrigin = isAppOrigin(site, framedBy) ? framedBy : site.appOrigins[0];
  const inviter = inviterOf(site.world, url.searchParams.get('a'));
  const body = html`
<div class="scene"></div>
<main>
  <h1 data-in="login" ${isHidden('login')}>${readText(url, 'title') || 'Who are you going out as?'}</h1>
  <h1 data-in="signup" ${isHidden('signup')}>${inviter ? `${inviter.firstName} has invited you` : 'New in town?'}</h1>
  <p class="lead">${readText(url, 'subtitle') || 'Your tickets, your friends and your next night are one step away.'}</p>
  <form id="login" data-in="login" ${isHidden('login')}>
    ${field('name', 'E-mail or username', html`autocomplete="username" autocapitalize="none" required`)}
    ${field('password', 'Password', html`type="password" autocomplete="current-password" required`)}
    <p class="error" role="alert"></p>
    <button class="go">Log in</button>
  </form>
  <button class="switch" data-in="login" data-show="signup" ${isHidden('login')}>First time here? <b>Sign up</b></button>
  <form id="signup" data-in="signup" ${isHidden('signup')}>
    <div id="details" class="fields">
      <div class="names">
        ${field('firstName', 'First name', html`autocomplete="given-name" required`)}
        ${field('lastName', 'Last name', html`autocomplete="family-name"`)}
      </div>
      ${field('email', 'E-mail', html`type="email" autocomplete="email" required`)}
      ${field('phone', 'Mobile number', html`type="tel" autocomplete="tel" aria-describedby="why-phone"`)}
      <p id="why-phone" class="small">Friends send tickets to your number. We text you a code to confirm it.</p>
      ${field('password', 'New password', html`type="password" autocomplete="new-password" required`)}
    </div>
    <div id="proof" class="fields" hidden>
      <p id="sent" role="status"></p>
      ${field('phoneCode', 'Code from the text', CODE_FIELD)}
      ${field('emailCode', 'Code from the mail', CODE_FIELD)}
      <div class="names">
        <button type="button" class="switch" id="again">Send it again</button>
        <button type="button" class="switch" id="change">Change details</button>
      </div>
    </div>
    <p class="error" role="alert"></p>
    <button class="go">Sign up</button>
    <p class="small">By signing up you accept our <a href="/terms" target="_blank">terms</a> and <a href="/privacy" target="_blank">privacy policy</a>.</p>
  </form>
  <button class="switch" data-in="signup" data-show="login" ${isHidden('signup')}>Been here before? <b>Log in</b></button>
  ${site.isDevelopment && mode === 'login' && samples}
</main>`;
  const target = returnAddress(url);
  const returnPath = target ? target.pathname + target.search : '';
  const values = `const appOrigin = ${scriptValue(appOrigin)}; const returnPath = ${scriptValue(returnPath)}; const samplePassword = ${scriptValue(site.isDevelopment ? SAMPLE_PASSWORD : '')};`;
  return page(site, { title: 'Vexo', body, style: STYLE, script: values + SCRIPT, isFramed: true });
}

const credentials = z.strictObject({ name: z.string(), password: z.string() });

/** The session of the account that `enter` finds or makes, or the reason why there is none. */
async function openSession(site: Site, request: Request, enter: (form: unknown) => { _id: string }) {
  try {
    const { _id } = enter(await request.json().catch(() => null));
    return Response.json({ token: site.sessions.issue({ id: _id, type: 'account' }), accountId: _id });
  } catch (error) {
    if (error instanceof z.ZodError) return Response.json({ message: error.issues[0].message }, { status: 400 });
    if (error instanceof CodesNeeded) {
      return Response.json({ message: error.message, codesFor: error.kinds }, { status: 403 });
    }
    if (error instanceof Refusal) return Response.json({ message: error.message }, { status: 403 });
    throw error;
  }
}

/** The country of the phone: the app tells it, and a browser by its first language. */
const regionOf = ({ headers }: Request, { searchParams }: URL) =>
  searchParams.get('region') || getCountryOfLocale(headers.get('accept-language')?.split(/[,;]/)[0] ?? '');

export const loginRoutes: Route[] = [
  get('/login', ({ site, request, url }) => loginPage(site, request, url, 'login')),
  get('/signup', ({ site, request, url }) => loginPage(site, request, url, 'signup')),
  post('/login', ({ site, request }) =>
    openSession(site, request, (form) => signIn(site.world, credentials.parse(form))),
  ),
  post('/signup', ({ site, request, url }) =>
    openSession(site, request, (form) => {
      const person = newAccountIn(regionOf(request, url)).parse(form);
      const opened = openedBefore(site.world, person);
      if (opened) return opened;
      const account = signUp(site.world, person);
      creditSignup(site.world, url.searchParams.get('a'), account._id);
      return account;
    }),
  ),
];
