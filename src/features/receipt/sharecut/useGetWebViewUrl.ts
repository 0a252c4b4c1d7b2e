import { getBaseUrl } from '@/domain/origins';
import { getFormattedEnvironment } from '@/services/environment';
import { useSession } from '@/services/session/SessionContext';

/** The address that opens a page of the web site inside the app, signed in as the app is. */
export function useGetWebViewUrl(path: string) {
  const { auth } = useSession();
  const base = getBaseUrl(3000, getFormattedEnvironment());
  // The site reads the path as it stands behind "r".
  return auth ? `${base}/magic/${btoa(auth.token)}?r=${path}` : `${base}${path}`;
}
