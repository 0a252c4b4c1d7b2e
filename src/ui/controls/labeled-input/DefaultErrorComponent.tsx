import { Paragraph } from '@/ui/foundation/text/Paragraph';

export const DefaultErrorComponent = ({ errorMessage }: { errorMessage?: string }) => (
  <Paragraph aria-live="polite" variants={['error', 'small']}>
    {errorMessage}
  </Paragraph>
);
