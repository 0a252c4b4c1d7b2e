import { getWebOrigins } from '@/domain/origins';
import { settings } from '@/platform/device/settings';
import { TextLink } from '@/ui/controls/links/TextLink';
import type { ParagraphVariant } from '@/ui/foundation/text/Paragraph';

export const HelpArticleLink = ({ variants = ['xs', 'grey'] }: { variants?: readonly ParagraphVariant[] }) => (
  <TextLink
    href={settings.doorSalesHelpUrl || `${getWebOrigins().production}/help/in-person-payments`}
    variants={variants}
  >
    read the help article.
  </TextLink>
);
