import { isRunningInExpoGo } from 'expo';

/** In the development sandbox client the app's own native libraries are missing. */
export const buildInfo = { isSandboxClient: isRunningInExpoGo() };
