import { isRunningInExpoGo } from 'expo';
import { nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import Constants from 'expo-constants';

export const buildInfo = {
  /** In the development sandbox client the app's own native libraries are missing. */
  isSandboxClient: isRunningInExpoGo(),
  // A browser has no installed package to ask.
  appVersion: nativeApplicationVersion ?? Constants.expoConfig?.version,
  buildNumber: nativeBuildVersion ?? 'web',
};
