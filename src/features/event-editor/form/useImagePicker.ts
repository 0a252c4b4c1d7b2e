/*
 * Holds the state of the picture sheet and writes the chosen flyer into the form, after an upload
 * where one is needed.
 */
import { useRef, useState } from 'react';
import { useController } from 'react-hook-form';
import type { EventVisualsControl } from '@/features/event-visuals/EventVisualsFormValues';
import type { PickedPicture } from '@/features/event-visuals/ThirdPartyImagePickerModal';
import { useUploadImage } from '@/features/event-visuals/useUploadImage';

/** Chooses an event's flyer. An upload goes on after the sheet has closed. */
export function useImagePicker({ control }: { control: EventVisualsControl }) {
  const { field } = useController({ control, name: 'flyer' });
  const { uploadImage } = useUploadImage({ imageType: 'event-flyer', onSuccess: (url) => url });
  const [isImagePickerOpen, setOpen] = useState(false);
  const [isUploading, setUploading] = useState(false);
  // Numbers the choices. It is a ref, so a choice that is still waiting reads the newest number
  // and not the one from its own render.
  const lastChoice = useRef(0);

  const choose = async (picture: PickedPicture) => {
    const choice = ++lastChoice.current;
    setOpen(false);
    setUploading(!('image' in picture));
    const url = 'image' in picture ? picture.image : await uploadImage(picture.uri);
    // If choice 1 is still uploading when choice 2 is made, the counter stands at 2 and the first
    // result is dropped here, leaving the flag and the field to the second.
    if (choice !== lastChoice.current) return;
    setUploading(false);
    // An upload that yields no address leaves the former flyer in place.
    if (url) field.onChange(url);
  };

  return {
    isImagePickerOpen,
    openImagePickerModal: () => setOpen(true),
    closeImagePickerModal: () => setOpen(false),
    onImageSelected: choose,
    isUploading,
  };
}
