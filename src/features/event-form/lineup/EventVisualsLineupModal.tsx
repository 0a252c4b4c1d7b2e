import { zodResolver } from '@hookform/resolvers/zod';
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import type { LineupAct } from '@/domain/events/lineupChanges';
import { newObjectId } from '@/domain/ids';
import { useSetsTimes } from '@/features/event-visuals/timesBeingSet';
import { useUploadImage } from '@/ui/controls/image-picker/useUploadImage';
import { useDimensions } from '@/ui/foundation/layout/useDimensions';
import { Button } from '@/ui/foundation/press/Button';
import { useBottomSheet } from '@/ui/foundation/sheets/BottomSheet';
import { SectionSheet } from '../sections/SectionSheet';
import { EventVisualsAddLineupSection } from './EventVisualsAddLineupSection';
import { lineupFormSchema, toLineupFormValues } from './lineupForm';

interface Props {
  lineup?: LineupAct[] | null;
  /** The event's time zone. */
  timezone?: string;
  /** The entry to change. Without it the sheet adds one. */
  editLineupIndex?: number;
  onChangeLineup: (lineup: LineupAct[]) => void;
  onClose: () => void;
}

/** Adds, changes or deletes one entry of a lineup. */
export function EventVisualsLineupModal({ lineup, timezone, editLineupIndex, onChangeLineup, onClose }: Props) {
  useSetsTimes();
  const { ref, close } = useBottomSheet();
  const { height } = useDimensions();
  // The sheet keeps its entry, so that it stays the same while it slides away, and a second press adds no other one.
  const [edited] = useState(editLineupIndex === undefined ? undefined : lineup?.[editLineupIndex]);
  const [id] = useState(() => edited?.id ?? newObjectId());

  const { control, handleSubmit, setValue } = useForm({
    resolver: zodResolver(lineupFormSchema),
    defaultValues: toLineupFormValues(edited),
  });
  const { uploadImage, isUploading } = useUploadImage({
    imageType: 'lineup-photo',
    onSuccess: (url) => setValue('avi', url, { shouldValidate: true }),
  });

  const finish = (next: LineupAct[]) => {
    onChangeLineup(next);
    close();
  };
  const entries = lineup ?? [];
  const save = handleSubmit((values) => {
    const act = { ...edited, ...values, id };
    const isListed = entries.some((entry) => entry.id === id);
    finish(isListed ? entries.map((entry) => (entry.id === id ? act : entry)) : [...entries, act]);
  });
  const remove = () => finish(entries.filter((entry) => entry.id !== id));

  return (
    <SectionSheet
      sheet={ref}
      title="Event Features"
      // On a small phone the lower stop would hide the times behind the buttons.
      snapPoints={height < 700 ? ['85%'] : ['60%', '85%']}
      onClose={onClose}
      buttons={
        <>
          <Button
            size="lg"
            className="flex-1"
            variant={edited ? 'destructive' : 'secondary'}
            onPress={edited ? remove : close}
          >
            {edited ? 'Delete' : 'Cancel'}
          </Button>
          <Button size="lg" className="flex-1" loading={isUploading} onPress={() => save()}>
            {edited ? 'Update' : 'Save'}
          </Button>
        </>
      }
    >
      <EventVisualsAddLineupSection
        control={control}
        timezone={timezone}
        isUploading={isUploading}
        onPickPhoto={uploadImage}
      />
    </SectionSheet>
  );
}
