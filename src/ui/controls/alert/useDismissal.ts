import { useEffect, useState } from 'react';

const CLOSING_TIME = 200;

interface Options {
  open: boolean;
  dismissible: boolean;
  duration?: number;
  handleDismiss?: () => void;
}

/** Whether a banner is drawn. It may close itself; then only a change of `open` brings it back. */
export function useDismissal({ open, dismissible, duration = 0, handleDismiss }: Options) {
  const [isShown, setShown] = useState(open);
  const [isDrawn, setDrawn] = useState(open);
  const [lastOpen, setLastOpen] = useState(open);

  if (open !== lastOpen) {
    setLastOpen(open);
    setShown(open);
  }
  if (isShown && !isDrawn) setDrawn(true);

  useEffect(() => {
    if (isShown) return;
    const timer = setTimeout(() => setDrawn(false), CLOSING_TIME);
    return () => clearTimeout(timer);
  }, [isShown]);

  useEffect(() => {
    if (!isShown || !dismissible || duration <= 0) return;
    const timer = setTimeout(() => {
      setShown(false);
      handleDismiss?.();
    }, duration);
    return () => clearTimeout(timer);
  }, [isShown, dismissible, duration, handleDismiss]);

  const dismiss = () => {
    // The button stays in sight for a moment, where a second tap would reach it.
    if (!isShown) return;
    setShown(false);
    handleDismiss?.();
  };
  return { isDrawn, dismiss };
}
