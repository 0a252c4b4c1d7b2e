import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect, useState } from 'react';
import { useForm, useFormState } from 'react-hook-form';
import { Keyboard, useWindowDimensions } from 'react-native';
import { type ContactOrganizerMessage, contactOrganizerSchema } from '@/domain/events/contactOrganizer';
import { useGetAccount } from '@/services/api/data/useGetAccount';
import { saidOnce } from '@/services/api/saidOnce';
import { trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { useSession } from '@/services/session/SessionContext';
import { Form } from '@/ui/foundation/forms/Form';
import { submitThroughResets } from '@/ui/foundation/forms/submitThroughResets';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { Button } from '@/ui/foundation/press/Button';
import { haptic } from '@/ui/foundation/press/haptics';
import { useOneAtATime } from '@/ui/foundation/press/useOneAtATime';
import {
  BottomSheetContent,
  BottomSheetFooter,
  BottomSheetScrollView,
  useBottomSheet,
} from '@/ui/foundation/sheets/BottomSheet';
import { ContactFields } from './ContactFields';

type Sender = { firstName?: string | null; lastName?: string | null; email?: string | null };

const describeSender = ({ firstName, lastName, email }: Sender = {}) => ({
  fullName: [firstName, lastName].filter(Boolean).join(' ') || undefined,
  email: email ?? '',
});

const useContactOrganizer = () =>
  useWrite(saidOnce(trpc.events.contactOrganizer.mutationOptions()), { changes: 'nothing' });

const senderSchema = contactOrganizerSchema.pick({ fullName: true, email: true });

/** Writes to an event's organizer. It opens as soon as it is drawn. */
export function EventPageContactOrganizerModal({ eventId, onClose }: { eventId: string; onClose: () => void }) {
  const { ref, open, close } = useBottomSheet();
  useEffect(open, [open]);
  const { height } = useWindowDimensions();

  const { isAccountSession } = useSession();
  const { data } = useGetAccount({ enabled: isAccountSession });
  const sender = describeSender(data?.account);
  // The fields for name and address are decided on once: an account that loads late must not take them from who types.
  const [asksForSender] = useState(() => !senderSchema.safeParse(sender).success);

  const form = useForm<ContactOrganizerMessage>({
    resolver: zodResolver(contactOrganizerSchema),
    mode: 'onChange',
    values: { reason: 'Questions about the event', message: '', ...sender } as ContactOrganizerMessage,
    resetOptions: { keepDirtyValues: true },
  });
  const { isValid } = useFormState(form);

  const { showToast, showFailure } = useToast();
  const { mutateAsync: contactOrganizer } = useContactOrganizer();
  const { run } = useOneAtATime();

  const send = submitThroughResets(form.handleSubmit)(async (message) => {
    Keyboard.dismiss();
    try {
      await contactOrganizer({ eventId, ...message });
      haptic('success');
      showToast({ type: 'success', title: 'Message sent!' });
      close();
    } catch (error) {
      haptic('error');
      showFailure(error, 'Error contacting organizer');
    }
  });

  return (
    <BottomSheetContent
      ref={ref}
      onDismiss={onClose}
      // On a small screen some of the page stays in sight: a press there closes the sheet.
      maxDynamicContentSize={height * 0.85}
      keyboardBehavior="interactive"
      keyboardBlurBehavior="restore"
      footerComponent={(footer) => (
        <BottomSheetFooter bottomSheetFooterProps={footer}>
          <Button size="lg" shape="pill" disabled={!isValid} onPress={() => run(send)}>
            Submit
          </Button>
        </BottomSheetFooter>
      )}
    >
      <BottomSheetScrollView>
        <Form {...form}>
          <ContactFields asksForSender={asksForSender} />
        </Form>
      </BottomSheetScrollView>
    </BottomSheetContent>
  );
}
