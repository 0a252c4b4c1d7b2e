import { Stack } from 'expo-router';
import { multiSessionEventPagesParamsSchema } from '@/features/event-editor/multiSessionEventPagesParams';
import { readStrictly, useRouteParams } from '@/shell/navigation/routeParams';
import { MultiSessionEventPage } from './MultiSessionEventPage';
import { useGetMultiSessionEvent } from './useGetMultiSessionEvent';

const read = readStrictly(multiSessionEventPagesParamsSchema, 'Invalid series management page search params');

/** The series page of the people who run it. */
export function MultiSessionEventOverview() {
  const { groupId, mseId } = useRouteParams(read);
  const apiResponse = useGetMultiSessionEvent({ id: mseId, groupId });
  return (
    <>
      <Stack.Screen options={{ headerShown: true }} />
      <MultiSessionEventPage apiResponse={apiResponse} groupId={groupId} mseId={mseId} />
    </>
  );
}
