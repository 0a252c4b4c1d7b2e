import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { NoToastHere } from '@/ui/foundation/overlays/NoToastHere';
import { useBackButton } from '@/ui/foundation/overlays/useBackButton';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Paragraph } from '@/ui/foundation/text/Paragraph';

interface Props {
  text: string;
  onPress: () => void;
  disabled?: boolean;
}

/** The quiet way out below a step's main button, which the phone's own Back button takes too. */
export function FooterLink({ text, onPress, disabled }: Props) {
  const { textTertiary } = useEventPageContext().palette;
  useBackButton(() => disabled || onPress());
  return (
    <Pressable
      role="button"
      disabled={disabled}
      onPress={onPress}
      className="min-h-9 items-center justify-center self-center px-6"
    >
      <Paragraph variants={['xs', 'bold', 'center']} style={{ color: textTertiary }}>
        {text}
      </Paragraph>
      <NoToastHere />
    </Pressable>
  );
}
