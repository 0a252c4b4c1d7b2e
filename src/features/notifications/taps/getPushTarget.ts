import type { Push } from '@/platform/push/pushes';

type VexoNotificationData = { deepLinking?: { url?: unknown } };

/** The path in the app that a push leads to, if it names one. */
export function getPushTarget({ payload, content: { data } }: Push) {
  const ours =
    parseJsonOrReturn(payload?.vexoNotificationData) || parseJsonOrReturn(data?.vexoNotificationData || data);
  const url = (ours as VexoNotificationData | null | undefined)?.deepLinking?.url;
  return typeof url === 'string' && url ? url : undefined;
}

/** Some senders can only send texts. */
function parseJsonOrReturn(value: unknown): unknown {
  if (typeof value !== 'string') return value;
  try {
    return JSON.parse(value);
  } catch {
    return null;
  }
}
