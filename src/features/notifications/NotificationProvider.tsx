import { createContext, type PropsWithChildren, useContext, useState } from 'react';
import type { Push } from '@/platform/push/pushes';
import { Banner, type BannerNotification } from './banners/Banner';

const MAX_BANNERS = 5;

const NotificationContext = createContext<{ showNotification: (push: Push) => void } | null>(null);

/** The system shows no push while the app is open: these banners do, above every screen. */
export function NotificationProvider({ children }: PropsWithChildren) {
  const [banners, setBanners] = useState<BannerNotification[]>([]);
  const [{ context, hideNotification }] = useState(() => {
    let lastUid = 0;
    function showNotification({ content }: Push) {
      lastUid += 1;
      const banner = { ...content, uid: String(lastUid) };
      setBanners((shown) => [...shown, banner].slice(-MAX_BANNERS));
    }
    return {
      context: { showNotification },
      hideNotification: (uid: string) => setBanners((shown) => shown.filter((banner) => banner.uid !== uid)),
    };
  });

  return (
    <NotificationContext value={context}>
      {children}
      {banners.map((banner, index) => (
        <Banner
          key={banner.uid}
          notification={banner}
          depth={banners.length - 1 - index}
          hideNotification={hideNotification}
        />
      ))}
    </NotificationContext>
  );
}

export function useNotification() {
  const context = useContext(NotificationContext);
  if (!context) throw new Error('NotificationContext must be provided');
  return context;
}
