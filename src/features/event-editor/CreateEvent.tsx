import { useState } from 'react';
import { useCreateEventSearchParams } from '@/shell/navigation/params/organizer/useCreateEventSearchParams';
import { SafeRedirect } from '@/shell/navigation/SafeRedirect';
import { SentryBoundary } from '@/shell/page/SentryBoundary';
import { failureOf } from '@/ui/foundation/layout/LoadFailure';
import { CreateEventForm } from './create/CreateEventForm';
import { EditorPlaceholder } from './form/EditorPlaceholder';
import { type PendingEvent, useGetPendingEventForCreateEvent } from './pending/useGetPendingEvent';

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
  // Once the form is filled it outlives whatever becomes of the query.
  const [first, setFirst] = useState<PendingEvent>();
  if (query.data && !first) setFirst(query.data);

  if (!first) return <EditorPlaceholder failure={failureOf(query)} />;
  if (first.isConfirmed) return <SafeRedirect href={`/groups/${first.groupId}`} />;
  return <CreateEventForm pendingEvent={query.data ?? first} />;
}
