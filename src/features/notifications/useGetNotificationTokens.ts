import { getPushTokens, readPushPermission, requestPushPermission } from '@/platform/push/pushTokens';

const operations = {
  getNotificationPermissions: readPushPermission,
  requestNotificationPermissions: requestPushPermission,
  getNotificationTokens: getPushTokens,
};

export const useGetNotificationTokens = () => operations;
