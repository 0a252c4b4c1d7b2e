import { buildInfo } from '@/platform/device/buildInfo';
import { directShare } from '@/platform/other-apps/directShare';

/** The way straight into other apps, which the development sandbox client lacks. */
export const useInitiateDirectShare = () => (buildInfo.isSandboxClient ? undefined : directShare);
