import { useIsFocused } from 'expo-router';
import { CreateEventIntroPage } from '@/features/event-editor/CreateEventIntroPage';
import { useGetAllGroups } from '@/services/api/data/useGetAllGroups';
import { SafeRedirect } from '@/shell/navigation/SafeRedirect';
import { failureOf, LoadFailure } from '@/ui/foundation/loading/LoadFailure';

/** The way into the organizer's tab: to the default organization, or for who has none to their first event. */
export function Org() {
  const isFocused = useIsFocused();
  const query = useGetAllGroups();
  const failure = failureOf(query);

  if (!isFocused) return null; // a redirect replaces the topmost screen
  if (failure) return <LoadFailure {...failure} />;
  if (!query.data) return null;

  const { groups } = query.data;
  const first = groups.find(({ isDefault }) => isDefault) ?? groups.at(0);
  return first ? <SafeRedirect href={`/groups/${first._id}`} /> : <CreateEventIntroPage />;
}
