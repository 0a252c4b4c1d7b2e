import { useEffect, useState } from 'react';
import { hasApp } from '@/platform/other-apps/directShare';

/** The social apps on this phone; none until the system has answered. */
export function useHasAppInstalled() {
  const [hasFb, setHasFb] = useState(false);
  const [hasSnapchatStories, setHasSnapchatStories] = useState(false);

  useEffect(() => {
    hasApp('fb').then(setHasFb, () => {});
    hasApp('snapchat').then(setHasSnapchatStories, () => {});
  }, []);

  return { hasFb, hasSnapchatStories };
}
