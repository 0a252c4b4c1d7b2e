import { useMutation } from '@tanstack/react-query';
import { type RouterInputs, trpc } from '@/services/api/trpc';
import { buildSignupUrl } from '@/shell/sharing/links';

const useGetSignupInviteAttribution = () => useMutation(trpc.social.getSignupAttribution.mutationOptions());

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
