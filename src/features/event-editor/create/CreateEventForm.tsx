import { useState } from 'react';
import { useFormState } from 'react-hook-form';
import { EventVisualsCustomSections } from '@/features/event-form/EventVisualsCustomSections';
import { EventVisualsEventDetails } from '@/features/event-form/EventVisualsEventDetails';
import { CreateEventAdmissionSettings } from '@/features/ticket-editor/CreateEventAdmissionSettings';
import { FeatureWalkthrough } from '@/features/walkthrough/FeatureWalkthrough';
import { CreateEventChooseGroupModal } from '../choose-group/CreateEventChooseGroupModal';
import { FlyerSheets, flyerToolbarProps } from '../form/FlyerSheets';
import { useImagePicker } from '../form/useImagePicker';
import { ConfirmChecklistModal } from '../launch/ConfirmChecklistModal';
import type { PendingEvent } from '../pending/useGetPendingEvent';
import { useCreateEventVideoPicker } from '../video/useCreateEventVideoPicker';
import { CreateEventAdvancedSettingsToggle, CreateEventGuestlistPreview } from './advancedSettings';
import { CreateEventFlyerColorSong } from './CreateEventFlyerColorSong';
import { CreateEventPageWrapper } from './CreateEventPageWrapper';
import { useGenerateChecklistItems } from './useGenerateChecklistItems';
import { useGenerateCreateEventMixpanelParamsFromForm } from './useGenerateCreateEventMixpanelParamsFromForm';
import { useInitializeForm } from './useInitializeForm';
import { useRecurrenceOfStart } from './useRecurrenceOfStart';
import { useRoadToLaunch } from './useRoadToLaunch';

const WALKTHROUGH = 'waitlist_organizer_feature_walkthrough';

export function CreateEventForm({ pendingEvent }: { pendingEvent: PendingEvent }) {
  const { eventId: pendingEventId, groupId } = pendingEvent;
  const { form, isDirty } = useInitializeForm(pendingEvent);
  const { control, getValues, setValue } = form;
  const { isValid: areFieldsValid } = useFormState({ control });
  const { isRecurrenceValid } = useRecurrenceOfStart(form);
  const isValid = areFieldsValid && isRecurrenceValid;

  const { progress, isRSVPEvent, ...checklist } = useGenerateChecklistItems(control, isValid);
  const image = useImagePicker({ control });
  const video = useCreateEventVideoPicker({ pendingEventId, groupId });
  const road = useRoadToLaunch({ form, pendingEventId, isValid });
  const { generateCreateEventMixpanelEventParams } = useGenerateCreateEventMixpanelParamsFromForm();
  const [isShowingAdvancedSettings, setShowingAdvancedSettings] = useState(false);

  return (
    <>
      <CreateEventPageWrapper
        {...{ control, progress, isValid, isDirty }}
        isUpdating={road.isUpdating}
        isSaving={image.isUploading}
        onPressSave={road.save}
        saveButtonMixpanelParams={generateCreateEventMixpanelEventParams(getValues)}
      >
        <CreateEventFlyerColorSong
          control={control}
          openImagePickerModal={image.openImagePickerModal}
          isUploadingImage={image.isUploading}
        />
        <EventVisualsEventDetails
          {...flyerToolbarProps(image, video)}
          type="create"
          control={control}
          event={pendingEvent}
          showDescription={!isRSVPEvent}
          showShortDescription={isRSVPEvent}
          requiredFieldsShouldBeOutlined={progress < 1}
        />
        <CreateEventAdmissionSettings control={control} setValue={setValue} />
        {isShowingAdvancedSettings && (
          <>
            <CreateEventGuestlistPreview control={control} pendingEvent={pendingEvent} />
            <EventVisualsCustomSections control={control} />
          </>
        )}
        <CreateEventAdvancedSettingsToggle
          isShowingAdvancedSettings={isShowingAdvancedSettings}
          toggleAdvancedSettings={() => setShowingAdvancedSettings(!isShowingAdvancedSettings)}
        />
      </CreateEventPageWrapper>

      {road.isChoosingGroup && (
        <CreateEventChooseGroupModal
          pendingEventId={pendingEventId}
          onChooseGroup={road.chooseGroup}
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
