import { useEffect, useState } from 'react';
import { takesPictures } from '@/platform/other-apps/directShare';

/** The social apps that can be handed a picture; none until the system has answered. */
export function useHasAppInstalled() {
  const [hasInstagram, setHasInstagram] = useState(false);
  const [hasFb, setHasFb] = useState(false);
  const [hasSnapchatStories, setHasSnapchatStories] = useState(false);

  useEffect(() => {
    takesPictures('instagram').then(setHasInstagram, () => {});
    takesPictures('facebook').then(setHasFb, () => {});
    takesPictures('snapchat').then(setHasSnapchatStories, () => {});
  }, []);

  return { hasInstagram, hasFb, hasSnapchatStories };
}
