import { LinearGradient } from 'expo-linear-gradient';
import { type PropsWithChildren, useState } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { useEventVisualsContext } from '@/features/event-visuals/EventVisualsContext';
import { useCachedVideo } from '@/ui/foundation/media/useCachedVideo';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { VexoVideo } from '@/ui/foundation/media/VexoVideo';
import { LegacyButton } from '@/ui/foundation/press/LegacyButton';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { usePressableScaled } from '@/ui/foundation/press/usePressScale';
import { Header } from '@/ui/foundation/text/Header';
import { setOpacity } from '@/ui/foundation/tokens/colorMath';
import { Colors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';
import { UploadingState } from './UploadingState';

const placeholderVideo = require('../../../../assets/create-event/flyer-placeholder.mp4');

interface Props extends PropsWithChildren {
  image?: string;
  isUploadingImage?: boolean;
  openImagePickerModal: () => void;
}

/** The flyer in its own proportions, with `children` over its lower end. Without one, the invitation to choose one. */
export function EventVisualsFlyer({ image, isUploadingImage = false, openImagePickerModal, children }: Props) {
  const [aspectRatio, setAspectRatio] = useState(2 / 3);

  if (isUploadingImage) return <UploadingState aspectRatio={aspectRatio} />;
  return (
    <View style={{ aspectRatio }}>
      {image ? (
        <>
          <VexoImage
            alt="The event's flyer"
            source={{ uri: image }}
            transformOptions={{ width: 1080 }}
            contentFit="cover"
            onLoad={({ source: { width, height } }) => width && height && setAspectRatio(width / height)}
            style={styles.picture}
          />
          <FadeIntoPage>
            <View style={styles.lowerEnd}>{children}</View>
          </FadeIntoPage>
        </>
      ) : (
        <NoImagePlaceholder onPressChoosePhoto={openImagePickerModal} />
      )}
    </View>
  );
}

function FadeIntoPage({ style, children }: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) {
  const { backgroundPrimary } = useEventVisualsContext().palette;
  // A fade to plain "transparent" would turn grey on a light page.
  const clear = setOpacity(backgroundPrimary, 0);
  return (
    <LinearGradient colors={[clear, clear, backgroundPrimary]} locations={[0, 0.6, 1]} style={[styles.fade, style]}>
      {children}
    </LinearGradient>
  );
}

function NoImagePlaceholder({ onPressChoosePhoto }: { onPressChoosePhoto: () => void }) {
  const { cachedUri, isLoading } = useCachedVideo(placeholderVideo);
  const { onPressIn, onPressOut, scaleAnimatedStyle } = usePressableScaled({});
  return (
    // Screen readers get the button inside instead.
    <Pressable
      accessible={false}
      tabIndex={-1}
      {...{ onPressIn, onPressOut }}
      onPress={onPressChoosePhoto}
      style={styles.fill}
    >
      <Animated.View style={[styles.fill, scaleAnimatedStyle]}>
        <VexoVideo
          source={cachedUri ?? placeholderVideo}
          shouldPlay
          isLooping
          isMuted
          contentFit="cover"
          style={styles.video}
        />
        {isLoading && <ActivityIndicator size="small" style={StyleSheet.absoluteFill} />}
        <FadeIntoPage style={styles.invitation}>
          <Animated.View entering={FadeIn.delay(700)}>
            <Header variants={['h3', 'center']} allowFontScaling={false} style={styles.faint}>
              Design your event page
            </Header>
          </Animated.View>
          <Animated.View entering={FadeIn.delay(900)}>
            <LegacyButton variant="dark" style={styles.button} onPress={onPressChoosePhoto}>
              Upload Flyer
            </LegacyButton>
          </Animated.View>
        </FadeIntoPage>
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  picture: { ...StyleSheet.absoluteFill, borderRadius: BorderRadius.M },
  video: {
    ...StyleSheet.absoluteFill,
    borderRadius: BorderRadius.M,
    overflow: 'hidden',
    backgroundColor: Colors.backgroundBlack,
  },
  // The fade is a point longer than the picture, whose last row would show as a line.
  fade: { ...StyleSheet.absoluteFill, bottom: -1, padding: Spacing.L },
  // What is higher than a wide flyer reaches below it: above is the end of the page.
  lowerEnd: { marginTop: 'auto' },
  invitation: { alignItems: 'center', justifyContent: 'center', gap: Spacing.L },
  faint: { opacity: 0.7 },
  button: { backgroundColor: setOpacity(Colors.white, 0.25) },
});
