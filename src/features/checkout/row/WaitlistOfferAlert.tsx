import { CircleCheck, Hourglass } from 'lucide-react-native';
import { pluralize } from '@/domain/text';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { Alert, AlertDescription, AlertTitle } from '@/ui/controls/alert/AlertBanner';
import { Icon } from '@/ui/foundation/icons/Icon';
import { ScopedTheme } from '@/ui/foundation/tokens/ThemeProvider';

type Props = { minutes: number; hasRunOut: boolean };

/** Tells who has an offer how long it holds. The notice is dark on a light page, so that it stands out. */
export function WaitlistOfferAlert({ minutes, hasRunOut }: Props) {
  const { lightMode } = useEventPageContext().palette;
  return (
    <ScopedTheme theme={lightMode ? 'dark' : 'light'}>
      <Alert icon={<Icon as={hasRunOut ? Hourglass : CircleCheck} size={20} />} className="bg-card">
        <AlertTitle>{hasRunOut ? 'Your offer has run out' : "You're off the waitlist!"}</AlertTitle>
        <AlertDescription>
          {hasRunOut ? 'The tickets go to who is next in line.' : describeTime(minutes)}
        </AlertDescription>
      </Alert>
    </ScopedTheme>
  );
}

const describeTime = (minutes: number) =>
  minutes > 0
    ? `Claim your ticket in the next ${minutes} ${pluralize('minute', minutes)}`
    : 'Claim your ticket in less than a minute';
