import { useQuery } from '@tanstack/react-query';
import type { QueryChoices } from '@/services/api/queryChoices';
import { type RouterInputs, trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';

type TermsInput = RouterInputs['termsOfService']['getTermsOfServiceProcedure'];
type StatusInput = RouterInputs['termsAcceptance']['getTermsAcceptanceStatusProcedure'];
type AcceptOptions = Parameters<typeof trpc.termsAcceptance.acceptTermsOfServiceProcedure.mutationOptions>[0];

export const useGetTermsOfService = (input: TermsInput, options?: QueryChoices) =>
  useQuery(trpc.termsOfService.getTermsOfServiceProcedure.queryOptions(input, options));

export const useGetTermsAcceptanceStatus = (input: StatusInput, options?: QueryChoices) =>
  useQuery(trpc.termsAcceptance.getTermsAcceptanceStatusProcedure.queryOptions(input, options));

export const useAcceptTermsOfService = (options?: AcceptOptions) =>
  useWrite(trpc.termsAcceptance.acceptTermsOfServiceProcedure.mutationOptions(options), {
    changes: 'termsAccepted',
    endsWhenShown: true,
  });
