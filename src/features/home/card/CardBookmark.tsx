import { StyleSheet, View } from 'react-native';
import { BookmarkToggle } from '@/features/event-feeds/BookmarkToggle';
import { useSaveAfterSignIn } from '@/features/event-feeds/useSaveAfterSignIn';
import { useIsEventLiked, useToggleLike } from '@/features/event-feeds/useToggleLike';
import { useSession } from '@/services/session/SessionContext';
import { accountIdOf } from '@/services/session/session';

/** The bookmark lies over a row's corner, outside the row: even while disabled, it lets no press through. */
export function CardBookmark({ eventId, onSaved }: { eventId: string; onSaved: () => void }) {
  const { auth } = useSession();
  const accountId = accountIdOf(auth);
  const { isLiked, isKnown } = useIsEventLiked(eventId, accountId);
  const save = useToggleLike({ onSuccess: ({ liked }) => liked && onSaved() });
  const saveAfterSignIn = useSaveAfterSignIn(save.mutate);

  return (
    <View collapsable={false} style={styles.corner}>
      <BookmarkToggle
        isLiked={isLiked}
        recyclingKey={eventId}
        disabled={save.isPending && save.variables.eventId === eventId}
        onPress={() => (isKnown ? save.mutate({ eventId, liked: !isLiked }) : saveAfterSignIn(eventId))}
        hitSlop={0}
        style={styles.toggle}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  corner: { position: 'absolute', top: 0, right: 0 },
  toggle: { width: 44, height: 44, padding: 0, paddingTop: 2, alignItems: 'flex-end', justifyContent: 'flex-start' },
});
