import { type RouterInputs, trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { buildSignupUrl } from '@/shell/sharing/links';
import { openEmail, openSms } from '@/shell/sharing/openLinks';
import { useToast } from '@/ui/foundation/overlays/Toast';
import type { InvitableContact } from './SocialProfile';

const GREETING = 'Hey, join me on Vexo!';

/** Opens a text message with an invitation, or a mail for a contact without a number. */
export function useInviteContact() {
  const { isLoading, getSignupLinkWithAttribution } = useGetSignupLinkWithAttribution();
  const { showFailure } = useToast();

  async function invite({ phone, email = '' }: InvitableContact['contact']) {
    const contact = phone || email;
    const contactType = phone ? 'phone' : 'email';
    try {
      const { link } = await getSignupLinkWithAttribution({ contact, contactType, source: 'contact-import' });
      const body = `${GREETING} ${link}`;
      await (phone ? openSms(phone, body) : openEmail(email, GREETING, body));
    } catch (error) {
      showFailure(error, 'Failed to invite contact');
    }
  }
  return { invite, isLoading };
}

const useGetSignupInviteAttribution = () =>
  useWrite(trpc.social.getSignupAttribution.mutationOptions(), { changes: 'nothing' });

/** A link to the sign-up that tells who has invited whom. */
function useGetSignupLinkWithAttribution() {
  const { mutateAsync, isPending } = useGetSignupInviteAttribution();
  return {
    isLoading: isPending,
    async getSignupLinkWithAttribution(invitation: RouterInputs['social']['getSignupAttribution']) {
      const { attributionId } = await mutateAsync(invitation);
      return { link: buildSignupUrl(attributionId) };
    },
  };
}
