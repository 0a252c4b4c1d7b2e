import { YouTubePlayer } from '@/features/event-look/YouTubePlayer';
import { useDimensions } from '@/ui/foundation/layout/useDimensions';
import { BorderRadius } from '@/ui/foundation/tokens/measures';

export function EventPageYoutubeSection({ youtubeVideoId }: { youtubeVideoId: string }) {
  const { width } = useDimensions();
  return <YouTubePlayer videoId={youtubeVideoId} height={(width / 16) * 9 - 13} cornerRadius={BorderRadius.M} />;
}
