import type rudder from '@rudderstack/rudder-sdk-react-native';
import { buildInfo } from '../device/buildInfo';

export type RudderStackClient = typeof rudder;

/** RudderStack's library throws at import where its native half is missing. */
export const rudderStack: RudderStackClient | null = buildInfo.isSandboxClient
  ? null
  : require('@rudderstack/rudder-sdk-react-native').default;
