import { keepPreviousData, useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { useController } from 'react-hook-form';
import { ActivityIndicator, StyleSheet, TextInput, View } from 'react-native';
import Animated, { FadeOut } from 'react-native-reanimated';
import { useEventVisualsContext } from '@/features/event-visuals/EventVisualsContext';
import type { EventSong, EventVisualsControl } from '@/features/event-visuals/EventVisualsFormValues';
import { EventVisualsInputBorder } from '@/features/event-visuals/EventVisualsInputBorder';
import { EventVisualsPressableIcon } from '@/features/event-visuals/EventVisualsPressableIcon';
import { EDITOR_TEXT } from '@/features/event-visuals/EventVisualsTextInput';
import { onLeaving } from '@/platform/input/onLeaving';
import { trpc } from '@/services/api/trpc';
import { useDebouncedValue } from '@/shell/typing/useDebouncedValue';
import { useClickOutside } from '@/ui/controls/click-outside/useClickOutside';
import { useComponentSize } from '@/ui/foundation/layout/useComponentSize';
import { failureOf, LoadFailure } from '@/ui/foundation/loading/LoadFailure';
import { haptic } from '@/ui/foundation/press/haptics';
import { PressableScaled } from '@/ui/foundation/press/PressableScaled';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { BorderRadius, MAX_FONT_SCALE, Spacing } from '@/ui/foundation/tokens/measures';
import { FULL_RESULTS_HEIGHT, SEARCH_PAUSE, SearchResults } from '../search/SearchResults';
import { GrowView, RotatingView } from './movingViews';
import { FallbackAlbumCover, SpotifySongResult } from './SpotifySongResult';
import { usePreview } from './usePreview';

const COLLAPSED = 47;
const RECORD = 25;

const useGetSpotifySongs = (search: string) =>
  useQuery(
    trpc.utils.getSpotifySongs.queryOptions(
      { search },
      // The list stays as it is while the next text is searched for.
      { enabled: !!search, placeholderData: search ? keepPreviousData : undefined },
    ),
  );

/** The event's song as a small record: held, it plays; pressed, it widens into a search. */
export function EventVisualsSpotifySongDropdown({ control, name }: { control: EventVisualsControl; name: 'song' }) {
  const { palette } = useEventVisualsContext();
  const { field } = useController({ control, name });
  const song = field.value;
  const { isPlaying, togglePlaying } = usePreview(song?.previewLink);
  const { size, onLayout } = useComponentSize();

  const [isEditing, setEditing] = useState(false);
  const [search, setSearch] = useState('');
  const debouncedSearch = useDebouncedValue(search.trim(), SEARCH_PAUSE);
  const found = useGetSpotifySongs(debouncedSearch);
  const songs = found.data?.songs ?? [];
  const failure = failureOf(found, { compact: true, onLightBackground: palette.lightMode });
  const isListOpen = !!search && !!debouncedSearch && (!!found.data || !!failure);

  const close = () => {
    setEditing(false);
    setSearch('');
  };
  const area = useClickOutside(close);
  const setSongAndClose = (next: EventSong | null) => {
    field.onChange(next);
    close();
  };
  const toggleSong = () => {
    togglePlaying();
    haptic('light');
  };

  const box = { backgroundColor: palette.backgroundPrimary, borderRadius: isListOpen ? BorderRadius.S : COLLAPSED / 2 };
  return (
    <View ref={area} onLayout={onLayout}>
      <GrowView initialWidth={COLLAPSED} expandedWidth={size?.width ?? COLLAPSED} expanded={isEditing}>
        <EventVisualsInputBorder style={[styles.box, box]}>
          <View style={styles.row}>
            <PressableScaled
              aria-label={song ? `Change the song, ${song.name} by ${song.artist}` : 'Add a song'}
              accessibilityHint={song ? 'Hold to play or pause' : undefined}
              disabled={isEditing}
              onPress={() => setEditing(true)}
              onLongPress={toggleSong}
              style={styles.record}
            >
              {found.isFetching ? (
                <ActivityIndicator size={RECORD} color={palette.accentColor} />
              ) : (
                <RotatingView isRotating={!isEditing && !!song?.albumCover && isPlaying} resetAnimationTrigger={!song}>
                  <FallbackAlbumCover source={song?.albumCover} size={RECORD} borderRadius={RECORD / 2} />
                </RotatingView>
              )}
            </PressableScaled>
            {isEditing && (
              <Animated.View exiting={onLeaving(FadeOut)} style={[styles.search, fadeIn]}>
                <TextInput
                  aria-label="Search for a song"
                  placeholder="Search for a song"
                  placeholderTextColor={palette.textPrimary}
                  value={search}
                  onChangeText={setSearch}
                  autoFocus
                  autoCorrect={false}
                  autoCapitalize="none"
                  maxFontSizeMultiplier={MAX_FONT_SCALE}
                  className="outline-none"
                  style={[EDITOR_TEXT, styles.input, { color: palette.textPrimary }]}
                />
                {!!song && (
                  <EventVisualsPressableIcon
                    icon="trash"
                    aria-label="Remove the song"
                    onPress={() => setSongAndClose(null)}
                  />
                )}
              </Animated.View>
            )}
          </View>
          <SearchResults isOpen={isListOpen} height={songs.length || failure ? FULL_RESULTS_HEIGHT : 50}>
            {songs.map((song) => (
              <SpotifySongResult key={song.link} song={song} onSelect={setSongAndClose} />
            ))}
            {failure && <LoadFailure {...failure} />}
            {songs.length === 0 && !failure && (
              <Paragraph variants={['small', 'grey', 'center']} style={styles.nothing}>
                No songs found
              </Paragraph>
            )}
          </SearchResults>
        </EventVisualsInputBorder>
      </GrowView>
    </View>
  );
}

// Reanimated's `entering` hides the field at first, and a browser gives a hidden field no focus.
const fadeIn = { animationName: { from: { opacity: 0 } }, animationDuration: 300 };

const styles = StyleSheet.create({
  box: { flexDirection: 'column', alignItems: 'stretch', padding: 0, overflow: 'hidden' },
  row: { flexDirection: 'row' },
  record: { width: COLLAPSED, height: COLLAPSED, alignItems: 'center', justifyContent: 'center' },
  search: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: Spacing.L, paddingRight: Spacing.L },
  input: { flex: 1, minWidth: 0, height: COLLAPSED, padding: 0 },
  nothing: { marginVertical: 'auto' },
});
