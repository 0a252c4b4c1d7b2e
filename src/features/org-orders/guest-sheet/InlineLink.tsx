import { TextLink } from '@/ui/controls/links/TextLink';
import { Paragraph, type ParagraphVariant } from '@/ui/foundation/text/Paragraph';
import { splitAtLinks } from './splitAtLinks';

/** What somebody wrote, with its web addresses as links. */
export const InlineLink = ({ variants = [], children }: { variants?: ParagraphVariant[]; children: string }) => (
  <Paragraph variants={variants}>
    {splitAtLinks(children).map(({ isLink, text }, place) =>
      isLink ? (
        // biome-ignore lint/suspicious/noArrayIndexKey: a piece is known by its place alone
        <TextLink key={place} href={text} variants={[...variants, 'underline']}>
          {text}
        </TextLink>
      ) : (
        text
      ),
    )}
  </Paragraph>
);
