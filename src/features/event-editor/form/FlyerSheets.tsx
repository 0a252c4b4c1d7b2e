import { EventVisualsVideoModal } from '@/features/event-visuals/EventVisualsVideoModal';
import { ThirdPartyImagePickerModal } from '@/features/event-visuals/ThirdPartyImagePickerModal';
import type { VideoFlyer } from '../video/useVideoPicker';
import type { useImagePicker } from './useImagePicker';

interface Props {
  header: string;
  image: ReturnType<typeof useImagePicker>;
  video: VideoFlyer;
}

/** The sheets in which an event gets its picture and its video. */
export const FlyerSheets = ({ header, image, video }: Props) => (
  <>
    {image.isImagePickerOpen && (
      <ThirdPartyImagePickerModal
        isOpen
        header={header}
        onClose={image.closeImagePickerModal}
        onImageSelected={image.onImageSelected}
        stackBehavior="push"
        enablePanDownToClose
      />
    )}
    <EventVisualsVideoModal
      isOpen={video.isVideoPickerOpen}
      onClose={video.closeVideoPickerModal}
      onVideoSelected={video.onVideoSelected}
      signedVideoUrl={video.signedVideoUrl}
      isVideoProcessing={video.isVideoProcessing}
      onRemoveVideo={video.removeVideo}
    />
  </>
);

/** What the details block needs to open these sheets. */
export const flyerToolbarProps = (image: Props['image'], video: VideoFlyer) => ({
  openImagePickerModal: image.openImagePickerModal,
  openVideoPickerModal: video.openVideoPickerModal,
  isVideoProcessing: video.isVideoProcessing,
  videoThumbnailUrl: video.signedThumbnailUrl,
});
