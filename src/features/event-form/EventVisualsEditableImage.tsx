import type { ImagePickerAsset } from 'expo-image-picker';
import { Image } from 'lucide-react-native';
import { ActivityIndicator, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useEventVisualsContext } from '@/features/event-visuals/EventVisualsContext';
import { EventVisualsInputBorder } from '@/features/event-visuals/EventVisualsInputBorder';
import { OpenImagePickerModal } from '@/ui/controls/image-picker/OpenImagePickerModal';
import { VexoImage } from '@/ui/foundation/media/VexoImage';

interface Props {
  image?: string | null;
  onChangeImage: (asset: ImagePickerAsset) => void;
  /** The picture is a circle without it. */
  borderRadius?: number;
  /** Gives the frame its size. */
  borderStyle?: StyleProp<ViewStyle>;
  isLoading?: boolean;
  'aria-label'?: string;
}

/** A small picture that a press replaces by one of this device. The caller uploads it. */
export function EventVisualsEditableImage({
  image,
  onChangeImage,
  borderRadius = 999,
  borderStyle,
  isLoading = false,
  'aria-label': label,
}: Props) {
  const { palette } = useEventVisualsContext();
  return (
    <OpenImagePickerModal aria-label={label} scaleTo={0.98} disabled={isLoading} onImageSelected={onChangeImage}>
      <EventVisualsInputBorder
        state={image ? 'active' : 'inactive'}
        style={[styles.frame, { borderRadius }, borderStyle]}
      >
        {isLoading ? (
          <ActivityIndicator size="small" color={palette.invertedTextColor} />
        ) : image ? (
          <VexoImage source={{ uri: image }} contentFit="cover" style={StyleSheet.absoluteFill} />
        ) : (
          <Image size={24} color={palette.accentColor} />
        )}
      </EventVisualsInputBorder>
    </OpenImagePickerModal>
  );
}

const styles = StyleSheet.create({ frame: { padding: 0, justifyContent: 'center', overflow: 'hidden' } });
