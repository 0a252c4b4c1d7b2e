import { View } from 'react-native';
import { isValidYoutubeUrl, parseYoutubeVideoId } from '@/domain/links/youtube';
import { YouTubePlayer } from '@/features/event-look/YouTubePlayer';
import { useEventVisualsContext } from '@/features/event-visuals/EventVisualsContext';
import { useDimensions } from '@/ui/foundation/layout/useDimensions';
import { BorderRadius, Sizing } from '@/ui/foundation/tokens/measures';

const BORDER = 2;

/** The frame stays empty for a link that names no video. */
export function EventVisualsYoutubePlayer({ youtubeLink }: { youtubeLink: string }) {
  const { contrastingGrey } = useEventVisualsContext().palette;
  const height = (useDimensions().width * 9) / 16 - Sizing.XL;
  return (
    <View
      style={{
        height: height + 2 * BORDER,
        borderWidth: BORDER,
        borderColor: contrastingGrey,
        borderRadius: BorderRadius.M,
        overflow: 'hidden',
      }}
    >
      {isValidYoutubeUrl(youtubeLink) && (
        <YouTubePlayer videoId={parseYoutubeVideoId(youtubeLink)} height={height} cornerRadius={0} />
      )}
    </View>
  );
}
