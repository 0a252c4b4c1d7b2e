import { useState } from 'react';
import type { Control } from 'react-hook-form';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { Checkbox } from '@/ui/controls/choice/Checkbox';
import { TextLinkAsText } from '@/ui/controls/links/TextLink';
import { WebViewModal } from '@/ui/controls/web-sheet/WebViewModal';
import { usePlatform } from '@/ui/foundation/layout/usePlatform';
import { Text } from '@/ui/foundation/text/Text';
import { PrivacyPolicyLink, TOSLink } from '../TermsLinks';

export type ConsentForm = { agreeEventTerms: boolean };

interface Props {
  control: Control<ConsentForm>;
  eventName: string;
  eventTosUrl: string;
}

/** Consent to the organizer's own terms. */
export function EventTosCheckbox({ control, eventName, eventTosUrl }: Props) {
  const { textPrimary } = useEventPageContext().palette;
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
            href={eventTosUrl}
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
          uri={eventTosUrl}
          title="Terms of Service"
        />
      )}
    </>
  );
}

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
