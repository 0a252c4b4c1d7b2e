import { useMutation } from '@tanstack/react-query';
import { trpc } from '@/services/api/trpc';

type Options = Parameters<typeof trpc.customCheckoutFields.uploadCustomCheckoutFieldFile.mutationOptions>[0];

/** Stores a file and gives its key. The call holds the whole file, so nothing keeps it. */
export const useUploadCustomCheckoutFieldFile = (options?: Options) =>
  useMutation(trpc.customCheckoutFields.uploadCustomCheckoutFieldFile.mutationOptions({ ...options, gcTime: 0 }));
