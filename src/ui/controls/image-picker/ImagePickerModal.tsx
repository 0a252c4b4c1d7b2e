import type { ImagePickerOptions } from 'expo-image-picker';
import { Camera, File, Image, Video } from 'lucide-react-native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Modal, type ModalOptions } from '@/ui/foundation/overlays/Modal';
import { LegacyButton } from '@/ui/foundation/press/LegacyButton';
import { Colors } from '@/ui/foundation/tokens/colors';
import { normalize, Spacing } from '@/ui/foundation/tokens/measures';
import { type PickedFile, usePickers } from './usePickers';

export interface ImagePickerModalProps
  extends ModalOptions,
    Pick<ImagePickerOptions, 'mediaTypes' | 'allowsEditing' | 'aspect' | 'quality' | 'videoMaxDuration'> {
  allowGallery?: boolean;
  allowCamera?: boolean;
  /** Offers files as well, and hands everything over through `onFileSelected`. */
  allowFileUpload?: boolean;
  onImageSelected?: Parameters<typeof usePickers>[0]['onImageSelected'];
  onFileSelected?: (file: PickedFile) => void;
}

/** Gets a picture, a video or a document from the phone. */
export function ImagePickerModal({
  mediaTypes = 'images',
  allowsEditing = true,
  aspect = [4, 4],
  quality = 0.7,
  videoMaxDuration,
  allowGallery = true,
  allowCamera = true,
  allowFileUpload = false,
  onImageSelected,
  onFileSelected,
  children,
  ...modal
}: ImagePickerModalProps) {
  const { openLibrary, openCamera, openFiles } = usePickers({
    options: { mediaTypes, allowsEditing, aspect, quality, videoMaxDuration },
    allowFileUpload,
    onImageSelected,
    onFileSelected,
    onDone: modal.onClose,
  });
  const { bottom } = useSafeAreaInsets();
  const takesVideo = mediaTypes.includes('videos');

  return (
    <Modal enablePanDownToClose dismissOnTapOutside onDoneText="" {...modal}>
      {children}
      <View style={[styles.buttons, { paddingBottom: Math.max(bottom, Spacing.XXL) }]}>
        {allowGallery && (
          <LegacyButton icon={<Image {...icon} />} onPress={openLibrary}>
            Choose from library
          </LegacyButton>
        )}
        {allowCamera && (
          <LegacyButton icon={takesVideo ? <Video {...icon} /> : <Camera {...icon} />} onPress={openCamera}>
            {takesVideo ? 'Take a video' : 'Take a photo'}
          </LegacyButton>
        )}
        {allowFileUpload && (
          <LegacyButton icon={<File {...icon} />} onPress={openFiles}>
            Choose a file
          </LegacyButton>
        )}
      </View>
    </Modal>
  );
}

const icon = { size: normalize(18), color: Colors.black };

const styles = StyleSheet.create({ buttons: { gap: Spacing.M } });
