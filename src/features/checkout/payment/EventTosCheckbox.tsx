import { useState } from 'react';
import type { Control } from 'react-hook-form';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { settings } from '@/platform/device/settings';
import { Checkbox } from '@/ui/controls/choice/Checkbox';
import { TextLinkAsText } from '@/ui/controls/links/TextLink';
import { WebViewModal } from '@/ui/controls/web-sheet/WebViewModal';
import { usePlatform } from '@/ui/foundation/layout/usePlatform';
import { Text } from '@/ui/foundation/text/Text';
import { PrivacyPolicyLink, TOSLink } from '../TermsLinks';

export type ConsentForm = { agreeEventTerms: boolean };

interface Props {
  control: Control<ConsentForm>;
  eventUrl: string;
  isUsingShortLink: boolean;
  eventName: string;
}

/** Consent to the organizer's own terms. */
export function EventTosCheckbox({ control, eventUrl, isUsingShortLink, eventName }: Props) {
  const { textPrimary } = useEventPageContext().palette;
  const address = createEventTosUrl(eventUrl, isUsingShortLink);
  // Android hands what lies below an event's address back to the app, which has no page for its terms.
  const { isAndroid } = usePlatform();
  const [isReading, setReading] = useState(false);
  return (
    <>
      <Checkbox.Controlled
        name="agreeEventTerms"
        control={control}
        boxColor={textPrimary}
        aria-label={`I agree to ${eventName}'s Terms of Service.`}
      >
        <Text variant="xsmall" style={{ color: textPrimary }}>
          I agree to {eventName}'s{' '}
          <TextLinkAsText
            href={address}
            onNavigate={isAndroid ? () => setReading(true) : undefined}
            className="underline"
          >
            Terms of Service
          </TextLinkAsText>
          .
        </Text>
      </Checkbox.Controlled>
      {isAndroid && (
        <WebViewModal
          isOpen={isReading}
          onClose={() => setReading(false)}
          stackBehavior="push"
          uri={address}
          title="Terms of Service"
        />
      )}
    </>
  );
}

/** A short link has a code in place of the event's name. */
const createEventTosUrl = (eventUrl: string, isUsingShortLink: boolean) =>
  `${settings.apiUrl}/${isUsingShortLink ? 'f' : 'e'}/${eventUrl}/tos`;

/** What everybody agrees to who checks out. */
export function TosDisclaimer({ className }: { className?: string }) {
  const { textPrimary } = useEventPageContext().palette;
  return (
    <Text variant="xsmall" className={className} style={{ color: textPrimary }}>
      By checking out you accept the <TOSLink variants={['xs']} color={textPrimary} /> &{' '}
      <PrivacyPolicyLink variants={['xs']} color={textPrimary} />
    </Text>
  );
}
