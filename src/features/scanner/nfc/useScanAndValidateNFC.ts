import { DOOR_MUTATION } from '@/services/api/doorCalls';
import { trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';

type Options = Parameters<typeof trpc.scanning.scanAndValidateNFC.mutationOptions>[0];

export const useScanAndValidateNFC = (options?: Options) =>
  useWrite(trpc.scanning.scanAndValidateNFC.mutationOptions({ ...DOOR_MUTATION, ...options }), {
    changes: 'nothing',
  });
