import type { PickedPicture } from '@/features/event-visuals/ThirdPartyImagePickerModal';
import { useUploadImage } from '@/features/event-visuals/useUploadImage';

/** Turns a chosen picture into an address. One of this device is uploaded first. */
export function useFlyerChoice(onChosen: (flyer: string) => void) {
  const { uploadImage, isUploading } = useUploadImage({ imageType: 'event-flyer', onSuccess: onChosen });
  const choose = (picture: PickedPicture) => ('image' in picture ? onChosen(picture.image) : uploadImage(picture.uri));
  return { choose, isUploading };
}
