import { useState } from 'react';
import { useGetMultiSessionEvent } from '@/features/event-data/useGetMultiSessionEvent';
import { isForbidden, NoPermissionPage } from '@/features/permissions/PageFailure';
import { happened } from '@/services/api/happened';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { useGetMultiSessionEventPagesParams } from '@/shell/navigation/params/organizer';
import { MultiSessionEventPage } from './MultiSessionEventPage';
import { MultiSessionCreatingEventsProgress } from './page/MultiSessionCreatingEventsProgress';

/** The series page of the people who run it. */
export function MultiSessionEventOverview() {
  const { groupId, mseId, from } = useGetMultiSessionEventPagesParams();
  const { setParams } = useSafeRouter();
  const apiResponse = useGetMultiSessionEvent({ id: mseId, groupId });
  const [isCreating, setCreating] = useState(from === 'createEvent');

  const showDates = () => {
    setParams({ from: '' });
    void happened('seriesChanged');
    setCreating(false);
  };

  if (isForbidden(apiResponse.error)) return <NoPermissionPage />;
  return (
    <>
      <MultiSessionEventPage apiResponse={apiResponse} groupId={groupId} mseId={mseId} />
      {isCreating && <MultiSessionCreatingEventsProgress isOpen groupId={groupId} mseId={mseId} onDone={showDates} />}
    </>
  );
}
