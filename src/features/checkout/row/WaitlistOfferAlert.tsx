import { CircleCheck } from 'lucide-react-native';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { Alert, AlertDescription, AlertTitle } from '@/ui/controls/alert/AlertBanner';
import { Icon } from '@/ui/foundation/icons/Icon';
import { ScopedTheme } from '@/ui/foundation/tokens/ThemeProvider';

/** Stands out from the page: it is dark on a light one. */
export function WaitlistOfferAlert({ minutes }: { minutes: number }) {
  const { lightMode } = useEventPageContext().palette;
  return (
    <ScopedTheme theme={lightMode ? 'dark' : 'light'}>
      <Alert icon={<Icon as={CircleCheck} size={20} />} className="bg-card">
        <AlertTitle>You're off the waitlist!</AlertTitle>
        <AlertDescription>Claim your ticket in the next {minutes} minutes</AlertDescription>
      </Alert>
    </ScopedTheme>
  );
}
