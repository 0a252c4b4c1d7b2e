import { settings } from '@/platform/device/settings';
import { TextLink } from '@/ui/controls/links/TextLink';
import type { ParagraphVariant } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';

const VEXO_TOS_LINK = `${settings.apiUrl}/tos`;
const VEXO_PRIVACY_POLICY_LINK = `${settings.apiUrl}/privacy`;

/** An event's own terms are below its full address, also for who comes by a short link. */
export const createEventTosUrl = (eventUrl: string) => `${settings.apiUrl}/e/${eventUrl}/tos`;

interface Props {
  variants?: readonly ParagraphVariant[];
  color?: string;
}

const defaultVariants: Props['variants'] = ['xs', 'primary'];

export const TOSLink = ({ variants = defaultVariants, color = Colors.white }: Props) => (
  <TextLink href={VEXO_TOS_LINK} variants={variants} style={{ color }}>
    Terms of Service
  </TextLink>
);

export const PrivacyPolicyLink = ({ variants = defaultVariants, color = Colors.white }: Props) => (
  <TextLink href={VEXO_PRIVACY_POLICY_LINK} variants={variants} style={{ color }}>
    Privacy Policy.
  </TextLink>
);
