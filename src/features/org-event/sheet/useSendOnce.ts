import { useRef } from 'react';

/** Lets a sheet send again only after a failure: while it slides away its button can still be pressed. */
export function useSendOnce<Input>(send: (input: Input) => Promise<unknown>) {
  const isSent = useRef(false);
  return (input: Input) => {
    if (isSent.current) return;
    isSent.current = true;
    send(input).catch(() => {
      isSent.current = false;
    });
  };
}
