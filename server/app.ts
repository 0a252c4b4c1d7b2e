import { randomUUID } from 'node:crypto';
import { fetchRequestHandler } from '@trpc/server/adapters/fetch';
import { ZodError } from 'zod';
import { CALL_ID_HEADER_KEY, getWebOrigins, STATSIG_STABLE_ID_HEADER_KEY } from '@/domain';
import { appRouter } from './router';
import type { Context, Viewer } from './trpc';
import { crossOriginHeaders, isAppOrigin, mayUseControls } from './web/allowedOrigins';
import { developmentRoutes } from './web/dev/development';
import { webRoutes } from './web/routes';
import type { Site } from './web/site';
import { paymentSheetRoutes } from './web/stand-ins/payments';
import { payoutOnboardingRoutes } from './web/stand-ins/payoutOnboarding';
import { createSessions, type SessionClaims } from './world/accounts/sessions';
import { createSampleWorld } from './world/sample/createSampleWorld';
import type { World } from './world/world';

const PROCEDURES = '/api/web/v2/trpc';
/** The app answers each new session token with this call. If it brought another token, that would go on for ever. */
const NEVER_RENEWING = '/notifications.updatePushNotificationToken';

type AppSettings = {
  world?: World;
  /** Signs the session tokens. */
  secret: string;
  /** Where the browser app runs. A development server also accepts any port of this machine. */
  appOrigins?: string[];
  isDevelopment?: boolean;
  /** A real provider takes the payments: the sheet that anybody can pay in is gone. */
  hasPaymentProvider?: boolean;
  /** Vouches for people in the support chat. A development server makes one up, for the chat's stand-in. */
  intercomSecret?: string;
  /** In seconds: how long a session token is good. */
  sessionLifetime?: number;
};

function refuseBadInput(error: unknown) {
  const isUnreadable =
    error instanceof ZodError || (error as Error).name === 'SyntaxError' || error instanceof URIError;
  if (isUnreadable) return new Response('Bad request', { status: 400 });
  throw error;
}

export type App = ReturnType<typeof createApp>;

/** The whole server as a function from request to response. */
export function createApp({
  world = createSampleWorld(),
  secret,
  appOrigins = ['http://localhost:8081'],
  isDevelopment = false,
  hasPaymentProvider = false,
  intercomSecret = isDevelopment ? randomUUID() : undefined,
  sessionLifetime,
}: AppSettings) {
  const sessions = createSessions({ secret, lifetime: sessionLifetime });
  const { production, staging, development } = getWebOrigins();
  const site: Site = { world, sessions, appOrigins, ownOrigins: [production, staging, development], isDevelopment };
  const routes = [
    ...webRoutes,
    ...(isDevelopment ? developmentRoutes : []),
    ...(isDevelopment && !hasPaymentProvider ? [...paymentSheetRoutes, ...payoutOnboardingRoutes] : []),
  ];

  /** Whose session it is, as long as the account or scanner code exists. */
  function identify(claims: SessionClaims | null): Viewer | null {
    if (claims?.type === 'pin') {
      const pin = world.scannerPins.get(claims.id);
      return pin ? { type: 'pin', pin, claims } : null;
    }
    const account = claims && world.accounts.get(claims.id);
    return account ? { type: 'account', account, claims } : null;
  }

  async function callProcedure(request: Request) {
    const claims = sessions.read(request.headers.get('x-jwt-token') ?? '');
    const viewer = identify(claims);
    const deviceId = request.headers.get(STATSIG_STABLE_ID_HEADER_KEY) ?? undefined;
    const callId = request.headers.get(CALL_ID_HEADER_KEY);
    // By the token alone: whoever has deleted their account may still ask how that ended.
    const call = callId ? `${claims?.id} ${callId}` : undefined;
    const response = await fetchRequestHandler({
      endpoint: PROCEDURES,
      req: request,
      router: appRouter,
      createContext: (): Context => ({ world, sessions, viewer, deviceId, call, intercomSecret }),
      allowMethodOverride: true,
      allowBatching: false,
      // Inputs hold passwords and answers, so only the failure itself is logged.
      onError: ({ error, path }) => {
        if (error.code === 'INTERNAL_SERVER_ERROR') console.error(path, error.cause ?? error);
      },
    });
    response.headers.set(CALL_ID_HEADER_KEY, 'known');
    const renewed = viewer && !request.url.includes(NEVER_RENEWING) && sessions.renewal(viewer.claims);
    if (renewed) response.headers.set('X-Renewed-JWT-Token', renewed);
    return response;
  }

  async function answer(request: Request, isRemote: boolean): Promise<Response> {
    const url = new URL(request.url);
    if (url.pathname.startsWith(PROCEDURES)) return callProcedure(request);
    if (url.pathname.startsWith('/dev/') && !mayUseControls(site, request, isRemote))
      return new Response('The controls are for this machine only', { status: 403 });
    const method = request.method === 'HEAD' ? 'GET' : request.method;
    for (const route of routes) {
      const match = route.method === method && route.path.exec(url.pathname);
      if (match) return route.handle({ request, url, params: match.slice(1), site });
    }
    return new Response('Not found', { status: 404 });
  }

  async function handle(request: Request, { isRemote = false } = {}): Promise<Response> {
    const origin = request.headers.get('origin');
    const headers = origin && isAppOrigin(site, origin) ? crossOriginHeaders(request, origin) : {};
    const answered =
      request.method === 'OPTIONS'
        ? new Response(null, { status: 204 })
        : await answer(request, isRemote).catch(refuseBadInput);
    // A redirect's headers can't be changed, so this is a copy.
    const response = new Response(answered.body, answered);
    for (const [name, value] of Object.entries(headers)) response.headers.set(name, value);
    return response;
  }

  return { handle, world, sessions };
}
