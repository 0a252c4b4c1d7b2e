import type { GestureResponderEvent } from 'react-native';
import { captureException } from '@/services/telemetry/sentry';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { defaultOnNavigate } from './openLink';

export interface LinkProps {
  href: string;
  /** Opens the address in place of the app's own way, which asks before it leaves for a foreign page. */
  onNavigate?: (href: string) => unknown;
}

/** What makes a text a link. */
export function useLink({ href, onNavigate = defaultOnNavigate }: LinkProps) {
  const { showToast } = useToast();
  const open = async () => {
    try {
      await onNavigate(href);
    } catch (error) {
      captureException(error);
      showToast({ type: 'error', title: 'Something went wrong opening the link.' });
    }
  };
  return {
    role: 'link',
    // In a browser the keyboard follows only links that have an address.
    href,
    onPress: (event?: GestureResponderEvent) => {
      event?.preventDefault();
      void open();
    },
  } as const;
}
