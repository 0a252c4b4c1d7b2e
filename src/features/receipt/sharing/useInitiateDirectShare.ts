import { buildInfo } from '@/platform/buildInfo';
import { directShare } from '@/platform/directShare';

/** The way straight into other apps, which the development sandbox client lacks. */
export const useInitiateDirectShare = () => (buildInfo.isSandboxClient ? undefined : directShare);
