/*
 * Renders the sheets for an event's picture and video, and holds the state behind the picture
 * sheet. A caller runs useImagePicker with the form's control and passes its result both to
 * flyerToolbarProps, whose callbacks open the sheets, and to FlyerSheets, which shows them. A
 * chosen picture goes back through onImageSelected into the form's flyer field, directly or by way
 * of an upload. The image sheet is mounted only while it is open, whereas the video modal stays
 * mounted and is told through isOpen.
 */
import { useState } from 'react';
import { useController } from 'react-hook-form';
import { FLYER_FIELD } from '@/features/event-form/EventVisualsFlyerColorSong';
import type { EventVisualsControl } from '@/features/event-visuals/EventVisualsFormValues';
import { EventVisualsVideoModal } from '@/features/event-visuals/EventVisualsVideoModal';
import { type PickedPicture, ThirdPartyImagePickerModal } from '@/features/event-visuals/ThirdPartyImagePickerModal';
import { useUploadImage } from '@/ui/controls/image-picker/useUploadImage';
import type { VideoFlyer } from '../video/useVideoPicker';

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

/** Chooses an event's flyer. An upload goes on after the sheet has closed. */
export function useImagePicker({ control }: { control: EventVisualsControl }) {
  const { field } = useController({ control, ...FLYER_FIELD });
  // The upload writes its result into the form itself through onSuccess, so nothing here waits for
  // it.
  const { uploadImage, forgetUpload, isUploading } = useUploadImage({
    imageType: 'event-flyer',
    onSuccess: field.onChange,
  });
  const [isImagePickerOpen, setOpen] = useState(false);
  const [picked, setPicked] = useState<PickedPicture>();

  const choose = (picture: PickedPicture) => {
    setOpen(false);
    setPicked(picture);
    // A picture without an image key has only a local uri. The function ends here, and the field
    // keeps its former value until onSuccess runs.
    if (!('image' in picture)) return void uploadImage(picture.uri);
    forgetUpload();
    // This picture already has an address, so the form can take it at once.
    field.onChange(picture.image);
  };

  return {
    isImagePickerOpen,
    openImagePickerModal: () => setOpen(true),
    closeImagePickerModal: () => setOpen(false),
    onImageSelected: choose,
    /** The latest choice, which the form holds once it is uploaded. */
    picked,
    isUploading,
  };
}
