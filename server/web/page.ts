import { randomBytes } from 'node:crypto';
import { readFile } from 'node:fs/promises';
import path from 'node:path';
import { html, Markup } from './html';
import { get, type Route, type Site } from './site';

const STYLE = `
@font-face { font-family: Display; src: url(/fonts/Display-Medium.ttf); font-weight: 500 }
@font-face { font-family: Display; src: url(/fonts/Display-Bold.ttf); font-weight: 700 }
@font-face { font-family: Text; src: url(/fonts/Text-Roman.ttf); font-weight: 400 }
@font-face { font-family: Text; src: url(/fonts/Text-Medium.ttf); font-weight: 500 }
@font-face { font-family: Text; src: url(/fonts/Text-Bold.ttf); font-weight: 700 }
* { box-sizing: border-box; margin: 0 }
:root { color-scheme: dark }
body { background: #000; color: #fff; font: 400 16px/1.5 Text, system-ui, sans-serif; min-height: 100dvh; -webkit-font-smoothing: antialiased }
h1, h2 { font-family: Display, system-ui, sans-serif; font-weight: 700; letter-spacing: -0.03em; line-height: 1.08 }
h1 { font-size: 40px }
h2 { font-size: 22px; margin: 36px 0 8px }
a { color: inherit }
main.text { max-width: 680px; margin: 0 auto; padding: 72px 24px 96px; color: #c9c9cf }
main.text h1, main.text h2 { color: #fff }
main.text p { margin-top: 12px; white-space: pre-line }
`;

type Page = {
  title: string;
  body: unknown;
  style?: string;
  /** Runs on the page; nothing else does. */
  script?: string;
  status?: number;
  /** Whether the app may show the page in a frame. */
  isFramed?: boolean;
};

/** A web page that loads from this site alone. */
export function page(site: Site, { title, body, style = '', script, status = 200, isFramed = false }: Page) {
  const nonce = randomBytes(16).toString('base64');
  const frames = [...site.appOrigins, ...(site.isDevelopment ? ['http://localhost:*', 'http://127.0.0.1:*'] : [])];
  const policy = [
    "default-src 'self'",
    "img-src 'self' data:",
    "style-src 'unsafe-inline'",
    `script-src 'nonce-${nonce}'`,
    "base-uri 'none'",
    `frame-ancestors ${isFramed ? frames.join(' ') : "'none'"}`,
  ];
  const text = html`<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, viewport-fit=cover">
<title>${title}</title>
<link rel="icon" href="data:,">
<style>${new Markup(STYLE + style)}</style>
</head>
<body>
${body}
${script && html`<script nonce="${nonce}">${new Markup(script)}</script>`}
</body>
</html>`;
  return new Response(String(text), {
    status,
    headers: {
      'content-type': 'text/html; charset=utf-8',
      'content-security-policy': policy.join('; '),
      'cache-control': 'no-store',
      'referrer-policy': 'same-origin',
    },
  });
}

const FONTS = path.join(__dirname, '../../assets/fonts');

/** The pages are set in the app's own faces. */
export const fontRoutes: Route[] = [
  get('/fonts/:name.ttf', async ({ params: [name] }) => {
    if (!/^[\w-]+$/.test(name)) return new Response(null, { status: 404 });
    const font = await readFile(path.join(FONTS, `${name}.ttf`)).catch(() => undefined);
    if (!font) return new Response(null, { status: 404 });
    return new Response(new Uint8Array(font), {
      headers: { 'content-type': 'font/ttf', 'cache-control': 'max-age=86400' },
    });
  }),
];
