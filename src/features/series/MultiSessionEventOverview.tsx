import { Stack } from 'expo-router';
import { useGetMultiSessionEvent } from '@/features/event-data/useGetMultiSessionEvent';
import { multiSessionEventPagesParamsSchema } from '@/shell/navigation/params/multiSessionEventPagesParams';
import { readStrictly, useRouteParams } from '@/shell/navigation/params/routeParams';
import { MultiSessionEventPage } from './MultiSessionEventPage';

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
