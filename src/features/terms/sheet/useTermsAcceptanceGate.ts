import { keepPreviousData, useQuery } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { getErrorCode } from '@/services/api/errors';
import type { QueryChoices } from '@/services/api/queryChoices';
import { type RouterInputs, trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { useSession } from '@/services/session/SessionContext';
import { useToast } from '@/ui/foundation/overlays/Toast';

const TERMS_KEY = 'terms_of_service';

/** Whether the signed-in account still has to accept the terms in force, and the way to do it. */
export function useTermsAcceptanceGate() {
  const { isAccountSession } = useSession();
  const { showToast } = useToast();
  // New terms may come while the app is open, and are to be read and accepted again.
  const [checkedVersion, setCheckedVersion] = useState<string>();
  const [acceptedVersion, setAcceptedVersion] = useState<string>();

  const terms = useGetTermsOfService({ keys: [TERMS_KEY] });
  const status = useGetTermsAcceptanceStatus(
    { termsOfService: terms.data ?? {} },
    { enabled: isAccountSession && terms.isSuccess },
  );
  const acceptance = useAcceptTermsOfService({
    onSuccess: (_result, { acceptances }) => setAcceptedVersion(acceptances[0].termsVersionId),
    onError(error) {
      showToast({
        type: 'error',
        title: 'Error',
        subtitle:
          getErrorCode(error) === 'CONFLICT'
            ? error.message
            : 'Failed to accept terms. Please refresh the page and try again.',
      });
    },
  });

  // Visitors have nothing to accept, and without a network the toast would only cover a ticket's code.
  const hasFailed = isAccountSession && terms.isError && !!getErrorCode(terms.error);
  useEffect(() => {
    if (!hasFailed) return;
    showToast({ type: 'error', title: 'Error loading terms of service', subtitle: 'Please try again later' });
  }, [hasFailed, showToast]);

  const termsOfService = terms.data?.[TERMS_KEY];
  const version = termsOfService?.id;
  const isChecked = !!version && checkedVersion === version;
  // A status that the server fails to give counts as not accepted. One that got lost on the way doesn't: without a
  // network nobody could accept, and the sheet would keep them from their tickets.
  const isAnswered = !!status.data || !!getErrorCode(status.error);
  const needsToAccept = isAccountSession && isAnswered && !status.data?.[TERMS_KEY]?.hasAcceptedLatestVersion;

  return {
    isChecked,
    setIsChecked: (isTicked: boolean) => setCheckedVersion(isTicked ? version : undefined),
    termsOfService,
    formattedDate: formatEffectiveDate(termsOfService?.effectiveDate),
    shouldShowModal: needsToAccept && acceptedVersion !== version,
    isAccepting: acceptance.isPending,
    handleSubmit() {
      if (!isChecked || !termsOfService) return;
      const onSuccess = () =>
        showToast({ type: 'success', title: 'Terms Accepted', subtitle: 'Thank you for accepting the terms.' });
      acceptance.mutate({ acceptances: [{ key: TERMS_KEY, termsVersionId: termsOfService.id }] }, { onSuccess });
    },
  };
}

function formatEffectiveDate(date = '') {
  if (!date) return;
  try {
    return new Intl.DateTimeFormat('en-US', { dateStyle: 'long' }).format(new Date(date));
  } catch {
    console.error('Invalid date:', date);
  }
}

type TermsInput = RouterInputs['termsOfService']['getTermsOfServiceProcedure'];
type StatusInput = RouterInputs['termsAcceptance']['getTermsAcceptanceStatusProcedure'];
type AcceptOptions = Parameters<typeof trpc.termsAcceptance.acceptTermsOfServiceProcedure.mutationOptions>[0];

const useGetTermsOfService = (input: TermsInput, options?: QueryChoices) =>
  useQuery(trpc.termsOfService.getTermsOfServiceProcedure.queryOptions(input, options));

const useGetTermsAcceptanceStatus = (input: StatusInput, options?: QueryChoices) =>
  useQuery(
    // The sheet stays open while newer terms are being asked about.
    trpc.termsAcceptance.getTermsAcceptanceStatusProcedure.queryOptions(input, {
      placeholderData: keepPreviousData,
      ...options,
    }),
  );

const useAcceptTermsOfService = (options?: AcceptOptions) =>
  useWrite(trpc.termsAcceptance.acceptTermsOfServiceProcedure.mutationOptions(options), {
    changes: 'termsAccepted',
    endsWhenShown: true,
  });
