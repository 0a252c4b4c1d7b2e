import { useEffect, useState } from 'react';
import { storedPicture } from '@/platform/storage/storedPicture';
import { useSession } from '@/services/session/SessionContext';
import { useGetAccount } from './useGetAccount';

/** The address of the signed-in account's picture, or null when there is none. */
export function useFetchAndSetTabBarProfilePictureUrl() {
  const { auth, isAccountSession, isLoading } = useSession();
  const [uri, setUri] = useState(storedPicture.uri);
  const { data, isError } = useGetAccount({ enabled: isAccountSession });
  const avi = isAccountSession ? data?.account.avi : undefined;
  const isGone = !isLoading && (!auth || isError);

  useEffect(() => {
    if (isGone) {
      storedPicture.forget();
      setUri(null);
      return;
    }
    if (!avi) return;
    // A download that ends after sign-out or after a newer one must not bring the old picture back.
    let isCurrent = true;
    storedPicture
      .store(avi)
      .then((picture) => {
        if (!isCurrent) return picture.drop();
        picture.keep();
        setUri(avi);
      })
      .catch(() => isCurrent && setUri(null));
    return () => {
      isCurrent = false;
    };
  }, [avi, isGone]);

  return uri;
}
