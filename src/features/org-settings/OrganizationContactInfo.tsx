import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect, useState } from 'react';
import { useForm, useFormState } from 'react-hook-form';
import { groupContactSchema } from '@/domain/groups/contactInfo';
import { formatPhoneNumber_Legacy } from '@/domain/phone';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { useIsMounted } from '@/shell/page/useIsMounted';
import { dirtyValues } from '@/shell/typing/dirtyValues';
import { useKeptForm } from '@/shell/typing/useKeptTyping';
import { LabeledInput } from '@/ui/controls/labeled-input/LabeledInput';
import { LabeledPhoneNumberInput } from '@/ui/controls/phone/LabeledPhoneNumberInput';
import { submitThroughResets } from '@/ui/foundation/forms/submitThroughResets';
import { EditableGroup, type Group } from './kit/EditableGroup';
import { Note, SettingsFormPage } from './kit/SettingsFormPage';
import { useSubmitUpdateGroupSettings } from './kit/useSubmitUpdateGroupSettings';

const changeEvents = [
  ['contactEmail', 'Mobile-  Email Change Success-  Contact Info Organizer Settings'],
  ['contactPhone', 'Mobile-  Phone Change Success-  Contact Info Organizer Settings'],
] as const;

export const OrganizationContactInfo = () => <EditableGroup>{(group) => <ContactForm group={group} />}</EditableGroup>;

function ContactForm({ group }: { group: Group }) {
  const form = useContactForm(group);
  const { control, handleSubmit } = form;
  const keepIfLost = useKeptForm(`contact of ${group._id}`, form);
  const isOpen = useIsMounted();
  const formState = useFormState({ control });
  const { isDirty, isValid, dirtyFields } = formState;
  const { mutateAsync } = useSubmitUpdateGroupSettings(group._id);
  const { trackEvent } = useMixpanel();
  // The page stays open, so a second Done would send the same again.
  const [isSubmitted, setSubmitted] = useState(false);
  const wake = () => setSubmitted(false);
  const field = { control, formState, rules: { onChange: wake } };

  const save = submitThroughResets(handleSubmit)((values) => {
    const updates = dirtyValues(values, dirtyFields);
    setSubmitted(true);
    keepIfLost(mutateAsync(updates, { onError: wake }), isOpen);
    for (const [name, eventName] of changeEvents) {
      if (updates[name] && updates[name] !== group[name]) void trackEvent({ eventName });
    }
  });

  return (
    <SettingsFormPage title="Contact Info" canSubmit={isDirty && isValid && !isSubmitted} onSubmit={save}>
      <LabeledInput
        {...field}
        name="contactEmail"
        label="Email"
        placeholder="Email"
        keyboardType="email-address"
        inputMode="email"
        autoComplete="email"
        autoCapitalize="none"
      />
      <LabeledPhoneNumberInput {...field} name="contactPhone" label="Phone" placeholder="Phone" />
      <Note text="Contact info will be displayed on your event pages and Organization Profile." />
      <Note text="The info that's displayed is always your choice, and you can edit this anytime." />
    </SettingsFormPage>
  );
}

/** Writes a number as the field does, so that one typed anew is no change. */
const asTyped = (phone = '') => formatPhoneNumber_Legacy(phone, 'e164');

/** Follows the record, but keeps what was typed and is not saved yet. */
function useContactForm(group: Group) {
  const { contactEmail } = group;
  const contactPhone = asTyped(group.contactPhone);
  const form = useForm({
    resolver: zodResolver(groupContactSchema),
    mode: 'onChange',
    defaultValues: { contactEmail, contactPhone },
  });
  const { getFieldState, getValues, reset, setValue } = form;

  useEffect(() => {
    const stored = { contactEmail, contactPhone };
    const typed = getValues();
    const { contactEmail: email, contactPhone: phone } = groupContactSchema.safeParse(typed).data ?? typed;
    const onceSaved = { contactEmail: email, contactPhone: asTyped(phone) };
    const unsaved = (['contactEmail', 'contactPhone'] as const).filter(
      (name) => getFieldState(name).isDirty && onceSaved[name] !== stored[name],
    );
    reset(stored);
    for (const name of unsaved) setValue(name, typed[name], { shouldDirty: true, shouldValidate: true });
  }, [contactEmail, contactPhone, getFieldState, getValues, reset, setValue]);

  return form;
}
