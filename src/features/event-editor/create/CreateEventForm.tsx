import { useEffect, useState } from 'react';
import { useForm, useFormState, useWatch } from 'react-hook-form';
import { moveRecurrence } from '@/domain/events/recurrence/move';
import { RefinedEventRecurrence } from '@/domain/events/recurrence/validation';
import { EventVisualsEventDetails } from '@/features/event-form/EventVisualsEventDetails';
import { useTimezoneOfVenue } from '@/features/event-form/useTimezoneOfVenue';
import { CreateEventAdmissionSettings } from '@/features/ticket-editor/CreateEventAdmissionSettings';
import { FeatureWalkthrough } from '@/features/walkthrough/FeatureWalkthrough';
import { CreateEventChooseGroupModal } from '../choose-group/CreateEventChooseGroupModal';
import { type EventForm, useChangedFields } from '../form/changedFields';
import { FlyerSheets, flyerToolbarProps, useImagePicker } from '../form/FlyerSheets';
import {
  transformGetPendingEventOutputToUpdatePendingEventInput,
  type UpdatePendingEventInput,
} from '../form/toFormValues';
import { useMoveTicketsWithEvent } from '../form/useMoveTicketsWithEvent';
import { ConfirmChecklistModal } from '../launch/ConfirmChecklistModal';
import { useCreateEventVideoPicker } from '../video/useCreateEventVideoPicker';
import { CreateEventAdvancedSettings } from './CreateEventAdvancedSettings';
import { CreateEventFlyerColorSong } from './CreateEventFlyerColorSong';
import { CreateEventPageWrapper } from './CreateEventPageWrapper';
import type { PendingEvent } from './pendingEvent';
import { useGenerateChecklistItems } from './useGenerateChecklistItems';
import { useGenerateCreateEventMixpanelParamsFromForm } from './useGenerateCreateEventMixpanelParamsFromForm';
import { useRoadToLaunch } from './useRoadToLaunch';

const WALKTHROUGH = 'waitlist_organizer_feature_walkthrough';

export function CreateEventForm({ pendingEvent }: { pendingEvent: PendingEvent }) {
  const { eventId: pendingEventId, groupId } = pendingEvent;
  const { form, isDirty } = useInitializeForm(pendingEvent);
  const { control, getValues, setValue } = form;
  const { isValid: areFieldsValid } = useFormState({ control });
  const { isRecurrenceValid } = useMoveRecurrenceWithStart(form);
  const isValid = areFieldsValid && isRecurrenceValid;

  const { progress, isRSVPEvent, hasPrices, ...checklist } = useGenerateChecklistItems(control, isValid);
  const image = useImagePicker({ control });
  const video = useCreateEventVideoPicker({ pendingEventId, groupId });
  // The zone of a place that was chosen on an earlier visit may never have come.
  const { lat, lng } = pendingEvent.location;
  const zone = useTimezoneOfVenue(form, lat || lng ? { lat, lon: lng } : undefined);
  const road = useRoadToLaunch({ form, pendingEventId, isValid, settleTimezone: zone.settleTimezone });
  const { generateCreateEventMixpanelEventParams } = useGenerateCreateEventMixpanelParamsFromForm();

  return (
    <>
      <CreateEventPageWrapper
        {...{ control, progress, isValid }}
        // A name that came with the event was typed before the page was loaded again.
        isDirty={isDirty || !!pendingEvent.name || image.isUploading}
        isUpdating={road.isUpdating}
        isSaving={image.isUploading}
        onPressSave={road.save}
        saveButtonMixpanelParams={generateCreateEventMixpanelEventParams(getValues)}
      >
        <CreateEventFlyerColorSong
          control={control}
          openImagePickerModal={image.openImagePickerModal}
          isUploadingImage={image.isUploading}
          picked={image.picked}
        />
        <EventVisualsEventDetails
          {...flyerToolbarProps(image, video)}
          type="create"
          {...{ control, zone }}
          event={pendingEvent}
          showDescription={!isRSVPEvent}
          showShortDescription={isRSVPEvent}
          requiredFieldsShouldBeOutlined={progress < 1}
        />
        <CreateEventAdmissionSettings control={control} setValue={setValue} />
        <CreateEventAdvancedSettings control={control} pendingEvent={pendingEvent} />
      </CreateEventPageWrapper>

      {road.isChoosingGroup && (
        <CreateEventChooseGroupModal
          pendingEventId={pendingEventId}
          hasPrices={hasPrices}
          onChooseGroup={road.chooseGroup}
          onChangePrices={road.changePrices}
          onClose={road.closeGroupChoice}
        />
      )}
      {road.isLaunching && (
        <ConfirmChecklistModal
          control={control}
          checklist={checklist}
          onConfirmEvent={road.confirm}
          isConfirmingPendingEvent={road.isConfirming}
          onClose={road.closeLaunch}
        />
      )}
      <FlyerSheets header="Select a Flyer" image={image} video={video} />
      <FeatureWalkthrough dynamicConfigKey={WALKTHROUGH} dismissalKey={WALKTHROUGH} isEligibleToShow={() => true} />
    </>
  );
}

/** The form takes its values from the pending event once; from then on it is the newer of the two. */
function useInitializeForm(pendingEvent: PendingEvent) {
  const [loaded] = useState(() => transformGetPendingEventOutputToUpdatePendingEventInput(pendingEvent));
  const form = useForm<UpdatePendingEventInput>({ mode: 'onTouched', defaultValues: loaded });
  useMoveTicketsWithEvent(form);
  return { form, isDirty: useChangedFields(form, [loaded]).length > 0 };
}

/** A recurrence has a start of its own, which has to follow the event's. Moved past the series' end it can't be saved. */
function useMoveRecurrenceWithStart({ control, setValue }: EventForm) {
  const [recurrence, startUtc, timezone] = useWatch({ control, name: ['recurrence', 'startUtc', 'timezone'] });

  useEffect(() => {
    const moved = recurrence && startUtc ? moveRecurrence(recurrence, startUtc, timezone) : recurrence;
    if (moved !== recurrence) setValue('recurrence', moved);
  }, [recurrence, startUtc, timezone, setValue]);

  return { isRecurrenceValid: !recurrence || RefinedEventRecurrence.safeParse(recurrence).success };
}
