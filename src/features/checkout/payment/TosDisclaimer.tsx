import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { Text } from '@/ui/foundation/text/Text';
import { PrivacyPolicyLink, TOSLink } from '../TermsLinks';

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
