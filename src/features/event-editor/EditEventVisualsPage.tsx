import { FullPageNoPermissionComponent, isForbidden } from '@/features/permissions/PageFailure';
import { isRefusal } from '@/services/api/errors';
import { useFeatureFlagFocusListener } from '@/services/flags/useFeatureFlagFocusListener';
import { useEditVisualsSearchParams } from '@/shell/navigation/params/eventEditor';
import { useFreshOnReturn } from '@/shell/page/useFreshOnReturn';
import { useSafeGoBack } from '@/ui/controls/header/useSafeGoBack';
import { PageNotFound } from '@/ui/foundation/layout/PageNotFound';
import { EditEventVisuals } from './edit/EditEventVisuals';
import { useGetEventForVisualEditor } from './edit/useGetEventForVisualEditor';
import { EditorPlaceholder } from './form/EditorPlaceholder';

/** Changes the page of an event that exists. */
export function EditEventVisualsPage() {
  const { eventId } = useEditVisualsSearchParams();
  const query = useGetEventForVisualEditor(eventId);
  const { data: event, dataUpdatedAt, error, refetch } = query;
  // A colleague may have moved the event meanwhile, and a time that is set on the old date would move it back.
  useFreshOnReturn(query);
  const { safeGoBack } = useSafeGoBack();
  useFeatureFlagFocusListener({ groupId: event?.groupId, eventId: event?._id });

  // A later failure leaves the editor, and all that was typed, where it is.
  if (event) return <EditEventVisuals key={event._id} event={event} loadedAt={dataUpdatedAt} />;
  if (!error) return <EditorPlaceholder />;
  if (isForbidden(error)) return <FullPageNoPermissionComponent />;
  if (!isRefusal(error)) return <EditorPlaceholder failure={{ error, onRetry: refetch }} />;
  return (
    <PageNotFound
      headerText="Uhh... we couldn't find that event"
      paragraphText="It might have been deleted or the link was incorrect."
      buttonText="Go back"
      onButtonPress={safeGoBack}
    />
  );
}
