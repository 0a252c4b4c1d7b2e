import type { ImagePickerAsset } from 'expo-image-picker';
import { useIsFocused } from 'expo-router';
import { Video } from 'lucide-react-native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { alert } from '@/platform/dialogs/alert';
import { durationInMs } from '@/platform/media/videoDuration';
import { ImagePickerModal } from '@/ui/controls/image-picker/ImagePickerModal';
import { useDimensions } from '@/ui/foundation/layout/useDimensions';
import { VexoLoader } from '@/ui/foundation/loading/VexoLoader';
import { VexoVideo } from '@/ui/foundation/media/VexoVideo';
import { Modal } from '@/ui/foundation/overlays/Modal';
import { LegacyButton } from '@/ui/foundation/press/LegacyButton';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';

interface Props {
  isOpen: boolean;
  onClose: () => void;
  /** The asset's `duration` is in milliseconds everywhere. The caller checks it, and the size. */
  onVideoSelected: (video: ImagePickerAsset) => void;
  signedVideoUrl?: string | null;
  isVideoProcessing: boolean;
  onRemoveVideo: () => void;
}

const MAX_SECONDS = 15;

/** Adds, shows and removes the short video that can stand in for a flyer. */
export function EventVisualsVideoModal({ isOpen, ...props }: Props) {
  if (!isOpen) return null;
  return props.isVideoProcessing || props.signedVideoUrl ? <VideoSheet {...props} /> : <PickSheet {...props} />;
}

function PickSheet({ onClose, onVideoSelected }: Omit<Props, 'isOpen'>) {
  const { height } = useDimensions();
  return (
    <ImagePickerModal
      isOpen
      onClose={onClose}
      header="Upload a video"
      onDoneText="Done"
      // A small phone's 35 % would cut off the button.
      snapPoints={[Math.max(0.35 * height, 270)]}
      stackBehavior="push"
      mediaTypes="videos"
      videoMaxDuration={MAX_SECONDS}
      allowCamera={false}
      onImageSelected={(video) =>
        onVideoSelected({ ...video, duration: video.duration && durationInMs(video.duration) })
      }
    >
      <View style={styles.invitation}>
        <Video size={32} strokeWidth={1} color={Colors.white} />
        <Paragraph variants="center" allowFontScaling={false}>
          Swap your flyer for a video in the Explore feed to boost ticket sales
        </Paragraph>
      </View>
    </ImagePickerModal>
  );
}

function VideoSheet({ onClose, signedVideoUrl, onRemoveVideo }: Omit<Props, 'isOpen'>) {
  const shouldPlay = useIsFocused();
  const { height } = useDimensions();
  const { bottom } = useSafeAreaInsets();

  const remove = () => {
    onRemoveVideo();
    onClose();
  };
  const askToRemove = () =>
    alert('Remove Video', "Are you sure you want to remove this video? This can't be undone.", [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Remove', onPress: remove },
    ]);

  return (
    <Modal isOpen onClose={onClose} header="Event Video Flyer" snapPoints={['90%']} onCancelText="" onCancelDisabled>
      <View style={[styles.content, { height, paddingBottom: bottom + Spacing.XXL }]}>
        {signedVideoUrl ? (
          <>
            <VexoVideo
              source={signedVideoUrl}
              shouldPlay={shouldPlay}
              isLooping
              contentFit="cover"
              style={styles.video}
            />
            <LegacyButton variant="outline" onPress={askToRemove}>
              Remove Video
            </LegacyButton>
          </>
        ) : (
          <View style={styles.processing}>
            <Paragraph variants="medium">Processing video...</Paragraph>
            <VexoLoader />
          </View>
        )}
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  invitation: { alignItems: 'center', gap: Spacing.M, paddingBottom: Spacing.XL },
  // The content shrinks to the height that the sheet leaves.
  content: { flexShrink: 1, gap: Spacing.L },
  video: { flex: 1, borderRadius: BorderRadius.L, overflow: 'hidden' },
  processing: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: Spacing.L },
});
