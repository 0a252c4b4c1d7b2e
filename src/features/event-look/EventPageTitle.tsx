import { isValidCustomEventTitleFont } from '@/domain/events/titleFonts';
import { Header, HeaderStyles, type HeaderVariant } from '@/ui/foundation/text/Header';
import { withFallback } from '@/ui/foundation/text/withFallback';
import { EventTextSize } from '@/ui/foundation/tokens/eventLook';
import { useEventPageContext } from './EventPageContext';

interface Props {
  title: string;
  /** The font that the organizer chose. */
  font?: string | null;
  headerVariants?: readonly HeaderVariant[];
}

const lineHeight = HeaderStyles.h2.fontSize;

function getFontStyle(font: Props['font']) {
  if (!font) return { fontFamily: undefined, lineHeight };
  if (isValidCustomEventTitleFont(font)) return { fontFamily: withFallback(font), lineHeight };
  return { fontFamily: 'NHGDisplay-Bold', lineHeight: lineHeight + 5 };
}

export function EventPageTitle({ title, font, headerVariants = [] }: Props) {
  const { palette } = useEventPageContext();
  return (
    <Header
      role="heading"
      variants={['h2', ...headerVariants]}
      style={[{ color: palette.textPrimary, fontSize: EventTextSize.title, marginBottom: -10 }, getFontStyle(font)]}
    >
      {title}
    </Header>
  );
}
