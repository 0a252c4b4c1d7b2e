import { useState } from 'react';
import { dateInZone } from '@/domain/dates/timezones';
import { getAllDatesForSeries } from '@/domain/events/recurrence/dates';
import type { EventRecurrence } from '@/domain/events/recurrence/schema';
import { isMultiSessionEventOver } from '@/domain/events/series';
import { ThirdPartyImagePickerModal } from '@/features/event-visuals/ThirdPartyImagePickerModal';
import { PermissionsFailure } from '@/features/permissions/PermissionsFailure';
import { GATE_FRESHNESS, useCheckPermissions } from '@/features/permissions/useCheckPermissions';
import { EventVisualsRecurrence } from '@/features/series-editor/EventVisualsRecurrence';
import { MultiSessionEventEditButtons } from '@/features/series-editor/MultiSessionEventEditButtons';
import { MultiSessionEventNavigation } from '@/features/series-editor/MultiSessionEventNavigation';
import { MultiSessionNewEventsModal } from '@/features/series-editor/MultiSessionNewEventsModal';
import { useNow } from '@/platform/device/useNow';
import { useKeptTyping } from '@/shell/typing/useKeptTyping';
import { useUploadImage } from '@/ui/controls/image-picker/useUploadImage';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { type DatedSeries, SeriesFacts } from './SeriesFacts';
import { useAskBeforeLeaving } from './useAskBeforeLeaving';
import { getLastDate, useSeriesEdits } from './useSeriesEdits';
import { useSeriesStatus } from './useSeriesStatus';

interface Props {
  series: DatedSeries;
  groupId: string;
  mseId: string;
  refetch: () => unknown;
  /** Called after a save: the server goes on working on the series. */
  asyncRefresh: () => void;
}

/** The head of a series for the people who run it. */
export function SeriesEditor({ series, groupId, mseId, refetch, asyncRefresh }: Props) {
  const now = useNow();
  const { hasPermission: mayEdit } = useCheckPermissions(['edit_event_visuals'], groupId, undefined, GATE_FRESHNESS);
  const [isEditing, setIsEditing] = useState(false);
  const [openSheet, setOpenSheet] = useState<'flyer' | 'new-dates'>();
  const { loaded, values, edits, isDirty, edit, handleDiscard, save, isSaving } = useSeriesEdits({
    series,
    groupId,
    mseId,
    onSaved: asyncRefresh,
  });
  const setFlyer = (flyer: string) => edit({ flyer });
  const { uploadImage, forgetUpload, isUploading } = useUploadImage({ imageType: 'event-flyer', onSuccess: setFlyer });
  useAskBeforeLeaving(isDirty || isUploading);
  useKeptTyping(
    `series ${mseId}`,
    () => ({ typed: edits, stored: { ...loaded } }),
    (typed) => {
      edit(typed);
      setIsEditing(true);
    },
  );
  const status = useSeriesStatus({ status: series.status, groupId, mseId, onChanged: refetch });

  const { timezone, eventTemplate } = series;
  const { recurrence } = edits;
  // New dates are counted by the rules, not by the events: one that was deleted doesn't come back.
  const datesOf = (rule?: EventRecurrence) => (rule ? getAllDatesForSeries(rule, timezone) : []);
  // The stored rule may be of a kind that this app is too old to know, and only an edited one can bring new dates.
  const newDates = recurrence ? datesOf(recurrence).slice(datesOf(eventTemplate.recurrence).length) : [];
  const closeSheet = () => setOpenSheet(undefined);

  return (
    <>
      <SeriesFacts
        series={series}
        {...(isEditing && {
          values,
          endUtc: recurrence?.ending.hasEndDate ? getLastDate(recurrence, timezone) : undefined,
          editing: { edit, chooseFlyer: () => setOpenSheet('flyer') },
        })}
        onAddDescription={mayEdit ? () => setIsEditing(true) : undefined}
      />
      {isEditing &&
        (isMultiSessionEventOver(series, now) ? (
          <Paragraph variants={['small', 'greyLight', 'italic']}>
            All events in this series have ended. Create a new series to add more events.
          </Paragraph>
        ) : (
          <EventVisualsRecurrence
            type="edit"
            recurrence={values.recurrence}
            startUtc={values.recurrence?.startDate}
            timezone={timezone}
            onChangeRecurrence={(recurrence) => recurrence && edit({ recurrence })}
          />
        ))}
      <PermissionsFailure />
      <MultiSessionEventEditButtons
        {...{ mayEdit, isEditing, setIsEditing }}
        isDirty={isDirty || isUploading}
        {...status}
        mseStatus={series.status}
        onDiscard={() => {
          forgetUpload();
          handleDiscard();
        }}
        onSave={newDates.length ? () => setOpenSheet('new-dates') : () => save()}
        isUpdating={isSaving}
        isUploading={isUploading}
      />
      <MultiSessionEventNavigation groupId={groupId} mseId={mseId} />

      {openSheet === 'flyer' && (
        <ThirdPartyImagePickerModal
          isOpen
          onClose={closeSheet}
          header="Choose a flyer"
          stackBehavior="push"
          enablePanDownToClose
          onImageSelected={(picture) => {
            closeSheet();
            if (!('image' in picture)) return void uploadImage(picture.uri);
            forgetUpload();
            setFlyer(picture.image);
          }}
        />
      )}
      {openSheet === 'new-dates' && (
        <MultiSessionNewEventsModal
          isOpen
          onClose={closeSheet}
          newDates={newDates.map((date) => dateInZone(date, timezone))}
          template={eventTemplate}
          isLaunching={isSaving}
          onLaunch={() => {
            save(() => setIsEditing(false));
            closeSheet();
          }}
        />
      )}
    </>
  );
}
