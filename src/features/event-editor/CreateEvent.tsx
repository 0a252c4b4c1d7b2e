import { useState } from 'react';
import { useCreateEventSearchParams } from '@/shell/navigation/params/organizer/useCreateEventSearchParams';
import { SafeRedirect } from '@/shell/navigation/SafeRedirect';
import { SentryBoundary } from '@/shell/page/SentryBoundary';
import { EventVisualsLoader } from '@/ui/controls/loader/EventVisualsLoader';
import { failureOf } from '@/ui/foundation/layout/LoadFailure';
import { CreateEventForm } from './create/CreateEventForm';
import { EditorLoadFailure } from './form/EditorLoadFailure';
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

  const failure = failureOf(query);
  if (!first) return failure ? <EditorLoadFailure {...failure} /> : <EventVisualsLoader />;
  if (first.isConfirmed) return <SafeRedirect href={`/groups/${first.groupId}`} />;
  return <CreateEventForm pendingEvent={query.data ?? first} />;
}
