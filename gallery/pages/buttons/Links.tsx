/*
 * Shows text links, links nested in running text and share buttons, each in several situations.
 * Links without onNavigate are left to their own way of opening the href, while those with it hand
 * the href to a callback here. The share buttons likewise either get a url and report after
 * sharing, or get an onPress that takes the place of a link.
 */
import { ShareButton } from '@/ui/controls/links/ShareButton';
import { TextLink, TextLinkAsText } from '@/ui/controls/links/TextLink';
import { Row } from '@/ui/foundation/layout/stacks';
import { Text } from '@/ui/foundation/text/Text';
import { Colors } from '@/ui/foundation/tokens/colors';
import { useReport } from '../../report';
import { Specimen } from '../../Specimen';

/**
 * The nested link sits inside a Text so that it flows and wraps with the sentence. The explicit {'
 * '} pieces are needed because JSX drops whitespace at line breaks, which would join the link to
 * the words around it.
 */
export function Links() {
  const report = useReport();
  return (
    <>
      <Specimen name="TextLink: own site, foreign site, own way to open, failing">
        <Row wrap gap={4} className="rounded-2xl bg-neutral-800 p-4">
          <TextLink href="http://127.0.0.1:4000/terms">Terms of Service</TextLink>
          <TextLink
            variants={['small', 'primary']}
            href="https://warehouse.example.com/a-page-with-a-name-that-is-longer-than-the-alert-can-show"
          >
            warehouse.example.com
          </TextLink>
          <TextLink href="/help" onNavigate={(href) => report('onNavigate', href)}>
            Help
          </TextLink>
          <TextLink
            href="/broken"
            onNavigate={() => {
              // Thrown on purpose, to show what the link does when its navigation callback fails.
              throw new Error('Broken');
            }}
          >
            Broken
          </TextLink>
        </Row>
      </Specimen>
      <Specimen name="TextLinkAsText">
        <Text variant="muted">
          By buying a ticket you agree to the organizer's{' '}
          <TextLinkAsText
            href="/terms"
            onNavigate={(href) => report('onNavigate', href)}
            className="text-primary underline"
          >
            terms of service
          </TextLinkAsText>{' '}
          and to everything that is written in them.
        </Text>
      </Specimen>
      <Specimen name="ShareButton: link, own action, disabled, large on a dark box">
        <Row gap={8} className="h-20 rounded-2xl bg-neutral-800 px-6">
          <ShareButton url="http://127.0.0.1:4000/e/neon-harbour" onShareCallback={() => report('shared')} />
          <ShareButton onPress={() => report('onPress')} iconColor={Colors.secondary} />
          <ShareButton disabled onPress={() => report('never')} />
          <ShareButton size={40} backgroundColor={Colors.backgroundDark} onPress={() => report('large')} />
        </Row>
      </Specimen>
    </>
  );
}
