import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useEventVisualsContext } from '@/features/event-visuals/EventVisualsContext';
import { EventVisualsInputBorder } from '@/features/event-visuals/EventVisualsInputBorder';
import { EventVisualsSection } from '@/features/event-visuals/EventVisualsSection';
import { EDITOR_TEXT } from '@/features/event-visuals/EventVisualsTextInput';
import { useDebouncedValue } from '@/shell/typing/useDebouncedValue';
import { TextLinkAsText } from '@/ui/controls/links/TextLink';
import { failureOf } from '@/ui/foundation/loading/LoadFailure';
import { SheetTextInput } from '@/ui/foundation/sheets/SheetTextInput';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { BorderRadius, MAX_FONT_SCALE, Spacing } from '@/ui/foundation/tokens/measures';
import { FULL_RESULTS_HEIGHT, SEARCH_PAUSE, SearchResults } from '../search/SearchResults';
import { EventVisualsYoutubePlayer } from './EventVisualsYoutubeSection';
import { useGetYoutubeVideos, YoutubeThumbnail, YoutubeVideosList } from './YoutubeVideosList';

interface SearchProps {
  isTypingYoutubeLink: boolean;
  setIsTypingYoutubeLink: (isTyping: boolean) => void;
  setTypedYoutubeLink: (link: string) => void;
  onVideoSelected: (link: string) => void;
}

export function EventVisualsAddYouTubeSection({ selectedVideo, ...search }: SearchProps & { selectedVideo: string }) {
  const { palette } = useEventVisualsContext();
  return (
    <EventVisualsSection customContainerStyle={styles.section} customChildrenContainerStyle={styles.spaced}>
      {selectedVideo ? <EventVisualsYoutubePlayer youtubeLink={selectedVideo} /> : <VideoSearch {...search} />}
      <Paragraph variants={['light', 'xs', 'center']} style={{ color: palette.invertedTextColor }}>
        {"By adding a YouTube video, you agree to YouTube's "}
        <TextLinkAsText href="https://www.youtube.com/t/terms" style={styles.link}>
          terms of service
        </TextLinkAsText>
      </Paragraph>
    </EventVisualsSection>
  );
}

function VideoSearch({
  isTypingYoutubeLink,
  setIsTypingYoutubeLink,
  setTypedYoutubeLink,
  onVideoSelected,
}: SearchProps) {
  const { textPrimary, lightMode } = useEventVisualsContext().palette;
  const [search, setSearch] = useState('');
  const debouncedSearch = useDebouncedValue(search.trim(), SEARCH_PAUSE);
  const found = useGetYoutubeVideos(debouncedSearch);
  const { data, isFetching } = found;
  const videos = data?.videos ?? [];
  const failure = failureOf(found, { compact: true, onLightBackground: lightMode });
  const isOpen = !isTypingYoutubeLink && !!debouncedSearch && (!!data || !!failure);
  const placeholder = isTypingYoutubeLink ? 'Paste a YouTube URL' : 'Search for a YouTube video';

  return (
    <EventVisualsInputBorder state="active" style={styles.box}>
      <View style={styles.row}>
        <YoutubeThumbnail isFetching={isFetching} />
        <SheetTextInput
          key={placeholder}
          aria-label={placeholder}
          placeholder={placeholder}
          placeholderTextColor={textPrimary}
          // State reaches the content of a sheet one render late, and as `value` would undo fast keys.
          onChangeText={isTypingYoutubeLink ? setTypedYoutubeLink : setSearch}
          autoFocus
          autoCorrect={false}
          autoCapitalize="none"
          maxFontSizeMultiplier={MAX_FONT_SCALE}
          className="outline-none"
          style={[EDITOR_TEXT, styles.input, { color: textPrimary }]}
        />
      </View>
      <SearchResults isOpen={isOpen} height={videos.length ? FULL_RESULTS_HEIGHT : failure ? 200 : 100}>
        <YoutubeVideosList
          videos={videos}
          isFetching={isFetching}
          failure={failure}
          onPress={({ link }) => onVideoSelected(link)}
          onPressPasteLink={() => setIsTypingYoutubeLink(true)}
        />
      </SearchResults>
    </EventVisualsInputBorder>
  );
}

const styles = StyleSheet.create({
  section: { marginHorizontal: Spacing.L, paddingTop: Spacing.S },
  spaced: { gap: Spacing.M, overflow: 'visible' },
  link: { textDecorationLine: 'underline' },
  box: { flexDirection: 'column', alignItems: 'stretch', paddingVertical: 0, borderRadius: BorderRadius.S },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.M },
  input: { flex: 1, minWidth: 0, height: 52, padding: 0 },
});
