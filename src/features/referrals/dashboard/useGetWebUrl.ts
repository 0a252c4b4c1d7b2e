import { getBaseUrl } from '@/domain/origins';
import { getFormattedEnvironment } from '@/services/environment';

/** A page of the web dashboard, behind the web site's own sign-in. The site reads the path as it stands behind "r". */
export const useGetWebUrl = (path: string) => `${getBaseUrl(3000, getFormattedEnvironment())}/login?r=${path}`;
