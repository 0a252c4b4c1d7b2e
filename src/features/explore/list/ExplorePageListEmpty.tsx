/*
 * Decides what stands in place of the explore cards when there are none. A load that brought no
 * events gets a notice worded for the tab, with a button where there is a next step to offer. A
 * load that failed gets a way to retry, worded by whether the device is online.
 */
import { Bookmark, CalendarSearch } from 'lucide-react-native';
import { useIsOnline } from '@/services/api/useIsOnline';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { ListEmptyPlaceholderCustom } from '@/ui/foundation/lists/ListEmptyPlaceholder';
import { LoadFailure } from '@/ui/foundation/loading/LoadFailure';
import { Colors } from '@/ui/foundation/tokens/colors';
import { IconSizing } from '@/ui/foundation/tokens/measures';
import type { ExploreTabValue } from '../card/useExploreCard';

interface Props {
  tab: ExploreTabValue;
  /** People and organizations. */
  countFollowing?: number;
  resetToDefaultTab: () => void;
}

export function ExplorePageListEmpty({ tab, countFollowing, resetToDefaultTab }: Props) {
  const router = useSafeRouter();
  // An undefined count isn't 0, so until the count is known the more general notice below shows,
  // and nobody is told too early that they follow no one.
  if (tab === 'following' && countFollowing === 0) {
    return (
      <ListEmptyPlaceholderCustom
        title="Looks like you're not following anyone."
        subtitle="Sync your contacts and see where your friends are headed"
        ctaText="Sync contacts"
        ctaHandler={() =>
          router.push(
            { pathname: '/account/social/following', params: { withContactsModalOpen: 'true' } },
            { withAnchor: true },
          )
        }
      />
    );
  }
  // Reached with a count above zero or none yet, so the button leads back to the default tab
  // instead of to the contacts.
  if (tab === 'following') {
    return (
      <ListEmptyPlaceholderCustom
        title="No events found in your network."
        subtitle="Find an event and rally your friends 🎉"
        ctaText="Browse events"
        ctaHandler={resetToDefaultTab}
      />
    );
  }
  if (tab === 'saved') {
    return (
      <ListEmptyPlaceholderCustom
        visual={<Bookmark size={IconSizing.MEGA} strokeWidth={1.25} color={Colors.grey} />}
        title="Nothing saved"
        subtitle="Tap the bookmark icon to save events and keep track of them here."
      />
    );
  }
  // The remaining tabs end up here, the one case where the notice points to the filters.
  return (
    <ListEmptyPlaceholderCustom
      visual={<CalendarSearch size={IconSizing.MEGA} strokeWidth={1.25} color={Colors.white} />}
      title="No Events Found"
      subtitle="Try adjusting your filters to discover more events."
    />
  );
}

export function ExplorePageListFailure({ onRetry }: { onRetry: () => unknown }) {
  const isOnline = useIsOnline();
  // Only the wording depends on the connection; both forms retry through the same callback.
  if (!isOnline) return <LoadFailure title="No Internet Connection" onRetry={onRetry} />;
  return (
    <LoadFailure
      title="Oops, something went wrong."
      subtitle="Unable to load events. Please try again shortly."
      onRetry={onRetry}
    />
  );
}
