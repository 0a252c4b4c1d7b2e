import { useRef } from 'react';
import { useWatch } from 'react-hook-form';
import type { PasswordControl } from './TicketPasswordField';

interface Options {
  passwordControl: PasswordControl;
  onPasswordSubmit: () => void;
  refetchTickets: () => void;
}

/** The page loads the tickets anew for another password only. Who sends the same one again gets them from here. */
export function useSubmitTicketPassword({ passwordControl, onPasswordSubmit, refetchTickets }: Options) {
  const password = useWatch({ control: passwordControl, name: 'password' });
  const lastPassword = useRef<string>(undefined);
  return () => {
    onPasswordSubmit();
    if (password && password === lastPassword.current) refetchTickets();
    lastPassword.current = password;
  };
}
