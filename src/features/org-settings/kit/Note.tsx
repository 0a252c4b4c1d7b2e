import { Paragraph } from '@/ui/foundation/text/Paragraph';

/** Tells what a setting does. */
export const Note = ({ text }: { text: string }) => <Paragraph variants={['small', 'grey']}>{text}</Paragraph>;
