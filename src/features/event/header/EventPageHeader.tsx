import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { ExploreEventCardFollowing } from '@/features/event-look/ExploreEventCardFollowing';
import { WaitlistCountdownChip } from '@/features/event-look/WaitlistCountdownChip';
import { getImageDimensionsFromURI } from '@/ui/foundation/media/getImageDimensionsFromURI';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { toRGBA } from '@/ui/foundation/tokens/colorMath';
import { BorderRadius, Sizing, Spacing } from '@/ui/foundation/tokens/measures';
import { ScopedTheme } from '@/ui/foundation/tokens/ThemeProvider';

interface Props {
  image: string;
  flyerBlurHash?: string;
  /** Width over height, as far as it is known before the picture is there. */
  flyerAspectRatio: number;
  followedAccountsAttending?: readonly { name: string; avi?: string | null }[];
  onPressFollowedAccountsAttending?: () => void;
  waitlistOfferCountdownDisplayString?: string;
}

/** The flyer, over a blurred copy of itself that fades into the page. */
export function EventPageHeader({
  image,
  flyerBlurHash,
  flyerAspectRatio,
  followedAccountsAttending,
  onPressFollowedAccountsAttending,
  waitlistOfferCountdownDisplayString,
}: Props) {
  const { palette } = useEventPageContext();
  const { top } = useSafeAreaInsets();
  const [aspectRatio, setAspectRatio] = useState(
    () => getImageDimensionsFromURI(image)?.aspectRatio ?? flyerAspectRatio,
  );
  const picture = { source: { uri: image }, placeholder: flyerBlurHash || undefined, recyclingKey: image };
  const background = palette.backgroundPrimary;

  return (
    <View style={{ paddingTop: top + Spacing['4XL'] }}>
      <VexoImage {...picture} style={StyleSheet.absoluteFill} contentFit="cover" blurRadius={40} />
      <LinearGradient
        colors={[toRGBA(background, 0), toRGBA(background, 1), background]}
        locations={[0, 0.6, 1]}
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.frame}>
        <VexoImage.Background
          {...picture}
          priority="high"
          loading="eager"
          contentFit="cover"
          transition={200}
          style={[styles.flyer, { aspectRatio }]}
          onLoad={({ source: { width, height } }) => {
            if (width && height) setAspectRatio(width / height);
          }}
        >
          {!!waitlistOfferCountdownDisplayString && (
            <View style={styles.countdown}>
              <ScopedTheme theme={palette.lightMode ? 'dark' : 'light'}>
                <WaitlistCountdownChip
                  countdownDisplayString={waitlistOfferCountdownDisplayString}
                  className="bg-accent"
                  textClassName="text-secondary-foreground"
                />
              </ScopedTheme>
            </View>
          )}
          <View style={styles.friends}>
            <ExploreEventCardFollowing {...{ followedAccountsAttending, onPressFollowedAccountsAttending }} />
          </View>
        </VexoImage.Background>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { paddingTop: Spacing.XL, paddingHorizontal: Spacing.XL },
  flyer: { width: '100%', borderRadius: BorderRadius.M, overflow: 'hidden' },
  countdown: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  friends: { position: 'absolute', left: Sizing.S, right: Sizing.S, bottom: Sizing.S, alignItems: 'flex-end' },
});
