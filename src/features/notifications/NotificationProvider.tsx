import { createContext, type PropsWithChildren, useContext, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeOutUp } from 'react-native-reanimated';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';
import type { Push } from '@/platform/push/pushes';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { toRGBA } from '@/ui/foundation/tokens/colorMath';
import { Colors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';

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

const SHOWN_MS = 5000;
export const NOTIFICATION_IMAGE_AND_ICON_SIZE = 35;

type BannerNotification = Push['content'] & { uid: string };
type Pictures = { primaryImageUrl?: unknown; secondaryImageUrl?: unknown };

interface Props {
  notification: BannerNotification;
  /** How many newer banners lie on this one. */
  depth: number;
  hideNotification: (uid: string) => void;
}

/** A push as a card near the top of the screen, until it is pressed or its time is up. */
function Banner({ notification: { uid, title, body, data }, depth, hideNotification }: Props) {
  const onePercent = useSafeAreaFrame().height / 100;
  const top = Math.max(6 * onePercent, useSafeAreaInsets().top) + depth * onePercent;
  const { primaryImageUrl, secondaryImageUrl }: Pictures = data?.inAppNotificationContent ?? {};

  useEffect(() => {
    const timer = setTimeout(() => hideNotification(uid), SHOWN_MS);
    return () => clearTimeout(timer);
  }, [hideNotification, uid]);

  return (
    <Animated.View exiting={FadeOutUp} role="alert" aria-live="polite" style={[styles.place, { top }]}>
      <Pressable
        role="button"
        accessibilityHint="Hides the notification"
        onPress={() => hideNotification(uid)}
        style={styles.card}
      >
        <Picture uri={primaryImageUrl} borderRadius={BorderRadius.MAX} />
        <View collapsable={false} style={[styles.texts, depth > 0 && styles.covered]}>
          {title ? <Paragraph variants={['small', 'bold']}>{title}</Paragraph> : null}
          {body ? (
            <Paragraph variants="xs" numberOfLines={2}>
              {body}
            </Paragraph>
          ) : null}
        </View>
        <Picture uri={secondaryImageUrl} borderRadius={BorderRadius.S} />
      </Pressable>
    </Animated.View>
  );
}

const Picture = ({ uri, borderRadius }: { uri: unknown; borderRadius: number }) =>
  typeof uri === 'string' && uri ? <VexoImage source={{ uri }} style={[styles.picture, { borderRadius }]} /> : null;

const styles = StyleSheet.create({
  place: { position: 'absolute', left: '5%', right: '5%' },
  card: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.M,
    paddingHorizontal: Spacing.M,
    paddingVertical: Spacing.S,
    borderRadius: BorderRadius.M,
    backgroundColor: Colors.systemGray5,
    boxShadow: `0 0 6px ${toRGBA(Colors.black, 0.2)}`,
  },
  texts: { flex: 1, gap: Spacing.XXS },
  // A covered banner's text is hidden, or the tails of its last line would show below the banner on top.
  covered: { opacity: 0 },
  picture: { width: NOTIFICATION_IMAGE_AND_ICON_SIZE, height: NOTIFICATION_IMAGE_AND_ICON_SIZE },
});
