import { trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';

type Options = Parameters<typeof trpc.customCheckoutFields.uploadCustomCheckoutFieldFile.mutationOptions>[0];

/** Stores a file and gives its key. The call holds the whole file, so nothing keeps it. */
export const useUploadCustomCheckoutFieldFile = (options?: Options) =>
  useWrite(trpc.customCheckoutFields.uploadCustomCheckoutFieldFile.mutationOptions({ ...options, gcTime: 0 }), {
    changes: 'nothing',
  });
