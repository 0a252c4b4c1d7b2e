import { issueSpotifyCode } from '../../world/home/spotify';
import { isAppOrigin } from '../allowedOrigins';
import { html } from '../html';
import { page } from '../page';
import { get, type Route, type Site } from '../site';

const REDIRECT = /^(?:app\.vexo:\/\/|(https?:\/\/[^/]+)\/)(?:home|account\/accountSettings|spotifySync)$/;

function leadsToApp(site: Site, redirectUri: string) {
  const match = REDIRECT.exec(redirectUri);
  return !!match && (!match[1] || isAppOrigin(site, match[1]));
}

const STYLE = `
main.text a { display: block; margin-top: 16px; padding: 12px; border-radius: 24px; text-align: center; text-decoration: none; font-weight: 700; color: #fff }
main.text a.agree { margin-top: 40px; background: #1db954; color: #000 }
`;

/** Stands in for Spotify's consent page. */
export const spotifyRoutes: Route[] = [
  get('/stand-ins/spotify/authorize', ({ site, url }) => {
    const asked = Object.fromEntries(url.searchParams);
    const { redirect_uri: redirectUri = '', code_challenge: challenge, state = '' } = asked;
    if (!leadsToApp(site, redirectUri) || !challenge || asked.code_challenge_method !== 'S256') {
      const body = html`<main class="text"><h1>This request isn't from Vexo</h1></main>`;
      return page(site, { title: 'Connect Spotify', body, status: 400 });
    }
    const answer = (params: Record<string, string>) => `${redirectUri}?${new URLSearchParams({ ...params, state })}`;
    const code = issueSpotifyCode(site.world, { challenge, redirectUri });
    const body = html`<main class="text">
<h1>Connect Spotify</h1>
<p>Vexo would like to see your top artists and the artists that you follow.</p>
<p>This page stands in for Spotify. No real account is connected.</p>
<a class="agree" href="${answer({ code })}">Agree</a>
<a href="${answer({ error: 'access_denied' })}">Cancel</a>
</main>`;
    return page(site, { title: 'Connect Spotify', body, style: STYLE });
  }),
];
