import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect } from 'react';
import { useForm } from 'react-hook-form';
import { groupContactSchema, withoutBareCode } from '@/domain/groups/contactInfo';
import { formatPhoneNumber_Legacy } from '@/domain/phone';
import type { Group } from '../kit/EditableGroup';

export const formatContactPhone = (typed: string) => formatPhoneNumber_Legacy(typed, 'international');

/** Writes a number as the field does, so that one typed anew is no change. */
const asTyped = (phone = '') => formatPhoneNumber_Legacy(phone, 'e164');

/** Follows the record, but keeps what was typed and is not saved yet. */
export function useContactForm(group: Group) {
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
    const onceSaved = { ...typed, contactPhone: withoutBareCode(asTyped(typed.contactPhone)) };
    const unsaved = (['contactEmail', 'contactPhone'] as const).filter(
      (name) => getFieldState(name).isDirty && onceSaved[name] !== stored[name],
    );
    reset(stored);
    for (const name of unsaved) setValue(name, typed[name], { shouldDirty: true, shouldValidate: true });
  }, [contactEmail, contactPhone, getFieldState, getValues, reset, setValue]);

  return form;
}
