import { type RouterInputs, trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { buildSignupUrl } from '@/shell/sharing/links';

const useGetSignupInviteAttribution = () =>
  useWrite(trpc.social.getSignupAttribution.mutationOptions(), { changes: 'nothing' });

/** A link to the sign-up that tells who has invited whom. */
export function useGetSignupLinkWithAttribution() {
  const { mutateAsync, isPending } = useGetSignupInviteAttribution();
  return {
    isLoading: isPending,
    async getSignupLinkWithAttribution(invitation: RouterInputs['social']['getSignupAttribution']) {
      const { attributionId } = await mutateAsync(invitation);
      return { link: buildSignupUrl(attributionId) };
    },
  };
}
