// A sign-in link's token is the session, an order's id is its ticket, the id of a visitor's pending event is its key,
// and answers given at checkout are the buyer's own.
const SECRETS = ['token', 'orderId', 'accountOrderId', 'pendingEventId', 'checkoutFieldsAndResponses'];

/** What analytics may know of these properties. */
export const withoutSecrets = (properties: object): Record<string, unknown> =>
  Object.fromEntries(Object.entries(properties).filter(([name]) => !SECRETS.includes(name)));

/** Spotify's answer is a link into the app, so its code and state become parameters of a screen. */
export const withoutConsent = ({ code, state, ...params }: { code?: unknown; state?: unknown }) => params;

const secretPath =
  /(\/magic\/|[?&](?:code|state|phoneNumber|recipient|name)=)[^\s"'?#&]+|(\/orders\/(?:[a-z-]+\/)?|\/tickets\/|\b(?:accountOrder|pendingEvent)Id=)[\da-f]{24}/g;

/** A copy without the secret parts of any address in its texts. Looks `depth` levels deep. */
export function withoutSecretPaths<T>(value: T, depth: number): T {
  if (typeof value === 'string') return value.replace(secretPath, '$1$2…') as T;
  if (depth === 0 || typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) return value.map((item) => withoutSecretPaths(item, depth - 1)) as T;
  if (Object.getPrototypeOf(value) !== Object.prototype) return value;
  return Object.fromEntries(
    Object.entries(value).map(([key, item]) => [key, withoutSecretPaths(item, depth - 1)]),
  ) as T;
}
