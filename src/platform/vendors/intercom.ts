import type Intercom from '@intercom/intercom-react-native';
import { buildInfo } from '../device/buildInfo';
import { settings } from '../device/settings';

export type ChatClient = Pick<
  typeof Intercom,
  'loginUserWithUserAttributes' | 'logout' | 'present' | 'setUserHash' | 'updateUser'
>;

const isConfigured = !!(settings.intercomAppId && settings.intercomAndroidApiKey && settings.intercomIosApiKey);

/** The native project starts Intercom with its keys. The library throws at import where that half is missing. */
export const loadChatClient = (): ChatClient | undefined =>
  isConfigured && !buildInfo.isSandboxClient ? require('@intercom/intercom-react-native').default : undefined;
