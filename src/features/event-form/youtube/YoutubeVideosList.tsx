import { keepPreviousData, useQuery } from '@tanstack/react-query';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useEventVisualsContext } from '@/features/event-visuals/EventVisualsContext';
import { type RouterOutputs, trpc } from '@/services/api/trpc';
import { YouTubeLogo } from '@/ui/foundation/icons/brandGlyphs';
import { LoadFailure, type LoadFailureProps } from '@/ui/foundation/loading/LoadFailure';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';

type YoutubeVideoResult = RouterOutputs['utils']['getYoutubeVideos']['videos'][number];

interface Props extends Pick<OptionProps, 'onPress'> {
  videos: YoutubeVideoResult[];
  isFetching: boolean;
  failure?: LoadFailureProps;
  onPressPasteLink: () => void;
}

export function YoutubeVideosList({ videos, isFetching, failure, onPress, onPressPasteLink }: Props) {
  if (videos.length > 0) {
    return videos.map((video, index) => (
      <YoutubeVideoOption
        key={video.link}
        video={video}
        onPress={onPress}
        hideSeparator={index === videos.length - 1}
      />
    ));
  }
  return (
    <View style={styles.nothing}>
      {failure ? (
        <LoadFailure {...failure} />
      ) : (
        <Paragraph variants={['small', 'grey', 'center']}>{isFetching ? 'Searching...' : 'No videos found'}</Paragraph>
      )}
      {!isFetching && (
        <Pressable role="button" onPress={onPressPasteLink} style={styles.paste}>
          <Paragraph variants={['small', 'grey', 'center', 'underline']}>Paste a YouTube URL instead</Paragraph>
        </Pressable>
      )}
    </View>
  );
}

interface OptionProps {
  video: YoutubeVideoResult;
  onPress: (video: YoutubeVideoResult) => void;
  hideSeparator: boolean;
}

function YoutubeVideoOption({ video, onPress, hideSeparator }: OptionProps) {
  const { palette } = useEventVisualsContext();
  const separator = { borderBottomWidth: 1, borderBottomColor: palette.contrastingGrey };
  return (
    <Pressable role="button" onPress={() => onPress(video)} style={[styles.option, !hideSeparator && separator]}>
      <YoutubeThumbnail thumbnail={video.thumbnail} />
      <Paragraph variants={['light', 'medium']} numberOfLines={1} style={{ flex: 1, color: palette.invertedTextColor }}>
        {video.title}
      </Paragraph>
    </Pressable>
  );
}

const THUMBNAIL = 25;

export function YoutubeThumbnail({ thumbnail, isFetching = false }: { thumbnail?: string; isFetching?: boolean }) {
  const { palette } = useEventVisualsContext();
  if (thumbnail) {
    return (
      <VexoImage
        source={{ uri: thumbnail }}
        transformOptions={{ width: 120 }}
        contentFit="cover"
        style={styles.thumbnail}
      />
    );
  }
  if (isFetching) return <ActivityIndicator size={THUMBNAIL} color={palette.accentColor} />;
  return <YouTubeLogo size={THUMBNAIL} color={palette.invertedTextColor} />;
}

/** What was found stays while the next text is searched for. */
export const useGetYoutubeVideos = (search: string) =>
  useQuery(
    trpc.utils.getYoutubeVideos.queryOptions(
      { search },
      { enabled: !!search, retry: false, placeholderData: search ? keepPreviousData : undefined },
    ),
  );

const styles = StyleSheet.create({
  thumbnail: { width: THUMBNAIL, height: THUMBNAIL, borderRadius: BorderRadius.XS },
  option: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: Spacing.M },
  nothing: { flexGrow: 1, justifyContent: 'center' },
  paste: { minHeight: 44, justifyContent: 'center' },
});
