import { useIsFocused } from 'expo-router';
import { useState } from 'react';
import { useCreateEventSearchParams } from '@/shell/navigation/params/eventEditor';
import { SafeRedirect } from '@/shell/navigation/SafeRedirect';
import { SentryBoundary } from '@/shell/page/SentryBoundary';
import { failureOf } from '@/ui/foundation/loading/LoadFailure';
import { CreateEventForm } from './create/CreateEventForm';
import { type PendingEvent, useGetPendingEventForCreateEvent } from './create/pendingEvent';
import { EditorPlaceholder } from './form/EditorPlaceholder';

/** Where a new event takes shape. */
export function CreateEvent() {
  const { pendingEventId } = useCreateEventSearchParams();
  if (!pendingEventId) return <SafeRedirect href="/create/intro" />;
  return (
    <SentryBoundary key={pendingEventId}>
      <PendingEventEditor />
    </SentryBoundary>
  );
}

function PendingEventEditor() {
  const query = useGetPendingEventForCreateEvent();
  const isFocused = useIsFocused();
  // A filled form stays on the screen, whatever becomes of the query.
  const [first, setFirst] = useState<PendingEvent>();
  if (query.data && !first) setFirst(query.data);

  if (!first) return <EditorPlaceholder failure={failureOf(query)} />;
  const pendingEvent = query.data ?? first;
  // Another page may lie over this one. The redirect would replace it, and so waits for the focus.
  if (pendingEvent.isConfirmed && isFocused) return <SafeRedirect href={`/groups/${pendingEvent.groupId}`} />;
  return <CreateEventForm pendingEvent={pendingEvent} />;
}
