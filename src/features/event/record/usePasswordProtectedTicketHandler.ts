import { useEffect, useState } from 'react';
import { useForm } from 'react-hook-form';

const RESULT_MS = 5000;

/** The field for a ticket password, the last one that was sent, and for a moment whether it was right. */
export function usePasswordProtectedTicketHandler() {
  const { control, getValues } = useForm({ defaultValues: { password: '' } });
  const [password, setPassword] = useState<string>();
  // An object, so that the same result a second time counts as new, and is shown for its full time.
  const [answer, setAnswer] = useState<{ result: 'valid' | 'invalid' }>();

  useEffect(() => {
    if (!answer) return;
    const timer = setTimeout(() => setAnswer(undefined), RESULT_MS);
    return () => clearTimeout(timer);
  }, [answer]);

  return {
    control,
    password,
    // The server takes an empty password for a try.
    onSubmit: () => setPassword(getValues('password') || undefined),
    passwordResult: answer?.result,
    setPasswordResult: (result: 'valid' | 'invalid') => setAnswer({ result }),
  };
}
