import type { ImagePickerAsset } from 'expo-image-picker';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { FeatureFlag } from '@/domain/featureFlags';
import { MAX_VIDEO_FLYER_BYTES, MAX_VIDEO_FLYER_MS } from '@/domain/media/video';
import { openFile } from '@/platform/other-apps/openFile';
import { explainFailure } from '@/services/api/errors';
import { useFeatureGate } from '@/services/flags/useFeatureGate';
import { useToast } from '@/ui/foundation/overlays/Toast';

interface Source {
  /** Whether a video is being processed. The caller holds it, whose queries ask for addresses until then. */
  processing: [isProcessing: boolean, setProcessing: (isProcessing: boolean) => void];
  requestUpload: () => Promise<{ uploadURL: string }>;
  removeVideo: () => void;
  signedVideoUrl?: string | null;
  signedThumbnailUrl?: string | null;
  isReady: boolean;
  onReady?: () => void;
}

/** What is the same for the video of a pending event and for that of an event. */
export function useVideoPicker({ processing, requestUpload, removeVideo, isReady, onReady, ...addresses }: Source) {
  const [isVideoProcessing, setProcessing] = processing;
  const { showToast } = useToast();
  const { value: isOffered } = useFeatureGate({ featureFlagKey: FeatureFlag.EVENT_VIDEO_FLYER });
  const [isOpen, setOpen] = useState(false);
  const upload = useRef<Promise<{ uploadURL: string } | undefined>>(undefined);

  const openVideoPickerModal = () => {
    upload.current = requestUpload().catch(() => undefined);
    setOpen(true);
  };
  // The opening of the sheet asks for the upload's address. If that failed, a pick asks once more.
  const getUploadUrl = async () => ((await upload.current) ?? (await requestUpload())).uploadURL;
  const tell = (subtitle: string) => showToast({ type: 'error', title: 'Error uploading video', subtitle });

  const tellReady = useEffectEvent(() => {
    setProcessing(false);
    showToast({ type: 'success', title: 'Your video is ready to use' });
    onReady?.();
  });
  // A signed address changes by itself, which is no news.
  const hasTurnedReady = isVideoProcessing && isReady;
  useEffect(() => {
    if (hasTurnedReady) tellReady();
  }, [hasTurnedReady]);

  return {
    isVideoPickerOpen: isOpen && isOffered,
    openVideoPickerModal,
    closeVideoPickerModal: () => setOpen(false),
    onVideoSelected: (video: PickedVideo) => handleVideoTusUpload(getUploadUrl, setProcessing, tell)(video),
    isVideoProcessing,
    signedVideoUrl: addresses.signedVideoUrl ?? undefined,
    signedThumbnailUrl: addresses.signedThumbnailUrl ?? undefined,
    removeVideo,
  };
}

export type VideoFlyer = ReturnType<typeof useVideoPicker>;

type PickedVideo = Pick<ImagePickerAsset, 'uri' | 'fileName' | 'duration' | 'fileSize'>;

/** Sends a picked video to the video service. The signed address alone tells that it has been processed. */
const handleVideoTusUpload =
  (
    getUploadUrl: () => Promise<string>,
    setProcessing: (isProcessing: boolean) => void,
    onError: (message: string) => void,
  ) =>
  async (video: PickedVideo) => {
    if ((video.duration ?? 0) > MAX_VIDEO_FLYER_MS) return onError('Video duration must be less than 15 seconds');
    if ((video.fileSize ?? 0) > MAX_VIDEO_FLYER_BYTES) return onError('Video size must be less than 15MB');

    setProcessing(true);
    const problem = await getUploadUrl()
      .then((address) => postVideo(address, video))
      .then(
        (isTaken) => (isTaken ? undefined : 'This video was not accepted. Please try another one.'),
        explainFailure,
      );
    if (!problem) return;
    setProcessing(false);
    onError(problem);
  };

/** Sends the video, and tells whether the service took it. A content type set by hand would lack its boundary. */
async function postVideo(address: string, { uri, fileName }: PickedVideo) {
  const body = new FormData();
  body.append('file', await openFile(uri), fileName ?? 'video.mp4');
  return (await fetch(address, { method: 'POST', body })).ok;
}

export const SHORT_VIDEO = { provider: 'cloudflare', videoType: 'short-form' } as const;

const POLL_MS = 2000;

/**
 * The options of a signed address's query: while a video is processed it asks until it has one, also after a failure.
 */
export const pollWhile = (isProcessing: boolean) => ({
  refetchInterval: ({ state }: { state: { data?: string | null } }) => (isProcessing && !state.data ? POLL_MS : false),
});

export function useVideoRemovalOptions() {
  const { showFailure } = useToast();
  return { onError: (error: unknown) => showFailure(error, 'Error removing video') };
}

export const VIDEO_REMOVAL = { changes: 'videoFlyerChanged' } as const;
