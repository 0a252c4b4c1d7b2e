import { zodResolver } from '@hookform/resolvers/zod';
import { useController, useForm, useFormState } from 'react-hook-form';
import { createTrackingLinkSchema } from '@/domain/fields';
import { explainFailure, getErrorCode } from '@/services/api/errors';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { Button } from '@/ui/foundation/press/Button';
import { useOneAtATime } from '@/ui/foundation/press/useOneAtATime';
import { BottomSheetTextInput, useBottomSheet } from '@/ui/foundation/sheets/BottomSheet';
import { AddSheet, FieldFault } from '../sheet/AddSheet';
import { type TrackingLinkStats, useCreateTrackingLink } from './trackingLinkCalls';

const TOAST_MS = 3000;

interface Props {
  eventId: string;
  /** The links that exist already. */
  trackingLinks?: TrackingLinkStats[];
  onClose: () => void;
}

export function CreateTrackingLinkModal({ eventId, trackingLinks = [], onClose }: Props) {
  const sheet = useBottomSheet();
  const { showToast } = useToast();
  const { control, handleSubmit } = useForm({
    defaultValues: { value: '', eventId },
    resolver: zodResolver(createTrackingLinkSchema),
    mode: 'onChange',
  });
  const { field, fieldState } = useController({ control, name: 'value' });
  const { isValid } = useFormState({ control });

  const { mutateAsync, isPending, variables, error } = useCreateTrackingLink({
    onSuccess(value) {
      sheet.close();
      showToast({ type: 'success', title: 'Success!', subtitle: `Created tracking link: ${value}` }, TOAST_MS);
    },
    onError: (error) => showToast({ type: 'error', title: 'Error', subtitle: explainFailure(error) }, TOAST_MS),
  });
  const { run } = useOneAtATime();
  const submit = handleSubmit((link) => run(() => mutateAsync(link).catch(() => {})));
  // The list can have the link that was sent from here before its answer has come.
  const typed = createTrackingLinkSchema.shape.value.safeParse(field.value).data;
  const isOwn = variables?.value === typed && !getErrorCode(error);
  const exists = !isOwn && trackingLinks.some(({ value }) => value === typed);

  return (
    <AddSheet
      sheet={sheet}
      onClose={onClose}
      explanation="Tracking links can be used to measure traffic from a specific source."
      button={
        <Button size="lg" shape="pill" disabled={!isValid || exists} loading={isPending} onPress={submit}>
          Create Tracking Link
        </Button>
      }
    >
      <BottomSheetTextInput
        aria-label="Name of the link"
        placeholder="tracking-link"
        autoFocus
        autoCapitalize="none"
        autoCorrect={false}
        onChangeText={field.onChange}
      />
      <FieldFault message={exists ? 'That tracking link already exists.' : fieldState.error?.message} />
    </AddSheet>
  );
}
