import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { PictureBlur, underPictureBlur } from '@/platform/views/PictureBlur';
import { useTabBarSettings } from '@/ui/foundation/layout/TabBarSettings';
import { usePlatform } from '@/ui/foundation/layout/usePlatform';
import { getImageDimensionsFromURI } from '@/ui/foundation/media/getImageDimensionsFromURI';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { DEFAULT_TAB_BAR_HEIGHT, Spacing } from '@/ui/foundation/tokens/measures';
import { useExplorePageContext } from '../filters/ExplorePageContext';
import { ExploreEventCardBody } from './body/ExploreEventCardBody';
import { ExploreEventCardGradient } from './ExploreEventCardGradient';
import { ExploreEventCardFlyer } from './flyer/ExploreEventCardFlyer';
import { type ExploreCardProps, useExploreCard } from './useExploreCard';

// A narrow picture is enough for the backdrop, which is blurred.
const BACKDROP = { width: 24 };

/** The flyer and the body, over a dark blur of the flyer. */
export function ExploreEventCardComponent({ card }: { card: ExploreCardProps }) {
  const { event } = card;
  const { isAndroid } = usePlatform();
  const { searchAndTabSectionHeight } = useExplorePageContext();
  const tabBar = useTabBarSettings({ throwIfNotInTabBarRoute: false });
  const [flyerAspectRatio, setFlyerAspectRatio] = useState(
    () => getImageDimensionsFromURI(event.flyer)?.aspectRatio || 1,
  );
  const actions = useExploreCard({ ...card, flyerAspectRatio, isExploreVideoCard: false });

  const insets = { paddingTop: searchAndTabSectionHeight, paddingBottom: tabBar.height || DEFAULT_TAB_BAR_HEIGHT };
  return (
    <VexoImage.Background
      source={{ uri: event.flyer }}
      transformOptions={BACKDROP}
      placeholder={event.flyerBlurHash}
      recyclingKey={event.flyer}
      useBlurHashOnly={isAndroid}
      accessibilityLabel=""
      imageStyle={underPictureBlur}
      style={styles.fill}
    >
      <PictureBlur intensity={40} style={[styles.fill, styles.content, insets]}>
        <ExploreEventCardGradient />
        <ExploreEventCardFlyer
          event={event}
          inViewport={card.inViewport}
          aspectRatio={flyerAspectRatio}
          setFlyerAspectRatio={setFlyerAspectRatio}
          onPressExploreCardFlyer={actions.onPressExploreCardFlyer}
          onPressExploreCardFollowing={actions.onPressExploreCardFollowing}
          onLongPress={actions.showReportEventModal}
        />
        <ExploreEventCardBody
          card={card}
          song={event.song}
          onPressEventName={actions.onPressEventName}
          onPressEventCTA={actions.onPressEventCTA}
        />
      </PictureBlur>
    </VexoImage.Background>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { paddingHorizontal: Spacing.M },
});
