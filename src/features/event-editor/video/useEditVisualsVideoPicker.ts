import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { happened } from '@/services/api/happened';
import { trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { pollWhile, SHORT_VIDEO, useVideoPicker, useVideoRemovalOptions, VIDEO_REMOVAL } from './useVideoPicker';

const { getTusUploadUrl, getSignedVideoUrl, getSignedThumbnailUrl, removeVideo } = trpc.videoStreaming;

export function useEditVisualsVideoPicker({ eventId }: { eventId: string }) {
  const processing = useState(false);
  const { mutateAsync: requestUpload } = useGetEventTusUploadUrl();
  const { mutate: remove } = useRemoveVideoFromEvent();
  const { data: signedVideoUrl } = useGetEventSignedStreamingUrl(eventId, processing[0]);
  const { data: signedThumbnailUrl } = useGetEventSignedThumbnailUrl(eventId, processing[0]);
  return useVideoPicker({
    ...{ processing, signedVideoUrl, signedThumbnailUrl },
    requestUpload: () => requestUpload({ eventId, ...SHORT_VIDEO }),
    removeVideo: () => remove({ eventId }),
    isReady: !!signedVideoUrl && !!signedThumbnailUrl,
    onReady: () => void happened('videoFlyerChanged'),
  });
}

const useGetEventTusUploadUrl = () => useWrite(getTusUploadUrl.event.mutationOptions(), { changes: 'nothing' });

const useRemoveVideoFromEvent = () =>
  useWrite(removeVideo.event.mutationOptions(useVideoRemovalOptions()), VIDEO_REMOVAL);

const useGetEventSignedStreamingUrl = (eventId: string, isAwaited: boolean) =>
  useQuery(getSignedVideoUrl.event.queryOptions({ eventId }, { ...pollWhile(isAwaited), refetchOnMount: 'always' }));

const useGetEventSignedThumbnailUrl = (eventId: string, isAwaited: boolean) =>
  useQuery(
    getSignedThumbnailUrl.event.queryOptions({ eventId }, { ...pollWhile(isAwaited), refetchOnMount: 'always' }),
  );
