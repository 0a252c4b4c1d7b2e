import type { ReactNode } from 'react';
import { Paragraph } from '@/ui/foundation/text/Paragraph';

/** Headers inside one another flow as one line of text, so a title can have runs of several colours. */
export const TicketTransferHeader = ({ title, color }: { title: ReactNode; color: string }) => (
  <Paragraph variants={['xl', 'center']} allowFontScaling={false} style={{ color }}>
    {title}
  </Paragraph>
);
