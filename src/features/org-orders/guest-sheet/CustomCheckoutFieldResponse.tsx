import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { RequirePermissions } from '@/features/permissions/RequirePermissions';
import { openWhenKnown } from '@/platform/other-apps/openWhenKnown';
import { trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { TextLink } from '@/ui/controls/links/TextLink';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { useOneAtATime } from '@/ui/foundation/press/useOneAtATime';
import { Paragraph, type ParagraphVariant } from '@/ui/foundation/text/Paragraph';
import { Spacing } from '@/ui/foundation/tokens/measures';
import type { PendingApprovalOrder } from '../approvals/approvalCalls';
import { splitAtLinks } from './splitAtLinks';

export type CheckoutFieldAnswer = PendingApprovalOrder['cart']['checkoutData'][number];

const NO_ANSWER = 'No answer given';

/** One question of the organizer, and what the guest wrote. */
export const CustomCheckoutFieldResponse = ({ qa }: { qa: CheckoutFieldAnswer }) => (
  <BaseCustomCheckoutFieldResponse question={qa.question}>
    <InlineLink variants={getVariants(qa)}>{qa.answer || NO_ANSWER}</InlineLink>
  </BaseCustomCheckoutFieldResponse>
);

type FileProps = { qa: CheckoutFieldAnswer; groupId: string; eventId: string };

function CustomCheckoutFieldFileResponse({ qa, groupId, eventId }: FileProps) {
  const { showFailure } = useToast();
  const { mutateAsync: askForAddress } = useDownloadCustomCheckoutFieldFile();
  const { run, isRunning } = useOneAtATime();
  const key = qa.answer && qa.fileKey;

  const openFile = (key: string) =>
    run(() =>
      openWhenKnown(askForAddress({ eventId, key })).catch((error) =>
        showFailure(error, 'Failed to retrieve file URL.'),
      ),
    );

  return (
    <BaseCustomCheckoutFieldResponse question={qa.question}>
      <RequirePermissions
        requiredPermissions={['access_attendee_files']}
        groupId={groupId}
        eventId={eventId}
        unlessRefused
        noPermissionComponent={
          <Paragraph variants={['small', 'grey']}>You do not have access to download this file.</Paragraph>
        }
      >
        {() => (
          <Pressable role="button" disabled={!key || isRunning} onPress={() => key && openFile(key)}>
            <Paragraph variants={getVariants(qa)}>{qa.answer || NO_ANSWER}</Paragraph>
          </Pressable>
        )}
      </RequirePermissions>
    </BaseCustomCheckoutFieldResponse>
  );
}

CustomCheckoutFieldResponse.File = CustomCheckoutFieldFileResponse;

const useDownloadCustomCheckoutFieldFile = () =>
  useWrite(trpc.customCheckoutFields.downloadCustomCheckoutFieldFileV2.mutationOptions(), {
    changes: 'nothing',
  });

const BaseCustomCheckoutFieldResponse = ({ question, children }: PropsWithChildren<{ question: string }>) => (
  <View style={{ gap: Spacing.S }}>
    <Paragraph variants={['small', 'whiteWithOpacity']}>{question}</Paragraph>
    {children}
  </View>
);

function getVariants({ answer, isFileResponse }: CheckoutFieldAnswer): ParagraphVariant[] {
  if (!answer) return ['small', 'grey', 'italic'];
  return isFileResponse ? ['small', 'underline'] : ['small'];
}

/** What somebody wrote, with its web addresses as links. */
const InlineLink = ({ variants = [], children }: { variants?: ParagraphVariant[]; children: string }) => (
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
