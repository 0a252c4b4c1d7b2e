import { useMutation, useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';
import { happened } from '@/services/api/happened';
import { trpc } from '@/services/api/trpc';
import { useToast } from '@/ui/foundation/overlays/Toast';
import {
  pollWhile,
  SHORT_VIDEO,
  useVideoPicker,
  useVideoRemovalOptions,
  VIDEO_IS_READY,
  type VideoFlyer,
} from './useVideoPicker';

const { getTusUploadUrl, getSignedVideoUrl, getSignedThumbnailUrl, removeVideo } = trpc.videoStreaming;

const useGetEventTusUploadUrl = () => useMutation(getTusUploadUrl.event.mutationOptions());

const useGetEventSignedStreamingUrl = (eventId: string, isAwaited: boolean) =>
  useQuery(getSignedVideoUrl.event.queryOptions({ eventId }, { ...pollWhile(isAwaited), refetchOnMount: 'always' }));

const useGetEventSignedThumbnailUrl = (eventId: string, isAwaited: boolean) =>
  useQuery(
    getSignedThumbnailUrl.event.queryOptions({ eventId }, { ...pollWhile(isAwaited), refetchOnMount: 'always' }),
  );

const useRemoveVideoFromEvent = () => useMutation(removeVideo.event.mutationOptions(useVideoRemovalOptions()));

export function useEditVisualsVideoPicker({ eventId }: { eventId: string }): VideoFlyer {
  const { showToast } = useToast();
  const { mutateAsync: requestUpload } = useGetEventTusUploadUrl();
  const { mutate: remove } = useRemoveVideoFromEvent();
  const { setProcessing, ...picker } = useVideoPicker(() => requestUpload({ eventId, ...SHORT_VIDEO }));
  const { data: video } = useGetEventSignedStreamingUrl(eventId, picker.isVideoProcessing);
  const { data: thumbnail } = useGetEventSignedThumbnailUrl(eventId, picker.isVideoProcessing);

  const isProcessed = picker.isVideoProcessing && !!video && !!thumbnail;
  const tellReady = useEffectEvent(() => {
    setProcessing(false);
    showToast(VIDEO_IS_READY);
    void happened('videoFlyerChanged');
  });
  useEffect(() => {
    if (isProcessed) tellReady();
  }, [isProcessed]);

  return {
    ...picker,
    signedVideoUrl: video ?? undefined,
    signedThumbnailUrl: thumbnail ?? undefined,
    removeVideo: () => remove({ eventId }),
  };
}
