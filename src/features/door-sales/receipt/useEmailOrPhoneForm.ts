import { zodResolver } from '@hookform/resolvers/zod';
import { useState } from 'react';
import { useForm, useFormState } from 'react-hook-form';
import { z } from 'zod';
import { emailSchema } from '@/domain/fields';
import { phoneNumberSchema } from '@/domain/phone';

export type Address = { email: string; phone?: undefined } | { phone: string; email?: undefined };

const phoneResolver = zodResolver(z.object({ phone: phoneNumberSchema }));
const emailResolver = zodResolver(z.object({ email: emailSchema }));

/** Two fields of which one shows at a time. Each keeps what was typed into it. */
export function useEmailOrPhoneForm({ isEmailOnly = false } = {}) {
  const [chosenInput, setCurrentInput] = useState<'phone' | 'email'>('phone');
  const phone = useForm({ mode: 'onChange', resolver: phoneResolver, defaultValues: { phone: '' } });
  const email = useForm({ mode: 'onChange', resolver: emailResolver, defaultValues: { email: '' } });
  const { isValid: isPhoneValid } = useFormState({ control: phone.control });
  const { isValid: isEmailValid } = useFormState({ control: email.control });
  const currentInput = isEmailOnly ? 'email' : chosenInput;

  return {
    control: { phone: phone.control, email: email.control },
    currentInput,
    setCurrentInput,
    isValid: currentInput === 'phone' ? isPhoneValid : isEmailValid,
    handleSubmit: (onValid: (address: Address) => Promise<unknown>) =>
      currentInput === 'phone'
        ? phone.handleSubmit((values) => onValid(values))
        : email.handleSubmit((values) => onValid(values)),
  };
}
