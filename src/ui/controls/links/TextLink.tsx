import { type GestureResponderEvent, Text, type TextProps } from 'react-native';
import { captureException } from '@/services/telemetry/sentry';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { Paragraph, type ParagraphProps } from '@/ui/foundation/text/Paragraph';
import { defaultOnNavigate } from './openLink';

/** An underlined text that opens an address. */
export const TextLink = ({ href, onNavigate, style, ...paragraph }: LinkProps & ParagraphProps) => (
  <Paragraph {...paragraph} style={[{ textDecorationLine: 'underline' }, style]} {...useLink({ href, onNavigate })} />
);

/** A link inside a sentence. Its look is the caller's. */
export const TextLinkAsText = ({ href, onNavigate, ...text }: LinkProps & TextProps & { className?: string }) => (
  <Text {...text} {...useLink({ href, onNavigate })} />
);

interface LinkProps {
  href: string;
  /** Opens the address in place of the app's own way, which asks before it leaves for a foreign page. */
  onNavigate?: (href: string) => unknown;
}

/** What makes a text a link. */
function useLink({ href, onNavigate = defaultOnNavigate }: LinkProps) {
  const { showToast } = useToast();
  const open = async () => {
    try {
      await onNavigate(href);
    } catch (error) {
      captureException(error);
      showToast({ type: 'error', title: 'Something went wrong opening the link.' });
    }
  };
  return {
    role: 'link',
    // In a browser the keyboard follows only links that have an address.
    href,
    onPress: (event?: GestureResponderEvent) => {
      event?.preventDefault();
      void open();
    },
  } as const;
}
