import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { useFormState, useWatch } from 'react-hook-form';
import { countDaysMoved } from '@/domain/tickets/periods';
import { EventVisualsCustomSections } from '@/features/event-form/EventVisualsCustomSections';
import { EventVisualsEventDetails } from '@/features/event-form/EventVisualsEventDetails';
import { EventVisualsFlyerColorSong } from '@/features/event-form/EventVisualsFlyerColorSong';
import { EventVisualsGuestlist } from '@/features/event-form/EventVisualsGuestlist';
import { useTimezoneOfVenue } from '@/features/event-form/useTimezoneOfVenue';
import { EventVisualsPageWrapper } from '@/features/event-visuals/EventVisualsPageWrapper';
import { useCheckRole } from '@/features/permissions/useCheckRole';
import { CreateEventAdmissionSettings } from '@/features/ticket-editor/CreateEventAdmissionSettings';
import type { QueryChoices } from '@/services/api/queryChoices';
import { trpc } from '@/services/api/trpc';
import { useUploadImage } from '@/ui/controls/image-picker/useUploadImage';
import { findTicketEditsIn } from '../form/changedFields';
import { FlyerSheets, flyerToolbarProps, useImagePicker } from '../form/FlyerSheets';
import { useEditVisualsVideoPicker } from '../video/useEditVisualsVideoPicker';
import { EventVisualsOrganizerDetails } from './EventVisualsOrganizerDetails';
import { explainLaterDates, isSeriesQuestionDue, withoutQuantities } from './seriesQuestion';
import { UpdateSeriesEventsModal } from './UpdateSeriesEventsModal';
import { type EditForm, useEditForm } from './useEditForm';
import type { EventForVisualEditor } from './useGetEventForVisualEditor';
import { useSaveEvent } from './useSaveEvent';

export function EditEventVisuals({ event, loadedAt }: { event: EventForVisualEditor; loadedAt: number }) {
  const edit = useEditForm(event, loadedAt);
  const { control, setValue } = edit.form;
  const { isValid } = useFormState({ control });

  const [isAsking, setAsking] = useState(false);
  const closeQuestion = () => setAsking(false);
  const question = useSeriesQuestion(event, edit);
  const zone = useTimezoneOfVenue(edit.form);
  const { onPressSave, isSaving, isSubmitted, isSaved } = useSaveEvent(event, edit, {
    settleTimezone: zone.settleTimezone,
    onEnd: closeQuestion,
  });

  const image = useImagePicker({ control });
  const video = useEditVisualsVideoPicker({ eventId: event._id });
  const logo = useUploadImage({ imageType: 'group-avi', onSuccess: (url) => setValue('displayGroupImage', url) });
  const isUploading = image.isUploading || logo.isUploading;

  return (
    <>
      <EventVisualsPageWrapper
        {...{ control, isValid }}
        isDirty={edit.changed.length > 0 || isUploading}
        isSaving={isSaving || isUploading}
        isSubmitted={isSubmitted && !isUploading}
        footerTitle={isSaved && !isUploading ? 'Saved!' : undefined}
        onPressSave={() => (question.isDue ? setAsking(true) : onPressSave('just-this'))}
      >
        <EventVisualsFlyerColorSong
          control={control}
          openImagePickerModal={image.openImagePickerModal}
          isUploadingImage={image.isUploading}
        />
        <EventVisualsEventDetails {...flyerToolbarProps(image, video)} type="edit" {...{ control, event, zone }} />
        <EventVisualsOrganizerDetails control={control} onPicked={logo.uploadImage} isUploading={logo.isUploading} />
        <CreateEventAdmissionSettings control={control} setValue={setValue} />
        <EventVisualsGuestlist control={control} event={event} />
        <EventVisualsCustomSections control={control} />
      </EventVisualsPageWrapper>

      <FlyerSheets header="Select a New Flyer" image={image} video={video} />
      {isAsking && (
        <UpdateSeriesEventsModal
          changed={edit.changed}
          ticketEdits={question.ticketEdits}
          notes={question.notes}
          submit={onPressSave}
          isSaving={isSaving}
          onClose={closeQuestion}
        />
      )}
    </>
  );
}

const useGetFutureSeriesTicketIds = (eventId: string, options: QueryChoices) =>
  useQuery(trpc.multiSessionEvents.getFutureSeriesTicketIds.queryOptions({ eventId }, options));

/** Whether a save has to ask about the later dates of the series first. */
function useSeriesQuestion(event: EventForVisualEditor, { form, held, changed }: EditForm) {
  const { _id: eventId, groupId, multiSessionEvent: place } = event;
  const { control } = form;
  const [tickets, startUtc, endUtc, timezone] = useWatch({
    control,
    name: ['tickets', 'startUtc', 'endUtc', 'timezone'],
  });
  const { hasRole, isKnown } = useCheckRole(['owner', 'admin'], groupId, undefined, { enabled: !!place });
  const { data: future } = useGetFutureSeriesTicketIds(eventId, { enabled: !!place });
  const times = { startUtc, endUtc, timezone };
  const allTicketEdits = findTicketEditsIn({ tickets, ...times }, held);
  const ticketEdits = withoutQuantities(allTicketEdits);
  const isDue =
    (hasRole || !isKnown) && isSeriesQuestionDue({ place, changed, ticketEdits, futureTicketIds: future?.ticketIds });
  return { isDue, ticketEdits, notes: explainLaterDates(countDaysMoved(held[0], times), allTicketEdits) };
}
