import { useState } from 'react';
import { useFormState } from 'react-hook-form';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { dirtyValues } from '@/shell/typing/dirtyValues';
import { LabeledInput } from '@/ui/controls/labeled-input/LabeledInput';
import { LabeledPhoneNumberInput } from '@/ui/controls/phone/LabeledPhoneNumberInput';
import { formatContactPhone, useContactForm } from './contact/useContactForm';
import { EditableGroup, type Group } from './kit/EditableGroup';
import { Note } from './kit/Note';
import { SettingsFormPage } from './kit/SettingsFormPage';
import { useSubmitUpdateGroupSettings } from './kit/useSubmitUpdateGroupSettings';

const changeEvents = [
  ['contactEmail', 'Mobile-  Email Change Success-  Contact Info Organizer Settings'],
  ['contactPhone', 'Mobile-  Phone Change Success-  Contact Info Organizer Settings'],
] as const;

export const OrganizationContactInfo = () => <EditableGroup>{(group) => <ContactForm group={group} />}</EditableGroup>;

function ContactForm({ group }: { group: Group }) {
  const { control, handleSubmit } = useContactForm(group);
  const formState = useFormState({ control });
  const { isDirty, isValid, dirtyFields } = formState;
  const { mutate } = useSubmitUpdateGroupSettings(group._id);
  const { trackEvent } = useMixpanel();
  // The page stays open, so a second Done would send the same again.
  const [isSubmitted, setSubmitted] = useState(false);
  const wake = () => setSubmitted(false);
  const field = { control, formState, rules: { onChange: wake } };

  const save = handleSubmit((values) => {
    const updates = dirtyValues({ ...values, contactPhone: formatContactPhone(values.contactPhone) }, dirtyFields);
    setSubmitted(true);
    mutate(updates, { onError: wake });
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
