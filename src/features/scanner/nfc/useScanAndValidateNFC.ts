import { useMutation } from '@tanstack/react-query';
import { DOOR_MUTATION } from '@/services/api/doorCalls';
import { trpc } from '@/services/api/trpc';

type Options = Parameters<typeof trpc.scanning.scanAndValidateNFC.mutationOptions>[0];

export const useScanAndValidateNFC = (options?: Options) =>
  useMutation(trpc.scanning.scanAndValidateNFC.mutationOptions({ ...DOOR_MUTATION, ...options }));
