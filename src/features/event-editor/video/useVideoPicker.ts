import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { FeatureFlag } from '@/domain/featureFlags';
import { useFeatureGate } from '@/services/flags/useFeatureGate';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { handleVideoTusUpload, type PickedVideo } from './handleVideoTusUpload';

const POLL_MS = 2000;

/**
 * The options of a signed address's query: while a video is processed it asks until it has one, also after a failure.
 */
export const pollWhile = (isProcessing: boolean) => ({
  refetchInterval: ({ state }: { state: { data?: string | null } }) => (isProcessing && !state.data ? POLL_MS : false),
});

/** What is the same for the video of a pending event and for that of an event. */
export function useVideoPicker(requestUpload: () => Promise<{ uploadURL: string }>) {
  const { showToast } = useToast();
  const { value: isOffered } = useFeatureGate({ featureFlagKey: FeatureFlag.EVENT_VIDEO_FLYER });
  const [isOpen, setOpen] = useState(false);
  const [isVideoProcessing, setProcessing] = useState(false);
  const upload = useRef<Promise<{ uploadURL: string } | undefined>>(undefined);

  const openVideoPickerModal = () => {
    upload.current = requestUpload().catch(() => undefined);
    setOpen(true);
  };
  // The opening of the sheet asks for the upload's address. If that failed, a pick asks once more.
  const getUploadUrl = async () => ((await upload.current) ?? (await requestUpload())).uploadURL;
  const tell = (subtitle: string) => showToast({ type: 'error', title: 'Error uploading video', subtitle });

  const tellReady = () => {
    setProcessing(false);
    showToast({ type: 'success', title: 'Your video is ready to use' });
  };

  return {
    isVideoPickerOpen: isOpen && isOffered,
    openVideoPickerModal,
    closeVideoPickerModal: () => setOpen(false),
    onVideoSelected: (video: PickedVideo) => handleVideoTusUpload(getUploadUrl, setProcessing, tell)(video),
    isVideoProcessing,
    tellReady,
  };
}

/** Acts when the video turns ready. A signed address changes by itself, which is no news. */
export function useWhenReady(isReady: boolean, onReady: () => void) {
  const act = useEffectEvent(onReady);
  useEffect(() => {
    if (isReady) act();
  }, [isReady]);
}

export function useVideoRemovalOptions() {
  const { showFailure } = useToast();
  return { onError: (error: unknown) => showFailure(error, 'Error removing video') };
}

export const VIDEO_REMOVAL = { changes: 'videoFlyerChanged' } as const;

export type VideoFlyer = Omit<ReturnType<typeof useVideoPicker>, 'tellReady'> & {
  signedVideoUrl?: string;
  signedThumbnailUrl?: string;
  removeVideo: () => void;
};

export const SHORT_VIDEO = { provider: 'cloudflare', videoType: 'short-form' } as const;
