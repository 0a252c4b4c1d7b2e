/*
 * Draws a message as a small, centred alert, and nothing while it is absent or empty.
 */
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Spacing } from '@/ui/foundation/tokens/measures';

export const ErrorLine = ({ message }: { message?: string }) =>
  !!message && (
    <Paragraph role="alert" variants={['small', 'center', 'error']} style={{ margin: Spacing.S }}>
      {message}
    </Paragraph>
  );
