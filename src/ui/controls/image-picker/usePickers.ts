import { getDocumentAsync } from 'expo-document-picker';
import {
  type ImagePickerAsset,
  type ImagePickerOptions,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  requestMediaLibraryPermissionsAsync,
  VideoExportPreset,
} from 'expo-image-picker';
import { useRef } from 'react';
import { ALLOWED_IMAGE_FORMATS } from '@/domain/events/eventDefaults';
import { readFileAsBase64 } from '@/platform/media/readFileAsBase64';
import { captureException } from '@/services/telemetry/sentry';
import { useToast } from '@/ui/foundation/overlays/Toast';

export interface PickedFile {
  base64File: string;
  /** In a browser this tells neither the name nor the type. */
  fileUri: string;
  fileName: string;
  mimeType?: string;
  /** False for what came from the phone's files. */
  isImage: boolean;
}

interface Handlers {
  options: ImagePickerOptions;
  /** Pictures, too, are then handed over as files. */
  allowFileUpload: boolean;
  /** The system's own picker works without access to the whole library. */
  asksForLibrary?: boolean;
  onImageSelected?: (asset: ImagePickerAsset) => void;
  onFileSelected?: (file: PickedFile) => void;
  onDone: () => void;
}

const lastPart = (address: string) => address.slice(address.lastIndexOf('/') + 1);

/** The ways to get at a picture or a file. Each one calls `onDone` only after it has handed something over. */
export function usePickers({
  options,
  allowFileUpload,
  asksForLibrary = true,
  onImageSelected,
  onFileSelected,
  onDone,
}: Handlers) {
  const { showToast } = useToast();
  const isPicking = useRef(false);

  /** `pick` tells whether something was picked. */
  const run = async (pick: () => Promise<boolean>) => {
    if (isPicking.current) return;
    isPicking.current = true;
    try {
      if (await pick()) onDone();
    } catch (error) {
      captureException(error);
      showToast({ type: 'error', title: "This file can't be read.", subtitle: 'Please try another one.' });
    } finally {
      isPicking.current = false;
    }
  };

  const pickMedia =
    (ask: false | typeof requestCameraPermissionsAsync, launch: typeof launchCameraAsync) => async () => {
      if (ask && (await ask()).status !== 'granted') return false;
      // Of a film that was cut, iPhones hand over the whole original, unless it is written anew. A larger size would take
      // 15 seconds beyond what the server accepts.
      const videoExportPreset = VideoExportPreset.H264_960x540;
      const { assets } = await launch({ ...options, base64: true, videoExportPreset });
      if (!assets?.length) return false;
      handOver(assets[0]);
      return true;
    };

  const handOver = (asset: ImagePickerAsset) => {
    if (!allowFileUpload) return onImageSelected?.(asset);
    if (!asset.base64) throw new Error('Image must have base64');
    const { base64: base64File, uri: fileUri, fileName, mimeType } = asset;
    onFileSelected?.({ base64File, fileUri, fileName: fileName ?? lastPart(fileUri), mimeType, isImage: true });
  };

  const pickDocument = async () => {
    // By default the picker copies the file into the app's cache: where it lies, it can't always be read.
    const { assets } = await getDocumentAsync({ type: [...ALLOWED_IMAGE_FORMATS], base64: false });
    if (!assets?.length) return false;
    const { uri: fileUri, name: fileName, mimeType } = assets[0];
    onFileSelected?.({ base64File: await readFileAsBase64(assets[0]), fileUri, fileName, mimeType, isImage: false });
    return true;
  };

  return {
    openLibrary: () => run(pickMedia(asksForLibrary && requestMediaLibraryPermissionsAsync, launchImageLibraryAsync)),
    openCamera: () => run(pickMedia(requestCameraPermissionsAsync, launchCameraAsync)),
    openFiles: () => run(pickDocument),
  };
}
