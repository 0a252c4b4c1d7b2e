import type { Push } from '@/platform/push/pushes';
import type { IterableSession } from '@/services/session/session';
import type { MixpanelEvent } from '@/services/telemetry/useMixpanel';

export type VexoNotificationData = { deepLinking?: { url?: unknown }; tracking?: { mixpanel?: MixpanelEvent } };
export type IterablePushData = IterableSession & { messageId?: string };

/** Reads a payload, which some senders can only send as text. */
function parseJsonOrReturn<Data>(value: unknown): Data | null {
  if (typeof value !== 'string') return (value || null) as Data | null;
  try {
    return JSON.parse(value) || null;
  } catch {
    return null;
  }
}

/** Reads an opened push. When the tap starts an Android app, there is no raw payload and all is in the data. */
export class NotificationHandler {
  constructor(
    private readonly push: Push,
    private readonly setIterableSession: (session: IterableSession) => void,
  ) {}

  parseIterableData() {
    return parseJsonOrReturn<IterablePushData>(this.push.payload?.itbl || this.push.content.data?.itbl);
  }

  parseNotificationPayload() {
    return this.parseIterableNotificationPayload() ?? this.parseContentNotificationPayload();
  }

  private parseIterableNotificationPayload() {
    const ours = this.push.payload?.vexoNotificationData;
    if (!ours) return null;
    this.saveIterableTemplateAndCampaignId();
    return parseJsonOrReturn<VexoNotificationData>(ours);
  }

  private parseContentNotificationPayload() {
    const { data } = this.push.content;
    return parseJsonOrReturn<VexoNotificationData>(data?.vexoNotificationData || data);
  }

  private saveIterableTemplateAndCampaignId() {
    const iterable = this.parseIterableData();
    if (iterable) this.setIterableSession({ campaignId: iterable.campaignId, templateId: iterable.templateId });
  }
}
