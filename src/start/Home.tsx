import { useIsFocused } from 'expo-router';
import { useMainRoute } from '@/services/navigation/useMainRoute';
import { useHasUsedAppBeforeContext } from '@/services/session/HasUsedAppBefore';
import { isPinAuth, useSession } from '@/services/session/SessionContext';
import { SafeRedirect } from '@/shell/navigation/SafeRedirect';

/** The path "/" has no screen of its own: it leads to the right first one. */
export function Home() {
  const { hasUsedAppBefore } = useHasUsedAppBeforeContext();
  const { auth, isLoading } = useSession();
  const { mainRoute } = useMainRoute();
  const isFocused = useIsFocused();

  if (!isFocused) return null; // a redirect replaces the topmost screen, such as the one that a push has opened
  if (isLoading) return null; // door staff must not land on a page that is not theirs
  if (isPinAuth(auth)) return <SafeRedirect href={`groups/${auth.groupId}/event/${auth.eventId}`} />;
  if (!hasUsedAppBefore) return <SafeRedirect href="welcome" />;
  return <SafeRedirect href={mainRoute} />;
}
