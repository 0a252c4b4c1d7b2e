import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { EventTextSize } from '@/ui/foundation/tokens/eventLook';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { useEventPageContext } from './EventPageContext';

export function EventPageShortDescription({ shortDescription }: { shortDescription?: string | null }) {
  const { palette } = useEventPageContext();
  if (!shortDescription) return null;
  return (
    <Paragraph
      variants="medium"
      style={{
        marginTop: Spacing['3XL'],
        color: palette.textSecondary,
        fontSize: EventTextSize.line,
        lineHeight: 28,
      }}
    >
      {shortDescription}
    </Paragraph>
  );
}
