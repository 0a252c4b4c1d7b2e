import { trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';

type Options = Parameters<typeof trpc.sharecuts.generateAffiliation.mutationOptions>[0];

export const useGenerateAffiliation = (options?: Options) =>
  useWrite(trpc.sharecuts.generateAffiliation.mutationOptions(options), { changes: 'sharecutLinkMade' });
