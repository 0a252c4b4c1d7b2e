import { Pressable } from '@/ui/foundation/press/Pressable';
import { Paragraph } from '@/ui/foundation/text/Paragraph';

export const DESCRIPTION_PROMPT = 'Add a description for this event series...';

interface Props {
  description: string;
  /** For the people who run the series: without a description it asks for one. */
  onAdd?: () => void;
}

export function SeriesDescription({ description, onAdd }: Props) {
  if (description) return <Paragraph variants={['small', 'grey']}>{description}</Paragraph>;
  if (!onAdd) return null;
  return (
    <Pressable role="button" onPress={onAdd}>
      <Paragraph variants={['small', 'grey', 'italic']}>{DESCRIPTION_PROMPT}</Paragraph>
    </Pressable>
  );
}
