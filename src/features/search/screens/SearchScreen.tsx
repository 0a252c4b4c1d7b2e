/*
 * Shows the search field and, below it, one of two views. A debounced text that is long enough
 * mounts the results of all kinds; anything shorter shows featured events and playlists instead.
 * The form hook owns the text, starting from the one in the route, while this screen owns the
 * choice to include past events and hands both down. Since the switch depends on the debounced
 * text, the view changes only after typing has paused.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useGetFeaturedEventPlaylists } from '@/features/event-feeds/useGetFeaturedEventPlaylists';
import { useTrackRudderStackEvent } from '@/services/telemetry/useTrackRudderStackEvent';
import { useAppHasEnteredFromBackground } from '@/shell/navigation/useAppHasEnteredFromBackground';
import { Page } from '@/shell/page/Page';
import { PageScrollView } from '@/ui/controls/page-lists/PageScrollView';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { SearchEntitiesInput, useSearchEntitiesForm } from '../parts/SearchEntitiesInput';
import { SearchResultSection } from '../parts/SearchResultSection';
import { rowOfFeaturedEvent, useGetFeaturedEvents } from '../parts/searchProcedures';
import { SearchResultElement } from '../SearchResultElement';
import { SearchResults } from './SearchResults';

export function SearchScreen({ searchQuery }: { searchQuery: string }) {
  const { control, debouncedSearch, debouncedSearchLengthIsGreaterThanMinimum, clearSearch } =
    useSearchEntitiesForm(searchQuery);
  // Kept here and not in the results, which unmount when the text gets too short; the choice
  // therefore survives while the user retypes.
  const [showPreviousEvents, setShowPreviousEvents] = useState(false);
  // Both hooks run whatever the text is, so the suggestions can be at hand as soon as the field is
  // emptied.
  const featured = useGetFeaturedEvents();
  const playlists = useGetFeaturedEventPlaylists().data?.playlists ?? [];
  const { trackSearchScreenView } = useTrackRudderStackEvent();
  // Reports a screen view again when the app returns from the background, since coming back does
  // not mount the screen anew.
  useAppHasEnteredFromBackground({ onEntered: () => void trackSearchScreenView() });

  // Clearing the field also resets the toggle, so the next search starts with showPreviousEvents
  // false, as on a fresh screen.
  function startOver() {
    clearSearch();
    setShowPreviousEvents(false);
  }

  // The playlist section is left out when there is none, while the featured section keeps its
  // title even before its data has come. "handled" lets a tap on a row count while the keyboard is
  // up, instead of being spent on closing it.
  return (
    <Page headerTitle="Search">
      <PageScrollView
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        contentContainerStyle={styles.content}
      >
        <View style={styles.input}>
          <SearchEntitiesInput control={control} onClear={startOver} />
        </View>
        {debouncedSearchLengthIsGreaterThanMinimum ? (
          <SearchResults
            searchQuery={debouncedSearch}
            showPreviousEvents={showPreviousEvents}
            onTogglePast={() => setShowPreviousEvents(!showPreviousEvents)}
            clearSearch={clearSearch}
          />
        ) : (
          <>
            <SearchResultSection.Top title="Featured Events">
              {featured.data?.map(rowOfFeaturedEvent).map((event) => (
                <SearchResultElement.Event
                  key={event.id}
                  event={event}
                  searchQuery={debouncedSearch}
                  eventType="featuredEvent"
                />
              ))}
            </SearchResultSection.Top>
            {playlists.length > 0 && (
              <SearchResultSection.Top title="Selects">
                {playlists.map((playlist) => (
                  <SearchResultElement.Playlist key={playlist.slug} playlist={playlist} />
                ))}
              </SearchResultSection.Top>
            )}
          </>
        )}
      </PageScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: Spacing.XL, paddingHorizontal: Spacing.L, paddingBottom: Spacing.XL },
  input: { paddingHorizontal: Spacing.S, paddingTop: Spacing.M },
});
