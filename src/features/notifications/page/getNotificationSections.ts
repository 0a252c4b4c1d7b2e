import { getPastTimeAbbreviation } from '@/domain/dates/relativeDates';
import type { InAppNotification, Notifications } from '../useGetNotifications';

export type NotificationSection = { key: string; data: InAppNotification[] };

const AGES = ['Today', 'Yesterday', 'Last 7 Days', 'Last 30 Days', 'Older'] as const;

export function getNotificationSections(notifications: Notifications | undefined, now: Date): NotificationSection[] {
  if (!notifications) return [];
  const { seen, unseen } = notifications;
  const byAge = AGES.map((key) => ({
    key,
    data: seen.filter(({ createdAt }) => getPastTimeAbbreviation(new Date(createdAt), now) === key),
  }));
  return [{ key: 'New', data: unseen }, ...byAge].filter(({ data }) => data.length > 0);
}
