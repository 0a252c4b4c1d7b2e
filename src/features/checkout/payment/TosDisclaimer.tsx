import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { Row } from '@/ui/foundation/layout/stacks';
import { Text } from '@/ui/foundation/text/Text';
import { PrivacyPolicyLink, TOSLink } from '../TermsLinks';

/** What everybody agrees to who checks out. */
export function TosDisclaimer({ className }: { className?: string }) {
  const { textPrimary } = useEventPageContext().palette;
  return (
    <Row wrap gap={0} className={className}>
      <Text variant="xsmall" style={{ color: textPrimary }}>
        By checking out you accept the <TOSLink variants={['xs']} color={textPrimary} /> &{' '}
        <PrivacyPolicyLink variants={['xs']} color={textPrimary} />
      </Text>
    </Row>
  );
}
